import type { GroundToken } from '@/design-system/colors/colorTable';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface SelectBtnDummyProps {
  selected: boolean;
  label: string;
  color?: GroundToken;
}

/** A day of a schedule, marked when the product is used on it. */
export function SelectBtnDummy({ selected, label, color = '$backgroundGeneralLight' }: SelectBtnDummyProps) {
  const ground = selected ? color : undefined;
  return (
    <View
      center
      // Screen readers only name the days on which the product is used.
      aria-hidden={!selected}
      br="br100"
      paddingH="md"
      bg={ground}
      outline={selected ? '$backgroundGeneralMedium' : '$outlineNeutral'}
      style={{ minWidth: 32, minHeight: 32 }}
    >
      <Text
        type={selected ? 'text90M' : 'text90R'}
        color={selected ? '$textGeneral' : '$textNeutral'}
        on={ground}
      >
        {label}
      </Text>
    </View>
  );
}
