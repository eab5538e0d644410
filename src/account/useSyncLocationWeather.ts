import type { Place } from '@/platform/location/location';

import { userDetails } from './userDetails';

/** Saves a place in the profile, unless the profile already has a place in the same country. */
export async function keepPlace(place?: Place | null): Promise<void> {
  const { isoCountryCode, setSingleDetail } = userDetails.getState();
  if (!place || place.isoCountryCode === isoCountryCode) return;
  const { city, country } = place;
  await setSingleDetail({ city, country, isoCountryCode: place.isoCountryCode });
}

/** Saves the user's place, for callers that know it already. */
export const useSyncLocationWeather = () => keepPlace;
