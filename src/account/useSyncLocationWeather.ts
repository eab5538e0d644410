import type { Place } from '@/platform/location/location';

import { userDetails } from './userDetails';

/** Takes a place into the profile, unless it is in the country that stands there. */
export async function keepPlace(place?: Place | null): Promise<void> {
  const { isoCountryCode, setSingleDetail } = userDetails.getState();
  if (!place || place.isoCountryCode === isoCountryCode) return;
  const { city, country } = place;
  await setSingleDetail({ city, country, isoCountryCode: place.isoCountryCode });
}

/** For callers that know the place already. */
export const useSyncLocationWeather = () => keepPlace;
