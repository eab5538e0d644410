import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useTranslate } from '@/language/useTranslate';
import { OverallScoreBox } from '@/product-cards/OverallScoreBox';
import { isObjection } from '@/product-knowledge/productWarning';

import {
  useCardWarning,
  useGetOverallScore,
  useGetSavedIngredients,
  useIsPerfumeReactedTo,
  useLifestyleMatch,
  useWarnings,
} from '../../selectors';
import { words } from '../../words';
import { OverallExplanationModal } from './OverallExplanationModal';

/** At the end of a sentence, where "Alcohol Denat." brings its own full stop. */
const listed = (names: readonly string[]) => names.join(', ').replace(/\.$/, '');

/** What speaks against the product, however well it suits the skin: the usual praise would contradict it. */
function useObjections(): string {
  const t = useTranslate();
  const { blacklistedIngredients = [] } = useGetSavedIngredients() ?? {};
  const isReactedTo = useIsPerfumeReactedTo();
  const broken = useLifestyleMatch().broken.filter((choice) => !isReactedTo || choice !== 'tag_fragrance');
  const warnings = useWarnings();
  const sentences = [
    warnings.includes('age') && `**${t('ageBoxAlert.title')}.**`,
    warnings.includes('burning') && `**${t(words.burning.title)}.**`,
    isReactedTo && t(words.perfumed),
    blacklistedIngredients.length > 0 && t(words.avoided, { names: listed(blacklistedIngredients) }),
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
  // The catalogue has no scores of the product, and no later answer brings them.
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
