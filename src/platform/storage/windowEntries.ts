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
// Browsers don't tell when a window is closed for good, so its entries are removed after a week.
for (const key of storage.getAllKeys()) {
  if (!key.startsWith(prefix)) continue;
  const { at = 0 } = readStoredObject<Entry<unknown>>(key) ?? {};
  if (Date.now() - at > oneWeek) storage.remove(key);
}

/**
 * An entry that only this window of the browser sees, also after a reload. It is forgotten after an hour: by then the
 * user wouldn't expect unsaved changes, and would save them unseen.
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
