import { useMutation, type QueryKey, type UseMutationResult } from '@tanstack/react-query';

import { otherWindows } from '@/platform/windows/otherWindows';

import { sameAccount } from './accountScope';
import { statusOf } from './httpClient';
import { inTurn } from './inTurn';
import {
  dropChanges,
  keepChanges,
  refetchAfterChanges,
  showChanges,
  type CacheChange,
} from './pendingChanges';
import { fullReason } from './shownReason';
import { showActionError } from './toasts/toasts';

export interface OptimisticWrite<Input, Result> {
  send: (input: Input) => Promise<Result>;
  /**
   * What the write does to the cache: first without the server's answer, when a new row carries the id -1,
   * then with it.
   */
  changes?: (input: Input, answer?: Result) => CacheChange[];
  /** The queries that are fetched again after a success. */
  refetch?: QueryKey[] | ((input: Input, answer: Result) => QueryKey[]);
  /**
   * A name for what is written to. Writes of one queue go one after the other, so that of quick taps the last one
   * counts, and each finds in the cache what the one before has left.
   */
  queue?: (input: Input) => string;
  /** The text of the toast after a failure, in place of a general one; null shows no toast. */
  failure?: string | null;
  onSuccess?: (answer: Result, input: Input) => void;
  onError?: (error: Error, input: Input) => void;
}

/** An optimistic write: shown at once, and rolled back with a toast when the server refuses it. */
export function useOptimisticWrite<Input, Result>(
  write: OptimisticWrite<Input, Result>,
): UseMutationResult<Result, Error, Input> {
  return useMutation({ mutationFn: (input: Input) => writeOptimistically(write, input) });
}

let lastNameless = 0;

/** An optimistic write outside components. Rejects with the server's error after the rollback. */
export async function writeOptimistically<Input, Result>(
  {
    send,
    changes = () => [],
    refetch = [],
    queue,
    failure,
    onSuccess,
    onError,
  }: OptimisticWrite<Input, Result>,
  input: Input,
): Promise<Result> {
  const write = Symbol('write');
  const stillHere = sameAccount();
  const shown = changes(input);
  const changed = shown.map(({ queryKey }) => queryKey);
  showChanges(write, shown);
  // Without a name, the write has a queue of its own.
  const answer = await inTurn(queue?.(input) ?? String(++lastNameless), async () => {
    try {
      const sent = await send(input);
      if (stillHere()) keepChanges(write, changes(input, sent));
      return sent;
    } catch (error) {
      // Rolled back within the turn, so that the next write of the queue reads the updated cache.
      dropChanges(write);
      throw error;
    }
  }).catch((error: Error) => {
    if (stillHere()) {
      // After a timeout or a lost answer, the server may have saved the change all the same.
      if (!statusOf(error)) {
        changed.forEach(refetchAfterChanges);
        otherWindows.tell(changed);
      }
      if (failure !== null) showActionError(fullReason(error) ?? failure);
      onError?.(error, input);
    }
    throw error;
  });
  if (stillHere()) {
    const keys = typeof refetch === 'function' ? refetch(input, answer) : refetch;
    keys.forEach(refetchAfterChanges);
    otherWindows.tell([...new Set([...changed, ...keys])]);
    onSuccess?.(answer, input);
  }
  return answer;
}
