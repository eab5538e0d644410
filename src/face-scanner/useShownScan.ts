import { useEffect, useMemo } from 'react';

import type { FaceScan } from '@/server-access/endpoints/faceScans';

import { readAnalysis, type FaceAnalysis } from './faceAnalysis';
import { faceScanStore } from './faceScanStore';
import { isFinishedScan, isMainScan, useGetScans } from './scanQueries';

interface ShownScan {
  scan: FaceScan;
  /** Missing when the photos couldn't be analyzed. */
  analysis: FaceAnalysis | undefined;
  /** Whether there is a newer scan. */
  isPast: boolean;
}

/** The scan that was picked in the history, else the newest that saw a face. */
export function useShownScan(): { shown: ShownScan | undefined; isLoading: boolean } {
  const { data: scans, isLoading } = useGetScans();
  const pickedId = faceScanStore((state) => state.entry_id);
  // The next visit to the page begins with the newest scan again.
  useEffect(() => () => faceScanStore.setState({ entry_id: null, failure: null }), []);
  const shown = useMemo(() => {
    const newest = scans?.find(isFinishedScan);
    const scan = scans?.find((one) => isMainScan(one) && one.id === pickedId) ?? newest;
    return scan && { scan, analysis: readAnalysis(scan.output), isPast: scan.id !== newest?.id };
  }, [scans, pickedId]);
  return { shown, isLoading };
}
