import type { SavedItem } from '@/server-access/endpoints/savedProducts';

/** The fields by which a saved product refers to its catalogue product or scan. */
export const referenceTo = ({ id, isScan }: Pick<SavedItem, 'id' | 'isScan'>) =>
  isScan ? { product_details: null, product_scan: id } : { product_details: id, product_scan: null };
