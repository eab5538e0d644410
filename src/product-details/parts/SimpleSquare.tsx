import type { ColorToken } from '@/design-system/colors/colorTable';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textSize } from '@/design-system/kit/textSize';

const looks = {
  primary: { color: '$textPrimary', bg: '$violet' },
  positive: { color: '$textSuccess', bg: '$green' },
  negative: { color: '$textDanger', bg: '$red' },
  neutral: { color: '$textNeutral', bg: '$overlayNeutral' },
  warning: { color: 'amber30', bg: '$amber' },
} as const satisfies Record<string, { color: ColorToken; bg: ColorToken }>;

export type SquareType = keyof typeof looks;

interface SimpleSquareProps {
  main_text: string | number;
  label_text: string;
  type?: SquareType;
  /** Without it the tile only tells. */
  onPress?: (key?: string) => void;
  /** Handed to `onPress`. */
  onPressKey?: string;
  addAspectRatio?: boolean;
  /** Nobody can tell the figure yet: a nought would be a verdict. */
  isUnknown?: boolean;
}

// Three stand beside each other on the smallest phone, fewer where the user enlarged all texts.
const narrowest = textSize(85);

/** A tile with one figure and what it counts. */
export function SimpleSquare({
  main_text,
  label_text,
  type = 'primary',
  onPress,
  onPressKey,
  addAspectRatio = false,
  isUnknown = false,
}: SimpleSquareProps) {
  const { color, bg } = looks[isUnknown ? 'neutral' : type];
  return (
    <Card
      flex
      center
      bg={bg}
      onPress={onPress && (() => (onPressKey ? onPress(onPressKey) : onPress()))}
      style={{ minWidth: narrowest, aspectRatio: addAspectRatio ? 15 / 14 : undefined }}
    >
      <Text type="text50M" color={color} on={bg} center scale>
        {isUnknown ? '–' : main_text}
      </Text>
      <Text
        scale
        type="text90R"
        color="$textNeutralHeavy"
        on={bg}
        center
        lowercase
        numberOfLines={2}
        lineHeight={18}
      >
        {label_text}
      </Text>
    </Card>
  );
}
