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
  /** The catalogue record too, not its analysis alone. */
  getFull: boolean;
  /** Otherwise it is only fetched on demand. */
  enabled: boolean;
}

/** What the server knows of an opened product. */
export const useProductClick = ({ id, getFull, enabled }: ProductClick) =>
  useQuery({
    queryKey: ['productClick', id, getFull],
    queryFn: async () => (await getSingleProduct(id!, getFull)).data.data,
    staleTime: oneHour,
    gcTime: oneHour,
    enabled: enabled && id !== undefined,
  });

/** One of the user's scans as the list of scans, or else the scanner, hands it over. */
export const useOwnScan = (id: number | undefined) =>
  useQuery({
    queryKey: ['productScan', id],
    queryFn: async (): Promise<ProductReference> => {
      const scan = (await getScan(id!)).data.data;
      return scan.publishedAt ? transformScans(scan).product_details : scan;
    },
    // Not cached, because its name may change.
    gcTime: 0,
    enabled: id !== undefined,
  });

/**
 * What the server knows of an ingredient; null when it doesn't know it. Asked and kept by the normalized name: labels
 * print one name for different ingredients.
 */
export const useIngredientInfo = (queryName: string) =>
  useQuery({
    queryKey: ['ingredientInfo', queryName, useLanguage()],
    queryFn: async () => (await getIngredientInfo(queryName)).data.data[0] ?? null,
    enabled: queryName !== '',
  });

/** Where the product is sold; what the user's own country offers comes first. */
export const useProductAffiliates = (product_id: number, countryCode: string | null | undefined) =>
  useQuery({
    queryKey: ['product-affiliates', product_id],
    queryFn: async () => (await getProductAffiliates(product_id)).data.data.affiliates ?? [],
    select: (offers) => ownCountryFirst(offers, countryCode),
    enabled: Boolean(product_id),
  });
