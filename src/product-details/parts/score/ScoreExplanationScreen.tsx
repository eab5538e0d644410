import type { Ref } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ExplanationItem, TranslatedExplanations } from '@/product-knowledge/match/scoreExplanations';

import { ExplanationElement } from './ExplanationElement';

interface ScoreExplanationScreenProps {
  /** The subject of the score: a concern, a skin type, or the name of a base score. */
  dKey: string;
  score: string;
  qualityExplanation?: TranslatedExplanations[string];
  ref?: Ref<ScrollView>;
}

/** The reasons for and against a product's score. */
export function ScoreExplanationScreen({
  dKey,
  score,
  qualityExplanation,
  ref,
}: ScoreExplanationScreenProps) {
  const t = useTranslate();
  return (
    <ScrollView ref={ref} tabIndex={0} contentContainerStyle={{ padding: 12, gap: 12 }}>
      {dKey === 'efficiency' || dKey === 'base_score' ? (
        <Card>
          <Text italic center color="$textPrimary">
            {t(`modals.${dKey}`)}
          </Text>
        </Card>
      ) : (
        score && (
          <Card>
            <TextBold
              textAlign="center"
              lineHeight={22}
              text={t('modals.relativeScore', { score, concern: t(dKey) })}
            />
          </Card>
        )
      )}
      <View row gap="md">
        <Reasons isPositive items={qualityExplanation?.positive ?? []} />
        <Reasons isPositive={false} items={qualityExplanation?.negative ?? []} />
      </View>
    </ScrollView>
  );
}

function Reasons({ items, isPositive }: { items: ExplanationItem[]; isPositive: boolean }) {
  const t = useTranslate();
  return (
    <Card flex padding="md" paddingB="lg" gap={10} isQuiet={items.length === 0}>
      <Text type="text70M" center heading={3} color={isPositive ? '$textSuccess' : '$textDanger'}>
        {t(isPositive ? 'modals.pros' : 'modals.cons', { count: items.length })}
      </Text>
      {items.map((item, index) => (
        <ExplanationElement key={index} {...item} />
      ))}
      {items.length === 0 && (
        <Text type="text80R" center color="$textNeutral">
          {t('modals.nothing')}
        </Text>
      )}
    </Card>
  );
}
