/** Phones read barcodes themselves. */
export function prepareBarcodeReader(): void {}
