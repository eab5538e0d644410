import { StyleSheet } from 'react-native';

import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';
import { View } from './View';

export interface SegmentedControlProps {
  segments: readonly { label: string }[];
  index: number;
  onChangeIndex: (index: number) => void;
  'aria-label'?: string;
}

/** A choice between a few things that stand side by side. */
export function SegmentedControl({ segments, index, onChangeIndex, ...names }: SegmentedControlProps) {
  return (
    <View row bg="$backgroundNeutral" br="br100" padding={3} role="radiogroup" {...names}>
      {segments.map(({ label }, position) => {
        const isChosen = position === index;
        return (
          <TouchableOpacity
            key={label}
            flex
            center
            paddingH="md"
            br="br100"
            bg={isChosen ? '$backgroundDefault' : undefined}
            shadow={isChosen ? 'sh10' : undefined}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChangeIndex(position)}
            style={styles.segment}
          >
            <Text center type="text80M" color={isChosen ? '$textPrimary' : '$textNeutralHeavy'}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ segment: { minHeight: 38, paddingVertical: 6 } });
