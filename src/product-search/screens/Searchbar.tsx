import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { SpokenHeading } from '@/design-system/kit/SpokenHeading';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { NoSkinType } from '@/product-cards/NoSkinType';
import { useColumnInset } from '@/platform/device/screen';
import { usePrefetchAvailableCountries, usePrefetchConsistencies } from '@/server-access/prefetchHooks';

import { FilterButton } from '../parts/FilterButton';
import { InputElement } from '../parts/InputElement';
import { ProductList } from '../parts/ProductList';
import type { SearchHit } from '../queries';
import { type NewSearch, searchbarStore } from '../searchbarStore';
import { changedFilters } from '../filters/searchFilters';
import { readSearchParams, type SearchParams } from '../searchParams';
import { templateStep } from '../templateStep';
import { useSearchStart } from '../useSearchStart';

/** Prefetches the options of the filter sheet while the user looks at the first results. */
function usePrefetchFilters() {
  const prefetchCountries = usePrefetchAvailableCountries();
  const prefetchConsistencies = usePrefetchConsistencies();
  useEffect(() => {
    const timers = [setTimeout(prefetchCountries, 500), setTimeout(prefetchConsistencies, 2500)];
    return () => timers.forEach(clearTimeout);
  }, [prefetchCountries, prefetchConsistencies]);
}

/** Debounce: the address isn't rewritten for every letter. */
const pauseInTyping = 500;

/** Keeps the typed term and the changed filters in the address of a search, so that a reload shows the same. */
function useKeptChanges(start: NewSearch | undefined, known: SearchParams) {
  const navigation = useNavigation();
  const isOpen = useIsFocused();
  const { filters, meiliFilters, sunscreenProperties } = searchbarStore(
    useShallow(({ filters, meiliFilters, sunscreenProperties }) => ({
      filters,
      meiliFilters,
      sunscreenProperties,
    })),
  );
  useEffect(() => {
    if (!start || !isOpen) return undefined;
    const typed = (meiliFilters === null && filters.searchTerm) || undefined;
    const chosen = typed ? undefined : changedFilters(filters, start.filters);
    const sunscreens = chosen && sunscreenProperties.length > 0 ? sunscreenProperties : undefined;
    const isKnown =
      JSON.stringify([typed, chosen, sunscreens]) ===
      JSON.stringify([known.typed, known.chosen, known.sunscreens]);
    if (isKnown) return undefined;
    const keep = () => navigation.setParams({ typed, chosen, sunscreens } as never);
    const timer = setTimeout(keep, pauseInTyping);
    return () => clearTimeout(timer);
  }, [start, isOpen, filters, meiliFilters, sunscreenProperties, known, navigation]);
}

/** Product search: with its own field and filters as "Searchbar", as a list alone as "SearchbarCollection". */
export function Searchbar() {
  const t = useTranslate();
  const navigation = useNavigation();
  const ground = useGetBackgroundColor();
  const inset = useColumnInset();
  const route = useRoute();
  const params = useMemo(() => readSearchParams(route.params), [route.params]);
  const isCollection = route.name === 'SearchbarCollection';
  const start = useSearchStart(params);
  useKeptChanges(start.data, params);
  usePrefetchFilters();

  const { fromTemplates, step, schedule, user_filters = [] } = params;
  const fillStep =
    fromTemplates && step !== undefined && schedule
      ? (product: SearchHit) => templateStep.fill?.(product, step, schedule, user_filters)
      : undefined;
  const wantsTyping = params.autoFocus && !params.fromSearchbar && !params.filters?.targetConcerns;
  return (
    <View flex bg={ground}>
      {isCollection && <SpokenHeading>{t(params.title ?? 'navbar.collections')}</SpokenHeading>}
      <Loaded size="screen" query={start} skeleton={<LoadingVelora />}>
        {(search) => (
          <>
            <View style={{ paddingHorizontal: inset }}>
              {!isCollection && (
                <>
                  <InputElement
                    goBack={route.name === 'Searchbar' ? () => navigation.goBack() : undefined}
                    // oxlint-disable-next-line jsx-a11y/no-autofocus -- the route asks for it
                    autoFocus={wantsTyping}
                  />
                  <FilterButton />
                </>
              )}
              <NoSkinType small />
            </View>
            <ProductList search={search} isSearchbarCollection={isCollection} onPressFn={fillStep} />
          </>
        )}
      </Loaded>
    </View>
  );
}
