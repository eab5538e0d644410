import { useTranslate } from '@/language/useTranslate';
import type { TextKey } from '@/language/textKey';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

/** The emoji and the name of the profile field that a screen edits. */
export function EditorHeading({ field }: { field: TextKey }) {
  const t = useTranslate();
  const emoji = emojiMapper[field]?.emoji;
  return (
    <View centerH gap="md">
      {!!emoji && (
        <Text type="heading_xl" lineHeight={60}>
          {emoji}
        </Text>
      )}
      <Text type="heading" lineHeight={30} center color="$textPrimary" heading={1}>
        {t(field)}
      </Text>
    </View>
  );
}
