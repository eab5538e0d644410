import type { ProfileFields } from '@/server-access/endpoints/userRecord';
import { type QuizState, trueConcerns } from '@/onboarding-quiz/quizStore';
import { skin_dimensions_DB } from '@/product-knowledge/skin/skinModel';

const sensitivityConcerns: readonly string[] = skin_dimensions_DB.dimension_sensitivity;

/**
 * The profile's skin type and concerns after the short quiz about oiliness and sensitivity. Concerns that the quiz
 * never asks about, such as eczema, stay, and so does the skin type if the answers didn't decide it.
 */
export function partialQuizUpdate(
  { dimensions, concerns }: Pick<QuizState, 'dimensions' | 'concerns'>,
  stored: Pick<ProfileFields, 'skinType' | 'skinConcerns'>,
) {
  const { outcome } = dimensions.oiliness;
  const found = trueConcerns(concerns).filter((concern) => sensitivityConcerns.includes(concern));
  const others = stored.skinConcerns.filter(
    (concern) => !(sensitivityConcerns.includes(concern) && concern in concerns),
  );
  return {
    skinType: outcome && outcome !== 'inconclusive' ? outcome : stored.skinType,
    skinConcerns: [...others, ...found],
  };
}
