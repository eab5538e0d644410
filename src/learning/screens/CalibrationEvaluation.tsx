import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { useHeaderTitle } from '@/routing/headerOptions';

import { useJourneyLogs } from '../journeyLogs';
import { DimensionEvaluation } from '../parts/DimensionEvaluation';
import { EventEvaluation } from '../parts/EventEvaluation';
import { RoutineEvaluation } from '../parts/RoutineEvaluation';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';
import { readCalibration } from '../trackerHistories';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'CalibrationEvaluation'>;

/** The tracker's summary of some weeks: skin, routine and life events. */
export function CalibrationEvaluation({ navigation, route }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.calibration.title), navigation);
  return (
    <Page>
      <Loaded size="screen" query={useJourneyLogs('log_journey_calibrations')}>
        {(calibrations) => {
          const results = readCalibration(
            calibrations.find(({ id }) => id === route.params.id)?.calibration_results,
          );
          if (!results) return <StateScreen title={t(words.calibration.none)} />;
          const { weekly_summary, routine_consistency, lifestyle_events, results: texts } = results;
          return (
            <>
              <DimensionEvaluation dimensions={weekly_summary ?? []} evalText={texts?.weekly_summary} />
              <RoutineEvaluation routineEval={routine_consistency} evalText={texts?.routine_consistency} />
              <EventEvaluation events={lifestyle_events} evalText={texts?.lifestyle_events} />
            </>
          );
        }}
      </Loaded>
    </Page>
  );
}
