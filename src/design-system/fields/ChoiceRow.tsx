import type { ReactNode } from 'react';

import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';

export interface ChoiceRowProps {
  label: string;
  disabled?: boolean;
  /** Only the mark shows; the label is read to a screen reader. */
  hidesLabel?: boolean;
}

interface MarkedRowProps extends ChoiceRowProps {
  kind: 'radio' | 'checkbox';
  isChecked: boolean;
  mark: ReactNode;
  onPress: () => void;
}

/** The row that radio buttons and checkboxes share: mark and label are one target. */
export function ChoiceRow({ label, disabled, hidesLabel, kind, isChecked, mark, onPress }: MarkedRowProps) {
  return (
    <TouchableOpacity
      row
      centerV
      gap="md"
      role={kind}
      aria-checked={isChecked}
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={{ minHeight: 44, minWidth: 24, opacity: disabled ? 0.4 : 1 }}
    >
      {mark}
      {!hidesLabel && (
        <Text shrink type="text70R">
          {label}
        </Text>
      )}
    </TouchableOpacity>
  );
}
