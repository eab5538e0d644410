import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useTranslate } from '@/language/useTranslate';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { suggestionKinds, type SuggestionSearch } from '../suggestionSearches';
import { DescriptionExplanation } from './DescriptionExplanation';
import { ProductCards } from './ProductCards';
import { StepSuggestions } from './StepSuggestions';
import { TemplateRowUserProduct, type TemplateRowUserProductProps } from './TemplateRowUserProduct';

interface TemplateRowProps extends Omit<TemplateRowUserProductProps, 'products'> {
  /** Why the routine has this step. */
  explanation: string | undefined;
  navToFilterSearch: (search: SuggestionSearch) => void;
}

/** Products for the active step: three short lists of suggestions, and the user's own. */
export function TemplateRow({ explanation, navToFilterSearch, ...cards }: TemplateRowProps) {
  const t = useTranslate();
  const { step } = cards;
  const why = useDisclose();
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
      {suggestionKinds.map((kind) => (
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
