import type { GroundToken } from '@/design-system/colors/colorTable';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

const sizes = {
  mini: { emoji: 10, label: 10 },
  small: { emoji: 10, label: 12 },
  medium: { emoji: 12, label: 14 },
} as const;

export interface EmojiBadgeProps {
  text: string;
  /** The emoji's key in the emoji table. */
  emoji?: string;
  size?: keyof typeof sizes;
  backgroundColor?: GroundToken;
}

export function EmojiBadge({
  text,
  emoji,
  size = 'mini',
  backgroundColor = '$backgroundElevatedLight',
}: EmojiBadgeProps) {
  const { emoji: emojiSize, label: fontSize } = sizes[size];
  return (
    <View row centerV br="br100" paddingH="sm" paddingV={2} bg={backgroundColor}>
      {emoji && <Text style={{ fontSize: emojiSize }}>{`${emojiMapper[emoji]?.emoji ?? ''} `}</Text>}
      <Text color="$label" on={backgroundColor} style={{ fontSize }}>
        {text}
      </Text>
    </View>
  );
}
