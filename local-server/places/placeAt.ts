import { join } from 'node:path';

import { onePlaceEach } from '../frame/onePlaceEach';
import { openWorkerThread } from '../frame/workerThread';
import type { NamedPlace, Position } from './placeThread';

const thread = openWorkerThread<Position, NamedPlace | undefined>(join(__dirname, 'placeThread.ts'), 100);

const takeTurn = onePlaceEach<string>(50);

/** Town and country of a position; undefined in the open sea. */
export const placeAt = (position: Position, sender: string): Promise<NamedPlace | undefined> =>
  takeTurn(sender, () => thread.run(() => position));

/** Reads a position; undefined unless both values are numbers that name a point on the globe. */
export function readPosition(latitude: unknown, longitude: unknown): Position | undefined {
  const [north, east] = [latitude, longitude].map((text) =>
    typeof text === 'string' && /^\s*-?\d+(\.\d+)?\s*$/.test(text) ? Number(text) : NaN,
  ) as [number, number];
  return Math.abs(north) <= 90 && Math.abs(east) <= 180 ? { latitude: north, longitude: east } : undefined;
}
