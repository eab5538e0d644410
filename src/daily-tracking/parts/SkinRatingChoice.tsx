import { useState } from 'react';

import { View } from '@/design-system/kit/View';

import { skinRatingScale } from '../dayScales';
import { useManageSkinRatingLog } from '../logWrites';
import { SelectableEmojiRating } from './SelectableEmojiRating';
import { SkinRatingTags } from './SkinRatingTags';

interface SkinRatingChoiceProps {
  today: string;
  large?: boolean;
  onSaved?: () => void;
}

/** Six skin ratings to choose from; the chosen one is described with tags before it is logged. */
export function SkinRatingChoice({ today, large, onSaved }: SkinRatingChoiceProps) {
  const save = useManageSkinRatingLog(today);
  const [rating, setRating] = useState<number | null>(null);
  const close = () => setRating(null);
  const saveTags = (skin_tags: string[]) => {
    if (rating !== null) save.mutate({ rating, skin_tags });
    close();
    onSaved?.();
  };
  return (
    <View row wrap gap="md">
      {Object.values(skinRatingScale).map((entry) => (
        <SelectableEmojiRating key={entry.value} rating={entry} large={large} onPress={setRating} />
      ))}
      <SkinRatingTags isOpen={rating !== null} rating={rating} onClose={close} onTagsSelected={saveTags} />
    </View>
  );
}
