import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { reviewAnswersOf, reviewStepOf } from '../reviewSteps';
import { AnswerPill } from './AnswerPill';

const step = reviewStepOf('whyStop')!;

interface WhyStopModalProps {
  isOpen: boolean;
  onClose: () => void;
  onAnswer: (key: string, answer: number) => void;
}

/** Asks users who stopped using a product before the pack was empty for their reason. */
export function WhyStopModal({ isOpen, onClose, onAnswer }: WhyStopModalProps) {
  const t = useTranslate();
  const title = t('reviewQuestions.whyStop');
  return (
    <SimpleModalFullScreen useSafeArea isOpen={isOpen} onClose={onClose} label={title}>
      <ScrollView contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: 24 }}>
        <Text type="text50M" color="$textPrimary" center heading={1} marginB="lg">
          {title}
        </Text>
        <View role="radiogroup" aria-label={title} style={{ gap: 10 }}>
          {reviewAnswersOf(step, t).map((label, position) => (
            <AnswerPill
              isRaised
              key={position}
              label={label}
              isSelected={false}
              onPress={() => onAnswer(step.key, position)}
            />
          ))}
        </View>
      </ScrollView>
    </SimpleModalFullScreen>
  );
}
