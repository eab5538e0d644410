import type { ReactNode } from 'react';

import type { GroundToken } from '@/design-system/colors/colorTable';
import type { BoxTokens } from '@/design-system/kit/boxTokens';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

interface InputRowProps extends BoxTokens {
  title: string;
  onPress?: () => void;
  children: ReactNode;
  small?: boolean;
  height?: number;
}

function InputRow({ title, onPress, children, small, height = 48, ...box }: InputRowProps) {
  return (
    <TouchableOpacity
      row
      centerV
      spread
      gap="md"
      paddingH="lg"
      br="br40"
      {...box}
      onPress={onPress}
      style={{ minHeight: height }}
    >
      <Text type={small ? 'text80R' : 'text70R'} shrink>
        {title}
      </Text>
      {children}
    </TouchableOpacity>
  );
}

const Chevron = () => <Icon name="chev_down" size={18} />;

function Count({ count = 0, ground }: { count?: number; ground: GroundToken }) {
  if (count <= 0) return <Chevron />;
  return (
    <View center br="br100" bg={ground} paddingH="sm" style={{ minWidth: 24, height: 24 }}>
      <Text type="text90M" color="$textDefaultLight" on={ground}>
        {count}
      </Text>
    </View>
  );
}

export interface PickerInputProps {
  title: string;
  selectionCount?: number;
  onPress?: () => void;
}

/** The row of a multiple choice, which shows how many values are chosen and opens the picker. */
export const PickerInput = ({ title, selectionCount, onPress }: PickerInputProps) => (
  <InputRow title={title} onPress={onPress} outline bg="$backgroundElevatedLight">
    <Count count={selectionCount} ground="$backgroundSuccessHeavy" />
  </InputRow>
);

export const PickerInputEmoji = ({ title, selectionCount, onPress }: PickerInputProps) => (
  <InputRow title={title} onPress={onPress} outline>
    <Count count={selectionCount} ground="$backgroundNeutralHeavy" />
  </InputRow>
);

export interface PickerInputValueProps {
  title: string;
  value?: string;
  /** A larger row, for a page that has no other content. */
  isLarge?: boolean;
  onPress?: () => void;
}

/** The row of a single choice, which shows the chosen value and opens the picker. */
export const PickerInputValue = ({ title, value, isLarge, onPress }: PickerInputValueProps) => (
  <InputRow
    title={title}
    onPress={onPress}
    small={!isLarge}
    height={isLarge ? 60 : undefined}
    shadow={isLarge ? 'sh10' : undefined}
    bg="$backgroundDefaultLight"
  >
    {value ? (
      <Text type={isLarge ? 'text65M' : 'text80M'} right numberOfLines={2} style={{ width: '50%' }}>
        {value}
      </Text>
    ) : (
      <Chevron />
    )}
  </InputRow>
);
