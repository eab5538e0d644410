import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';

import { useTranslate } from '@/language/useTranslate';
import { updateFaceScan, type FaceScan } from '@/server-access/endpoints/faceScans';
import { changeOf } from '@/server-access/pendingChanges';
import { faceScansQuery } from '@/server-access/referenceQueries';
import { showSuccess } from '@/server-access/toasts/toasts';
import { useOptimisticWrite } from '@/server-access/useOptimisticWrite';

import { readAnalysis } from './faceAnalysis';
import { words } from './words';

interface ScanPage {
  scans: FaceScan[];
  pagination: { page: number; pageCount: number };
}
type ScanPages = InfiniteData<ScanPage>;

/** The query key of all lists of scans, whatever their page size. */
export const faceScansKey = ['face_scans'] as const;

export const isMainScan = ({ is_comparison }: Pick<FaceScan, 'is_comparison'>): boolean => !is_comparison;

/** Whether a scan has a result. A failed one stays in the history, but isn't shown or compared with. */
export const isFinishedScan = (scan: FaceScan): boolean =>
  isMainScan(scan) && readAnalysis(scan.output) !== undefined;

const allScans = ({ pages }: ScanPages): FaceScan[] => pages.flatMap(({ scans }) => scans);

/** The scans that were loaded, newest first, with all that `useInfiniteQuery` tells. */
export const useGetScans = (pageSize = 30) =>
  useInfiniteQuery({ ...faceScansQuery(pageSize), select: allScans });

export const newestFinishedScan = (pages: ScanPages): FaceScan | null =>
  allScans(pages).find(isFinishedScan) ?? null;

/** The newest scan that saw a face; null when there is none. */
export const useGetLastScan = () => useInfiniteQuery({ ...faceScansQuery(), select: newestFinishedScan });

const changeScans = (change: (scans: FaceScan[], page: number) => FaceScan[]) =>
  changeOf<ScanPages>(faceScansQuery().queryKey, ({ pages, ...rest }) => ({
    ...rest,
    pages: pages.map((page, number) => ({ ...page, scans: change(page.scans, number) })),
  }));

/** Adds a scan to the cached history. Without one, as before the server's answer, nothing changes. */
export const withScan = (scan?: FaceScan) =>
  changeScans((scans, page) =>
    !scan || page > 0 || scans.some(({ id }) => id === scan.id) ? scans : [scan, ...scans],
  );

/** The stars that the user gives to a scan. */
export function useRateScan() {
  const t = useTranslate();
  return useOptimisticWrite({
    failure: t(words.notRated),
    queue: ({ id }) => `rating of face scan ${id}`,
    send: ({ id, rating }: Pick<FaceScan, 'id'> & { rating: number }) => updateFaceScan(id, rating),
    changes: ({ id, rating }) => [
      changeScans((scans) => scans.map((scan) => (scan.id === id ? { ...scan, rating } : scan))),
    ],
    onSuccess: () => showSuccess(),
  });
}
