import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCare, useUserConcerns, useUserDetailsLocation, useUserSkinType } from '@/account/userHooks';
import { failureOf, type Reading } from '@/server-access/reading';

import { useLimitedBrands } from './queries';
import { type NewSearch, searchbarStore } from './searchbarStore';
import type { SearchParams } from './searchParams';
import { type SearchAudience, startOfSearch } from './searchStart';
import { useExclusionWords } from './filters/useExclusionWords';

function useSearchAudience(): SearchAudience {
  return {
    ...useCare(),
    skinType: useUserSkinType(),
    skinConcerns: useUserConcerns(),
    countryCode: useUserDetailsLocation().isoCountryCode,
    exclusionWords: useExclusionWords(true),
  };
}

/**
 * Starts a screen's search once, so that later changes of the profile don't move the results. A search limited to
 * certain brands waits for their list. Back from another search, the user finds this one as it was.
 */
export function useSearchStart(params: SearchParams): Reading<NewSearch> {
  const { fromSearchbar, addPopularBrands, brandFilter } = params;
  const limit = fromSearchbar ? undefined : addPopularBrands ? 'popular' : brandFilter;
  const brands = useLimitedBrands(limit);
  // If the brands fail to load, a search among popular brands goes on without the limit; for an origin, it would be
  // wrong.
  const knownBrands = brands.data ?? (limit === 'popular' && failureOf(brands) ? noBrands : undefined);
  // Popular brands may be cached from another search: without a limit, this search ignores them.
  const limitedBrands = limit && knownBrands;
  const isReady = limit === undefined || limitedBrands !== undefined;

  const audience = useSearchAudience();
  // Tabs are rendered in advance, and must not replace the search of the visible screen.
  const isOpen = useIsFocused();
  const [search, setSearch] = useState<NewSearch>();
  if (!search && isReady && isOpen) setSearch(startOfSearch(params, audience, limitedBrands));

  const [isStarted, setIsStarted] = useState(false);
  const run = useEffectEvent((next: NewSearch) => {
    const { initializeNewSearch, setQueryTerm, setValues, setSunscreenProperties } =
      searchbarStore.getState();
    const { typed, chosen, sunscreens } = params;
    initializeNewSearch(next);
    if (typed) setQueryTerm(typed);
    else if (chosen) setValues(chosen);
    if (sunscreens) setSunscreenProperties(sunscreens);
  });
  useEffect(() => {
    if (!search || !isOpen || search === searchbarStore.getState().running) return;
    run(search);
    // oxlint-disable-next-line react/set-state-in-effect -- a list shown earlier would fetch the search before
    setIsStarted(true);
  }, [search, isOpen]);

  return {
    data: isStarted ? search : undefined,
    failureReason: isReady ? null : brands.failureReason,
    refetch: brands.refetch,
  };
}

const noBrands: readonly string[] = [];
