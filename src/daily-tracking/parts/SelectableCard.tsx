import { useRef } from 'react';

import { useColor } from '@/design-system/colors/colorMode';
import { BoxScaleIndicator } from '@/design-system/progress/BoxScaleIndicator';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';

import { shadeOf, type ScaleEntry } from '../dayScales';

/**
 * Milliseconds in which another press is ignored: the next screen may open late, and a second press would log twice.
 */
const pause = 2050;

interface SelectableCardProps extends Pick<ScaleEntry, 'emoji' | 'color'> {
  /** The label and the description are given in the user's language. */
  label: string;
  description: string;
  rating: ScaleEntry['value'];
  /** Shows two cards in a row instead of three, with the whole description. */
  large?: boolean;
  onPressSelect: () => void;
  onLongPress: () => void;
}

export function SelectableCard({
  emoji,
  label,
  description,
  rating,
  color,
  large = false,
  onPressSelect,
  onLongPress,
}: SelectableCardProps) {
  const paint = useColor();
  const lastPress = useRef(-Infinity);
  const press = () => {
    const now = performance.now();
    if (now - lastPress.current < pause) return;
    lastPress.current = now;
    onPressSelect();
  };
  const size = large ? 50 : 40;
  return (
    <Card
      centerH
      gap={large ? 'sm' : 'xs'}
      paddingH={large ? undefined : 'sm'}
      onPress={press}
      onLongPress={onLongPress}
      style={{ width: large ? '46%' : '30%', minWidth: textWidth(large ? 130 : 80), flexGrow: 1 }}
    >
      <Text aria-hidden style={{ fontSize: size, lineHeight: size * 1.2 }}>
        {emoji}
      </Text>
      <Text type={large ? 'text65M' : 'text80M'} center scale={!large}>
        {label}
      </Text>
      {large && color && (
        <BoxScaleIndicator
          filled={Number(rating)}
          total={6}
          boxWidth={8}
          boxHeight={8}
          scaleColor={paint(shadeOf(color, 30))}
        />
      )}
      <Text type="text90R" italic center color="$textNeutral" numberOfLines={large ? undefined : 2}>
        {description}
      </Text>
    </Card>
  );
}
