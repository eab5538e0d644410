import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { InputElement } from '@/design-system/fields/InputElement';
import { FooterFree, FooterSearching } from '@/design-system/page/listFooters';
import { PagedList, type RowsReading } from '@/design-system/page/PagedList';
import { View } from '@/design-system/kit/View';
import { useDebounce } from '@/platform/clock/useDebounce';

import { useIngredientSearch } from '../queries';
import { type IngredientChanges, IngredientElement } from './IngredientElement';

interface Ingredient {
  id: number;
  name: string;
}

interface SearchboxIngredientsProps extends IngredientChanges {
  /** The ingredients that are on the edited list now. */
  initialList: readonly string[];
}

const notSearching: RowsReading<Ingredient> = {
  data: [],
  failureReason: null,
  isFetching: false,
  refetch: async () => undefined,
};

/** The ingredients of a list, and below them those that a search finds. */
export function SearchboxIngredients({ initialList, ...changes }: SearchboxIngredientsProps) {
  const t = useTranslate();
  const [typed, setTyped] = useState('');
  const text = useDebounce(typed.trim(), 500);
  const search = useIngredientSearch(text);
  const isSearching = text.length >= 2;
  const found = search.data?.filter(({ name }) => !initialList.includes(name));

  const list = useRef<FlashListRef<Ingredient>>(null);
  const savedHeight = useRef(0);
  const answered = isSearching && search.isSuccess ? text : '';
  useEffect(() => {
    // Scrolls once to each search's results, which lie below the list and may be out of sight.
    if (answered)
      list.current?.scrollToOffset({ offset: Math.max(0, savedHeight.current - 60), animated: true });
  }, [answered]);

  return (
    <View flex gap="lg">
      <View paddingL="sm">
        <InputElement
          name={typed}
          setName={setTyped}
          placeholder={t('ingPlaceholder')}
          bg="$backgroundDefaultLight"
        />
      </View>
      <PagedList
        ref={list}
        query={isSearching ? { ...search, data: found } : notSearching}
        keyboardShouldPersistTaps="handled"
        renderRow={({ name }) => <IngredientElement {...changes} item={name} isSaved={false} />}
        header={
          <View
            gap="md"
            paddingH="pagePad"
            paddingB="md"
            onLayout={({ nativeEvent }) => (savedHeight.current = nativeEvent.layout.height)}
          >
            {initialList.map((name) => (
              <IngredientElement key={name} {...changes} item={name} isSaved />
            ))}
          </View>
        }
        skeleton={<FooterSearching />}
        empty={isSearching ? <FooterFree source="ingredients" footerCase="searchZero" /> : null}
        source={isSearching && found?.length ? 'ingredients' : undefined}
      />
    </View>
  );
}
