import {
  addRoutineProduct,
  getUserRoutineById,
  type StoredRoutineProduct,
} from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';

type NewProduct = Parameters<typeof addRoutineProduct>[0] & { routine_id: number };

/** Products whose request got no answer: they may be stored. After a reload, the routine is read anew instead. */
const unanswered = new Set<string>();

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
  const send = async () => (await addRoutineProduct(product)).data.data;
  try {
    const stored = (unanswered.has(name) && (await findArrived(product))) || (await send());
    unanswered.delete(name);
    return stored;
  } catch (error) {
    if (statusOf(error) !== undefined) throw error;
    unanswered.add(name);
    const arrived = await findArrived(product);
    if (!arrived) throw error;
    unanswered.delete(name);
    return arrived;
  }
}
