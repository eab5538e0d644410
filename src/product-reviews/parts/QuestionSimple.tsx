import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Chip } from '@/design-system/kit/Chip';
import { View } from '@/design-system/kit/View';

import { reviewAnswersOf } from '../reviewSteps';
import { AnswerPill } from './AnswerPill';
import { QuestionWrapper, type QuestionProps } from './QuestionWrapper';

/** A question with a list of answers: a few stand one below the other, many flow as chips. */
export const QuestionSimple = memo(function QuestionSimple({ onAnswer, ...question }: QuestionProps) {
  const t = useTranslate();
  const { step, answer } = question;
  const answers = reviewAnswersOf(step, t);
  const areMany = answers.length > 5;
  return (
    <QuestionWrapper {...question}>
      <View
        role="radiogroup"
        aria-label={t(`reviewQuestions.${step.key}`)}
        gap="md"
        row={areMany}
        wrap={areMany}
        center={areMany}
      >
        {answers.map((label, position) => {
          const choice = {
            label,
            isSelected: position === answer,
            onPress: () => onAnswer(step.key, position),
          };
          return areMany ? (
            <Chip
              key={position}
              {...choice}
              role="radio"
              aria-pressed={undefined}
              aria-checked={choice.isSelected}
              style={{ minHeight: 44 }}
            />
          ) : (
            <AnswerPill key={position} {...choice} />
          );
        })}
      </View>
    </QuestionWrapper>
  );
});
