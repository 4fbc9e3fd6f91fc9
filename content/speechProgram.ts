// The speech program. It is loaded once for all texts, since that takes ten times as long as speaking one.
import { readFile } from 'node:fs/promises';
import espeak, { type Exports } from 'espeak-ng';

export interface Spoken {
  /** The text in phonetic letters. */
  sounds: string;
  wav: Uint8Array;
}

let program: Promise<(options: string[]) => Spoken> | undefined;

/** Runs the program with options of its command line. */
export async function runSpeaker(...options: string[]): Promise<Spoken> {
  program ??= load();
  return (await program)(options);
}

async function load() {
  const file = await readFile(new URL('../node_modules/espeak-ng/dist/espeak-ng.wasm', import.meta.url));
  const module = await WebAssembly.compile(file);
  let lines: string[] = [];
  let exports!: Exports;
  const { FS } = await espeak({
    noInitialRun: true,
    print: line => lines.push(line),
    printErr: () => {},
    instantiateWasm(imports, done) {
      void WebAssembly.instantiate(module, imports).then(instance => {
        exports = instance.exports as unknown as Exports;
        done(instance, module);
      });
      return {};
    },
  });
  const { memory, malloc, __main_argc_argv: main } = exports;
  const fresh = new Uint8Array(memory.buffer).slice();

  const write = (bytes: Uint8Array) => {
    const place = malloc(bytes.length);
    new Uint8Array(memory.buffer).set(bytes, place);
    return place;
  };
  return (options: string[]): Spoken => {
    // The program can run only once in the same memory.
    new Uint8Array(memory.buffer).fill(0, fresh.length).set(fresh);
    lines = [];
    const words = ['speak', '-w', 'o.wav', '--ipa', ...options].map(word => write(Buffer.from(`${word}\0`)));
    main(words.length, write(new Uint8Array(Uint32Array.from([...words, 0]).buffer)));
    return { sounds: lines.join(' ').trim(), wav: FS.readFile('o.wav') };
  };
}
