import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { useColor } from '../colors/colorMode';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';
import { iconCardColors } from './iconCardColors';
import { IconOverlay } from './IconOverlay';

interface IconCardProps {
  /** Title and subtitle are text keys, or the texts themselves. */
  title: string;
  subtitle?: string;
  onPress?: () => void;
  icon?: IconName;
  emoji?: string;
  /** Icon and texts side by side. */
  addRow?: boolean;
  scheme: keyof typeof iconCardColors;
  variant: keyof (typeof iconCardColors)['strong'];
  extraStyle?: StyleProp<ViewStyle>;
}

/** A tip or an invitation, with an icon that says what it is about. */
export function IconCard({
  title,
  subtitle,
  onPress,
  icon,
  emoji,
  addRow,
  scheme,
  variant,
  extraStyle,
}: IconCardProps) {
  const t = useTranslate();
  const color = useColor();
  const colors = iconCardColors[scheme][variant];
  const isStrong = scheme === 'strong';
  // For contrast, a strong card adapts its background to the text, and a light card the text to its background.
  const on = isStrong ? undefined : colors.card;
  const tile = { style: { backgroundColor: color(colors.icon, isStrong ? 0.2 : 1) } };
  return (
    <TouchableOpacity
      br="br40"
      bg={colors.card}
      carries={isStrong ? colors.text : undefined}
      onPress={onPress}
      style={extraStyle}
    >
      <View flex hidden row={addRow} centerV gap="md" padding="lg">
        {emoji ? (
          <IconOverlay isEmoji iconName={emoji} size={35} extraStyle={tile} />
        ) : (
          icon && <IconOverlay iconName={icon} size={35} color={color('$white')} extraStyle={tile} />
        )}
        <View flex shrink>
          <Text
            scale
            type="text65M"
            lineHeight={22}
            numberOfLines={addRow ? 2 : 1}
            color={colors.text}
            on={on}
          >
            {t(title)}
          </Text>
          {!!subtitle && (
            <Text type="text80L" lineHeight={18} color={colors.text} on={on}>
              {t(subtitle)}
            </Text>
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
}
