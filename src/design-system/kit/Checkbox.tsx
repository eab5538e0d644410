import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import { Icon } from './Icon';
import { View } from './View';

export interface CheckboxProps extends ChoiceRowProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export function Checkbox({ value, onValueChange, ...row }: CheckboxProps) {
  const mark = (
    <View
      center
      br="br20"
      bg={value ? '$textPrimary' : undefined}
      outline={value ? '$textPrimary' : '$textNeutral'}
      style={{ width: 24, height: 24 }}
    >
      {value && <Icon name="success" size={16} color="$textDefaultLight" />}
    </View>
  );
  return (
    <ChoiceRow {...row} kind="checkbox" isChecked={value} mark={mark} onPress={() => onValueChange(!value)} />
  );
}
