import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { ProgressRing } from '@/design-system/progress/ProgressRing';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { scorePercent } from '@/product-knowledge/match/scorePercent';

interface ConcernScoreProps {
  concern: string;
  /** How well the product does against the concern, from 0 to 1. */
  score: number;
  /** Shows a card with a ring in place of a chip with a bar. */
  pie?: boolean;
  outline?: boolean;
}

/** How well a product does against one concern. */
export const ConcernScore = memo(function ConcernScore({
  concern,
  score,
  pie = false,
  outline = false,
}: ConcernScoreProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const percent = score === 0 ? 1 : scorePercent(score);
  if (pie)
    return (
      <View
        centerH
        gap="xs"
        padding="sm"
        br="br50"
        bg="$backgroundElevatedLight"
        style={[styles.card, { width: w(30), minHeight: w(30) }]}
      >
        <ProgressRing value={percent}>
          <Text type="text80M" on="$backgroundElevatedLight">
            {formatPercent(percent)}
          </Text>
        </ProgressRing>
        <Text center scale type="text80R" on="$backgroundElevatedLight">
          {t(concern)}
        </Text>
      </View>
    );
  return (
    <View
      row
      centerV
      paddingH="sm"
      paddingV="xs"
      br="br100"
      bg={outline ? undefined : '$backgroundNeutral'}
      outline={outline}
      style={[styles.chip, { width: w(45) }]}
    >
      <View center br="br100" bg="$backgroundDefaultLight" style={styles.emoji}>
        <Text type="text80M" aria-hidden>
          {emojiMapper[concern]?.emoji}
        </Text>
      </View>
      <View flex padding="sm" gap="xs">
        <View row spread centerV gap="xs">
          <Text shrink scale type="text90R" on="$backgroundNeutral">
            {t(concern)}
          </Text>
          <Text type="text100M" color="$placehold" on="$backgroundNeutral">
            {formatPercent(percent)}
          </Text>
        </View>
        <ProgressBar value={percent} track={outline ? '$backgroundNeutral' : undefined} />
      </View>
    </View>
  );
});

// The widths grow with the text size of the device, so that fewer cards share a row.
const styles = StyleSheet.create({
  card: { minWidth: textWidth(96), maxWidth: '100%' },
  chip: { minWidth: textWidth(140), maxWidth: '100%' },
  emoji: { width: 35, height: 35 },
});
