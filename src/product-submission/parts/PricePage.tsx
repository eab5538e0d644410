import { Keyboard, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { RowGroup } from '@/design-system/cards/RowGroup';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { useCurrencyCodeAndSign } from '@/product-cards/useCurrencyCodeAndSign';
import { CurrencyPicker } from '@/product-search/pickers/CurrencyPicker';

import { useStore } from '../addProductContext';
import { shownPrice } from '../addedProduct';
import { priceText, readPrice } from '../typedPrice';
import { Pack, usePageTexts, useTyped } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

export function PricePage({ onNext }: FormPageProps) {
  const t = useTranslate();
  const { label, helper } = usePageTexts('price');
  const { determinedCurrencyCode, currencySign } = useCurrencyCodeAndSign();
  const price = useStore((state) => shownPrice(state.product));
  const setProduct = useStore((state) => state.setProduct);
  const separator = deviceLocale().decimalSeparator;
  const [text, setText] = useTyped(price, (known) => priceText(known, separator));
  const change = (typed: string) => {
    const read = readPrice(typed, separator, determinedCurrencyCode);
    if (!read) return;
    setText(read.text, read.price);
    setProduct({ price: read.price, priceInEuro: undefined });
  };
  const placeholder = `0${separator}00`;
  const isBefore = determinedCurrencyCode === 'USD';
  const sign = (
    <Text type="text40BO" color={text ? '$textDefault' : '$textNeutral'}>
      {currencySign}
    </Text>
  );
  return (
    <Slide title={label} explanation={helper} isValid={!!price} onNext={onNext}>
      <Pack />
      <RowGroup>
        <View row center gap="xs" padding="lg">
          {isBefore && sign}
          <TextField
            bg="$transparent"
            inputMode="decimal"
            placeholder={placeholder}
            aria-label={label}
            value={text}
            onChangeText={change}
            fieldStyle={[styles.price, { width: 23 * (text || placeholder).length - 8 }]}
            style={styles.figures}
          />
          {!isBefore && sign}
          {text !== '' && (
            <TouchableOpacity
              center
              aria-label={t('controls.clear')}
              hitSlop={10}
              onPress={() => {
                change('');
                Keyboard.dismiss();
              }}
              style={styles.clear}
            >
              <Icon name="close_circle" />
            </TouchableOpacity>
          )}
        </View>
        <CurrencyPicker />
      </RowGroup>
    </Slide>
  );
}

const styles = StyleSheet.create({
  price: { paddingHorizontal: 0, borderWidth: 0 },
  figures: { fontFamily: 'Outfit-Bold', fontSize: 36, textAlign: 'center' },
  clear: { width: 32, height: 44 },
});
