import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { BoxScaleIndicator } from '@/design-system/progress/BoxScaleIndicator';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

const colors: Readonly<Record<number, ColorToken>> = { 1: 'yellow30', 2: 'orange30', 3: 'red30' };

interface ScoreCardLevelsProps {
  /** The text key of the tile's label. */
  label: string;
  /** The level to mark, 1 to 3; none is marked for other values. */
  level?: number | null;
  emoji?: string;
  small_text?: string;
  pressKey: string;
  onPress: (key: string) => void;
}

/** A tile that shows a level, such as that of allergens, on a scale of three. */
export function ScoreCardLevels(props: ScoreCardLevelsProps) {
  const { label, level, emoji = '👀', small_text, pressKey, onPress } = props;
  const t = useTranslate();
  const color = useColor();
  return (
    <Card flex centerH gap="sm" paddingH="sm" onPress={() => onPress(pressKey)}>
      <Text style={styles.emoji} aria-hidden>
        {emoji}
      </Text>
      <Text type="text80M" center scale numberOfLines={1}>
        {t(label)}
      </Text>
      {typeof level === 'number' && (
        <BoxScaleIndicator
          filled={level}
          total={3}
          scaleColor={color(colors[level] ?? '$backgroundDisabled')}
          boxWidth={20}
        />
      )}
      {!!small_text && (
        <Text type="text90R" italic color="$textNeutral">
          {small_text}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ emoji: { fontSize: 30, lineHeight: 38 } });
