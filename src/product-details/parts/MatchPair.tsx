import { StyleSheet } from 'react-native';

import { formatPercent } from '@/language/numbers';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

const icons = {
  positive: { group: 'icons.filled', name: 'success', color: '$iconSuccess' },
  negative: { group: 'icons.filled', name: 'close', color: '$iconDanger' },
  neutral: { group: 'icons', name: 'empty_circle', color: '$iconDisabled' },
} as const;

interface MatchPairProps {
  text: string;
  match: keyof typeof icons;
  /** How well the product suits the concern, in per cent. */
  score?: number;
  /** The key that `onPress` is called with. */
  pressKey?: string;
  onPress?: (key: string) => void;
}

/** A concern or a choice of the user, coloured by how well the product meets it. */
export function MatchPair({ text, match, score, pressKey = '', onPress }: MatchPairProps) {
  const look = {
    row: true,
    centerV: true,
    gap: 'sm',
    paddingL: 'md',
    paddingR: 'lg',
    br: 'br100',
    bg: '$backgroundDefaultLight',
    outline: true,
    hitSlop: 4,
    style: styles.pill,
  } as const;
  const content = (
    <>
      <Icon {...icons[match]} size={16} />
      <Text type="text80M" shrink>
        {text}
      </Text>
      {score !== undefined && (
        <Text type="text90R" color="$textNeutralLight" on="$backgroundDefaultLight">
          ({formatPercent(score)})
        </Text>
      )}
    </>
  );
  if (!onPress) return <View {...look}>{content}</View>;
  return (
    <TouchableOpacity {...look} onPress={() => onPress(pressKey)}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ pill: { minHeight: 36 } });
