import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

import { openFaceScanner } from '../leaveOnboarding';
import { Page } from './Page';

/** The two ways to a skin profile: a photo, or the quiz. */
export function NextSteps() {
  const t = useTranslate();
  const navigation = useNavigation();
  const { setOnboarding } = userDetails.getState();

  const scan = () => {
    simpleClick('onboarding_faceScanner');
    void setOnboarding({ goToQuiz: false, faceScanner: true, onboardingFinished: true });
    openFaceScanner();
  };
  const takeQuiz = () => {
    simpleClick('onboarding_goToQuiz');
    void setOnboarding({ goToQuiz: true });
    navigation.navigate('OnboardingStack', { screen: 'OnboardingQuestions' });
  };

  return (
    <Page name="NextSteps" title={t('onboarding.nextSteps.title')}>
      <Card padding={0} hidden>
        <Image
          picture="faceScanHorizontal"
          contentFit="cover"
          style={{ width: '100%', aspectRatio: 30 / 17 }}
        />
        <View gap="lg" padding="lg">
          <View gap="xs">
            <Text type="text50M" center heading={2}>
              {t('faceScanner.understand')}
            </Text>
            <Text type="text80M" color="$textSuccess" on="$backgroundDefaultLight" center>
              {t('faceScanner.faceScan')}
            </Text>
          </View>
          <Text type="text80R" color="$textNeutralHeavy" center>
            {t('faceScanner.faceScanDescriptionLonger')}
          </Text>
          <Button
            size="large"
            bg="$backgroundSuccessHeavy"
            icon="sparkle"
            iconRight
            label={t('faceScanner.analyzeBtn')}
            onPress={scan}
          />
        </View>
      </Card>
      <View centerH gap="md">
        <Text type="text65M" center heading={2}>
          {t('onboarding.nextSteps.skinQuizHeading')}
        </Text>
        <Text type="text80R" color="$textNeutralHeavy" center>
          {t('onboarding.nextSteps.skinQuizTxt')}
        </Text>
        <Button outline label={t('onboarding.nextSteps.skinQuiz')} onPress={takeQuiz} />
      </View>
    </Page>
  );
}
