import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

import { hasEnoughText, useStore } from '../analyzerContext';
import { BoxCard } from './BoxCard';
import { BoxPhoto } from './BoxPhoto';
import { InputField } from './InputField';

/** The part of the analysis form for the ingredient list, as a photo or as text. */
export function BoxIngredients() {
  const t = useTranslate();
  const { text, hasPhoto, setState, setExample } = useStore((state) => ({
    text: state.data.ingredients,
    hasPhoto: state.photoUri !== null,
    setState: state.setState,
    setExample: state.setExample,
  }));
  return (
    <BoxCard required title="q1" completed={useStore(hasEnoughText)}>
      <BoxPhoto />
      {!hasPhoto && text !== '' && (
        <InputField text={text} onChange={(typed) => setState(typed, 'ingredients')} />
      )}
      {!hasPhoto && text === '' && (
        <Button ghost size="small" selfCenter label={t('scanScreen.showExample')} onPress={setExample} />
      )}
    </BoxCard>
  );
}
