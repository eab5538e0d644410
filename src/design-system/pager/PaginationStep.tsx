import { StyleSheet } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { useColor } from '../colors/colorMode';
import { Text } from '../kit/Text';
import { textSize } from '../kit/textSize';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

interface PaginationStepProps {
  labels?: string[];
  currentPage?: number;
  onStepPress: (position: number) => void;
}

interface StepLook {
  stroke: ColorToken;
  ground: ColorToken;
  number: ColorToken;
  label: ColorToken;
}

const finished: StepLook = {
  stroke: '$backgroundPrimaryHeavy',
  ground: '$backgroundPrimaryHeavy',
  number: '$white',
  label: '$textPrimary',
};
const current: StepLook = {
  stroke: '$backgroundPrimaryMedium',
  ground: '$white',
  number: '$textDefault',
  label: '$body',
};
const unfinished: StepLook = {
  stroke: '$line',
  ground: '$backgroundNeutral',
  number: '$label',
  label: '$placehold',
};

/** Numbered circles in a row, joined by lines: done, at it, still to come. */
export function PaginationStep({ labels = [], currentPage = 0, onStepPress }: PaginationStepProps) {
  const color = useColor();
  return (
    <View row role="tablist" paddingV="md">
      {labels.map((label, position) => {
        const look = position < currentPage ? finished : position === currentPage ? current : unfinished;
        return (
          <TouchableOpacity
            key={label}
            flex
            centerH
            gap="xs"
            role="tab"
            aria-selected={position === currentPage}
            aria-label={label}
            onPress={() => onStepPress(position)}
          >
            {position > 0 && (
              <View bg={position <= currentPage ? '$iconPrimary' : '$line'} style={styles.separator} />
            )}
            <View
              center
              bg={look.ground}
              carries={look.number}
              style={[
                styles.circle,
                { borderColor: color(look.stroke), borderWidth: look === current ? 1.5 : 1 },
                look === current && { boxShadow: `0 0 0 2px ${color('$iconPrimary')}` },
              ]}
            >
              <Text type="xs" color={look.number} on={look === finished ? undefined : look.ground}>
                {position + 1}
              </Text>
            </View>
            <Text center numberOfLines={2} color={look.label} style={styles.label}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 30, height: 30, borderRadius: 15 },
  separator: { position: 'absolute', top: 15, left: '-50%', right: '50%', height: 1, marginHorizontal: 15 },
  label: { fontFamily: 'Outfit-Regular', fontSize: textSize(9), lineHeight: textSize(12) },
});
