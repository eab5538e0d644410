import { withOwnErrors } from '../frame/ownErrors';
import { HttpError, type ServerContext, type ServerRequest, type Service } from '../frame/service';
import { placeAt, readPosition } from '../places/placeAt';
import type { Position } from '../places/placeThread';
import { conditionsAt } from './climate';

const quarterOfAnHour = 900_000;

/** The current conditions of a position, as weatherapi.com answers them. */
export function createWeatherService({ now }: ServerContext): Service['handle'] {
  async function current(request: ServerRequest) {
    if (request.path !== '/weather/v1/current.json') throw refusal(404, 1005, 'API URL is invalid.');
    const query = new URLSearchParams(request.query);
    if (!query.get('key')) throw refusal(401, 1002, 'API key is invalid or not provided.');
    const wanted = query.get('q');
    if (!wanted) throw refusal(400, 1003, 'Parameter q is missing.');
    const [latitude, longitude, ...others] = wanted.split(',');
    const position = others.length === 0 ? readPosition(latitude, longitude) : undefined;
    const place = position && (await placeAt(position, request.sender));
    if (!position || !place) throw refusal(400, 1006, 'No matching location found.');

    const measuredAt = Math.floor(now() / quarterOfAnHour) * quarterOfAnHour;
    const { temperature, humidity, cloud, wind, uvIndex, isDay, airQuality } = conditionsAt(
      position,
      measuredAt,
    );
    return {
      status: 200,
      body: {
        location: {
          name: place.city ?? place.country,
          country: place.country,
          lat: position.latitude,
          lon: position.longitude,
          localtime: localTime(position, now()),
        },
        current: {
          last_updated_epoch: measuredAt / 1000,
          last_updated: localTime(position, measuredAt),
          temp_c: temperature,
          is_day: Number(isDay),
          wind_kph: wind,
          humidity,
          cloud,
          uv: uvIndex,
          ...(query.get('aqi') === 'yes' && { air_quality: { 'us-epa-index': airQuality } }),
        },
      },
    };
  }
  return withOwnErrors(current, ({ message, details }) => ({ error: { ...details, message } }));
}

const refusal = (status: number, code: number, message: string) => new HttpError(status, message, { code });

/**
 * "2026-05-01 14:30" at the position. Clocks follow the sun only roughly, and whoever asks is mostly near this
 * machine: within four hours, its own clock is the better guess.
 */
function localTime({ longitude }: Position, time: number): string {
  const here = -new Date(time).getTimezoneOffset() / 60;
  const bySun = Math.round(longitude / 15);
  const hours = Math.abs(here - bySun) <= 4 ? here : bySun;
  return new Date(time + hours * 3_600_000).toISOString().slice(0, 16).replace('T', ' ');
}
