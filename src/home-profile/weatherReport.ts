import type { CurrentWeather } from '@/server-access/outside-services/fetchCurrentWeather';

import { weatherMappers, weatherParameters, type WeatherLevels } from './weatherMappers';

/** Today's weather, and how good it is for the skin. */
export interface WeatherReport {
  parameters: WeatherLevels;
  /** Whether the sun is up: 1 by day, 0 by night. */
  is_day: number | boolean | undefined;
  /** The raw data of the report: the weather service's answer, or what a log kept of it. */
  full_output: {
    current?: Partial<CurrentWeather['current']>;
    location?: { name?: string | null; city?: string | null; country?: string | null };
  };
}

/** The levels of all weather conditions that the service has measured. */
export function levelsOf(current: NonNullable<CurrentWeather['current']>): WeatherLevels {
  const values = {
    uv: current.uv,
    aqi: current.air_quality?.['us-epa-index'],
    humidity: current.humidity,
    temperature: current.temp_c,
    wind: current.wind_kph,
  };
  return Object.fromEntries(
    weatherParameters
      .filter((parameter) => typeof values[parameter] === 'number')
      .map((parameter) => [parameter, weatherMappers[parameter](values[parameter])]),
  );
}

export const countAlerts = ({ parameters }: WeatherReport): number =>
  Object.values(parameters).filter(({ color }) => color !== 'green').length;

export const placeNameOf = ({ full_output: { location } }: WeatherReport): string | null =>
  location?.city ?? location?.name ?? null;

/** The weather conditions to give advice about; at night, the UV index isn't one of them. */
export const adviceOf = ({ parameters, is_day }: WeatherReport) =>
  weatherParameters.flatMap((parameter) => {
    const level = parameters[parameter];
    return level && (parameter !== 'uv' || is_day) ? [{ parameter, level }] : [];
  });
