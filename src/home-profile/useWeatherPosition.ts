import { useCallback, useEffect, useState } from 'react';

import { t } from '@/language/t';
import { useSyncLocationWeather } from '@/account/useSyncLocationWeather';
import { showAlert } from '@/design-system/overlays/showAlert';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { location, type LocationPermission, type Position } from '@/platform/location/location';
import { simpleClick } from '@/server-access/reporting/clicks';

const day = 86_400_000;

/** For the weather, a position from the last 24 hours is near enough, and it is there at once. */
const recentPosition = async () =>
  (await location.lastKnownPosition(day)) ?? (await location.currentPosition());

/** Where the phone is, as far as its user lets the app know. */
export function useWeatherPosition() {
  const [permission, setPermission] = useState<LocationPermission>();
  const [position, setPosition] = useState<Position>();
  const keepPlace = useSyncLocationWeather();

  const find = useCallback(
    async (ask: () => Promise<LocationPermission>, locate: () => Promise<Position>, isAskedFor = false) => {
      try {
        const answer = await ask();
        setPermission(answer);
        if (answer !== 'granted') return answer;
        const found = await locate();
        setPosition(found);
        await keepPlace(await location.placeOf(found));
      } catch (error) {
        console.warn('Cannot find the position:', error);
        if (isAskedFor) showAlert(t('weather.error'));
      }
      return undefined;
    },
    [keepPlace],
  );

  useEffect(() => whenIdle(() => void find(location.permission, recentPosition)), [find]);

  const enable = async () => {
    simpleClick('weatherWidget_enableLocation');
    const refusal = await find(location.requestPermission, location.currentPosition, true);
    if (refusal === 'denied') showAlert(t('weather.error'));
  };
  return { position, isDenied: permission === 'denied', enable };
}
