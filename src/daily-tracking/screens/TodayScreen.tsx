import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { useUserId } from '@/app-shell/user/userHooks';
import { Page } from '@/design-system/components/Page';
import { LoaderScreen } from '@/design-system/kit/LoaderScreen';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { useWalkthroughOnFocus } from '@/onboarding-quiz/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { useDateChangeMonitor } from '@/routine-core/logQueries';
import { useManageCurrentRoutine } from '@/routine-core/queries';

import { Today } from '../parts/Today';

/** What the day asks for and what the user tells about it. */
export function TodayScreen() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const isKnown = useUserId() !== null;
  const [routine] = useManageCurrentRoutine();
  const today = useDateChangeMonitor();
  useWalkthroughOnFocus('daily_tracker', Boolean(routine));
  useSetBarVisibility();
  if (routine) return <Today today={today} routine={routine} />;
  return (
    <Page hasSky isFixed>
      {isKnown ? (
        <StateScreen
          title={t('routines.empty.subtitle_empty')}
          buttonLabel={t('routines.exploreTemplates')}
          onPress={() =>
            navigate('HomeStack', {
              screen: 'RoutineTemplatesList',
              params: { fromToday: true, showRecommended: false },
            })
          }
        />
      ) : (
        <LoaderScreen message={t('routines.loading')} />
      )}
    </Page>
  );
}
