import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import type { ReactElement } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderTitle } from '@/routing/headerOptions';
import { useUserId } from '@/account/userHooks';
import { Page } from '@/design-system/page/Page';
import { PagedList, type RowsReading } from '@/design-system/page/PagedList';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { DailyLog, MoodLog, NoteLog, SkinRatingLog } from '@/server-access/endpoints/dailyLogs';

import type { LogKind } from '../logKinds';
import { dayLogsQuery, useMoodScroll, useNotesScroll, useSkinRatingScroll } from '../logQueries';
import { EmojiRatingRow } from '../parts/EmojiRatingRow';
import { NoteRow } from '../parts/NoteRow';
import type { TrackingRoutes } from '../routes';

const kinds = { mood: 'moods', notes: 'notes', skinRating: 'skin_ratings' } as const satisfies Record<
  string,
  LogKind
>;

const rows: Record<keyof typeof kinds, (log: DailyLog) => ReactElement> = {
  mood: (log) => <EmojiRatingRow item={log as MoodLog} type="moodRating" />,
  notes: (log) => <NoteRow item={log as NoteLog} />,
  skinRating: (log) => <EmojiRatingRow item={log as SkinRatingLog} type="skinRating" />,
};

/** Where an empty history leads, to write its first log. */
const beginnings = {
  mood: { screen: 'MoodSelectScreen', label: 'routines.moodRating.title' },
  notes: { screen: 'NoteScreen', label: 'routines.notesTracker.placeholder' },
  skinRating: { screen: 'SkinRatingSelectScreen', label: 'routines.skinRating.title' },
} as const;

/** The id alone isn't unique: all logs that wait for their server id share a temporary one. */
const keyOf = ({ id, log_date }: DailyLog, place: number) => `${id} ${log_date} ${place}`;

type SingleTrackerScreenProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'SingleTrackerScreen'
>;

/** All moods, notes or skin ratings, newest first, or those of one day. */
export function SingleTrackerScreen({ navigation, route: { params } }: SingleTrackerScreenProps) {
  const t = useTranslate();
  const asked = params?.mode ?? 'mood';
  const mode = Object.hasOwn(kinds, asked) ? asked : 'mood';
  const day = params?.filter_date;
  const title = t(`routines.todaySections.${mode}`);
  useHeaderTitle(title, navigation);
  const isAllOf = (other: typeof mode) => !day && mode === other;
  const all = {
    mood: useMoodScroll(isAllOf('mood')),
    notes: useNotesScroll(isAllOf('notes')),
    skinRating: useSkinRatingScroll(isAllOf('skinRating')),
  };
  const isKnown = useUserId() !== null;
  const ofDay = useQuery({ ...dayLogsQuery(kinds[mode], day ?? ''), enabled: Boolean(day) && isKnown });
  const { navigate } = useNavigation();
  const { screen, label } = beginnings[mode];
  return (
    <Page hasList>
      <PagedList
        query={(day ? ofDay : all[mode]) as RowsReading<DailyLog>}
        renderRow={rows[mode]}
        keyOf={keyOf}
        skeleton={<ProductSkeleton />}
        empty={
          <StateScreen
            title={t('routines.history.empty')}
            buttonLabel={day ? undefined : t(label)}
            onPress={() => navigate('HomeStack', { screen })}
          />
        }
      />
    </Page>
  );
}
