import type { ColorToken } from '../colors/colorTable';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';

interface SimpleBadgeProps {
  text: string;
  icon: IconName;
  /** A violet badge, for white cards; otherwise it is white, for coloured cards. */
  reverse?: boolean;
}

/** One fact in a few words: how long, how many, for whom. */
export function SimpleBadge({ text, icon, reverse }: SimpleBadgeProps) {
  const ground: ColorToken = reverse ? '$violet' : '$backgroundDefaultLight';
  return (
    <View
      row
      centerV
      gap="xs"
      br="br100"
      bg={ground}
      paddingH="md"
      style={{ minHeight: 24, maxWidth: '100%' }}
    >
      <Icon name={icon} size={14} color={reverse ? '$iconPrimary' : '$iconNeutral'} />
      <Text type="text90R" color={reverse ? '$textPrimary' : '$textDefault'} on={ground} shrink>
        {text}
      </Text>
    </View>
  );
}
