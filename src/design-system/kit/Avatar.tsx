import type { GroundToken } from '../colors/colorTable';
import { Icon } from './Icon';
import { Image } from './Image';
import { Text } from './Text';
import { View } from './View';

export interface AvatarProps {
  /** Address of the person's picture. */
  source?: string | null;
  name?: string | null;
  /** What a screen reader says, where that isn't the person's name. */
  label?: string;
  size?: number;
  bg?: GroundToken;
}

const initialsOf = (name: string) =>
  name
    .trim()
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => [...word][0])
    .join('')
    .toUpperCase();

/** A person: the picture, else the initials, else a figure. */
export function Avatar({
  source,
  name,
  label = name ?? undefined,
  size = 48,
  bg = '$backgroundPrimaryMedium',
}: AvatarProps) {
  return (
    <View
      center
      hidden
      br="br100"
      bg={bg}
      role="img"
      aria-label={label}
      aria-hidden={!label}
      style={{ width: size, height: size }}
    >
      {name?.trim() ? (
        <Text
          type="text80M"
          color="$textPrimary"
          on={bg}
          aria-hidden
          style={{ fontSize: size * 0.36, lineHeight: size * 0.5 }}
        >
          {initialsOf(name)}
        </Text>
      ) : (
        <Icon name="profile" size={size * 0.5} color="$iconPrimary" />
      )}
      {!!source && <Image fill source={source} contentFit="cover" />}
    </View>
  );
}
