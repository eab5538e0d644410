import { useTranslate } from '@/language/useTranslate';
import { useHasSensitivity } from '@/account/userHooks';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import { lvlMap } from '../lvlMap';
import { useGetLevels, useSetOpenIngredientDialog } from '../selectors';
import { ScoreCardLevels } from './ScoreCardLevels';
import { Wrapper } from './Wrapper';

const kinds = ['allergen', 'fragrance', 'preservative'] as const;

/** The product's levels of allergens, fragrance and preservatives, for users with sensitive skin only. */
export function Levels({ height = 50 }: { height?: number }) {
  const t = useTranslate();
  const levels = useGetLevels();
  const explain = useSetOpenIngredientDialog();
  const isSensitive = useHasSensitivity();
  if (!isSensitive || kinds.every((kind) => !levels[`lvl_${kind}`])) return null;
  return (
    <View gap="md">
      <SwirlSeparator height={height} />
      <Wrapper tKey="levels">
        <View row gap="md">
          {kinds.map((kind) => {
            const level = levels[`lvl_${kind}`];
            const word = lvlMap[String(level)];
            return (
              <ScoreCardLevels
                key={kind}
                label={`slide3.levels.${kind}`}
                level={level}
                emoji={emojiMapper[`tag_${kind}`]?.emoji}
                small_text={word && t(`slide3.levels.${word}`)}
                pressKey={`tag_${kind}`}
                onPress={(key) => explain('lifestyleLists', `${key}_ingredients`)}
              />
            );
          })}
        </View>
      </Wrapper>
    </View>
  );
}
