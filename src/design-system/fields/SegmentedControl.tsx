import { StyleSheet } from 'react-native';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';

export interface SegmentedControlProps {
  /** The choices. An icon replaces its label, which a screen reader still reads; with `hasBoth` both are shown. */
  segments: readonly { label: string; icon?: IconName }[];
  index: number;
  onChangeIndex: (index: number) => void;
  hasBoth?: boolean;
  'aria-label'?: string;
}

/** A choice between a few things that stand side by side. */
export function SegmentedControl({
  segments,
  index,
  onChangeIndex,
  hasBoth,
  ...names
}: SegmentedControlProps) {
  return (
    <View row bg="$backgroundNeutral" br="br100" padding={3} role="radiogroup" {...names}>
      {segments.map(({ label, icon }, position) => {
        const isChosen = position === index;
        const ink = isChosen ? '$textPrimary' : '$textNeutralHeavy';
        return (
          <TouchableOpacity
            key={label}
            row
            flex
            center
            gap="md"
            paddingH="md"
            br="br100"
            bg={isChosen ? '$backgroundDefaultLight' : undefined}
            shadow={isChosen ? 'sh10' : undefined}
            role="radio"
            aria-label={icon && !hasBoth ? label : undefined}
            aria-checked={isChosen}
            hitSlop={icon && !hasBoth ? aboveAndBelow.icon : aboveAndBelow.words}
            onPress={() => onChangeIndex(position)}
            style={icon && !hasBoth ? styles.iconSegment : styles.segment}
          >
            {icon && <Icon name={icon} size={hasBoth ? 20 : 14} color={ink} />}
            {(!icon || hasBoth) && (
              <Text center shrink type="text80M" color={ink} style={styles.label}>
                {label}
              </Text>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** Extends the touch area of a segment to 44 points, but not sideways, where the next segment begins. */
const aboveAndBelow = { icon: { top: 8, bottom: 8 }, words: { top: 3, bottom: 3 } };

const styles = StyleSheet.create({
  segment: { minHeight: 38, paddingVertical: 6 },
  iconSegment: { minHeight: 28 },
  // A long word in a large text breaks before it runs into the next segment.
  label: { minWidth: 0 },
});
