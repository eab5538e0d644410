import {
  addRoutineProduct,
  getUserRoutineById,
  type StoredRoutineProduct,
} from '@/server-access/endpoints/routines';
import { findLate } from '@/server-access/findLate';
import { hasSurelyFailed, statusOf } from '@/server-access/httpClient';

type NewProduct = Parameters<typeof addRoutineProduct>[0] & { routine_id: number };

/**
 * Products that may be stored although their request has failed, and when the app gave up waiting for the answer; 0 after
 * an answer that doesn't tell. After a reload, the routine is read anew instead.
 */
const unanswered = new Map<string, number>();

const itemOf = ({ product_id, product_scan_id }: Pick<NewProduct, 'product_id' | 'product_scan_id'>) =>
  `${product_id ?? ''}/${product_scan_id ?? ''}`;

async function findArrived(product: NewProduct): Promise<StoredRoutineProduct | undefined> {
  const { routine_products } = (await getUserRoutineById(product.routine_id)).data.data;
  return routine_products?.find((stored) => itemOf(stored) === itemOf(product));
}

/**
 * Idempotent: when only the answer to this or an earlier request was lost, the stored product is taken. Added a second
 * time, the user would apply it twice.
 */
export async function addProductOnce(product: NewProduct): Promise<StoredRoutineProduct> {
  const name = `${product.routine_id}/${itemOf(product)}`;
  const triedAt = unanswered.get(name);
  try {
    const earlier = triedAt === undefined ? undefined : await findLate(triedAt, () => findArrived(product));
    const stored = earlier ?? (await addRoutineProduct(product)).data.data;
    unanswered.delete(name);
    return stored;
  } catch (error) {
    if (hasSurelyFailed(error)) throw error;
    unanswered.set(name, statusOf(error) ? 0 : Date.now());
    const arrived = await findArrived(product);
    if (!arrived) throw error;
    unanswered.delete(name);
    return arrived;
  }
}
