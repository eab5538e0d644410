import { Card } from '../kit/Card';
import { Text } from '../kit/Text';
import { textSize } from '../kit/textSize';
import { tones, type ToneName } from './tones';

interface FigureTileProps {
  /** Nothing while nobody knows it yet: a nought would be a verdict. */
  figure?: string | number;
  label: string;
  tone?: ToneName;
  /** Without it the tile only tells. */
  onPress?: () => void;
}

// Three stand beside each other on the smallest phone, fewer where the user enlarged all texts.
const narrowest = textSize(85);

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
