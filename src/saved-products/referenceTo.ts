import type { SavedItem } from '@/server-access/endpoints/savedProducts';

/** How a saved product names what was saved. */
export const referenceTo = ({ id, isScan }: Pick<SavedItem, 'id' | 'isScan'>) =>
  isScan ? { product_details: null, product_scan: id } : { product_details: id, product_scan: null };
