import { userDetails } from '@/account/userDetails';
import { userFolder } from '@/platform/cloud/userPlaces';
import { randomId } from '@/platform/random/randomId';
import { uploadImageToFirebaseWithReference } from '@/server-access/cloudFiles';
import { analyzeProductPhoto } from '@/server-access/endpoints/scans';

/** One product on a photo, as the server has read it. */
export interface DetectedShelfProduct {
  /** "Unknown" when the name can't be read; the same goes for the brand. See `legible`. */
  name: string;
  brand: string;
  is_skincare_product: boolean;
  /** The ingredient list on the back of a pack; "" on photos without one. */
  ingredient_list: string;
}

/** A name or brand that was read from a photo, or "" when it is unknown. */
export const legible = (text: string | null | undefined): string =>
  !text || text.trim().toLowerCase() === 'unknown' ? '' : text;

const asText = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

function readProducts(output: unknown): DetectedShelfProduct[] {
  const products = [output].flat().filter((one) => typeof one === 'object' && one !== null);
  return (products as Partial<Record<keyof DetectedShelfProduct, unknown>>[]).map((product) => ({
    name: asText(product.name),
    brand: asText(product.brand),
    is_skincare_product: product.is_skincare_product !== false,
    ingredient_list: asText(product.ingredient_list),
  }));
}

/** Has a photo of this device read: a whole shelf, or one side of a pack. */
export async function processBulkPhoto(path: string): Promise<DetectedShelfProduct[]> {
  const folder = userFolder('bulk_analysis', userDetails.getState().uid!);
  // A random part, because another phone of the user may upload a photo at the same moment.
  const name = `bulk_analysis_${Date.now()}_${randomId()}`;
  const [img_url, gs_url] = await uploadImageToFirebaseWithReference(path, name, folder);
  if (!img_url) throw new Error('Failed to upload photo');
  return readProducts((await analyzeProductPhoto({ img_url, gs_url })).data?.output);
}
