import dayjs from 'dayjs';

import { useTranslate } from '@/language/useTranslate';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { scaleEntryOf, shadeOf, type ScaleName } from '../dayScales';
import { getDateLabel } from '../getDateLabel';
import { getSkinTagsText } from '../getSkinTagsText';
import type { RatingLog } from './SelectableEmojiRatingHorizontal';

function DateBadge({ date }: { date?: string }) {
  const [label, ground] = getDateLabel(date, useTranslate());
  if (!label) return null;
  return (
    <Badge
      label={label}
      bg={ground}
      color={ground === '$backgroundDisabled' ? '$textDefault' : undefined}
      size={20}
      paddingH="md"
    />
  );
}

interface EmojiRatingRowProps {
  item: Omit<RatingLog, 'rating'> & { rating?: RatingLog['rating'] | null; log_date?: string };
  type: ScaleName;
}

/** A mood or a skin rating of any day, as it was logged. */
export function EmojiRatingRow({ item, type }: EmojiRatingRowProps) {
  const t = useTranslate();
  const { createdAt, log_date, rating, skin_tags: tags = [] } = item;
  const time = (
    <Text flex type="text90R" color="$label">
      {dayjs(createdAt).format('ddd, LLL')}
    </Text>
  );
  if (rating === undefined || rating === null) {
    return (
      <Card row centerV gap="lg" outline="grey40" style={{ borderWidth: 2 }}>
        <Text style={emojiSize}>{shrug}</Text>
        {time}
      </Card>
    );
  }
  const entry = scaleEntryOf(type, rating);
  if (!entry) return null;
  const said = getSkinTagsText([{ skin_tags: tags }], t);
  return (
    <Card row centerV gap="lg" outline={entry.color ? shadeOf(entry.color, 50) : '$outlineNeutral'}>
      <Text aria-hidden style={emojiSize}>
        {entry.emoji}
      </Text>
      <View flex gap="xs">
        <View row top gap="md">
          {time}
          <DateBadge date={log_date} />
        </View>
        <Text type="text65M">{t(entry.label)}</Text>
        <Text type="text80R" italic color="$textNeutralLight" on="$backgroundDefaultLight">
          {said || t(entry.description)}
        </Text>
      </View>
    </Card>
  );
}

export const shrug = '🤷‍♀️';
export const emojiSize = { fontSize: 40, lineHeight: 50, minWidth: 50 };
