import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { IconButton } from '@/design-system/kit/IconButton';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

export interface IngredientChanges {
  mode: 'blacklisted' | 'whitelisted';
  addIngredient: (name: string) => void;
  removeIngredient: (name: string) => void;
}

interface IngredientElementProps extends IngredientChanges {
  item: string;
  isSaved: boolean;
}

/** An ingredient of the list, with a button that takes it out, or one that can be added. */
export function IngredientElement({
  item,
  mode,
  isSaved,
  addIngredient,
  removeIngredient,
}: IngredientElementProps) {
  const t = useTranslate();
  const color = useColor();
  const chosen = mode === 'blacklisted' ? '$red' : '$green';
  return (
    <View
      row
      centerV
      gap="md"
      paddingL="lg"
      paddingR="xs"
      br="br40"
      bg={isSaved ? chosen : '$backgroundDefaultLight'}
      shadow={isSaved ? undefined : 'sh10'}
      style={{ minHeight: 48 }}
    >
      {isSaved && <Text type="text70R">{emojiMapper[mode]?.emoji}</Text>}
      <Text flex type={isSaved ? 'text70M' : 'text70R'} on={isSaved ? chosen : undefined}>
        {item}
      </Text>
      <IconButton
        // A new key remounts the button, so that the second tap of a double tap doesn't undo the first.
        key={isSaved ? 'delete' : 'add'}
        size={44}
        iconSize={18}
        iconName={isSaved ? 'delete' : 'plus'}
        color={isSaved ? undefined : color('$iconPrimary')}
        aria-label={`${t(isSaved ? 'delete' : 'add')}: ${item}`}
        onPress={() => (isSaved ? removeIngredient : addIngredient)(item)}
      />
    </View>
  );
}
