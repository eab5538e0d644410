import type { ReactNode } from 'react';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '../kit/TouchableOpacity';
import { assetOf, type IconChoice } from '../kit/useIconPath';
import { View, type ViewProps } from '../kit/View';

interface GroupedRowProps extends Omit<TouchableOpacityProps, 'children'> {
  title: string;
  subtitle?: string;
  icon?: IconChoice;
  /** At the end of the row: the current setting, a switch or a badge. */
  trailing?: ReactNode;
}

/** One line of a `RowGroup`. */
export function GroupedRow({ title, subtitle, icon, trailing, ...props }: GroupedRowProps) {
  const content = (
    <>
      {icon && <Icon {...assetOf(icon)} size={18} color="$iconPrimaryLight" />}
      <View flex gap="xs">
        <Text type="text70R" lineHeight={20}>
          {title}
        </Text>
        {!!subtitle && (
          <Text type="text90R" color="$textNeutral">
            {subtitle}
          </Text>
        )}
      </View>
      {trailing}
    </>
  );
  const look = { row: true, centerV: true, gap: 'lg', paddingH: 'lg', paddingV: 'md' } as const;
  const box = { ...look, ...props, style: [{ minHeight: 50 }, props.style] };
  return props.onPress ? (
    <TouchableOpacity {...box}>{content}</TouchableOpacity>
  ) : (
    <View {...(box as ViewProps)}>{content}</View>
  );
}
