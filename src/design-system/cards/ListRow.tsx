import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '../kit/Card';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { textWidth } from '../kit/textSize';
import { assetOf, type IconChoice } from '../kit/useIconPath';
import { View } from '../kit/View';
import { tones, type ToneName } from '../colors/tones';

interface ListRowProps {
  title: string;
  subtitle?: string;
  icon?: IconChoice;
  /** An emoji that the user has chosen, in place of the icon. */
  emoji?: string;
  /** The meaning of the icon's colours. */
  tone?: ToneName;
  /** A picture in place of the icon. */
  leading?: ReactNode;
  /** At the end of the row: a state, a figure or a button. */
  trailing?: ReactNode;
  /** Shows the row less prominently: it isn't due yet, or there is nothing in it. */
  isQuiet?: boolean;
  onPress?: () => void;
  /** Stands below the title, such as a progress bar. */
  children?: ReactNode;
}

/** A row of a list: an icon, a title and the state of what it stands for. */
export function ListRow({
  title,
  subtitle,
  icon,
  emoji,
  tone = 'neutral',
  leading,
  trailing,
  isQuiet,
  onPress,
  children,
}: ListRowProps) {
  const { ground, icon: ink } = tones[tone];
  return (
    <Card row wrap centerV gap="lg" paddingV="md" isQuiet={isQuiet} onPress={onPress} style={styles.row}>
      {leading ??
        ((icon || emoji) && (
          <View center br="br100" bg={ground} style={{ width: 36, height: 36 }}>
            {emoji ? (
              <Text style={{ fontSize: 20, lineHeight: 26 }}>{emoji}</Text>
            ) : (
              icon && <Icon {...assetOf(icon)} size={18} color={ink} />
            )}
          </View>
        ))}
      <View flex gap="xs" style={styles.words}>
        <Text
          type={isQuiet ? 'text70R' : 'text70M'}
          lineHeight={20}
          color={isQuiet ? '$textNeutral' : '$textDefault'}
        >
          {title}
        </Text>
        {!!subtitle && (
          <Text type="text90R" color="$textNeutral">
            {subtitle}
          </Text>
        )}
        {children}
      </View>
      {trailing && (
        <View row centerV gap="lg" style={styles.end}>
          {trailing}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, alignContent: 'center' },
  // Where enlarged words leave a button no room beside them, it goes below.
  words: { minWidth: textWidth(80) },
  end: { marginLeft: 'auto' },
});
