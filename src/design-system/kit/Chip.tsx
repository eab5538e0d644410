import type { ColorToken } from '../colors/colorTable';
import { Icon } from './Icon';
import { Text } from './Text';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';
import { assetOf, type IconChoice } from './useIconPath';

export interface ChipProps extends Omit<TouchableOpacityProps, 'children'> {
  label: string;
  icon?: IconChoice;
  iconRight?: IconChoice;
  color?: ColorToken;
  /** Makes the chip a choice, which is switched on (true) or off (false). */
  isSelected?: boolean;
}

export function Chip({ label, icon, iconRight, isSelected, color, bg, ...touchable }: ChipProps) {
  const ground = bg ?? (isSelected ? '$backgroundPrimaryMedium' : '$backgroundDefaultLight');
  const ink = color ?? (isSelected ? '$textPrimary' : '$textDefault');
  const picture = (choice: IconChoice) => <Icon {...assetOf(choice)} size={16} color={ink} />;
  return (
    <TouchableOpacity
      row
      centerV
      gap="sm"
      paddingH="lg"
      br="br100"
      bg={ground}
      outline={isSelected ? '$outlinePrimary' : '$outlineNeutral'}
      aria-pressed={isSelected}
      hitSlop={4}
      {...touchable}
      style={[{ minHeight: 36, maxWidth: '100%' }, touchable.style]}
    >
      {icon && picture(icon)}
      <Text type="text80M" color={ink} on={ground} shrink>
        {label}
      </Text>
      {iconRight && picture(iconRight)}
    </TouchableOpacity>
  );
}
