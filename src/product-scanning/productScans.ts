import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';

import { pictureFields } from '@/product-knowledge/pictureFields';
import {
  getScannedProducts,
  updateAnalyzedScan,
  type ListedScan,
  type ProductScan,
} from '@/server-access/endpoints/scans';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { changeOf } from '@/server-access/pendingChanges';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showSuccess } from '@/server-access/toasts/toasts';
import { useOptimisticWrite } from '@/server-access/useOptimisticWrite';
import { formatDateToFullTime } from '@/language/dates';
import { allRows } from '@/server-access/pagedQueries';

/** A saved scan in the form that lists show, with the product made from it. */
export interface ScanRow {
  id: number;
  isScan: true;
  scanSaved: true;
  /** The id of the saved product, by which the scan is on lists. */
  saved_id?: number;
  product_details: SavedItem;
}

interface ScanPage {
  data: ScanRow[];
  /** The number of the next page. */
  pageParam: number;
}

/** A scan without a name is called by the moment it was saved. */
const nameOf = ({ name, publishedAt }: ProductScan) =>
  name || (publishedAt ? formatDateToFullTime(publishedAt) : '');

export function transformScans(scan: ListedScan): ScanRow {
  const marks = { isScan: true, scanSaved: true } as const;
  const saved_id = scan.saved_product?.id;
  const product_details = {
    ...marks,
    ...scan.output?.product_DB,
    name: nameOf(scan),
    brand: scan.brand,
    id: scan.id,
    saved_id,
    ...pictureFields(scan.front_photo),
  } as SavedItem;
  return { ...marks, id: scan.id, saved_id, product_details };
}

const scansKey = ['scannedProducts'];
const pageSize = 15;

/** The scans that the user has saved, newest first. */
export const useGetScannedProducts = () =>
  useInfiniteQuery({
    queryKey: scansKey,
    queryFn: async ({ pageParam }): Promise<ScanPage> => {
      const { data } = (await getScannedProducts(pageParam, pageSize)).data;
      return { data: data.map(transformScans), pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: ({ data, pageParam }) => (data.length < pageSize ? undefined : pageParam),
    select: allRows,
  });

interface ScanUpdate {
  id: number;
  data: Partial<Pick<ProductScan, 'name' | 'brand' | 'front_photo' | 'publishedAt'>>;
}

/** Saves, changes or, by taking back its publication, deletes a scan. `refreshSaved`: it is on one of the lists. */
export const useUpdateScanProduct = (refreshSaved = false) =>
  useOptimisticWrite({
    send: async ({ id, data }: ScanUpdate) => (await updateAnalyzedScan(id, data)).data,
    // Removes the scan from the list; unless it was deleted, the refetch brings it back in its new place.
    changes: ({ id }) => [changeOf<InfiniteData<ScanPage>>(scansKey, (scans) => without(scans, id))],
    refetch: refreshSaved ? [scansKey, ['savedProducts']] : [scansKey],
    queue: ({ id }) => `scan ${id}`,
    failure: null,
    onSuccess: () => showSuccess(),
    onError: showFailure,
  });

const without = (scans: InfiniteData<ScanPage>, id: number): InfiniteData<ScanPage> => ({
  ...scans,
  pages: scans.pages.map((page) => ({ ...page, data: page.data.filter((scan) => scan.id !== id) })),
});
