import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

/** Opens the quiz at once. The screen itself is only seen on the way back from it. */
export function RetakeTest() {
  const t = useTranslate();
  const navigation = useNavigation();
  const open = () => navigation.navigate('OnboardingStack', { screen: 'OnboardingQuestions' });
  const openAtOnce = useEffectEvent(open);
  useEffect(() => openAtOnce(), []);
  const retake = () => {
    simpleClick('retakeSkinQuiz');
    open();
  };
  return (
    <View flex center padding="pagePad">
      <Button size="large" label={t('retakeTestNow')} onPress={retake} />
    </View>
  );
}
