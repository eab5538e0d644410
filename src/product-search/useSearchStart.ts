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
 * Starts the search of a screen, once: later changes of the profile don't move what the user is looking at. A
 * search among certain brands waits for their list. The search is there when it has started. Who comes back to the
 * screen from another search finds this one as it was left.
 */
export function useSearchStart(params: SearchParams): Reading<NewSearch> {
  const { fromSearchbar, addPopularBrands, brandFilter } = params;
  const limit = fromSearchbar ? undefined : addPopularBrands ? 'popular' : brandFilter;
  const brands = useLimitedBrands(limit);
  // Popular brands only narrow a search; a collection of one origin would be wrong without them.
  const knownBrands = brands.data ?? (limit === 'popular' && failureOf(brands) ? noBrands : undefined);
  // The popular brands that another search has loaded are no limit for this one.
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
