import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import { View } from '../kit/View';

export interface RadioButtonProps extends ChoiceRowProps {
  isSelected: boolean;
  onPress: () => void;
}

export function RadioButton({ isSelected, ...row }: RadioButtonProps) {
  const mark = (
    <View
      center
      br="br100"
      style={{ width: 24, height: 24 }}
      outline={isSelected ? '$outlinePrimary' : '$textNeutral'}
    >
      {isSelected && <View br="br100" bg="$iconPrimary" style={{ width: 12, height: 12 }} />}
    </View>
  );
  return <ChoiceRow {...row} kind="radio" isChecked={isSelected} mark={mark} />;
}
