import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import { useProductSearchActions } from '../searchbarHooks';
import { FilterModal } from './FilterModal';

function FilterCount({ count }: { count: number }) {
  const ground = count > 0 ? '$iconSuccess' : '$iconMajor';
  return (
    <View
      center
      br="br100"
      paddingH="xs"
      bg={ground}
      style={{ position: 'absolute', top: -5, right: -5, minWidth: 16, height: 16, pointerEvents: 'none' }}
    >
      <Text type="text100M" lineHeight={14} color="$textDefaultLight" on={ground}>
        {count}
      </Text>
    </View>
  );
}

/** The bar above search results, with their number, "Match My Profile" and the button of the filter sheet. */
export function FilterButton() {
  const t = useTranslate();
  const { totalResults, selectedFilters, restoreFilters } = useProductSearchActions();
  const [isOpen, setIsOpen] = useState(false);
  const count = totalResults === undefined ? '10000+' : String(totalResults);
  return (
    // Wraps in reverse, so that in a narrow window the buttons are above the number of results.
    <View row spread centerV gap="md" paddingH="pagePad" paddingV="md" style={{ flexWrap: 'wrap-reverse' }}>
      <TouchableOpacity role="none" tabIndex={-1} onPress={Keyboard.dismiss}>
        <Text type="text80R" highlight={count} aria-live="polite">
          {totalResults !== null && t('productSearch.results', { count: totalResults ?? count })}
        </Text>
      </TouchableOpacity>
      <View row wrap shrink gap="md">
        <Button size="small" outline label={t('productSearch.btnDefaults')} onPress={restoreFilters} />
        <View>
          <Button
            size="small"
            label={t('productSearch.filters')}
            aria-label={`${t('productSearch.filters')}: ${selectedFilters}`}
            onPress={() => setIsOpen(true)}
          />
          <FilterCount count={selectedFilters} />
        </View>
      </View>
      <FilterModal visible={isOpen} onDismiss={() => setIsOpen(false)} />
    </View>
  );
}
