import type { ProfileFields } from '@/server-access/endpoints/userRecord';
import { type QuizState, trueConcerns } from '@/onboarding-quiz/quizStore';
import { skin_dimensions_DB } from '@/product-knowledge/skin/skinModel';

const sensitivityConcerns: readonly string[] = skin_dimensions_DB.dimension_sensitivity;

/**
 * What two dimensions of the quiz change in a profile. Concerns that the quiz never asks about, such as eczema,
 * are no business of its answers, and an open skin type leaves the known one alone.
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
