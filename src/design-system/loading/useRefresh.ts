import { useState } from 'react';

import type { Reading } from '@/server-access/reading';

/** For `PullToRefresh`: asks for news, and shows that it does until the first answer, good or bad. */
export function useRefresh({ failureReason, refetch }: Pick<Reading<unknown>, 'failureReason' | 'refetch'>) {
  const [asked, setAsked] = useState<'now' | 'before'>();
  const refresh = async () => {
    setAsked('now');
    await refetch();
    setAsked('before');
  };
  return {
    isRefreshing: asked === 'now' && failureReason === null,
    /** What was there stays in sight, so that only this tells of the failure. */
    hasFailed: asked !== undefined && failureReason !== null,
    onRefresh: () => void refresh(),
  };
}
