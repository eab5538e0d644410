import { useCallback, useSyncExternalStore } from 'react';

import { storage } from './storage';

type Setter<Value> = (value: Value | undefined) => void;

const parsedTexts = new Map<string, { text: string; value: object | undefined }>();

function parse(key: string, text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value === 'object' && value !== null) return value;
  } catch {
    // Not handled here: text that isn't JSON gets the same warning as JSON that is no object.
  }
  console.warn(`The stored entry "${key}" is no readable record; it counts as missing.`);
  return undefined;
}

/**
 * The record or list stored as JSON under a key. An unreadable entry counts as missing. The same text gives
 * the same object, so callers must not change it.
 */
export function readStoredObject<Value extends object>(key: string): Value | undefined {
  const text = storage.getString(key);
  if (!text) return undefined;
  const known = parsedTexts.get(key);
  if (known?.text === text) return known.value as Value | undefined;
  const value = parse(key, text);
  parsedTexts.set(key, { text, value });
  return value as Value | undefined;
}

function useStored<Value>(key: string, read: (key: string) => Value): Value {
  const subscribe = useCallback(
    (onChange: () => void) => storage.onChange((changed) => changed === key && onChange()),
    [key],
  );
  const current = () => read(key);
  return useSyncExternalStore(subscribe, current, current);
}

function write(key: string, value: string | boolean | undefined): void {
  if (value === undefined) storage.remove(key);
  else storage.set(key, value);
}

const readString = (key: string) => storage.getString(key);
const readBoolean = (key: string) => storage.getBoolean(key);

/** A state hook for the text under a key; setting nothing deletes the entry. */
export function useStoredString(key: string): [string | undefined, Setter<string>] {
  return [useStored(key, readString), useCallback((value) => write(key, value), [key])];
}

export function useStoredBoolean(key: string): [boolean | undefined, Setter<boolean>] {
  return [useStored(key, readBoolean), useCallback((value) => write(key, value), [key])];
}

export function useStoredObject<Value extends object>(key: string): [Value | undefined, Setter<Value>] {
  const set = useCallback(
    (value: Value | undefined) => write(key, value === undefined ? undefined : JSON.stringify(value)),
    [key],
  );
  return [useStored(key, readStoredObject<Value>), set];
}
