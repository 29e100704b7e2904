/** The package has no types. These are the calls that we make. */
declare module 'tesseract.js-core/tesseract-core-simd-lstm.js' {
  type Recognizer = {
    /** 0 on success. */
    Init(dataPath: null, language: string, engineMode: number): number;
    SetPageSegMode(mode: number): void;
    SetVariable(name: string, value: string): void;
    /**
     * `address` is a place in the engine's own memory, from `_malloc`, where the pixels must
     * already lie.
     */
    SetImage(address: number, width: number, height: number, bytesPerPixel: number, bytesPerRow: number): void;
    SetSourceResolution(dotsPerInch: number): void;
    GetTSVText(page: number): string;
    Clear(): void;
  };

  export type Engine = {
    FS: {writeFile(name: string, bytes: Uint8Array): void};
    TessBaseAPI: new () => Recognizer;
    /**
     * 0 when there is no room. The memory may grow here, which detaches earlier views of its
     * buffer.
     */
    _malloc(length: number): number;
    _free(address: number): void;
  };

  export default function createEngine(settings: {
    /**
     * `done` must be called with the instance before the engine can start.
     */
    instantiateWasm(imports: WebAssembly.Imports, done: (instance: WebAssembly.Instance) => void): void;
    print(): void;
    printErr(): void;
  }): Promise<Engine>;
}
