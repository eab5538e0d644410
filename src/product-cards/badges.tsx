import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { formatNumber } from '@/language/numbers';
import type { ColorToken, GroundToken } from '@/design-system/colors/colorTable';
import { Avatar } from '@/design-system/kit/Avatar';
import { Badge } from '@/design-system/kit/Badge';
import { Icon, type IconProps } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import type { TextType } from '@/design-system/tokens/typographies';
import { useTranslate } from '@/language/useTranslate';
import { type CardWarning, isObjection, type ProductWarning } from '@/product-knowledge/productWarning';

import { usePriceString } from './priceText';
import { words } from './words';

interface PictureBadgeProps {
  label: string;
  bg?: GroundToken;
  color?: ColorToken;
  type?: TextType;
  icon: IconProps;
}

/** A small picture and what it counts. */
function PictureBadge({
  label,
  bg = '$backgroundNeutral',
  color = '$label',
  type = 'text90R',
  icon,
}: PictureBadgeProps) {
  return (
    <Badge
      bg={bg}
      customElement={
        <>
          <Icon {...icon} />
          {label !== '' && (
            <Text type={type} color={color} on={bg} style={styles.spaced}>
              {label}
            </Text>
          )}
        </>
      }
    />
  );
}

interface LabelBadgeProps {
  label: string;
  bg: GroundToken;
  color?: ColorToken;
  labelStyle?: StyleProp<TextStyle>;
}

/** One element for label and background, because long lists show two of these in every row. */
const LabelBadge = ({ label, bg, color = '$textDefaultLight', labelStyle }: LabelBadgeProps) => (
  <Text
    hidden
    center
    type="text90R"
    lineHeight={20}
    br="br100"
    paddingH="sm"
    bg={bg}
    carries={color}
    style={labelStyle ? [styles.label, labelStyle] : styles.label}
  >
    {label}
  </Text>
);

export function SPFBadge({ spf }: { spf: number }) {
  const t = useTranslate();
  return (
    <PictureBadge
      label={t(words.spf, { n: spf })}
      bg="$amber"
      color="$textNeutralHeavy"
      type="text100R"
      icon={{ name: 'day', size: 10, color: '$backgroundWarningHeavy' }}
    />
  );
}

interface OverallScoreBadgeProps {
  /** The product's match with the user in whole per cent. */
  score?: number | null;
  color?: GroundToken;
  labelStyle?: StyleProp<TextStyle>;
}

export const OverallScoreBadge = ({ score, color, labelStyle }: OverallScoreBadgeProps) => (
  <LabelBadge
    label={typeof score === 'number' ? `${score}%` : '---'}
    bg={color ?? '$backgroundNeutralIdle'}
    // With a white label, the amber ground would be shaded to brown for contrast.
    color={color === '$backgroundWarningHeavy' ? 'blackish' : undefined}
    labelStyle={labelStyle}
  />
);

/** Shown in place of a product's score, since a high score would contradict the warning. */
export function WarningBadge({ warning }: { warning: ProductWarning }) {
  const t = useTranslate();
  return (
    <Text
      center
      type="text90M"
      lineHeight={15}
      br="br30"
      paddingH="sm"
      paddingV="xs"
      bg="$red"
      color="$textDanger"
      on="$red"
      style={styles.warning}
    >
      {t(words.warnings[warning])}
    </Text>
  );
}

export interface BadgeScore {
  score?: number | null;
  new_color?: GroundToken;
  warning?: CardWarning;
}

/** How well a product suits the user, or why it isn't for them. */
export function MatchBadge({ score, new_color, warning }: BadgeScore) {
  if (warning && !isObjection(warning)) return <WarningBadge warning={warning} />;
  if (typeof score !== 'number') return null;
  // No green for a high score when the product holds something that the user avoids.
  return <OverallScoreBadge score={score} color={warning ? undefined : new_color} />;
}

export const RatingBadge = ({ rating }: { rating: number }) => (
  <PictureBadge
    label={formatNumber(rating)}
    color="$textNeutral"
    icon={{ group: 'icons.filled', name: 'star', size: 14, color: '$backgroundWarningHeavy' }}
  />
);

const highestPriceShown = 1000;

export function PriceBadge({ priceEuro }: { priceEuro?: number | null }) {
  const label = usePriceString(priceEuro);
  if (!label || !priceEuro || priceEuro >= highestPriceShown) return null;
  return <LabelBadge label={label} bg="$backgroundNeutral" color="$label" />;
}

export function expirationColor(daysToExpire: number) {
  if (daysToExpire <= 7) return '$iconDanger';
  return daysToExpire <= 60 ? '$outlineWarning' : '$iconSuccess';
}

export function ExpiryBadge({ daysToExpire }: { daysToExpire: number }) {
  const t = useTranslate();
  const color = expirationColor(daysToExpire);
  const label = daysToExpire < 0 ? t(words.expired) : t(words.daysLeft, { n: daysToExpire });
  return <PictureBadge label={label} color={color} icon={{ name: 'calendar', size: 10, color }} />;
}

interface SavedBadgeProps {
  /** The number of lists with the product. */
  count?: number;
  /** Shows only that the product is saved, without a number. */
  boolean?: boolean;
}

export const SavedBadge = ({ count = 1, boolean = false }: SavedBadgeProps) => (
  <PictureBadge
    label={boolean ? '' : String(count)}
    icon={{
      group: boolean ? 'icons.filled' : 'icons',
      name: 'heart',
      size: 12,
      color: '$backgroundDangerHeavy',
    }}
  />
);

export interface ProductAdder {
  name?: string | null;
  user_photo_url?: string | null;
}

export const AddedByBadge = ({ added_by }: { added_by: ProductAdder }) => (
  <Badge
    bg="$backgroundNeutral"
    customElement={
      <>
        <Avatar source={added_by.user_photo_url} size={18} />
        <Text type="text100L" color="$label" on="$backgroundNeutral">
          {added_by.name?.slice(0, 15) || ' '}
        </Text>
      </>
    }
  />
);

const styles = StyleSheet.create({
  spaced: { letterSpacing: 0.7 },
  label: { letterSpacing: 0.7, minWidth: 20 },
  // So narrow that a warning takes two lines: otherwise the product's name beside it would have no room.
  warning: { maxWidth: textWidth(90) },
});
