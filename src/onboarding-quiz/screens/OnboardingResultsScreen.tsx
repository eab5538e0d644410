import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Button } from '@/design-system/kit/Button';

import { leaveOnboarding } from '../parts/leaveOnboarding';
import { useStore } from '../quizContext';
import { allDimensions } from '../quizTable';
import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<OnboardingRoutes['OnboardingStack'], 'OnboardingResultsScreen'>;

const duration = 5000;

/** A short wait after the quiz, which the user can skip, before the results open. */
export function OnboardingResultsScreen({ route }: Props) {
  const t = useTranslate();
  const dimensions = useStore((quiz) => quiz.dimensions);

  const goOn = () => {
    const { oiliness: skin_type, ...outcomes } = Object.fromEntries(
      allDimensions.map((dimension) => [dimension, dimensions[dimension].outcome]),
    );
    const concerns = route.params?.concerns ?? [];
    leaveOnboarding({
      screen: 'FaceScannerResults',
      params: {
        fromOnboarding: true,
        fromSkinQuiz: true,
        overrideData: { dimensions: outcomes, concerns, skin_type: skin_type ?? null },
      },
    });
  };

  const goOnByItself = useEffectEvent(goOn);
  useEffect(() => {
    const timer = setTimeout(() => goOnByItself(), duration);
    return () => clearTimeout(timer);
  }, []);

  return (
    <LoaderScreenComponent loading mKey="skinProfile" duration={duration}>
      <Button ghost label={t('faceScanner.seeResults')} onPress={goOn} />
    </LoaderScreenComponent>
  );
}
