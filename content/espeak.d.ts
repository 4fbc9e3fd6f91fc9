declare module 'espeak-ng' {
  interface Run {
    FS: { readFile(path: string): Uint8Array };
  }
  interface Options {
    arguments: string[];
    print(line: string): void;
    printErr(line: string): void;
    instantiateWasm(
      imports: WebAssembly.Imports,
      done: (instance: WebAssembly.Instance, module: WebAssembly.Module) => void,
    ): object;
  }
  export default function run(options: Options): Promise<Run>;
}
