import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { suggestionKinds, type SuggestionSearch } from '../suggestionSearches';
import { useSuggestions } from '../useSuggestions';
import { words } from '../words';
import { DescriptionExplanation } from './DescriptionExplanation';
import { ProductCards } from './ProductCards';
import { StepSuggestions } from './StepSuggestions';
import { TemplateRowUserProduct, type TemplateRowUserProductProps } from './TemplateRowUserProduct';

interface TemplateRowProps extends Omit<TemplateRowUserProductProps, 'products'> {
  /** Why the routine has this step. */
  explanation: string | undefined;
  navToFilterSearch: (search: SuggestionSearch) => void;
  /** Lets the routine do without the step. */
  onLeaveOut: () => void;
}

/** Products for the active step: three short lists of suggestions, and the user's own. */
export function TemplateRow({ explanation, navToFilterSearch, onLeaveOut, ...cards }: TemplateRowProps) {
  const t = useTranslate();
  const { step } = cards;
  const why = useDisclose();
  const { overall } = step.searches;
  // The other lists only have products that `overall` has as well, so they would be empty, too.
  const isEmpty = useSuggestions('overall', overall, step.named).data?.length === 0;
  const kinds = isEmpty ? (['nearest'] as const) : suggestionKinds;
  return (
    <>
      <View centerH gap="xs">
        <SwirlSeparator height={40} />
        <Text type="text50M" color="$textPrimary" center heading={2}>
          {t(`routineTemplate.labels.${step.title}`, { defaultValue: step.title })}
        </Text>
        {explanation && (
          <>
            <Button
              ghost
              size="small"
              icon="alert_question"
              label={t('routineTemplate.whyThisStep')}
              onPress={why.onOpen}
            />
            <DescriptionExplanation explanationText={explanation} isOpen={why.isOpen} onClose={why.onClose} />
          </>
        )}
      </View>
      {isEmpty && (
        <View gap="lg" marginH="pagePad">
          <SemanticBox mx={0} message={t(words.nothingFree)} />
          {step.optional === false && (
            <Button outline selfCenter label={t(words.leaveOut)} onPress={onLeaveOut} />
          )}
        </View>
      )}
      {kinds.map((kind) => (
        <StepSuggestions
          key={kind}
          kind={kind}
          search={step.searches[kind]}
          named={step.named}
          onSeeMore={() => navToFilterSearch(step.searches[kind])}
          renderProductList={(products) => <ProductCards {...cards} products={products} />}
        />
      ))}
      <TemplateRowUserProduct {...cards} />
    </>
  );
}
