import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { StarRating } from '@/design-system/fields/StarRating';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { QuestionWrapper, type QuestionProps } from './QuestionWrapper';

interface QuestionRatingProps extends QuestionProps {
  isEdit: boolean;
  isSending: boolean;
  onSubmit: () => void;
}

/** The last card of the questionnaire: the stars, and the button that sends the review. */
export const QuestionRating = memo(function QuestionRating({
  onAnswer,
  isEdit,
  isSending,
  onSubmit,
  ...question
}: QuestionRatingProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const { step, answer } = question;
  const label = isSending
    ? t(isEdit ? 'updating' : 'submitting')
    : t(isEdit ? 'reviewQuestions.updateReview' : 'reviewQuestions.submitReview');
  return (
    <QuestionWrapper {...question}>
      <View centerH paddingV="md">
        <StarRating
          value={answer ?? 0}
          size={w(70) / 5}
          onChange={(stars) => onAnswer(step.key, stars)}
          aria-label={t('reviewQuestions.overall')}
        />
      </View>
      <Button size="large" fullWidth busy={isSending} label={label} onPress={onSubmit} />
    </QuestionWrapper>
  );
});
