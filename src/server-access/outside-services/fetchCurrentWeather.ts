import { settings } from '@/platform/settings/settings';

import { sendRequest } from '../httpClient';

/** The weather service's answer, of which these fields are read. */
export interface CurrentWeather {
  location: { name: string; country: string };
  /** The current weather; absent when the service knows nothing about the place. */
  current?: {
    /** When the weather was measured, as "YYYY-MM-DD HH:mm" in the place's local time. */
    last_updated: string;
    temp_c: number;
    /** 1 by day, 0 by night. */
    is_day: number;
    wind_kph: number;
    humidity: number;
    uv: number;
    air_quality: { 'us-epa-index': number };
  };
}

/**
 * The conditions at "latitude,longitude". Rejects as `sendRequest` does: log the status alone, because the address
 * in the error holds the key.
 */
export async function fetchCurrentWeather(coordinates: string): Promise<CurrentWeather> {
  const { url, key } = settings.weather;
  const query = new URLSearchParams({ key, q: coordinates, aqi: 'yes' });
  return (await sendRequest<CurrentWeather>({ url: `${url}/v1/current.json?${query}` })).data;
}
