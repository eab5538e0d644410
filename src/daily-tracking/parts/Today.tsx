import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { Fragment, useState, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { useScrollToSection } from '@/design-system/page/useScrollToSection';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { View } from '@/design-system/kit/View';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { useRecordInStep } from '@/routine-core/logs/useRecordInStep';
import { userRoutineQuery } from '@/routine-core/queries';
import { together } from '@/server-access/reading';

import { AfterMidnightBox } from '../AfterMidnightBox';
import { useGetMoodLogToday, useGetNotesLogToday, useGetSkinRatingLogToday } from '../logQueries';
import { useTodayPhotos } from '../photoQueries';
import { MoodTracker } from './MoodTracker';
import { NoteBox } from './NoteBox';
import { PhotosToday } from './PhotosToday';
import { RoutinesHeader } from './RoutinesHeader';
import { RoutineToday } from './RoutineToday';
import { SkinRatingTracker } from './SkinRatingTracker';
import { todaySections, type HistoryMode, type TodaySection } from './todaySections';

interface TodayProps {
  today: string;
  routine: number | string;
}

/** The day of somebody who follows a routine. */
export function Today({ today, routine }: TodayProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { scroller, placeOf, scrollToCard } = useScrollToSection<TodaySection>();
  const schedule = together(useQuery(userRoutineQuery(routine)), useGetOrCreateTrackerLogToday(today, true));
  useRecordInStep(today);
  const logs = together(
    useGetSkinRatingLogToday(today),
    useGetMoodLogToday(today),
    useGetNotesLogToday(today),
  );
  const refresh = useRefresh(together(schedule, logs, useTodayPhotos(today)));
  // A failed schedule shows its error in its own section; the other sections don't need it.
  const isKnown = Boolean(schedule.data || schedule.failureReason);
  const [hasStood, setStood] = useState(isKnown);
  if (isKnown && !hasStood) setStood(true);
  // Only for the first load: at midnight the query changes its key, and a loading screen would unmount a form that is
  // being filled in.
  if (!hasStood && !isKnown) {
    return (
      <Page hasSky isFixed>
        <LoaderScreen message={t('routines.loading')} />
      </Page>
    );
  }

  const navToBuilder = () => navigate('RoutinesStack', { screen: 'RoutineBuilderStack' });
  const section = {
    today,
    goToSinglePage: (mode: HistoryMode) =>
      navigate(
        'RoutinesStack',
        mode === 'photos' ? { screen: 'PhotosHistory' } : { screen: 'SingleTrackerScreen', params: { mode } },
      ),
  };
  const contents: Record<TodaySection, ReactNode> = {
    'routines.todaySections.schedule': (
      <View gap="xl" marginH="pagePad">
        <AfterMidnightBox
          navToTracker={(params) => navigate('RoutinesStack', { screen: 'TrackerCounter', params })}
        />
        <Loaded query={schedule}>{() => <RoutineToday navToBuilder={navToBuilder} />}</Loaded>
      </View>
    ),
    'routines.todaySections.skinRating': <SkinRatingTracker {...section} />,
    'routines.todaySections.photos': (
      <PhotosToday
        {...section}
        takePhoto={(region) =>
          navigate('RoutinesStack', { screen: 'TakeFacePhotoScreen', params: { region } })
        }
        navToCompare={() =>
          navigate('RoutinesStack', { screen: 'ComparePhotosScreen', params: { date: today } })
        }
        navToCompareScan={(photos) =>
          navigate('ProfileStack', {
            screen: 'FaceScannerComparison',
            params: { userData: { photos, date: today } },
          })
        }
      />
    ),
    'routines.todaySections.mood': <MoodTracker {...section} />,
    'routines.todaySections.notes': (
      <NoteBox
        {...section}
        goToNote={(noteId) => navigate('HomeStack', { screen: 'NoteScreen', params: { noteId } })}
      />
    ),
  };
  return (
    <Page
      hasSky
      ref={scroller}
      refresh={refresh}
      header={
        <RoutinesHeader
          today={today}
          navToCalendar={() => navigate('RoutinesStack', { screen: 'CalendarTrackerScreen' })}
          navToBuilder={navToBuilder}
          scrollToCard={scrollToCard}
        />
      }
    >
      {todaySections.map((key, index) => (
        <Fragment key={key}>
          {index > 0 && <SwirlSeparator height={80} />}
          <View ref={placeOf(key)}>{contents[key]}</View>
        </Fragment>
      ))}
      <EmptySpace extraSpace={40} />
    </Page>
  );
}
