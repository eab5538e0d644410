import { useDisclose } from '@/design-system/components/useDisclose';
import { OverallScoreBox } from '@/product-cards/OverallScoreBox';

import { useGetOverallScore } from '../selectors';
import { OverallExplanationModal } from './OverallExplanationModal';

/** How well the product suits this user; a press explains it. */
export function OverallScore() {
  const { overall_score, image } = useGetOverallScore();
  const explanation = useDisclose();
  // Its record lacks the scores, and nothing that is still on its way brings them.
  if (!overall_score) return null;
  return (
    <>
      <OverallScoreBox
        score={overall_score}
        textColor={overall_score.new_color}
        onPress={explanation.onOpen}
      />
      <OverallExplanationModal
        isOpen={explanation.isOpen}
        onClose={explanation.onClose}
        score={overall_score}
        image={image}
      />
    </>
  );
}
