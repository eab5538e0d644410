import { memo, useCallback } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useQuiz, useStore } from '../quizContext';
import { type QuizDimension, skinQuizAnswerTable } from '../quizTable';
import { SkinToneSelect } from '../SkinToneSelect';
import { FadingList } from './FadingList';
import { SelectionRow } from './SelectionRow';

const letters = 'abcdefghijk';

interface CardProps {
  /** The question's key. */
  objKey: string;
  /** The card's place in its dimension, counted from 1. */
  number: number;
  dimension: QuizDimension;
  /** Called with the number of the answered card. */
  nextSlide: (number: number) => void;
}

/** A question of the quiz. Memoised, so that answers to other questions don't re-render it. */
export const Card = memo(function Card({ objKey, number, dimension, nextSlide }: CardProps) {
  const t = useTranslate();
  const quiz = useQuiz();
  const letter = useStore(({ dimensions }) => dimensions[dimension].letters[number]);
  const text = `onboardingQuestions.${dimension}.${objKey}`;
  const question = t(`${text}_q`);
  const options = t<string[]>(`${text}_a`, { returnObjects: true });
  const { s } = skinQuizAnswerTable[dimension][objKey]!;

  const choose = useCallback(
    (place: number) => {
      nextSlide(number);
      const counts = skinQuizAnswerTable[dimension][objKey]!;
      quiz.getState().chooseFn({
        type: dimension,
        question: number,
        answer: counts.s[place]!,
        concern: counts.c[place],
        letter_answer: letters[place],
      });
    },
    [dimension, nextSlide, number, objKey, quiz],
  );

  return (
    <FadingList>
      <CardHeader number={t('onboardingQuestions.questionNumber', { number })} q={question} />
      {s.length === 0 ? (
        <SkinToneSelect showTitle={false} onClose={() => nextSlide(number)} />
      ) : (
        <View gap="md" role="radiogroup" aria-label={question}>
          {options.map((option, place) => (
            <SelectionRow
              key={option}
              ind={place}
              text={option}
              selected={letter === letters[place]}
              selectOption={choose}
            />
          ))}
        </View>
      )}
    </FadingList>
  );
});

function CardHeader({ number, q }: { number: string; q: string }) {
  return (
    <View gap="sm" paddingH="lg">
      <Text type="text80R" italic center>
        {number}
      </Text>
      <Text type="text50M" center heading={2} scale numberOfLines={4}>
        {q}
      </Text>
    </View>
  );
}
