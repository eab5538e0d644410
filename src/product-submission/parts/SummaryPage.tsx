import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { formatPrice } from '@/language/numbers';
import { RowGroup } from '@/design-system/cards/RowGroup';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Chip } from '@/design-system/kit/Chip';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useCurrencyCodeAndSign } from '@/product-cards/useCurrencyCodeAndSign';
import { useCategoryOptions, useCountryOptions } from '@/product-search/pickers/pickerOptions';

import { useStore } from '../addProductContext';
import { missingPages, routes_full, shownPrice, type FormPage } from '../addedProduct';
import { Slide } from './Slide';

const fields = ['name', 'brand', 'ingredients', 'category', 'consistency', 'country', 'price'] as const;

/** All answers of the form, and the button that submits the product. */
export function SummaryPage() {
  const t = useTranslate();
  const product = useStore((state) => state.product);
  const { option, setFlow, submitProductToDB, productReset } = useStore((state) => state);
  const texts = useAnswers();
  const pages: readonly FormPage[] = routes_full[option];
  const missing = missingPages(product).filter((page) => pages.includes(page));
  const isDisabled = missing.length > 0;
  return (
    <Slide
      title={t('addScreen.summary.title')}
      explanation={t('addScreen.summary.helper')}
      actions={
        <View row gap="md">
          <Button size="large" outline disabled={isDisabled} label={t('reset')} onPress={productReset} />
          <Button
            flex
            size="large"
            disabled={isDisabled}
            label={t('addScreen.btnSub')}
            onPress={submitProductToDB}
          />
        </View>
      }
    >
      {isDisabled && (
        <SemanticBox type="error" mx={0} message={t('addScreen.required')}>
          <View row wrap gap="md">
            {missing.map((page) => (
              <Chip
                key={page}
                label={t(`addScreen.form.${page}.label`)}
                iconRight="chev_right"
                onPress={() => setFlow({ pageIndex: pages.indexOf(page) })}
              />
            ))}
          </View>
        </SemanticBox>
      )}
      {!!product.photoFront && (
        <View selfCenter br="br40" shadow="sh20" marginB="md">
          <Image source={product.photoFront} br="br40" contentFit="cover" style={styles.photo} />
        </View>
      )}
      <RowGroup>
        {fields.map((field) => (
          <View key={field} row gap="lg" paddingH="lg" paddingV="md" style={styles.row}>
            <Text type="text80R" color="$textNeutral" style={styles.title}>
              {`${t(field, { count: 1 })}:`}
            </Text>
            <Text flex type="text80M" numberOfLines={2}>
              {texts[field] || '–'}
            </Text>
          </View>
        ))}
      </RowGroup>
    </Slide>
  );
}

/** The answers in the user's language, with the words of the pickers. */
function useAnswers(): Record<(typeof fields)[number], string | null | undefined> {
  const t = useTranslate();
  const product = useStore((state) => state.product);
  const { name, brand, ingredients, consistency, ...chosen } = product;
  const price = shownPrice(product);
  const { determinedCurrencyCode } = useCurrencyCodeAndSign();
  const options = {
    category: useCategoryOptions(),
    country: useCountryOptions().options,
  };
  const labelOf = (field: keyof typeof options) =>
    options[field].find(({ value }) => value === chosen[field])?.label;
  return {
    name,
    brand,
    ingredients,
    category: labelOf('category'),
    // Not taken from the picker, because a photo can show a consistency that the picker lacks.
    consistency: consistency && t(`categories.consistencies.${consistency}`, { count: 1 }),
    country: labelOf('country'),
    price: price ? `${formatPrice(price)} ${determinedCurrencyCode}` : null,
  };
}

const styles = StyleSheet.create({
  photo: { width: 100, height: 100 },
  row: { minHeight: 44, alignItems: 'center' },
  title: { width: 96 },
});
