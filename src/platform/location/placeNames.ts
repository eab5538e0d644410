import { patience, within } from '../network/patience';
import { settings } from '../settings/settings';
import type { Place, Position } from './location';

interface NamedPlace {
  address?: Partial<Record<'city' | 'town' | 'village' | 'country' | 'country_code', string>>;
}

/** Reverse geocoding, which browsers lack, by a service with Nominatim's API. */
export async function placeOf({ latitude, longitude }: Position): Promise<Place | undefined> {
  // The service's zoom level 10 answers with the town, not with the street.
  const query = new URLSearchParams({
    format: 'jsonv2',
    zoom: '10',
    'accept-language': 'en',
    lat: String(latitude),
    lon: String(longitude),
  });
  const answer = await within(patience, fetch(`${settings.placeNames}?${query}`));
  // The open sea has no name.
  if (answer.status === 404) return undefined;
  if (!answer.ok) throw new Error(`The service for place names answered ${answer.status}`);
  const { address } = (await answer.json()) as NamedPlace;
  if (!address) return undefined;
  return {
    city: address.city ?? address.town ?? address.village ?? null,
    country: address.country ?? null,
    isoCountryCode: address.country_code?.toUpperCase() ?? null,
  };
}
