import { useQuery } from '@tanstack/react-query';

import { useLanguage } from '@/language/useTranslate';
import { transformScans } from '@/product-scanning/productScans';
import {
  getIngredientInfo,
  getProductAffiliates,
  getSingleProduct,
} from '@/server-access/endpoints/products';
import { getScan } from '@/server-access/endpoints/scans';

import { ownCountryFirst } from './offers';
import type { ProductReference } from './openedProduct';

const oneHour = 3_600_000;

interface ProductClick {
  id: number | undefined;
  /** Whether to fetch the catalogue record as well as the analysis. */
  getFull: boolean;
  /** Whether to fetch at once, or only on demand. */
  enabled: boolean;
}

/** The server's record and analysis of an opened product. */
export const useProductClick = ({ id, getFull, enabled }: ProductClick) =>
  useQuery({
    queryKey: ['productClick', id, getFull],
    queryFn: async () => (await getSingleProduct(id!, getFull)).data.data,
    staleTime: oneHour,
    gcTime: oneHour,
    enabled: enabled && id !== undefined,
  });

/** One of the user's scans, looked up in the list of scans or else from the scanner. */
export const useOwnScan = (id: number | undefined) =>
  useQuery({
    queryKey: ['productScan', id],
    queryFn: async (): Promise<ProductReference> => {
      const scan = (await getScan(id!)).data.data;
      return scan.publishedAt ? transformScans(scan).product_details : scan;
    },
    // Not cached, because the name of a scan may change.
    gcTime: 0,
    enabled: id !== undefined,
  });

/**
 * The server's facts about an ingredient, null if it has none. The normalized name is the key, because labels use one
 * name for different ingredients.
 */
export const useIngredientInfo = (queryName: string) =>
  useQuery({
    queryKey: ['ingredientInfo', queryName, useLanguage()],
    queryFn: async () => (await getIngredientInfo(queryName)).data.data[0] ?? null,
    enabled: queryName !== '',
  });

/** The shops that sell a product, those in the user's country first. */
export const useProductAffiliates = (product_id: number, countryCode: string | null | undefined) =>
  useQuery({
    queryKey: ['product-affiliates', product_id],
    queryFn: async () => (await getProductAffiliates(product_id)).data.data.affiliates ?? [],
    select: (offers) => ownCountryFirst(offers, countryCode),
    enabled: Boolean(product_id),
  });
