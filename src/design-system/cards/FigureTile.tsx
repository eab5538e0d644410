import { Card } from '../kit/Card';
import { Text } from '../kit/Text';
import { textWidth } from '../kit/textSize';
import { tones, type ToneName } from '../colors/tones';

interface FigureTileProps {
  /** Missing while the figure isn't known: a 0 would look like a result. */
  figure?: string | number;
  label: string;
  tone?: ToneName;
  /** Makes the tile a button. */
  onPress?: () => void;
}

// The least width of a tile: three fit side by side on the smallest phone, fewer with enlarged texts.
const narrowest = textWidth(85);

/** One figure and what it counts; place several in a row that wraps. */
export function FigureTile({ figure, label, tone = 'neutral', onPress }: FigureTileProps) {
  const { ground, text } = tones[figure === undefined ? 'neutral' : tone];
  return (
    <Card
      flex
      center
      bg={ground}
      shadow={onPress ? 'sh10' : undefined}
      onPress={onPress}
      style={{ minWidth: narrowest }}
    >
      <Text type="text50M" color={text} on={ground} center scale>
        {figure ?? '–'}
      </Text>
      <Text type="text90R" color="$textNeutralHeavy" on={ground} center numberOfLines={2}>
        {label}
      </Text>
    </Card>
  );
}
