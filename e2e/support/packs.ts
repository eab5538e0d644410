import type { Page } from '@playwright/test';

import { drawProduct } from '../../local-server/pictures/productPictures';

export const packIngredients = [
  'Aqua',
  'Glycerin',
  'Niacinamide',
  'Panthenol',
  'Cetearyl Alcohol',
  'Phenoxyethanol',
];

/** A picture of a pack's back, with a list of ingredients and below it the product's barcode. */
export function backOf(id: number): string {
  const product = { id, name: 'Cream', brand: 'Oak', ingredients_normalized: packIngredients };
  return `data:image/svg+xml,${encodeURIComponent(drawProduct(product, 'back')!)}`;
}

/** The part of a pack's back to hold before the camera: its barcode, or below its list of ingredients. */
export const barcodeOf = (id: number) => ({ picture: backOf(id), top: 0.7, height: 0.3 });
export const listOf = (id: number) => ({ picture: backOf(id), height: 0.7 });

/** A picture of a pack's front, for the id of a catalogue product or for a name and brand that the catalogue lacks. */
export const frontOf = (pack: number | { name: string; brand: string }): string =>
  typeof pack === 'number'
    ? `/pictures/products/${pack}/list.svg`
    : `data:image/svg+xml,${encodeURIComponent(drawProduct({ id: 777_777, ...pack }, 'list')!)}`;

/** A photo of packs side by side, for a file chooser. */
export async function photographPacks(page: Page, ...pictures: string[]) {
  const photo = await page.evaluate(async (sources) => {
    const side = 700;
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [side * sources.length, side];
    const brush = canvas.getContext('2d')!;
    brush.fillStyle = '#dfe6ea';
    brush.fillRect(0, 0, canvas.width, canvas.height);
    for (const [place, source] of sources.entries()) {
      const image = new Image();
      image.src = source;
      await image.decode();
      const width = (side * image.width) / image.height;
      brush.drawImage(image, side * place + (side - width) / 2, 0, width, side);
    }
    return canvas.toDataURL('image/jpeg', 0.9).split(',')[1]!;
  }, pictures);
  return { name: 'packs.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(photo, 'base64') };
}
