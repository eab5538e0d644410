import { prepareZXingModule } from 'barcode-detector';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** Browsers without a barcode reader get one from this app; left alone, the library asks a foreign host for it. */
export function prepareBarcodeReader(): void {
  prepareZXingModule({ overrides: { locateFile: () => String(reader) } });
}
