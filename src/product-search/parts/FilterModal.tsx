import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useHasBlacklistedIngredients } from '@/account/userHooks';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { Button } from '@/design-system/kit/Button';
import { Modal } from '@/design-system/overlays/Modal';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { searchbarStore } from '../searchbarStore';
import { BlacklistedFilter } from './BlacklistedFilter';
import { MainCategoriesFilter } from './MainCategoriesFilter';
import {
  CategoriesPickerFilter,
  ConcernPickerFilter,
  ConsistencyPickerFilter,
  IngredientsPickerFilter,
  LifestylePickerFilter,
  RegionPickerFilter,
  SkinTypePickerFilter,
  StorePickerFilter,
} from './pickerFilters';
import { PriceFilter } from './PriceFilter';
import { SunscreensPickerFilter } from './SunscreensPickerFilter';

interface FilterModalProps {
  visible: boolean;
  onDismiss: () => void;
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View gap="md">
    <Text type="text70M" center heading={2}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The sheet with all search filters. Each picker applies its filter when it is saved; closing the sheet changes
 * nothing.
 */
export function FilterModal({ visible, onDismiss }: FilterModalProps) {
  const t = useTranslate();
  const avoidsIngredients = useHasBlacklistedIngredients();
  return (
    <Modal
      hasTopBar
      useSafeArea
      isOpen={visible}
      onClose={onDismiss}
      title={t('productSearch.filters')}
      bg={useGetBackgroundColor()}
    >
      <ScrollView contentContainerStyle={{ padding: 12, gap: 20 }}>
        <Section title={t('productSearch.popularFilters')}>
          <MainCategoriesFilter onDismiss={onDismiss} />
          <IngredientsPickerFilter />
          <ConsistencyPickerFilter />
          <CategoriesPickerFilter />
        </Section>
        <Section title={t('productSearch.personalizedFilters')}>
          <ConcernPickerFilter />
          <LifestylePickerFilter />
          {avoidsIngredients && <BlacklistedFilter />}
          <SkinTypePickerFilter />
        </Section>
        <Section title={t('productSearch.sunscreen_filters')}>
          <SunscreensPickerFilter />
        </Section>
        <Section title={t('productSearch.shoppingFilters')}>
          <Text type="text90R" center color="$textNeutral">
            {t('productSearch.disclaimerShoppingFilters')}
          </Text>
          <PriceFilter />
          <StorePickerFilter />
          <RegionPickerFilter />
        </Section>
      </ScrollView>
      <View row gap="md" paddingH="pagePad" paddingV="md">
        <Button
          flex={3}
          size="large"
          outline="$outlineDanger"
          color="$textDanger"
          bg="$red"
          label={t('productSearch.btnClear')}
          onPress={() => searchbarStore.getState().resetFilters()}
        />
        <Button flex={2} size="large" label={t('search')} onPress={onDismiss} />
      </View>
    </Modal>
  );
}
