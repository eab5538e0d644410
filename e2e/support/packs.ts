import type { Page } from 'playwright-core';

import { drawProduct } from '../../local-server/pictures/productPictures';

export const packIngredients = [
  'Aqua',
  'Glycerin',
  'Niacinamide',
  'Panthenol',
  'Cetearyl Alcohol',
  'Phenoxyethanol',
];

/** The back of a pack: a list of ingredients, and below it the barcode of this product. */
function packOf(id: number): string {
  const product = { id, name: 'Cream', brand: 'Oak', ingredients_normalized: packIngredients };
  return `data:image/svg+xml,${encodeURIComponent(drawProduct(product, 'back')!)}`;
}

/** The parts of a pack that can be held before the camera. */
export const barcodeOf = (id: number) => ({ picture: packOf(id), top: 0.7, height: 0.3 });
export const listOf = (id: number) => ({ picture: packOf(id), height: 0.7 });

/** A product of the catalogue, by its id, or one that nobody knows. */
export type ShelvedPack = number | { name: string; brand: string };

/** A photo of packs side by side, for a file chooser. */
export async function photographPacks(page: Page, ...packs: ShelvedPack[]) {
  const pictures = packs.map((pack) =>
    typeof pack === 'number'
      ? `/pictures/products/${pack}/list.svg`
      : `data:image/svg+xml,${encodeURIComponent(drawProduct({ id: 777_777, ...pack }, 'list')!)}`,
  );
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
      brush.drawImage(image, side * place, 0, side, side);
    }
    return canvas.toDataURL('image/jpeg', 0.9).split(',')[1]!;
  }, pictures);
  return { name: 'shelf.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(photo, 'base64') };
}
