import dayjs from 'dayjs';

import { useTranslate } from '@/language/useTranslate';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { scaleEntryOf, shadeOf, type ScaleName } from '../dayScales';
import { getSkinTagsText } from '../getSkinTagsText';

/** A skin rating or a mood; `createdAt` is missing until the server has the log. */
export interface RatingLog {
  id: number;
  createdAt?: string;
  rating: number | string;
  skin_tags?: readonly string[];
}

interface SelectableEmojiRatingHorizontalProps {
  selected: RatingLog;
  type?: ScaleName;
  deleteLog: (id: number) => void;
  onClose: () => void;
}

/** One log of today, which can be deleted. */
export function SelectableEmojiRatingHorizontal({
  selected: { id, createdAt, rating, skin_tags: tags = [] },
  type = 'skinRating',
  deleteLog,
  onClose,
}: SelectableEmojiRatingHorizontalProps) {
  const t = useTranslate();
  const entry = scaleEntryOf(type, rating);
  if (!entry) return null;
  const remove = () => {
    if (id < 0) return showAlert(t('routines.history.wait'));
    deleteLog(id);
    onClose();
  };
  const time = createdAt ? dayjs(createdAt).format('LT') : t('routines.history.justNow');
  const said = getSkinTagsText([{ skin_tags: tags }], t);
  return (
    <View
      row
      centerV
      gap="lg"
      padding="lg"
      br="br40"
      outline={entry.color ? shadeOf(entry.color, 50) : '$outlineNeutral'}
    >
      <Text aria-hidden style={{ fontSize: 40, lineHeight: 50 }}>
        {entry.emoji}
      </Text>
      <View flex>
        <Text type="text90R" color="$textNeutral">
          {time}
        </Text>
        <Text type="text70M">{t(entry.label)}</Text>
        <Text type="text80R" italic color="$textNeutral">
          {said || t(entry.description)}
        </Text>
      </View>
      <DeleteButton
        size="medium"
        title="globalModals.genericDelete.title"
        body="globalModals.genericDelete.body"
        thing={`${t(entry.label)}, ${time}`}
        deleteFn={remove}
      />
    </View>
  );
}
