import type { Place, Position } from './location';

/** Phones have their own reverse geocoding. */
export async function placeOf(position: Position): Promise<Place | undefined> {
  const { reverseGeocodeAsync } = await import('expo-location');
  const [first] = await reverseGeocodeAsync(position);
  return first;
}
