import { t } from '@/language/t';
import { keepPlace } from '@/account/useSyncLocationWeather';
import { showAlert } from '@/design-system/overlays/showAlert';
import { location, type Place, type Position } from '@/platform/location/location';
import { showActionError } from '@/server-access/toasts/toasts';

import { searchbarStore } from './searchbarStore';

export const useLocationGranted = () => isLocationGranted;

const isLocationGranted = async () => (await location.permission()) === 'granted';

/** Saves the device's location in the profile and, unless skipped, in the filters of the product search. */
export const useSyncLocation = (skipSearch = false) => (skipSearch ? syncProfileAlone : syncProfileAndSearch);

const syncProfileAlone = () => syncLocation(true);
const syncProfileAndSearch = () => syncLocation(false);

/** The device's location, undefined if it can't be found, which an alert says, or has no name, as on the open sea. */
export async function findPlace(): Promise<Place | undefined> {
  let position: Position;
  try {
    position = await location.currentPosition();
  } catch (error) {
    console.warn('Cannot find the position:', error);
    showAlert(t('weather.error'));
    return undefined;
  }
  try {
    return await location.placeOf(position);
  } catch (error) {
    console.warn('Cannot name the place:', error);
    showActionError(t('controls.messages.error'));
    return undefined;
  }
}

async function syncLocation(skipSearch: boolean): Promise<void> {
  if (!(await isLocationGranted())) return;
  const place = await findPlace();
  if (!skipSearch && place?.isoCountryCode) {
    searchbarStore.getState().setValues({ regions: [place.isoCountryCode], stores: [] });
  }
  await keepPlace(place);
}
