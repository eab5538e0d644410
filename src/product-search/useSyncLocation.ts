import { t } from '@/language/t';
import { keepPlace } from '@/account/useSyncLocationWeather';
import { showAlert } from '@/design-system/overlays/showAlert';
import { location, type Place, type Position } from '@/platform/location/location';
import { showActionError } from '@/server-access/toasts/toasts';

import { searchbarStore } from './searchbarStore';

export const useLocationGranted = () => isLocationGranted;

const isLocationGranted = async () => (await location.permission()) === 'granted';

/** Takes the device's place into the profile and, unless skipped, into the product search. */
export const useSyncLocation = (skipSearch = false) => (skipSearch ? syncProfileAlone : syncProfileAndSearch);

const syncProfileAlone = () => syncLocation(true);
const syncProfileAndSearch = () => syncLocation(false);

/** Where the device is. The user hears why it can't be told; the open sea has no name. */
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
