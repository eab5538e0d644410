import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { useUserLifestyleChoices } from '@/account/userHooks';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useGetIngredientsNormalized, useLifestyleMatch, useSetOpenIngredientDialog } from '../selectors';
import { MatchPair } from './MatchPair';
import { Wrapper } from './Wrapper';

/** Which of the user's lifestyle choices the product breaks, and which it meets. */
export function LifestyleResults() {
  const t = useTranslate();
  const choices = useUserLifestyleChoices();
  const match = useLifestyleMatch();
  const explain = useSetOpenIngredientDialog();
  const { broken } = match;
  const isListed = Boolean(useGetIngredientsNormalized()?.length);
  // A product whose ingredients are unknown isn't called vegan or safe in pregnancy.
  const met = match.met.filter((tag) => isListed || tag === 'tag_cruelty_free');
  // If nothing is known of any choice, all of them are shown as unknown.
  const unknown = broken.length + met.length === 0 ? (choices ?? []) : match.unknown;
  const pills = (match: 'negative' | 'positive' | 'neutral', tags: readonly string[]) =>
    tags.length > 0 && (
      <View row wrap gap="md">
        {tags.map((tag) => (
          <MatchPair
            key={tag}
            match={match}
            text={asTitle(t(tag))}
            pressKey={`${tag}_ingredients`}
            onPress={match === 'neutral' ? undefined : (key) => explain('lifestyleLists', key)}
          />
        ))}
      </View>
    );
  return (
    <Wrapper tKey="lifestyle" addOverlay extraStyle={{ gap: 8, padding: 12 }}>
      {pills('negative', broken)}
      {pills('positive', met)}
      {pills('neutral', unknown)}
      {!choices?.length && (
        <Text center color="$textNeutral">
          {t('noLifestyleChoices')}
        </Text>
      )}
    </Wrapper>
  );
}
