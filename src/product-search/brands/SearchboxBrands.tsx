import { memo, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { InputElement } from '@/design-system/fields/InputElement';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Card } from '@/design-system/kit/Card';
import { Chip } from '@/design-system/kit/Chip';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BrandSkeleton } from '@/design-system/skeletons/lists';
import { flagOf } from '@/product-knowledge/shopping/countries';
import { simpleClick } from '@/server-access/reporting/clicks';
import { useDebounce } from '@/platform/clock/useDebounce';

import {
  brandFilterExpression,
  brandFilterKeys,
  brandPresetFilters,
  type BrandFilterKey,
  type BrandHit,
  type InitialBrandFilters,
} from './brandFilters';
import { useBrandPages } from './brandQueries';

const typingPause = 100;

interface SearchboxBrandsProps {
  goTo: (brand: BrandHit) => void;
  /** Shows a back button beside the field. */
  goBack?: () => void;
  initialFilters?: InitialBrandFilters;
  showFilters?: boolean;
  initialBrand?: string;
}

/** A field that finds brands by name, with filters to narrow the list. */
export function SearchboxBrands({
  goTo,
  goBack,
  initialFilters: { meilifilter, ...initialFlags } = {},
  showFilters = false,
  initialBrand = '',
}: SearchboxBrandsProps) {
  const t = useTranslate();
  const [name, setName] = useState(initialBrand);
  const [flags, setFlags] = useState(initialFlags);
  const [filter, setFilter] = useState(meilifilter ? brandPresetFilters[meilifilter] : null);
  const term = useDebounce(name, typingPause).trim();
  const brands = useBrandPages(term, filter);

  const flip = (key: BrandFilterKey) => {
    simpleClick(`brandFilters_${key}`);
    const changed = { ...flags, [key]: !flags[key] };
    setFlags(changed);
    setFilter(brandFilterExpression(changed));
  };
  const renderRow = useCallback((brand: BrandHit) => <BrandElement item={brand} goTo={goTo} />, [goTo]);

  return (
    <Page
      hasList
      header={
        <View gap="md" paddingT="md" paddingB="lg">
          <InputElement
            name={name}
            setName={setName}
            goBack={goBack}
            placeholder={t('controls.searchBrands')}
            bg="$backgroundDefaultLight"
          />
          {showFilters && (
            <RowScroller keyboardShouldPersistTaps="handled" contentContainerStyle={styles.filters}>
              {brandFilterKeys.map((key) => (
                <Chip
                  key={key}
                  label={t(`brandProfiles.filters.${key}`)}
                  isSelected={!!flags[key]}
                  onPress={() => flip(key)}
                />
              ))}
            </RowScroller>
          )}
        </View>
      }
    >
      <PagedList
        // A new key scrolls the list back to the top for the results of another search.
        key={`${filter} ${term}`}
        query={brands}
        renderRow={renderRow}
        skeleton={<BrandSkeleton />}
        source="brands"
        keyboardShouldPersistTaps="handled"
      />
    </Page>
  );
}

interface BrandElementProps {
  item: BrandHit;
  goTo: (brand: BrandHit) => void;
}

const BrandElement = memo(function BrandElement({ item, goTo }: BrandElementProps) {
  const t = useTranslate();
  const { brand, producer, country_code, cruelty_free, products } = item;
  return (
    <Card row centerV gap="lg" onPress={() => goTo(item)} style={styles.row}>
      <View flex gap="xs">
        {!!producer && (
          <Text type="text90R" color="$textNeutral" numberOfLines={1}>
            {t('controls.ownedBy', { producer })}
          </Text>
        )}
        <Text type="text70M">
          {brand} {flagOf(country_code)}
        </Text>
        {cruelty_free === 'yes' && (
          <Text type="text90R" color="$textSuccess">
            🐰 {t('brandProfiles.filters.crueltyFree')}
          </Text>
        )}
      </View>
      <Text center type="text80M">
        {`🧴\n${products ?? 0}`}
      </Text>
    </Card>
  );
});

const styles = StyleSheet.create({
  filters: { paddingVertical: 4 },
  row: { minHeight: 79 },
});
