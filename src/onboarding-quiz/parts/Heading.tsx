import { memo } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { useSlideWidth } from '@/design-system/pager/useSlideWidth';

import type { QuizDimension } from '../quizTable';
import { skipOnboarding } from './leaveOnboarding';
import { SkipAlert } from './SkipAlert';

interface HeadingProps {
  dimension: QuizDimension;
  /** How much of the dimension is answered, in per cent. */
  progress: number;
  hideSkip?: boolean;
  /** Shows the previous card, for users who can't swipe; missing on the first card. */
  goBack?: () => void;
}

export function Heading({ dimension, progress, hideSkip, goBack }: HeadingProps) {
  const t = useTranslate();
  const width = useSlideWidth();
  return (
    <View
      row
      wrap
      centerV
      selfCenter
      gap="sm"
      paddingT="md"
      style={{ width, minHeight: 56, alignContent: 'center' }}
    >
      {goBack && <Button ghost icon="chev_left" marginL="-md" aria-label={t('goBack')} onPress={goBack} />}
      <View flex gap="sm" style={{ minWidth: textWidth(50) }}>
        <Text type="text50M" color="$textPrimary" heading={1} scale>
          {asTitle(t(`dimension_${dimension}`))}
        </Text>
        <ProgressBar
          value={progress}
          height={6}
          color="$backgroundPrimaryHeavy"
          track="$backgroundDefaultLight"
        />
      </View>
      {!hideSkip && <Skip />}
    </View>
  );
}

const Skip = memo(function Skip() {
  const t = useTranslate();
  const { isOpen, onOpen, onClose } = useDisclose();
  return (
    <>
      <Button
        ghost
        size="small"
        color="$textDefault"
        marginR="-md"
        label={t('onboarding.skip.btn2')}
        onPress={onOpen}
      />
      <SkipAlert
        skipFn={() => skipOnboarding('onboarding_skinQuiz_skip')}
        isOpen={isOpen}
        onClose={onClose}
      />
    </>
  );
});
