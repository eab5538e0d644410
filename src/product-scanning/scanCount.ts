import { skipToken, useQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';

import { useIncreaseCount, useUserId } from '@/account/userHooks';
import { getScannedProductsToday } from '@/server-access/endpoints/scans';
import { queryClient } from '@/server-access/queryClient';

const countKey = (dayStart: string) => ['scan_log', dayStart];

/** The start of the current day in UTC, by which the server counts scans. */
export const dayStartNow = () => `${dayjs().toISOString().slice(0, 10)}T00:00:00.000Z`;

/** How many products the user has scanned since the start of a day. */
export function useGetScanCount(dayStart: string) {
  const user = useUserId();
  return useQuery({
    queryKey: countKey(dayStart),
    queryFn: user
      ? async () => {
          const { meta } = (await getScannedProductsToday(user, dayStart)).data;
          return meta.total ?? meta.pagination?.total ?? 0;
        }
      : skipToken,
  });
}

/** A function that counts one scan more. */
export function useUpdateScanCount(): () => void {
  const increaseCount = useIncreaseCount();
  return () => {
    queryClient.setQueryData<number>(countKey(dayStartNow()), (count) => (count ?? 0) + 1);
    increaseCount('countScans');
  };
}
