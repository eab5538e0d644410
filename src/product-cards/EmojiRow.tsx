import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

interface EmojiRowProps {
  emojiKey?: string;
  /** An emoji in place of the one that belongs to `emojiKey`. */
  emoji?: string;
  onPressFn?: () => void;
  title: string;
  subtitle?: string;
  sideComponent?: ReactNode;
  /** The text key below which title and subtitle are keys; without it they are texts. */
  tKey?: string;
}

export function EmojiRow({
  emojiKey = '',
  emoji,
  onPressFn,
  title,
  subtitle,
  sideComponent,
  tKey,
}: EmojiRowProps) {
  const t = useTranslate();
  const textOf = (text: string) => (tKey ? t(`${tKey}.${text}`) : text);
  return (
    <TouchableOpacity
      row
      centerV
      gap="md"
      padding="md"
      br="br40"
      outline
      onPress={onPressFn}
      style={{ borderWidth: 0.3 }}
    >
      <View style={{ width: 30 }}>
        <Text type="text50">{emoji ?? emojiMapper[emojiKey]?.emoji}</Text>
      </View>
      <View flex>
        <Text type="text70BO">{textOf(title)}</Text>
        {!!subtitle && (
          <Text type="text80L" color="$textNeutralLight">
            {textOf(subtitle)}
          </Text>
        )}
      </View>
      {sideComponent}
    </TouchableOpacity>
  );
}
