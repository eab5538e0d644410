import { memo } from 'react';

import type { PictureName } from '@/assets/pictures/pictures';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';

interface SelectionRowProps {
  ind: number;
  text: string;
  uri?: PictureName;
  selected: boolean;
  selectOption: (ind: number, text: string) => void;
}

/** One option of a question. Memoised, so that a press doesn't re-render the others and delay the next question. */
export const SelectionRow = memo(function SelectionRow({
  ind,
  text,
  uri,
  selected,
  selectOption,
}: SelectionRowProps) {
  return (
    <TouchableOpacity
      row
      centerV
      gap="lg"
      paddingH="lg"
      paddingV="md"
      br="br40"
      shadow="sh10"
      bg={selected ? '$violet' : '$backgroundDefaultLight'}
      outline={selected ? '$iconPrimaryLight' : '$transparent'}
      role="radio"
      aria-checked={selected}
      onPress={() => selectOption(ind, text)}
      style={{ minHeight: 52 }}
    >
      {uri && <Image picture={uri} style={{ width: 24, height: 24 }} />}
      <Text
        flex
        type={selected ? 'text70M' : 'text70L'}
        lineHeight={20}
        color={selected ? '$textPrimary' : '$textDefault'}
        on={selected ? '$violet' : undefined}
      >
        {text}
      </Text>
    </TouchableOpacity>
  );
});
