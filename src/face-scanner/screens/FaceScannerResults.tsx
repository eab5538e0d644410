import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useGetUserSkinProfileData } from '@/account/userHooks';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';

import { simpleClick } from '@/server-access/reporting/clicks';

import { analyzeAgain, useAnalysisState } from '../faceAnalyses';
import { photosOf } from '../faceAnalysis';
import { faceScanStore } from '../faceScanStore';
import { FaceScanResults } from '../parts/FaceScanResults';
import { ScanProblem } from '../parts/ScanProblem';
import { ScanWait } from '../parts/ScanWait';
import { useHistoryButton } from '../parts/useHistoryButton';
import { useResultRoutes } from '../parts/useResultRoutes';
import type { FaceScannerRoutes } from '../routes';
import { shownProfile } from '../shownProfile';
import { useShownScan } from '../useShownScan';
import { words } from '../words';

/** Milliseconds until an analysis that has just ended shows in the list of scans and in the profile. */
const arrival = 500;

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceScannerResults'>;

/** The skin as the quiz has just found it, as a scan has seen it, or as the profile has it. */
export function FaceScannerResults({ route, navigation }: Props) {
  const t = useTranslate();
  const { fromOnboarding, fromSkinQuiz, overrideData, reanalyze } = route.params ?? {};
  const quiz = fromSkinQuiz ? overrideData : undefined;
  const { shown, isLoading } = useShownScan();
  const { fromProfile: prefersProfile, failure } = faceScanStore();
  const analysisState = useAnalysisState();
  const { navToReanalyze } = useResultRoutes();

  // Only the face scanner sets `reanalyze`. Opened from elsewhere, the page doesn't report a scan that has failed.
  const isAfterScan = reanalyze !== undefined;
  const hasHistory = !fromOnboarding && !quiz && (shown !== undefined || isAfterScan);
  useHistoryButton({ isShown: hasHistory, from_comparison: false });

  const { dimensions, skin_type = null, concerns } = useGetUserSkinProfileData();
  const isUnknown = !quiz && !isLoading && !shown && !skin_type;
  // While photos are being analyzed, a skin profile may still come.
  const isEmpty = isUnknown && !isAfterScan && analysisState === 'idle';
  const fillProfile = useEffectEvent(() => {
    simpleClick('skinProfileEmpty_retakeQuiz');
    const params = { from_home: true, isLast: true };
    navigation.getParent()?.navigate('OnboardingStack', { screen: 'OnboardingNextSteps', params });
  });
  useEffect(() => {
    if (!isEmpty) return undefined;
    const decision = setTimeout(() => fillProfile(), arrival);
    return () => clearTimeout(decision);
  }, [isEmpty]);

  const scan = quiz ? undefined : shown;
  const isScanAlone = Boolean(reanalyze) || Boolean(scan?.isPast);
  const profile = useMemo(
    () =>
      shownProfile({
        user: { dimensions, skin_type, concerns },
        quiz,
        scan: scan?.analysis,
        isScanAlone,
        prefersProfile,
      }),
    [dimensions, skin_type, concerns, quiz, scan, isScanAlone, prefersProfile],
  );

  if (!quiz) {
    if (analysisState === 'running') return <ScanWait />;
    if ((isAfterScan || isUnknown) && analysisState === 'unsent') {
      const way = { label: t('tryAgain'), onPress: analyzeAgain };
      return <ScanProblem hasSky message={t(words.notSent)} way={way} />;
    }
    const reason = scan && !scan.analysis ? (scan.scan.reason ?? 'error') : isAfterScan && failure;
    if (reason) {
      const way = { label: t('faceScanner.reanalyzeBox.cta'), onPress: navToReanalyze };
      return <ScanProblem hasSky reason={reason} way={way} />;
    }
    if (isLoading || isEmpty)
      return <LoaderScreenComponent loading mKey="faceScannerExisting" duration={3000} />;
  }
  return (
    <FaceScanResults
      // Remounts for another scan, so that scroll position and pages start anew.
      key={scan?.scan.id}
      profile={profile}
      scan={
        scan?.analysis && {
          id: scan.scan.id,
          analysis: scan.analysis,
          photos: photosOf(scan.scan.input),
          createdAt: scan.scan.createdAt,
          isPast: scan.isPast,
          rating: scan.scan.rating ?? 0,
        }
      }
      fromOnboarding={fromOnboarding}
      isReanalysis={Boolean(reanalyze)}
    />
  );
}
