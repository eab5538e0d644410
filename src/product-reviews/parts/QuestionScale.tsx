import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import { QuestionWrapper, type QuestionProps } from './QuestionWrapper';

const degrees = [0, 1, 2, 3, 4];

/** A statement, and how much the user agrees. */
export const QuestionScale = memo(function QuestionScale({ onAnswer, ...question }: QuestionProps) {
  const t = useTranslate();
  const { step, answer } = question;
  return (
    <QuestionWrapper isBoxed {...question}>
      <Text type="text90R" center color="$textNeutral">
        {t('reviewQuestions.footerExpl')}
      </Text>
      <View row spread paddingH="md" role="radiogroup" aria-label={t(`reviewQuestions.${step.key}`)}>
        {degrees.map((degree) => {
          const isSelected = degree === answer;
          return (
            <TouchableOpacity
              key={degree}
              center
              br="br100"
              bg={isSelected ? '$backgroundPrimaryHeavy' : '$backgroundElevatedLight'}
              outline={isSelected ? '$outlinePrimary' : '$outlineNeutral'}
              role="radio"
              aria-checked={isSelected}
              hitSlop={8}
              onPress={() => onAnswer(step.key, degree)}
              style={{ width: 45, height: 45 }}
            >
              <Text type="text65M" color={isSelected ? '$textDefaultLight' : '$textDefault'}>
                {degree + 1}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View row spread gap="lg">
        <Text shrink type="text90R" color="$textNeutral">
          {t('reviewQuestions.disagree')}
        </Text>
        <Text shrink right type="text90R" color="$textNeutral">
          {t('reviewQuestions.agree')}
        </Text>
      </View>
    </QuestionWrapper>
  );
});
