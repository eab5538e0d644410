import type { SavedList, SavedProduct } from '@/server-access/endpoints/savedProducts';
import { queryClient } from '@/server-access/queryClient';

export const savedListsKey = ['savedLists'] as const;
export const savedProductsKey = ['savedProducts'] as const;

/** The cached lists and products of the user; empty until they are fetched. */
export const cachedLists = () => queryClient.getQueryData<SavedList[]>(savedListsKey) ?? [];
export const cachedProducts = () => queryClient.getQueryData<SavedProduct[]>(savedProductsKey) ?? [];
