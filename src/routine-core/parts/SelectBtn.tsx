import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';

interface SelectBtnProps {
  label: string;
  'aria-label'?: string;
  iconName?: IconName;
  selected?: boolean;
  /** Edged in red for as long as nothing is chosen. */
  addRed?: boolean;
  /** Whether the button is a switch; otherwise it opens a list. */
  isSwitch?: boolean;
  onPress: () => void;
}

/** The button of a schedule's setting, which shows the chosen value. */
export function SelectBtn({ label, iconName, selected, addRed, isSwitch, ...button }: SelectBtnProps) {
  const ink = selected ? '$textGeneral' : '$textNeutral';
  return (
    <TouchableOpacity
      row
      center
      gap="sm"
      paddingH="lg"
      br="br100"
      bg={selected ? '$backgroundGeneralLight' : undefined}
      outline={selected ? '$backgroundGeneralMedium' : addRed ? '$outlineDanger' : '$outlineNeutral'}
      aria-pressed={isSwitch && !!selected}
      aria-haspopup={isSwitch ? undefined : 'dialog'}
      {...button}
      style={{ minHeight: 44 }}
    >
      {iconName && <Icon name={iconName} size={18} color={ink} />}
      <Text type="text80M" color={ink} on={selected ? '$backgroundGeneralLight' : '$backgroundDefaultLight'}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}
