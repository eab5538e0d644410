import { useQuery } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { useToday } from '@/platform/clock/useToday';
import { createFaceScanComparison, type FaceScan } from '@/server-access/endpoints/faceScans';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import { photosOf, readAnalysis } from './faceAnalysis';
import { faceScansKey, isFinishedScan, useGetScans } from './scanQueries';

/** What was compared with what, and how it came out. */
export interface FaceComparison {
  input: unknown;
  output: unknown;
}

async function compare(
  main: FaceScan,
  second_urls: readonly string[],
  second_datetime: string,
): Promise<FaceComparison> {
  const request = {
    first_urls: photosOf(main.input),
    first_datetime: localDate(main.createdAt),
    second_urls: [...second_urls],
    second_datetime,
    first_scan_results: JSON.stringify(main.output),
    log_date: localDate(),
    language: userDetails.getState().language ?? 'en',
  };
  const { output } = (await createFaceScanComparison(request)).data;
  if (output !== 'error') refetchAfterChanges(faceScansKey);
  const first_all_concerns = readAnalysis(main.output)?.confidence;
  return { output, input: { ...request, first_all_concerns, main_id: main.id } };
}

/** Sets the photos of a day against the newest scan. There is one comparison a day; one that failed isn't it. */
export function useFaceScanCompare(photos: readonly string[], date: string | undefined) {
  const today = useToday();
  const { data: scans } = useGetScans();
  const main = scans?.find(isFinishedScan);
  const stored = scans?.find(
    ({ is_comparison, log_date, output }) => is_comparison && log_date === today && readAnalysis(output),
  );
  const fresh = useQuery({
    queryKey: ['faceScanCompare', today],
    queryFn: () => compare(main!, photos, date!),
    enabled: main !== undefined && !stored && photos.length > 0 && Boolean(date),
    staleTime: ({ state }) => (state.data?.output === 'error' ? 0 : Infinity),
  });
  const { data = stored && { input: stored.input, output: stored.output }, failureReason, refetch } = fresh;
  return { data, failureReason, refetch, lastScanExists: main !== undefined };
}
