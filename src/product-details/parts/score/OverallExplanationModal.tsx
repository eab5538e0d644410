import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { formatNumber } from '@/language/numbers';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { PersonalMatchScore } from '@/product-knowledge/match/matchScore';

import { ScaleBarGradient } from './ScaleBarGradient';

interface OverallExplanationModalProps {
  isOpen: boolean;
  onClose: () => void;
  score: PersonalMatchScore;
  image?: string | null;
}

/** Explains the match score, with the product's place on its scale. */
export function OverallExplanationModal({ isOpen, onClose, score, image }: OverallExplanationModalProps) {
  const t = useTranslate();
  const percentage = Math.round(score.score * 10) / 10;
  const paragraphs = t<string[]>('overallScore.explanationModal.body_1', { returnObjects: true });
  return (
    <SimpleModalFullScreen
      use_t
      isOpen={isOpen}
      onClose={onClose}
      header="overallScore.scoreExpl"
      bg="$backgroundGeneralLight"
    >
      <ScrollView tabIndex={0} contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Text type="text70M" color="$textPrimary">
          {t('overallScore.betterThan', { n: formatNumber(percentage) })}
        </Text>
        <ScaleBarGradient img={image} perc={percentage} />
        <SwirlSeparator height={60} />
        <View gap="md">
          <Text type="text70M" color="$textPrimary" marginH="sm" heading={3}>
            {t('overallScore.explanationModal.section_1')}
          </Text>
          {paragraphs.map((paragraph) => (
            <View key={paragraph} rounded bg="$backgroundDefaultLight" padding="md">
              <TextBold thinBold text={paragraph} />
            </View>
          ))}
        </View>
      </ScrollView>
    </SimpleModalFullScreen>
  );
}
