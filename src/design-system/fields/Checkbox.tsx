import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import { Icon } from '../kit/Icon';
import { View } from '../kit/View';

export interface CheckboxProps extends ChoiceRowProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/** The one sign for "chosen": in forms, and at the end of a list's rows. */
export const CheckMark = ({ isChecked }: { isChecked: boolean }) => (
  <View
    center
    br="br20"
    bg={isChecked ? '$textPrimary' : undefined}
    outline={isChecked ? '$textPrimary' : '$textNeutral'}
    style={{ width: 24, height: 24 }}
  >
    {isChecked && <Icon name="success" size={16} color="$textDefaultLight" />}
  </View>
);

export const Checkbox = ({ value, onValueChange, ...row }: CheckboxProps) => (
  <ChoiceRow
    {...row}
    kind="checkbox"
    isChecked={value}
    mark={<CheckMark isChecked={value} />}
    onPress={() => onValueChange(!value)}
  />
);
