import { useSyncExternalStore } from 'react';

import { formatDateToFullTime } from '@/language/dates';
import { storage } from '@/platform/storage/storage';

export const threadPrefix = 'chatCache.';

export interface EarlierThread {
  key: string;
  thread: string;
  /** The time at which the conversation began. */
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
      label: formatDateToFullTime(key.slice(threadPrefix.length)),
    })));

/** The conversations that this device remembers, the latest first. */
export const useEarlierThreads = () => useSyncExternalStore(storage.onChange, earlierThreads);
