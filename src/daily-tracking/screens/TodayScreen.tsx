import { useTranslate } from '@/language/useTranslate';
import { useUserId } from '@/account/userHooks';
import { Page } from '@/design-system/page/Page';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { useDateChangeMonitor } from '@/routine-core/logs/logQueries';
import { useManageCurrentRoutine } from '@/routine-core/queries';
import { TemplateList } from '@/routine-player/TemplateList';

import { Today } from '../parts/Today';

/** What the day asks for and what the user tells about it. */
export function TodayScreen() {
  const t = useTranslate();
  const isKnown = useUserId() !== null;
  const [routine] = useManageCurrentRoutine();
  const today = useDateChangeMonitor();
  useWalkthroughOnFocus('daily_tracker', Boolean(routine));
  useSetBarVisibility();
  if (routine) return <Today today={today} routine={routine} />;
  if (isKnown) return <TemplateList fromToday />;
  return (
    <Page hasSky isFixed>
      <LoaderScreen message={t('routines.loading')} />
    </Page>
  );
}
