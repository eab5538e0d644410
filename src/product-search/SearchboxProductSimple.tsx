import { memo, useCallback, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { FooterFree } from '@/design-system/page/listFooters';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { unpackSimpleData } from '@/product-match/unpackSimpleData';
import { useMatchScore } from '@/product-match/useProductMatch';
import { useDebounce } from '@/platform/clock/useDebounce';

import { useSimpleProductPages, type SearchHit } from './queries';

interface SearchboxProductSimpleProps {
  onPressFn: (product: SearchHit) => void;
  /** Products that are marked as saved. */
  savedProductIDs?: readonly number[];
  /** What to search for until the user types. */
  initName?: string;
}

const typingPause = 500;
const nothing: never[] = [];

/** A field that finds products of the catalogue by name, for dialogs in which one is chosen. */
export function SearchboxProductSimple({
  onPressFn,
  savedProductIDs = nothing,
  initName = '',
}: SearchboxProductSimpleProps) {
  const t = useTranslate();
  const [typed, setTyped] = useState({ initName, text: initName });
  if (typed.initName !== initName) setTyped({ initName, text: initName });
  const term = useDebounce(typed.text, typingPause).trim();
  const pages = useSimpleProductPages(term);
  const isAsked = term.length >= 2;
  const saved = useMemo(() => new Set(savedProductIDs), [savedProductIDs]);

  const renderRow = useCallback(
    (product: SearchHit) => (
      <ProductElementSimple product={product} isSaved={saved.has(product.id)} goTo={onPressFn} />
    ),
    [saved, onPressFn],
  );
  return (
    <Page
      hasList
      header={
        <View paddingH="pagePad" paddingB="md">
          <TextField
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type
            autoFocus
            hasClearButton
            autoCorrect={false}
            bg="$backgroundDefaultLight"
            placeholder={t('search')}
            returnKeyType="search"
            value={typed.text}
            onChangeText={(text) => setTyped({ initName, text })}
          />
        </View>
      }
    >
      <PagedList
        // A new key scrolls the list back to the top for the results of another search.
        key={term}
        query={isAsked ? pages : { ...pages, data: nothing }}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        source="productsSimple"
        empty={isAsked ? undefined : <FooterFree source="productsSimple" footerCase="nullCase" />}
        keyboardShouldPersistTaps="handled"
      />
    </Page>
  );
}

interface ProductElementSimpleProps {
  product: SearchHit;
  isSaved: boolean;
  goTo: (product: SearchHit) => void;
}

const ProductElementSimple = memo(function ProductElementSimple({
  product,
  isSaved,
  goTo,
}: ProductElementSimpleProps) {
  const { overAllScore, ...card } = unpackSimpleData(product, useMatchScore());
  return (
    <ProductCardHorizontalNew
      {...card}
      overAllScore={overAllScore?.score === 0 ? { warning: overAllScore.warning } : overAllScore}
      savedInLists={isSaved}
      cache={false}
      disableMargin
      onPress={() => goTo(product)}
    />
  );
});
