import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useTranslate } from '@/language/useTranslate';
import { OverallScoreBox } from '@/product-cards/OverallScoreBox';
import { isObjection, reactedTo } from '@/product-knowledge/productWarning';

import { useCardWarning, useGetOverallScore, useLifestyleMatch, useWarnings } from '../../selectors';
import { listed, useSeriousObjections } from '../../useSeriousObjections';
import { words } from '../../words';
import { OverallExplanationModal } from './OverallExplanationModal';

/** The objections to a product that suits the skin, such as broken lifestyle choices: praise alone would mislead. */
function useObjections(): string {
  const t = useTranslate();
  const broken = useLifestyleMatch().broken.filter((choice) => !reactedTo.includes(choice));
  const warnings = useWarnings();
  const serious = useSeriousObjections();
  const sentences = [
    warnings.includes('age') && `**${t('ageBoxAlert.title')}.**`,
    warnings.includes('burning') && `**${t(words.burning.title)}.**`,
    serious,
    broken.length > 0 && t(words.notAsChosen, { names: listed(broken.map((choice) => t(choice))) }),
  ];
  return sentences.filter(Boolean).join(' ');
}

/** How well the product suits this user; a press explains it. */
export function OverallScore() {
  const { overall_score, image } = useGetOverallScore();
  const explanation = useDisclose();
  const objections = useObjections();
  const warning = useCardWarning();
  // Without scores in the catalogue there is nothing to wait for.
  if (!overall_score) return null;
  return (
    <>
      <OverallScoreBox
        score={isObjection(warning) ? { ...overall_score, warning } : overall_score}
        textColor={overall_score.new_color}
        objection={objections || undefined}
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
