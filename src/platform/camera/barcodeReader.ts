import { prepareZXingModule } from 'barcode-detector';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/**
 * For browsers without `BarcodeDetector`. By default the polyfill loads its WebAssembly from a public CDN; ours is
 * bundled.
 */
export function prepareBarcodeReader(): void {
  prepareZXingModule({ overrides: { locateFile: () => String(reader) } });
}
