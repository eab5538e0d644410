import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { i18n } from '@/language/i18n';
import { localDate } from '@/platform/clock/dayClock';
import { createFaceScanComparison, type FaceScan } from '@/server-access/endpoints/faceScans';
import { refetchAfterChanges } from '@/server-access/pendingChanges';
import { askAgain, type Reading } from '@/server-access/reading';
import { readFaceScans } from '@/server-access/referenceQueries';

import { photosOf, readAnalysis } from './faceAnalysis';
import type { FaceComparison } from './faceComparison';
import { faceScansKey, isFinishedScan, useGetScans } from './scanQueries';

/** Whether a scan is the comparison of a day; a failed one doesn't count. */
const isComparisonOf =
  (day: string) =>
  ({ is_comparison, log_date, output }: FaceScan) =>
    Boolean(is_comparison) && log_date === day && readAnalysis(output) !== undefined;

async function compare(second_urls: readonly string[], date: string, day: string): Promise<FaceComparison> {
  // The cached scans may be stale: another phone may have made or deleted a comparison.
  const { scans } = await readFaceScans();
  const stored = scans.find(isComparisonOf(day));
  const main = scans.find(isFinishedScan);
  if (stored || !main) refetchAfterChanges(faceScansKey);
  if (stored) return stored;
  if (!main) throw new Error('There is no scan to compare with');
  const request = {
    first_urls: photosOf(main.input),
    first_datetime: localDate(main.createdAt),
    second_urls: [...second_urls],
    second_datetime: date,
    first_scan_results: JSON.stringify(main.output),
    log_date: day,
    language: i18n.getState().language,
  };
  const { output, reason } = (await createFaceScanComparison(request)).data;
  if (output !== 'error') refetchAfterChanges(faceScansKey);
  const first_all_concerns = readAnalysis(main.output)?.confidence;
  return { output, reason, input: { ...request, first_all_concerns, main_id: main.id } };
}

/**
 * A stored comparison, of which the address has only the id. The history is read on, page by page, until it is found;
 * null when it is gone.
 */
export function useStoredComparison(item: FaceScan | Pick<FaceScan, 'id'>): Reading<FaceScan | null> {
  const {
    data: scans,
    failureReason,
    refetch,
    hasNextPage,
    isFetching,
    isError,
    fetchNextPage,
  } = useGetScans();
  const handedOver = 'output' in item ? item : undefined;
  const found = scans?.find((scan) => scan.id === item.id && scan.is_comparison) ?? handedOver;
  const isMissing = scans !== undefined && !found;
  useEffect(() => {
    if (isMissing && hasNextPage && !isFetching && !isError) void fetchNextPage();
  }, [isMissing, hasNextPage, isFetching, isError, fetchNextPage]);
  return { data: found ?? (isMissing && !hasNextPage ? null : undefined), failureReason, refetch };
}

/** Sets the photos of a day against the newest scan. There is one comparison a day. */
export function useFaceScanCompare(photos: readonly string[], date: string | undefined) {
  // The day is fixed on mounting: at midnight the query key would change and start a second comparison.
  const [day] = useState(() => localDate());
  const { data: scans, isLoading } = useGetScans();
  const stored = scans?.find(isComparisonOf(day));
  const lastScanExists = scans?.some(isFinishedScan) ?? false;
  const fresh = useQuery({
    queryKey: ['faceScanCompare', day],
    queryFn: () => compare(photos, date!, day),
    enabled: lastScanExists && !stored && photos.length > 0 && Boolean(date),
    staleTime: ({ state }) => (state.data?.output === 'error' ? 0 : Infinity),
  });
  // While a request fails, the cached answer isn't shown: it may be a refusal of other photos.
  const comparison: FaceComparison | undefined = stored ?? (fresh.failureReason ? undefined : fresh.data);
  return {
    comparison,
    isLoading: isLoading || (fresh.isFetching && !fresh.failureReason && !readAnalysis(comparison?.output)),
    compareAgain: () => void askAgain(fresh),
    lastScanExists,
  };
}
