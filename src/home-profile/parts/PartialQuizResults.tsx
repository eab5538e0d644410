import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { DimensionBox } from '@/design-system/cards/DimensionBox';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useQuiz, useStore } from '@/onboarding-quiz/quizContext';
import { getFollowingColor } from '@/design-system/colors/colorNames';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import { partialQuizUpdate } from '../partialQuizUpdate';

/** The results of the short quiz about oiliness and sensitivity, which the user can save in the profile. */
export function PartialQuizResults() {
  const t = useTranslate();
  const navigation = useNavigation();
  const quiz = useQuiz();
  const { oiliness, sensitivity } = useStore(({ dimensions }) => dimensions);
  const save = () => {
    void keepAnswer(partialQuizUpdate(quiz.getState(), userDetails.getState()));
    navigation.goBack();
  };
  return (
    <ScrollView tabIndex={0} contentContainerStyle={{ flexGrow: 1, gap: 24, padding: 24 }}>
      <Text type="text60M" center heading={1}>
        {t('faceScanner.partialQuiz.results')}
      </Text>
      <View row center>
        <RenderDimension title="skinType" index={0} value={oiliness.outcome} />
        <RenderDimension title="dimension_sensitivity" index={1} value={sensitivity.outcome} />
      </View>
      <Text center>{t('faceScanner.partialQuiz.cta')}</Text>
      <View gap="md">
        <Button size="large" label={t('save')} onPress={save} />
        <Button ghost label={t('skip')} onPress={navigation.goBack} />
      </View>
    </ScrollView>
  );
}

interface RenderDimensionProps {
  title: 'skinType' | 'dimension_sensitivity';
  index: number;
  value: string | null;
}

const noPicture = '😶‍🌫️';

function RenderDimension({ title, index, value }: RenderDimensionProps) {
  const t = useTranslate();
  const shown = value ?? 'missing';
  const emoji = emojiMapper[shown]?.emoji ?? (value && title !== 'skinType' ? noPicture : '');
  return (
    <DimensionBox title={title} color={getFollowingColor(index)}>
      <Text type="heading_xl" lineHeight={60} center>
        {emoji}
      </Text>
      <Text center scale numberOfLines={1} color={value ? '$textDefault' : '$textDanger'}>
        {asTitle(t(shown))}
      </Text>
    </DimensionBox>
  );
}
