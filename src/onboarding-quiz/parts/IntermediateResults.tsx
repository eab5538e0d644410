import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useAppStoreReview } from '@/account/useAppStoreReview';
import { useCare } from '@/account/userHooks';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skin/skinDimensions';
import { adviceFor } from '@/product-search/searchCare';
import { setScreen } from '@/server-access/reporting/clicks';

import { useStore } from '../quizContext';
import { trueConcerns } from '../quizStore';
import type { QuizDimension } from '../quizTable';
import { FadingList } from './FadingList';
import { openFaceScanner } from './leaveOnboarding';

interface IntermediateResultsProps {
  dimension: QuizDimension;
  outcome: string;
  skipSync: boolean;
  goNext: () => void;
}

/** Milliseconds in which the user can read a result before the app asks for a review. */
const readingTime = 1200;

export function IntermediateResults({ dimension, outcome, skipSync, goNext }: IntermediateResultsProps) {
  const t = useTranslate();
  const concerns = useStore((quiz) => quiz.concerns);
  const care = { ...useCare(), skinConcerns: trueConcerns(concerns) };
  const askForReview = useEffectEvent(useAppStoreReview('onboarding'));
  const derived: Record<string, string> = recalculateDimensionOnConcernChange(trueConcerns(concerns));
  const shown = (skipSync && derived[`dimension_${dimension}`]) || outcome;
  const isLast = dimension === 'texture';

  useEffect(() => {
    setScreen(`Onboarding_SkinQuiz_${dimension}`);
    if (dimension === 'elasticity') setTimeout(() => void askForReview(), readingTime);
  }, [dimension]);

  return (
    <View flex gap="md" paddingB="lg">
      <View hidden br="br40" shadow="sh10">
        <GradientView gradient="violets" extraStyle={{ flex: undefined }}>
          <View center gap="sm" paddingH="lg" paddingV="xl">
            <Text type="text80M" color="$textNeutralHeavy" center>
              {asTitle(t(`dimension_${dimension}`))}
            </Text>
            <Text type="text40BO" center heading={2}>
              {`${asTitle(t(shown))} ${emojiMapper[shown]?.emoji ?? ''}`.trim()}
            </Text>
          </View>
        </GradientView>
      </View>
      <SwirlSeparator height={50} />
      <Card flex padding={0} hidden>
        <FadingList ground="$backgroundDefaultLight" contentStyle={styles.advice}>
          <TextBold
            thinBold
            fontSize={18}
            lineHeight={28}
            text={adviceFor(t(`onboardingResults.${dimension}.${shown}`), care)}
          />
        </FadingList>
      </Card>
      <Button
        size="large"
        bg={isLast ? '$backgroundSuccessHeavy' : undefined}
        label={t(isLast ? 'faceScanner.seeResults' : 'next')}
        onPress={goNext}
      />
      {!isLast && <SmallFaceScannerButton />}
    </View>
  );
}

/** Leaves the quiz for the face scanner, which finds out the same and more. */
function SmallFaceScannerButton() {
  const t = useTranslate();
  return (
    <Button
      selfCenter
      outline
      icon="sparkle"
      iconRight
      label={t('faceScanner.analyzeBtn')}
      onPress={openFaceScanner}
    />
  );
}

const styles = StyleSheet.create({
  advice: { flexGrow: 1, justifyContent: 'center', padding: 18 },
});
