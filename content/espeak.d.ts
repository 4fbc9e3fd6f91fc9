declare module 'espeak-ng' {
  /** The functions of the program that can be called. */
  interface Exports {
    memory: WebAssembly.Memory;
    malloc(size: number): number;
    __main_argc_argv(count: number, words: number): number;
  }
  interface Program {
    FS: { readFile(path: string): Uint8Array };
  }
  interface Options {
    noInitialRun: true;
    print(line: string): void;
    printErr(line: string): void;
    instantiateWasm(
      imports: WebAssembly.Imports,
      done: (instance: WebAssembly.Instance, module: WebAssembly.Module) => void,
    ): object;
  }
  export default function load(options: Options): Promise<Program>;
}
