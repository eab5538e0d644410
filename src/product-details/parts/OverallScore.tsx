import type { ColorToken } from '@/design-system/colors/colorTable';
import { useDisclose } from '@/design-system/components/useDisclose';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { OverallScoreBox } from '@/product-cards/OverallScoreBox';

import { useGetOverallScore } from '../selectors';
import { OverallExplanationModal } from './OverallExplanationModal';

/** How well the product suits this user; a press explains it. */
export function OverallScore() {
  const { overall_score, image } = useGetOverallScore();
  const explanation = useDisclose();
  if (!overall_score) return <ListItemSkeleton />;
  return (
    <>
      <OverallScoreBox
        score={overall_score}
        textColor={overall_score.new_color as ColorToken}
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
