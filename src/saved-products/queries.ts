import { queryOptions, useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo } from 'react';

import { defaultListNames } from '@/product-knowledge/defaultListNames';
import { sameAccount } from '@/server-access/accountScope';
import {
  getAllListData,
  getSavedProducts,
  type SavedList,
  type SavedProduct,
} from '@/server-access/endpoints/savedProducts';
import { queryClient } from '@/server-access/queryClient';
import { statusOf } from '@/server-access/httpClient';
import { showActionError } from '@/server-access/toasts/toasts';

import { createMissingList, tryMissingListsAgain } from './listWrites';
import { savedListsKey, savedProductsKey } from './savedCache';
import { getListCount, savedItems, savedProductIndex } from './savedProductIndex';
import { productIds } from './temporaryIds';
import { transformSavedLists, transformSavedProducts } from './transformSavedProducts';

export const savedListsQuery = () =>
  queryOptions({
    queryKey: savedListsKey,
    queryFn: async (): Promise<SavedList[]> => {
      const stillHere = sameAccount();
      const { user_saved_lists: lists } = (await getAllListData()).data;
      if (lists?.length) return transformSavedLists(lists);
      // Deferred until the empty list is in the cache: the optimistic update would be lost before that.
      setTimeout(() => stillHere() && void createMissingList('bookmarked'));
      return [];
    },
  });

export const savedProductsQuery = () =>
  queryOptions({
    queryKey: savedProductsKey,
    queryFn: async (): Promise<SavedProduct[]> =>
      (await getSavedProducts()).map((product) => {
        product.saved_lists &&= transformSavedLists(product.saved_lists);
        return transformSavedProducts(product);
      }),
  });

/**
 * For writes that depend on what is saved already: loads the lists and the products into the cache. On a failure it
 * shows a toast and rejects.
 */
export async function loadSaved(): Promise<void> {
  try {
    await Promise.all([
      queryClient.ensureQueryData(savedListsQuery()),
      queryClient.ensureQueryData(savedProductsQuery()),
    ]);
  } catch (error) {
    showActionError(statusOf(error));
    throw error;
  }
}

/** The user's lists, one of each name. */
export function useGetSavedLists() {
  const lists = useQuery(savedListsQuery());
  const { refetch } = lists;
  const refresh = useCallback(() => {
    tryMissingListsAgain();
    return refetch();
  }, [refetch]);
  return { ...lists, refetch: refresh };
}

export const useGetSavedProducts = () => useQuery(savedProductsQuery());

const nothing: never[] = [];

export function useAllListNames(): string[] {
  const { data = nothing } = useQuery(savedListsQuery());
  return useMemo(() => [...new Set(data.map(({ listName }) => listName))], [data]);
}

const countOf = (products: SavedProduct[]) => products.length;
export const useGetSavedProductsCount = (): number =>
  useQuery({ ...savedProductsQuery(), select: countOf }).data ?? 0;

/** The saved products of a list. `productData` is undefined when the list is empty, and null without a name. */
export function useGetSavedProductsFromOneList(listName?: string | null) {
  const { data, refetch, isLoading, isRefetching } = useQuery(savedProductsQuery());
  const productData = listName ? data && savedProductIndex(data).lists[listName] : null;
  return { productData, refetch, isLoading, isRefetching };
}

export function useGetSavedProductsDetailsFromOneList(listName?: string | null) {
  const { productData: products, ...state } = useGetSavedProductsFromOneList(listName);
  const productData = useMemo(
    () => products && products.flatMap(({ product_details }) => product_details ?? []),
    [products],
  );
  return { productData, ...state };
}

export function useGetSavedProductsPerList(listName: string): number[] | undefined {
  const { productData } = useGetSavedProductsDetailsFromOneList(listName);
  return useMemo(() => productData?.map(({ id }) => id), [productData]);
}

export const useGetSavedProductDetails = (id?: number | null): SavedProduct | undefined =>
  useQuery({
    ...savedProductsQuery(),
    select: (products) =>
      savedProductIndex(products).byId.get(id ?? 0) ??
      // Also finds a product by its temporary id, which a component may still hold right after the product was saved.
      (id ? products.find((product) => productIds.areSame(product.id, id)) : undefined),
  }).data;

/** How the user has saved a product or scan, if at all. Re-renders only when that changes. */
export const useSavedProduct = (item?: number | null, isScan = false): SavedProduct | undefined =>
  useQuery({
    ...savedProductsQuery(),
    select: (products) => savedItems(products, isScan).get(item ?? 0),
  }).data;

/**
 * A function from the id of a product or scan to how the user has saved it: {} when it isn't saved, null
 * without an id. For a single product `useSavedProduct` is lighter.
 */
export function useGetSavedProductDetailsFromProductCatalogId(isScan = false) {
  const { data = nothing } = useQuery(savedProductsQuery());
  return useCallback(
    (item?: number | null): Partial<SavedProduct> | null =>
      item ? (savedItems(data, isScan).get(item) ?? {}) : null,
    [data, isScan],
  );
}

export function useGetSavedProductIDs(isScan = false): number[] {
  const { data = nothing } = useQuery(savedProductsQuery());
  return useMemo(() => [...savedItems(data, isScan).keys()], [data, isScan]);
}

/** How many products are on each list, by its name; empty until the saved products are loaded. */
export function useGetSavedProductCountPerList(): Record<string, number> {
  const names = useAllListNames();
  const { data } = useQuery(savedProductsQuery());
  return useMemo(() => (data ? getListCount(names, data) : {}), [names, data]);
}

const useListCount = (listName: string): number =>
  useQuery({
    ...savedProductsQuery(),
    select: (products) => savedProductIndex(products).lists[listName]?.length ?? 0,
  }).data ?? 0;

export const useGetShelfCount = () => useListCount('shelf');
export const useGetReviewedCount = () => useListCount('reviewed');

/** Makes the built-in list of this name for a user who lacks it. */
export function useEnsureListExists(listName: string | undefined): void {
  const { data } = useQuery(savedListsQuery());
  const isBuiltIn = listName !== undefined && defaultListNames.includes(listName);
  const isMissing = isBuiltIn && data !== undefined && !data.some((list) => list.listName === listName);
  useEffect(() => {
    if (isMissing) void createMissingList(listName);
  }, [isMissing, listName]);
}

export const useEnsureShelfListExists = (): void => useEnsureListExists('shelf');
