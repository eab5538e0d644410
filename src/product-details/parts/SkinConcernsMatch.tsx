import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { scorePercent } from '@/product-knowledge/match/scorePercent';
import type { ConcernKey } from '@/product-knowledge/skin/skinModel';

import { useGetAllScores, useGetSkinConcernsMatchUser, useSetOpenTabbedModal } from '../selectors';
import { MatchPair } from './MatchPair';
import { Wrapper } from './Wrapper';

/** Which of the user's concerns the product helps, and which it may worsen. */
export function SkinConcernsMatch() {
  const t = useTranslate();
  const explain = useSetOpenTabbedModal();
  const match = useGetSkinConcernsMatchUser();
  const { positive_match = [], negative_match = [], neutral_match = [] } = match ?? {};
  const isUntouched = positive_match.length + negative_match.length === 0;
  return (
    <Wrapper tKey="concerns" addOverlay extraStyle={{ gap: 8, padding: 12 }}>
      <ConcernBox match="negative" concerns={negative_match} />
      <ConcernBox match="positive" concerns={positive_match} />
      {isUntouched && <SemanticBox type="info" mx={0} message={t('results.noConcerns')} />}
      {neutral_match.length > 0 && (
        <Text type="text80R" italic center color="$textNeutral">
          {t('results.neutralConcerns')}
        </Text>
      )}
      <Button
        ghost
        selfCenter
        label={t('slide2.seeAllConcerns')}
        onPress={() => explain('skinConcernsOther', null)}
      />
    </Wrapper>
  );
}

interface ConcernBoxProps {
  match: 'positive' | 'negative';
  concerns: readonly ConcernKey[];
}

function ConcernBox({ match, concerns }: ConcernBoxProps) {
  const t = useTranslate();
  const scores = useGetAllScores();
  const explain = useSetOpenTabbedModal();
  if (concerns.length === 0) return null;
  const isGood = match === 'positive';
  const ground = isGood ? '$green' : '$red';
  return (
    <View bg={ground} br="br40" padding="pagePad" gap="md">
      <Text type="text80M" color={isGood ? '$textSuccess' : '$textDanger'} on={ground}>
        {t(`results.${match}Concerns`)}
      </Text>
      <View row wrap gap="md">
        {concerns.map((concern) => (
          <MatchPair
            key={concern}
            match={match}
            text={t(concern)}
            score={scorePercent(scores[concern] ?? 0)}
            pressKey={concern}
            onPress={(key) => explain('skinConcerns', key)}
          />
        ))}
      </View>
    </View>
  );
}
