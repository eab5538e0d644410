import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import type { IconName } from '../kit/useIconPath';

export interface CardButtonProps {
  icon: IconName;
  title?: string;
  fn: () => void;
  /** Puts the icon after the title. */
  right?: boolean;
}

/** A small pill in the heading of a card. */
export function CardButton({ icon, title, fn, right }: CardButtonProps) {
  const picture = <Icon name={icon} size={18} color="$body" />;
  return (
    <TouchableOpacity
      row
      centerV
      gap="sm"
      paddingV="sm"
      paddingH="md"
      br="br100"
      bg="$overlayImage"
      aria-label={title ?? icon}
      hitSlop={8}
      onPress={fn}
    >
      {!right && picture}
      {!!title && (
        <Text type="text90M" color="$body">
          {title}
        </Text>
      )}
      {right && picture}
    </TouchableOpacity>
  );
}
