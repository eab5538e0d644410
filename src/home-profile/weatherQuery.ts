import { queryOptions, useQuery } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { useToday } from '@/platform/clock/useToday';
import { inBackground } from '@/platform/crash-reports/inBackground';
import type { Position } from '@/platform/location/location';
import { forSameAccount } from '@/server-access/accountScope';
import { createWeatherLog, getWeatherData } from '@/server-access/endpoints/weather';
import { statusOf } from '@/server-access/httpClient';
import {
  fetchCurrentWeather,
  type CurrentWeather,
} from '@/server-access/outside-services/fetchCurrentWeather';
import { queryClient } from '@/server-access/queryClient';
import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { readLevels } from './weatherMappers';
import { levelsOf, type WeatherReport } from './weatherReport';

const weatherKey = (day: string) => ['weather_full', day] as const;

/** The day's latest weather log for exactly these coordinates, whichever user made it. */
async function readLog(coordinates: string, day: string): Promise<WeatherReport | null> {
  const log = (await getWeatherData(coordinates, day)).data.data.at(-1);
  if (!log) return null;
  const current = log.full_data as CurrentWeather['current'];
  return {
    parameters: readLevels(log.data),
    is_day: current?.is_day,
    full_output: { current, location: { city: log.city, country: log.country } },
  };
}

/** The current weather; null if the weather service answers with an error or without any weather. */
async function askService(coordinates: string): Promise<CurrentWeather | null> {
  try {
    const answer = await fetchCurrentWeather(coordinates);
    if (answer.current) return answer;
    recordErrorLog(new Error('No weather data found'));
  } catch (error) {
    if (statusOf(error) === undefined) throw error;
    recordErrorLog(new Error('Network response was not ok'));
  }
  return null;
}

async function readWeather({ latitude, longitude }: Position, day: string): Promise<WeatherReport | null> {
  const coordinates = `${latitude},${longitude}`;
  // With today's weather in the cache this is a refresh, for which the stored log is too old.
  const isFirst = !queryClient.getQueryData(weatherKey(day));
  const logged = isFirst && (await forSameAccount(readLog(coordinates, day)));
  if (logged) return logged;

  const requested = new Date().toISOString();
  const answer = await forSameAccount(askService(coordinates));
  if (!answer?.current) return null;
  const { current, location } = answer;
  const parameters = levelsOf(current);
  const log = {
    coordinates,
    log_date: day,
    user_id: userDetails.getState().user_strapi_id,
    city: location.name,
    country: location.country,
    log_time_utc: requested.slice(11, 19),
    data: parameters,
    full_data: current,
  };
  inBackground(createWeatherLog(log), 'The weather was not logged');
  return { parameters, is_day: current.is_day, full_output: answer };
}

const weatherQuery = (position: Position | undefined, day: string) =>
  queryOptions({
    queryKey: weatherKey(day),
    queryFn: () => readWeather(position!, day),
    enabled: position !== undefined,
  });

/** Today's weather where the phone is, asked for once a day. */
export const useWeatherHook = (position: Position | undefined) =>
  useQuery(weatherQuery(position, useToday()));
