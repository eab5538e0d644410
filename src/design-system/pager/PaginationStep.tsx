import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import type { ColorToken, GroundToken } from '../colors/colorTable';
import { useColor } from '../colors/colorMode';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

interface PaginationStepProps {
  steps: readonly { label: string; isFinished: boolean }[];
  currentPage: number;
  /** Called with the pressed step; without it the steps can't be pressed. */
  onStepPress?: (position: number) => void;
}

interface StepLook {
  stroke: ColorToken;
  ground: GroundToken;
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
  ground: '$backgroundDefaultLight',
  number: '$textDefault',
  label: '$body',
};
const unfinished: StepLook = {
  stroke: '$line',
  ground: '$backgroundNeutral',
  number: '$label',
  label: '$placehold',
};

/** Numbered circles in a row, joined by lines: the steps that are done, the current one, and those to come. */
export function PaginationStep({ steps, currentPage, onStepPress }: PaginationStepProps) {
  const t = useTranslate();
  const color = useColor();
  return (
    <View row role={onStepPress ? 'tablist' : 'list'} paddingV="md">
      {steps.map(({ label, isFinished }, position) => {
        const look = position === currentPage ? current : isFinished ? finished : unfinished;
        return (
          <TouchableOpacity
            key={label}
            flex
            centerH
            gap="xs"
            {...(onStepPress
              ? { role: 'tab', 'aria-selected': position === currentPage }
              : { role: 'listitem', 'aria-current': position === currentPage && 'step' })}
            aria-label={isFinished ? `${label}: ${t('done')}` : label}
            onPress={onStepPress && (() => onStepPress(position))}
          >
            {position > 0 && (
              <View
                bg={steps[position - 1]!.isFinished ? '$iconPrimary' : '$line'}
                style={styles.separator}
              />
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
            <Text type="text90R" center numberOfLines={3} color={look.label} style={styles.label}>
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
  // Six labels share the width of a narrow phone, where "sensibilidad" must still fit on one line.
  label: { marginHorizontal: -4, letterSpacing: -0.3 },
});
