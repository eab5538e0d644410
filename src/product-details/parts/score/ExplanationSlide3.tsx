import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import { baseScoreMapper } from '../../baseScoreMapper';
import { ExplanationSlide } from './ExplanationSlide';

const tiers: readonly { text: string; tiles: readonly { score: number; bg: GroundToken }[] }[] = [
  { text: 'tier1', tiles: [{ score: 0, bg: '$red' }] },
  {
    text: 'tier2',
    tiles: [
      { score: 1, bg: '$green' },
      { score: 2, bg: '$backgroundSuccessHeavy' },
    ],
  },
  { text: 'tier3', tiles: [{ score: 3, bg: '$violet' }] },
];

interface ExplanationSlide3Props {
  base_score?: number | null;
  /** Closes the slides after the last one. */
  goBack: () => void;
}

/** Explains the quality score. */
export function ExplanationSlide3({ base_score, goBack }: ExplanationSlide3Props) {
  const t = useTranslate();
  const text = (key: string) => t(`extendedOnboarding.resultsSlides.slide3.${key}`);
  const score = base_score ?? -1;
  return (
    <View flex>
      <ExplanationSlide name="ExplanationSlide3" title={text('title')}>
        <TextBold textAlign="center" lineHeight={24} text={text('explanationTxt')} />
        <Card center>
          <Text style={styles.tier}>{score < 0 ? emojiMapper.missing?.emoji : baseScoreMapper[score]}</Text>
        </Card>
        <Text type="text65M" heading={2}>
          {text('explanation')}
        </Text>
        <Card gap="xl">
          {tiers.map((tier) => (
            <View key={tier.text} row centerV gap="lg">
              <View row gap="xs" style={styles.tiles}>
                {tier.tiles.map((tile) => (
                  <View key={tile.score} center br="br30" bg={tile.bg} paddingH="sm" style={styles.tile}>
                    <Text type="text90R">{baseScoreMapper[tile.score]}</Text>
                  </View>
                ))}
              </View>
              <Text flex type="text80R">
                {text(tier.text)}
              </Text>
            </View>
          ))}
        </Card>
      </ExplanationSlide>
      <Button selfCenter margin="pagePad" label={text('see')} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  tier: { fontSize: 48, lineHeight: 62 },
  tiles: { width: 100, justifyContent: 'flex-end' },
  tile: { minHeight: 32, minWidth: 36 },
});
