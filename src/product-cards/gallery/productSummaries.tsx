import { Example } from '@/design-system/gallery/Example';
import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import type { PersonalMatchScore } from '@/product-knowledge/match/matchScore';

import { BestForPreview } from '../BestForPreview';
import { OverallScoreBox } from '../OverallScoreBox';
import { PersonalSummary } from '../PersonalSummary';
import { ProductCardLarge } from '../ProductCardLarge';
import { manyProducts } from './exampleProducts';

const ignore = () => undefined;

const scores: PersonalMatchScore[] = [
  { score: 91, color: 'green', new_color: '$backgroundSuccessHeavy', emoji: '😍', text: 'lvl5' },
  { score: 44, color: 'yellow', new_color: '$backgroundWarningHeavy', emoji: '🙂', text: 'lvl2' },
  { score: 7, color: 'red', new_color: '$backgroundDangerHeavy', emoji: '🚫', text: 'lvl0' },
];

const concerns = {
  concern_hyperpigmentation: 0.97,
  concern_sensitive_skin: 0.853,
  concern_redness: 0.9,
  concern_mild_acne: 0.4,
};

const ProductSummaries = () => (
  <>
    <Example name="Large card">
      <ProductCardLarge
        {...manyProducts[2]}
        product={null}
        main_group="categories.day cream spf"
        onPress={ignore}
      />
    </Example>
    <Example name="Match">
      {scores.map((score) => (
        <OverallScoreBox key={score.score} score={score} textColor={score.new_color} onPress={ignore} />
      ))}
      <OverallScoreBox score={scores[0]} textColor={scores[0]!.new_color} />
    </Example>
    <Example name="Personal summary">
      <PersonalSummary
        skinType={0.58}
        efficiency={0.8}
        processedProduct={{
          overallScore: scores[1],
          skinConcernsMatch: {
            positive_match: ['concern_mild_acne'],
            negative_match: ['concern_redness'],
            neutral_match: [],
          },
        }}
      />
    </Example>
    <Example name="Best against">
      <BestForPreview mainConcernScores={concerns} />
      <BestForPreview mainConcernScores={concerns} outline />
      <BestForPreview mainConcernScores={concerns} pie />
    </Example>
  </>
);

export const productSummaries: GalleryPage = { title: 'Product summaries', Examples: ProductSummaries };
