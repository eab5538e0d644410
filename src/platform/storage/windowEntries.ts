import { windowId } from '../windows/windowId';
import { storage } from './storage';
import { readStoredObject } from './storedValues';

interface Entry<Value> {
  value: Value;
  at: number;
}

const prefix = 'window/';
const keyOf = (name: string) => `${prefix}${windowId}/${name}`;

const oneWeek = 7 * 24 * 60 * 60 * 1000;
// Nobody tells when a window is closed for good.
for (const key of storage.getAllKeys()) {
  if (!key.startsWith(prefix)) continue;
  const { at = 0 } = readStoredObject<Entry<unknown>>(key) ?? {};
  if (Date.now() - at > oneWeek) storage.remove(key);
}

/** What this window of the browser has written, and when: no other one finds it, but a reload does. */
export const readEntry = <Value>(name: string) => readStoredObject<Entry<Value>>(keyOf(name));

export function writeEntry<Value>(name: string, value: Value): void {
  const entry: Entry<Value> = { value, at: Date.now() };
  storage.set(keyOf(name), JSON.stringify(entry));
}

export const removeEntry = (name: string): void => storage.remove(keyOf(name));
