import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUpdateStats } from '@/account/updates/updatedWithinLast';
import { useIsFirst24h, useIsFirst7d, useUserId } from '@/account/userHooks';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { HomeScreenSkeleton } from '@/design-system/skeletons/home';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { useStoredBoolean } from '@/platform/storage/storedValues';
import { useManageCurrentRoutine } from '@/routine-core/queries';
import { simpleClick } from '@/server-access/reporting/clicks';

import { NoSkinType } from '@/product-cards/NoSkinType';
import { CalendarTodayHome } from '../parts/home/CalendarTodayHome';
import { HeadingHome } from '../parts/home/HeadingHome';
import { laterBlock } from '../parts/home/laterBlock';
import { LowerHome } from '../parts/home/LowerHome';
import { MissingShelfBox } from '../parts/home/MissingShelfBox';
import { NoRoutine } from '../parts/home/NoRoutine';
import { OnboardingScroll } from '../parts/home/OnboardingScroll';
import { Shortcuts } from '../parts/home/Shortcuts';
import { firstStepsDone } from '../useFirstSteps';

const LastFaceScanBox = laterBlock(
  1000,
  async () => (await import('../parts/home/LastFaceScanBox')).LastFaceScanBox,
);

export function HomeScreen() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const isKnown = useUserId() !== null;
  const [routine] = useManageCurrentRoutine();
  const [hasFinishedSteps] = useStoredBoolean(firstStepsDone);
  const [hadRoutine = false] = useStoredBoolean('app.showDailySummary');
  const isFirstDay = useIsFirst24h();
  const isFirstWeek = useIsFirst7d();
  const { last7d: isNewRelease } = useUpdateStats();
  useSetBarVisibility();
  useEffect(() => simpleClick('homeScreenLoaded'), []);
  if (!isKnown) return <HomeScreenSkeleton />;

  const scanFace = () => {
    simpleClick('faceScanner_navToReanalize_home');
    navigate('ProfileStack', { screen: 'FaceScanner', params: { reanalyze: true } });
  };
  return (
    <Page hasSky header={<HeadingHome />}>
      {!hasFinishedSteps && isFirstWeek && <OnboardingScroll />}
      {!isFirstDay && <NoSkinType />}
      <Section title={t('homepage.shortcutTitle')}>
        <Shortcuts />
      </Section>
      {!hasFinishedSteps && !isFirstWeek && isNewRelease && <OnboardingScroll />}
      <LastFaceScanBox goToFaceScanner={scanFace} />
      <MissingShelfBox />
      {(routine || hadRoutine) && <SwirlSeparator height={50} />}
      {routine ? <CalendarTodayHome routine={routine} /> : hadRoutine && <NoRoutine />}
      <LowerHome />
      <EmptySpace />
    </Page>
  );
}
