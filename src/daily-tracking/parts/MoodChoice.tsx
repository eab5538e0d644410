import { View } from '@/design-system/kit/View';

import { moodScale } from '../dayScales';
import { useManageMoodLog } from '../logWrites';
import { SelectableEmojiRating } from './SelectableEmojiRating';

interface MoodChoiceProps {
  today: string;
  large?: boolean;
  onSaved?: () => void;
}

/** The moods to choose from; a press logs one at once. */
export function MoodChoice({ today, large, onSaved }: MoodChoiceProps) {
  const { mutate: save } = useManageMoodLog(today);
  const choose = (rating: string) => {
    save({ rating });
    onSaved?.();
  };
  return (
    <View row wrap gap="md">
      {Object.values(moodScale).map((entry) => (
        <SelectableEmojiRating key={entry.value} rating={entry} large={large} onPress={choose} />
      ))}
    </View>
  );
}
