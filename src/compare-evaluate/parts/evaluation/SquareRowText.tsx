import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import { FigureTile } from '@/design-system/components/FigureTile';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface Square {
  count: number;
  text: TextKey;
  /** More of it is no bad news. */
  addNeutral?: boolean;
}

interface SquareRowTextProps {
  top?: string;
  bottom?: string;
  /** What is well, and what isn't. */
  squares: readonly [Square, Square];
}

/** Two counts in a sentence. */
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
