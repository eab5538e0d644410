import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import { FigureTile } from '@/design-system/cards/FigureTile';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface Square {
  count: number;
  text: TextKey;
  /** Whether a high count is neutral, not bad. */
  addNeutral?: boolean;
}

interface SquareRowTextProps {
  top?: string;
  bottom?: string;
  /** The count of what is good, then that of what isn't. */
  squares: readonly [Square, Square];
}

/** Two counts, with a text above and below. */
export function SquareRowText({ top, bottom, squares: [good, bad] }: SquareRowTextProps) {
  const t = useTranslate();
  const isHarmless = bad.count === 0 || bad.addNeutral;
  return (
    <View gap="lg">
      {!!top && <Text center>{top}</Text>}
      <View row wrap gap="md">
        <FigureTile figure={good.count} label={t(good.text, { count: good.count })} tone="success" />
        <FigureTile
          figure={bad.count}
          label={t(bad.text, { count: bad.count })}
          tone={isHarmless ? 'neutral' : 'danger'}
        />
      </View>
      {!!bottom && <Text center>{bottom}</Text>}
    </View>
  );
}
