/** What is used of the package; its own types can't be found by way of its "exports". */
declare module 'tesseract-wasm' {
  interface TextBox {
    text: string;
    /** How sure the reading is, from 0 to 1. */
    confidence: number;
    rect: { left: number; top: number; right: number; bottom: number };
  }
  export interface TextEngine {
    loadModel(model: Uint8Array): void;
    loadImage(image: { data: Uint8ClampedArray; width: number; height: number }): void;
    getTextBoxes(unit: 'line' | 'word'): TextBox[];
  }
  export function createOCREngine(options: { wasmBinary: Uint8Array }): Promise<TextEngine>;
}

declare module 'tesseract-wasm/node' {
  export function loadWasmBinary(): Promise<Uint8Array>;
}
