import { windowId } from '../windows/windowId';
import { storage } from './storage';
import { readStoredObject } from './storedValues';

interface Entry<Value> {
  value: Value;
  at: number;
}

const prefix = 'window/';
const keyOf = (name: string) => `${prefix}${windowId}/${name}`;

const oneHour = 60 * 60 * 1000;
const oneWeek = 7 * 24 * oneHour;
// Nobody tells when a window is closed for good.
for (const key of storage.getAllKeys()) {
  if (!key.startsWith(prefix)) continue;
  const { at = 0 } = readStoredObject<Entry<unknown>>(key) ?? {};
  if (Date.now() - at > oneWeek) storage.remove(key);
}

/**
 * What this window of the browser has written: a reload finds it, and no other window does. After an hour nobody
 * remembers what was left unsaved, and would save it unseen with the next change.
 */
export function readEntry<Value>(name: string, longestBreak = oneHour): Value | undefined {
  const entry = readStoredObject<Entry<Value>>(keyOf(name));
  return entry && Date.now() - entry.at < longestBreak ? entry.value : undefined;
}

export function writeEntry<Value>(name: string, value: Value): void {
  const entry: Entry<Value> = { value, at: Date.now() };
  storage.set(keyOf(name), JSON.stringify(entry));
}

export const removeEntry = (name: string): void => storage.remove(keyOf(name));
