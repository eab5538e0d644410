import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ReviewQuestionStep } from '@/product-knowledge/reviewQuestions';

export interface QuestionProps {
  step: ReviewQuestionStep;
  /** The question's number, such as "3/11". */
  place: string;
  answer?: number | null;
  onAnswer: (key: string, answer: number) => void;
}

interface QuestionWrapperProps extends Pick<QuestionProps, 'step' | 'place' | 'answer'> {
  /** Whether the question is a statement, to agree with or not; it gets a frame. */
  isBoxed?: boolean;
  children: ReactNode;
}

/** The card of a question, with its number, and a tick once it is answered. */
export function QuestionWrapper({ step, place, answer, isBoxed, children }: QuestionWrapperProps) {
  const t = useTranslate();
  const question = t(`reviewQuestions.${step.key}`);
  return (
    <Card gap="lg" padding="lg" br="br60">
      <View row center gap="sm" style={styles.number}>
        <Text type="text80R" italic color="$textPrimary">
          {`${t('reviewQuestions.question')} ${place}`}
        </Text>
        {answer != null && (
          <Icon group="icons.filled" name="success" size={16} color="$iconSuccess" aria-label={t('done')} />
        )}
      </View>
      {isBoxed ? (
        <View center padding="lg" br="br40" bg="$violet" style={styles.statement}>
          <Text type="text65M" center italic on="$violet" heading={2}>
            {question}
          </Text>
        </View>
      ) : (
        <Text type="text60M" center heading={2}>
          {question}
        </Text>
      )}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  number: { minHeight: 20 },
  statement: { minHeight: 76 },
});
