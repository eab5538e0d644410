import { userDetails } from '@/account/userDetails';
import { userFolder } from '@/platform/cloud/userPlaces';
import { randomId } from '@/platform/random/randomId';
import { uploadImageToFirebaseWithReference } from '@/server-access/cloudFiles';
import { analyzeProductPhoto } from '@/server-access/endpoints/scans';

/** One product on a photo, as the server has read it. */
export interface DetectedShelfProduct {
  /** "Unknown" where it can't be read, like the brand: see `legible`. */
  name: string;
  brand: string;
  is_skincare_product: boolean;
  /** Only the back of a pack has one; "" elsewhere. */
  ingredient_list: string;
}

/** What was read, or "". */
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
  // Another phone of the same user may send one in the same moment.
  const name = `bulk_analysis_${Date.now()}_${randomId()}`;
  const [img_url, gs_url] = await uploadImageToFirebaseWithReference(path, name, folder);
  if (!img_url) throw new Error('Failed to upload photo');
  return readProducts((await analyzeProductPhoto({ img_url, gs_url })).data?.output);
}
