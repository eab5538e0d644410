import type { CurrentWeather } from '@/server-access/outside-services/fetchCurrentWeather';

import { weatherMappers, weatherParameters, type WeatherLevels } from './weatherMappers';

/** The weather of today, read for the skin. */
export interface WeatherReport {
  parameters: WeatherLevels;
  /** 1 by day, 0 by night. */
  is_day: number | boolean | undefined;
  /** What the report was made of: the service's answer, or what a log kept of it. */
  full_output: {
    current?: Partial<CurrentWeather['current']>;
    location?: { name?: string | null; city?: string | null; country?: string | null };
  };
}

/** What the service didn't measure has no level. */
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

/** How many conditions ask for attention. */
export const countAlerts = ({ parameters }: WeatherReport): number =>
  Object.values(parameters).filter(({ color }) => color !== 'green').length;

export const placeNameOf = ({ full_output: { location } }: WeatherReport): string | null =>
  location?.city ?? location?.name ?? null;

/** At night nobody needs advice about the sun. */
export const adviceOf = ({ parameters, is_day }: WeatherReport) =>
  weatherParameters.flatMap((parameter) => {
    const level = parameters[parameter];
    return level && (parameter !== 'uv' || is_day) ? [{ parameter, level }] : [];
  });
