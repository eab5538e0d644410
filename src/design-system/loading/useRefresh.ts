import { useState } from 'react';

import type { Reading } from '@/server-access/reading';

/** Reloads a query for `PullToRefresh`, whose spinner turns until the first answer or failure. */
export function useRefresh({ failureReason, refetch }: Pick<Reading<unknown>, 'failureReason' | 'refetch'>) {
  const [asked, setAsked] = useState<'now' | 'before'>();
  const refresh = async () => {
    setAsked('now');
    await refetch();
    setAsked('before');
  };
  return {
    isRefreshing: asked === 'now' && failureReason === null,
    /** Whether reloading has failed. The old data stays on the screen, so nothing else tells of it. */
    hasFailed: asked !== undefined && failureReason !== null,
    onRefresh: () => void refresh(),
  };
}
