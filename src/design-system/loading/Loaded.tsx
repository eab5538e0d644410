import { useState, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { statusOf } from '@/server-access/httpClient';
import { askAgain, dataOf, failureOf, type Reading } from '@/server-access/reading';

import { View } from '../kit/View';
import { LoadFailure, type LoadFailureProps } from './LoadFailure';
import { Spinner } from './Spinner';

interface LoadedProps<Data> {
  /** The result of `useQuery`; several become one by `together`. */
  query: Reading<Data>;
  size?: LoadFailureProps['size'];
  /** Stands in for the content during the first load, in the same size. */
  skeleton?: ReactNode;
  /** Shown for null, for an empty list, and for what the server doesn't know (404). */
  empty?: ReactNode;
  isEmpty?: (data: NonNullable<Data>) => boolean;
  children: (data: NonNullable<Data>) => ReactNode;
}

/** The data of a query, or why it is missing. Data stays once it is loaded, also when a later request fails. */
export function Loaded<Data>({
  query,
  size = 'section',
  skeleton = <Spinner size="large" />,
  empty,
  isEmpty = (data) => Array.isArray(data) && data.length === 0,
  children,
}: LoadedProps<Data>) {
  const t = useTranslate();
  const data = dataOf(query);
  const isFailing = useIsFailing(query);
  if (data === null) return empty;
  if (data !== undefined) return empty !== undefined && isEmpty(data!) ? empty : children(data!);
  if (empty !== undefined && statusOf(query.failureReason) === 404) return empty;
  if (isFailing) {
    return <LoadFailure size={size} isBusy={!failureOf(query)} onRetry={() => void askAgain(query)} />;
  }
  return (
    <View flex={size === 'screen'} role="progressbar" aria-label={t('loading')}>
      {skeleton}
    </View>
  );
}

/** From the first failure until there is an answer: no skeleton flickers between two failures. */
function useIsFailing(query: Reading<unknown>): boolean {
  const [wasFailing, setFailing] = useState(false);
  const isFailing = failureOf(query) !== null || (wasFailing && dataOf(query) === undefined);
  if (isFailing !== wasFailing) setFailing(isFailing);
  return isFailing;
}
