import { placeOf } from './placeNames';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface Place {
  city: string | null;
  country: string | null;
  isoCountryCode: string | null;
}

export type LocationPermission = 'undetermined' | 'granted' | 'denied';

const load = () => import('expo-location');

/** The library is loaded when a screen first asks where the user is. */
export const location = {
  async permission(): Promise<LocationPermission> {
    return (await (await load()).getForegroundPermissionsAsync()).status;
  },
  async requestPermission(): Promise<LocationPermission> {
    return (await (await load()).requestForegroundPermissionsAsync()).status;
  },
  /** The last known position, if it isn't older than so many milliseconds. */
  async lastKnownPosition(oldest: number): Promise<Position | undefined> {
    const known = await (await load()).getLastKnownPositionAsync({ maxAge: oldest });
    return known?.coords;
  },
  async currentPosition(): Promise<Position> {
    return (await (await load()).getCurrentPositionAsync()).coords;
  },
  /** The town and country of a position; undefined in the open sea. */
  placeOf,
};
