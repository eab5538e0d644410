import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';

import { storage } from '@/platform/storage/storage';

export const threadPrefix = 'chatCache.';

export interface EarlierThread {
  key: string;
  thread: string;
  /** When it began. */
  label: string;
}

let known: readonly EarlierThread[] | undefined;
storage.onChange((key) => {
  if (key.startsWith(threadPrefix)) known = undefined;
});

const earlierThreads = () =>
  (known ??= storage
    .getAllKeys()
    .filter((key) => key.startsWith(threadPrefix))
    .sort((one, other) => other.localeCompare(one))
    .map((key) => ({
      key,
      thread: storage.getString(key) ?? '',
      label: `${dayjs(key.slice(threadPrefix.length)).format('YYYY-MM-DD,  HH:mm:ss')} ⋅ `,
    })));

/** The conversations that this device remembers, the latest first. */
export const useEarlierThreads = () => useSyncExternalStore(storage.onChange, earlierThreads);
