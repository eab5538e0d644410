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
