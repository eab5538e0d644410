import dayjs from 'dayjs';

import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

import { emojiSize, shrug } from './EmojiRatingRow';

/** What the user wrote, and when. */
export function NoteRow({
  item: { createdAt, note },
}: {
  item: { createdAt?: string; note?: string | null };
}) {
  return (
    <Card outline gap="sm">
      <Text type="text90M" color="$textPrimary">
        {dayjs(createdAt).format('dddd, LLL')}
      </Text>
      {note === undefined || note === null ? (
        <Text style={emojiSize}>{shrug}</Text>
      ) : (
        <Text type="text70R" italic color="$body">
          {note}
        </Text>
      )}
    </Card>
  );
}
