import type { ColorToken } from '@/design-system/colors/colorTable';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';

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
  /** What a press on the tile does; without it the tile can't be pressed. */
  onPress?: (key?: string) => void;
  /** The key that `onPress` is called with. */
  onPressKey?: string;
  addAspectRatio?: boolean;
  /** Shows a dash instead of the figure: while it is unknown, 0 would be wrong. */
  isUnknown?: boolean;
}

// Three tiles fit side by side on the smallest phone, fewer with enlarged texts.
const narrowest = textWidth(85);

/** A tile with a figure and its label. */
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
