import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { useUserId } from '@/account/userHooks';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { is_am, localDate } from '@/platform/clock/dayClock';
import { lastEvening } from '@/platform/clock/lastEvening';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { useManageCurrentRoutine, userRoutineQuery } from '@/routine-core/queries';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';

import { PlayerProvider } from '../parts/PlayerProvider';
import { PlayerScreenBody } from '../parts/PlayerScreenBody';
import { RoutineCounterSettingsDialog } from '../parts/RoutineCounterSettingsDialog';
import type { PlayerRoutes } from '../routes';

type TrackerCounterProps = NativeStackScreenProps<PlayerRoutes['RoutinesStack'], 'TrackerCounter'>;

/** Leads through one half of a day's routine, step by step. */
export function TrackerCounter({ navigation, route: { params } }: TrackerCounterProps) {
  const t = useTranslate();
  // An evening that runs past midnight stays the evening of the day on which it began.
  const [visit] = useState(() => {
    const evening = lastEvening();
    return {
      today: localDate(params?.whichDay ?? (params?.begun === evening ? evening : undefined)),
      whichRoutine: params?.whichRoutine ?? (is_am() ? 'amList' : 'pmList'),
    };
  });
  useEffect(
    () => navigation.setParams({ whichRoutine: visit.whichRoutine, begun: visit.today }),
    [navigation, visit],
  );
  const settings = useDisclose();
  const header = useMemo(
    () => ({
      headerRight: () => (
        <Button
          ghost
          icon="edit"
          iconSize={24}
          iconColor="$textDefault"
          aria-label={t('routinePlayer.settings.title')}
          onPress={settings.onOpen}
        />
      ),
    }),
    [t, settings.onOpen],
  );
  useHeaderSettings(header, navigation);

  const isKnown = useUserId() !== null;
  const [routine] = useManageCurrentRoutine();
  const query = useQuery({ ...userRoutineQuery(routine ?? ''), enabled: Boolean(routine) });
  const isPlanned = useRoutineProductsStore(({ routineDetails }) => routineDetails.id !== undefined);
  const log = useGetOrCreateTrackerLogToday(visit.today, true);
  // Without a network the day's log can't be read, but the routine is played all the same.
  const isReady = isKnown && (!routine || (isPlanned && Boolean(log.data ?? log.failureReason)));
  // Never reset: another attempt to read the log must not end the visit.
  const [hasBegun, setBegun] = useState(false);
  if (isReady && !hasBegun) setBegun(true);
  const waiting = <LoaderScreen message={t('routines.loading')} />;
  return (
    <>
      {hasBegun ? (
        <PlayerProvider {...visit} navigationGoBack={navigation.goBack}>
          <PlayerScreenBody />
        </PlayerProvider>
      ) : (
        <Page isFixed isUnderHeader hasSky>
          <Loaded query={query} size="screen" skeleton={waiting}>
            {() => waiting}
          </Loaded>
        </Page>
      )}
      <RoutineCounterSettingsDialog visible={settings.isOpen} onDismiss={settings.onClose} />
    </>
  );
}
