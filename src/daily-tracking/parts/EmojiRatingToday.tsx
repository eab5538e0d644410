import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { PullToRefresh } from '@/design-system/loading/PullToRefresh';
import type { Reading } from '@/server-access/reading';

import type { ScaleName } from '../dayScales';
import { SeeAllLogsTodayBtn } from './SeeAllLogsTodayBtn';
import { SelectableEmojiRatingHorizontal, type RatingLog } from './SelectableEmojiRatingHorizontal';

interface EmojiRatingTodayProps {
  data: readonly RatingLog[];
  /** The query behind `data`, for pull to refresh. */
  query: Pick<Reading<unknown>, 'failureReason' | 'refetch'>;
  type: ScaleName;
  deleteLog: (id: number) => void;
}

/** A button with the number of today's logs, which opens their list. */
export function EmojiRatingToday({ data, query, type, deleteLog }: EmojiRatingTodayProps) {
  const t = useTranslate();
  const list = useDisclose();
  const { isRefreshing, onRefresh } = useRefresh(query);
  return (
    <>
      <SeeAllLogsTodayBtn n={data.length} onSeePress={list.onOpen} />
      <SimpleModalNoScrollNoHeaderAdjustable
        isOpen={list.isOpen}
        label={t('routines.logsToday', { n: data.length, count: data.length })}
        onClose={list.onClose}
      >
        <PullToRefresh isRefreshing={isRefreshing} onRefresh={onRefresh}>
          {(refreshControl) => (
            <ScrollView refreshControl={refreshControl} contentContainerStyle={{ gap: 8, padding: 12 }}>
              {data.map((log, place) => (
                <SelectableEmojiRatingHorizontal
                  key={`${log.id} ${place}`}
                  selected={log}
                  type={type}
                  deleteLog={deleteLog}
                  onClose={list.onClose}
                />
              ))}
            </ScrollView>
          )}
        </PullToRefresh>
      </SimpleModalNoScrollNoHeaderAdjustable>
    </>
  );
}
