import { useQuery, type QueryFunctionContext } from '@tanstack/react-query';

import { askSearchServer, type SearchHit } from '@/product-search/queries';

import { legible } from './photoAnalysis';
import {
  calculateProductSimilarity,
  filterResultsByConfidence,
  type NamedProduct,
} from './productSimilarity';

/** A product of the catalogue that may be the one in question. */
export interface ProductMatch extends SearchHit {
  /** How similar the product is to the one that is searched for, from 0 to 1. */
  similarity: number;
}

export const productSearchKey = ['productSearch'] as const;

type Request = Pick<QueryFunctionContext, 'client' | 'queryKey' | 'signal'>;

/**
 * Searches the catalogue for a brand and name. Finds one product if it is certain, otherwise up to three, the best
 * first.
 */
export async function searchProducts(product: NamedProduct, request: Request): Promise<ProductMatch[]> {
  const term = `${legible(product.brand)} ${legible(product.name)}`.trim();
  if (!term) return [];
  const { hits } = await askSearchServer<SearchHit>('product-filter', term, { limit: 10 }, request);
  const matches = hits.map((hit) => ({ ...hit, similarity: calculateProductSimilarity(product, hit) }));
  return filterResultsByConfidence(matches.sort((one, other) => other.similarity - one.similarity));
}

export const useProductSearch = (product: NamedProduct) =>
  useQuery({
    queryKey: [...productSearchKey, product.brand, product.name],
    queryFn: (request) => searchProducts(product, request),
    enabled: Boolean(product.brand || product.name),
  });
