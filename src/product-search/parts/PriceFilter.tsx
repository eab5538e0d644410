import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Dialog } from '@/design-system/overlays/Dialog';
import { NumberField } from '@/design-system/fields/NumberField';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useCurrencyCodeAndSign } from '@/product-cards/useCurrencyCodeAndSign';

import { CurrencyPicker } from '../pickers/CurrencyPicker';
import { PickerInput } from '../pickers/PickerInput';
import { boundsOf, type PriceBounds, priceMessage, priceRangeOf } from '../filters/priceRange';
import { searchbarStore } from '../searchbarStore';
import { useDraft } from './useDraft';

interface BoundFieldProps {
  name: string;
  value: number | undefined;
  onChange: (value: number | undefined) => void;
}

function BoundField({ name, value, onChange }: BoundFieldProps) {
  const { determinedCurrencyCode, currencySign } = useCurrencyCodeAndSign();
  const sign = <Text color="$textNeutralHeavy">{currencySign}</Text>;
  const isSignFirst = determinedCurrencyCode === 'USD';
  return (
    <View flex>
      <NumberField
        aria-label={name}
        value={value}
        maxLength={7}
        onChangeNumber={(number) => onChange(number ?? undefined)}
        leading={isSignFirst && sign}
        trailing={!isSignFirst && sign}
      />
    </View>
  );
}

/** The row and dialog that limit a search to a price range in the user's currency. */
export function PriceFilter() {
  const t = useTranslate();
  const price = searchbarStore(({ filters }) => filters.price);
  const { currencySign } = useCurrencyCodeAndSign();
  const { isOpen, onOpen, onClose } = useDisclose();
  const [bounds, setBounds] = useDraft(price, boundsOf);
  const message = priceMessage(bounds);

  const save = (next: PriceBounds) => {
    setBounds(next);
    searchbarStore.getState().setValues({ price: priceRangeOf(next) });
    onClose();
  };
  return (
    <>
      <PickerInput title={t('productSearch.price')} selectionCount={price ? 1 : 0} onPress={onOpen} />
      <Dialog isOpen={isOpen} onClose={onClose} place="center" width="85%" label={t('productSearch.price')}>
        <View padding="xl" gap="xl">
          <Text type="text60M" center heading={2}>
            {t('productSearch.price')}
          </Text>
          <TextBold
            text={t(`productSearch.priceMessages.${message.key}`, {
              ...message.values,
              currency: currencySign,
            })}
          />
          <View row centerV gap="md">
            <BoundField
              name="min"
              value={bounds.lower}
              onChange={(lower) => setBounds({ ...bounds, lower })}
            />
            <Text>-</Text>
            <BoundField
              name="max"
              value={bounds.upper}
              onChange={(upper) => setBounds({ ...bounds, upper })}
            />
          </View>
          <View row gap="md">
            <Button flex outline label={t('reset')} onPress={() => save({})} />
            <Button flex label={t('save')} onPress={() => save(bounds)} />
          </View>
          <CurrencyPicker />
        </View>
      </Dialog>
    </>
  );
}
