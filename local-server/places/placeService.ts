import { withOwnErrors } from '../frame/ownErrors';
import { HttpError, type ServerRequest, type Service } from '../frame/service';
import { placeAt, readPosition } from './placeAt';

/** Names the place of a position, as the reverse search of Nominatim does. */
export function createPlaceService(): Service['handle'] {
  async function nameOf({ query, sender }: ServerRequest) {
    const parameters = new URLSearchParams(query);
    const position = readPosition(parameters.get('lat'), parameters.get('lon'));
    if (!position) throw new HttpError(400, 'lat and lon must name a position');
    const place = await placeAt(position, sender);
    if (!place) throw new HttpError(404, 'Unable to geocode');
    const { city, country, isoCountryCode } = place;
    return {
      status: 200,
      body: {
        lat: String(position.latitude),
        lon: String(position.longitude),
        display_name: [city, country].filter(Boolean).join(', '),
        address: { ...(city && { city }), country, country_code: isoCountryCode.toLowerCase() },
      },
    };
  }
  return withOwnErrors(nameOf, ({ message }) => ({ error: message }));
}
