import { useTranslate } from '@/app-shell/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { TodayCardTransparent } from './TodayCardTransparent';
import type { TodaySectionProps } from './todaySections';

const regions = ['full_front', 'left_side', 'right_side', 'forehead', 'nose_mouth', 'eye'] as const;

interface PhotosTodayProps extends TodaySectionProps {
  takePhoto: (region: (typeof regions)[number]) => void;
}

/** The regions of the face, each with the way to take its photo. */
export function PhotosToday({ goToSinglePage, takePhoto }: PhotosTodayProps) {
  const t = useTranslate();
  return (
    <TodayCardTransparent title="routines.photoTracker.title" onPressSeeAll={() => goToSinglePage('photos')}>
      <View row wrap gap="md">
        {regions.map((region) => (
          <Card
            key={region}
            center
            gap="md"
            onPress={() => takePhoto(region)}
            style={{ width: '30%', flexGrow: 1, minHeight: 140 }}
          >
            <View center br="br100" bg="$backgroundPrimaryLight" style={{ width: 70, height: 70 }}>
              <Icon name="camera" size={26} color="$iconPrimary" />
            </View>
            <Text type="text80M" center scale>
              {t(`faceScanner.photos.${region}`)}
            </Text>
          </Card>
        ))}
      </View>
    </TodayCardTransparent>
  );
}
