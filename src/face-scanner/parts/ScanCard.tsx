import { formatDateBriefly } from '@/language/dates';
import { formatNumber } from '@/language/numbers';
import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { FaceScan } from '@/server-access/endpoints/faceScans';

import { comparedPhotosOf, photosOf, readAnalysis } from '../faceAnalysis';

interface ScanCardProps {
  scan: FaceScan;
  onPress: () => void;
}

const summaryLength = 80;

/** The beginning of a scan's text about the whole face. */
function summaryOf({ output, is_comparison }: FaceScan): string {
  const area = is_comparison ? 'overall_change' : 'overall';
  const [, text = ''] = readAnalysis(output)?.texts.find(([name]) => name === area) ?? [];
  return text.slice(0, summaryLength).replaceAll('*', '');
}

/** A scan in the history: its photos, its day, and the beginning of its result. */
export function ScanCard({ scan, onPress }: ScanCardProps) {
  const t = useTranslate();
  const { input, is_comparison: isProgress, rating, createdAt } = scan;
  const [photo, laterPhoto] = isProgress ? comparedPhotosOf(input) : photosOf(input);
  const summary = summaryOf(scan);
  return (
    <Card row onPress={onPress} style={{ gap: 18 }}>
      <View style={{ width: 80, height: 80 }}>
        <CacheImage source={photo} style={{ flex: 1, borderRadius: 10 }} />
        {isProgress && (
          <View hidden br="br30" shadow="sh10" outline="$outlineInverted" style={later}>
            <CacheImage source={laterPhoto} style={{ flex: 1 }} />
          </View>
        )}
      </View>
      <View flex gap="xs">
        <View row centerV gap="md">
          <Text flex type="text70M" lineHeight={20} numberOfLines={1}>
            {createdAt && formatDateBriefly(createdAt)}
          </Text>
          {!!rating && (
            <Badge
              label={`${formatNumber(rating)}/5`}
              icon={{ group: 'icons.filled', name: 'star' }}
              bg="$amber"
              color="$textWarning"
              paddingH="md"
              size={22}
            />
          )}
        </View>
        <Text type="text80R" italic color={isProgress ? '$textWarning' : '$textPrimary'}>
          {t(isProgress ? 'faceScanner.comparisonScan' : 'faceScanner.mainScan')}
        </Text>
        {!!summary && (
          <Text type="text80R" color="$textNeutral" numberOfLines={2}>
            {`${summary}...`}
          </Text>
        )}
      </View>
    </Card>
  );
}

const later = {
  position: 'absolute',
  right: -8,
  bottom: -4,
  width: 40,
  height: 40,
  borderWidth: 2,
  transform: [{ rotate: '10deg' }],
} as const;
