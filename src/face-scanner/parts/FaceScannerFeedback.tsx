import { useRef } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useAppStoreReview } from '@/account/useAppStoreReview';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { StarRating } from '@/design-system/fields/StarRating';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

const most = 5;

interface FaceScannerFeedbackProps {
  rating: number;
  addRating: (rating: number) => void;
  writeMessage: () => void;
}

/** Asks for a rating of the scan's result. With fewer than all stars, the user can write why. */
export function FaceScannerFeedback({ rating, addRating, writeMessage }: FaceScannerFeedbackProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const askForReview = useAppStoreReview();
  const hasAsked = useRef(false);
  const rate = (stars: number) => {
    addRating(stars);
    if (stars < most || hasAsked.current) return;
    hasAsked.current = true;
    void askForReview();
  };
  return (
    <Card gap="lg" paddingV="xl" marginH="pagePad">
      <Text type="text65M" color="$textPrimary" center heading={2}>
        {t('faceScanner.feedback')}
      </Text>
      <View selfCenter>
        <StarRating
          value={rating}
          size={w(60) / most}
          onChange={rate}
          aria-label={t('faceScanner.feedback')}
        />
      </View>
      {rating > 0 && rating < most && (
        <View centerH gap="md">
          <Text type="text80R" color="$textNeutral" center>
            {t('faceScanner.feedbackMore')}
          </Text>
          <Button size="small" outline label={t('faceScanner.feedbackExtra')} onPress={writeMessage} />
        </View>
      )}
    </Card>
  );
}
