import { useTranslate } from '@/language/useTranslate';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { ScaleEntry } from '../dayScales';
import { SelectableCard } from './SelectableCard';

interface SelectableEmojiRatingProps<Value extends number | string> {
  rating: ScaleEntry<Value>;
  large?: boolean;
  onPress: (value: Value) => void;
}

/** A step of a scale to choose; a long press tells more about it. */
export function SelectableEmojiRating<Value extends number | string>({
  rating: { value, emoji, color, label, description, advice },
  large,
  onPress,
}: SelectableEmojiRatingProps<Value>) {
  const t = useTranslate();
  const details = useDisclose();
  return (
    <>
      <SelectableCard
        emoji={emoji}
        color={color}
        rating={value}
        label={t(label)}
        description={t(description)}
        large={large}
        onPressSelect={() => onPress(value)}
        onLongPress={details.onOpen}
      />
      <SimpleModalNoScrollNoHeaderAdjustable
        isOpen={details.isOpen}
        label={t(label)}
        onClose={details.onClose}
      >
        <View centerH gap="md" padding="pagePad">
          <Text aria-hidden style={{ fontSize: 100, lineHeight: 120 }}>
            {emoji}
          </Text>
          <Text type="text50M" center>
            {t(label)}
          </Text>
          <Text type="text70R" italic center color="$textNeutral">
            {t(description)}
          </Text>
          {advice && (
            <Text type="text70R" center>
              {t(advice)}
            </Text>
          )}
        </View>
      </SimpleModalNoScrollNoHeaderAdjustable>
    </>
  );
}
