import { browserStorage } from './browserStorage';
import type { DeviceStore } from './openStore';

const prefixOf = (id: string) => `${id}\\`;

/** The origin's own storage: it knows texts alone, and no encryption. */
export function openDeviceStore(id: string, _encryptionKey?: string): DeviceStore {
  const prefix = prefixOf(id);
  const read = (key: string) => browserStorage()?.getItem(prefix + key) ?? undefined;
  return {
    getString: read,
    getNumber(key) {
      const text = read(key);
      return text === undefined ? undefined : Number(text);
    },
    getBoolean(key) {
      const text = read(key);
      return text === undefined ? undefined : text === 'true';
    },
    contains: (key) => read(key) !== undefined,
    getAllKeys: () =>
      Object.keys(browserStorage() ?? {})
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
    set(key, value) {
      const storage = browserStorage();
      if (!storage) throw new Error('The browser keeps nothing for this site');
      storage.setItem(prefix + key, String(value));
    },
    remove: (key) => browserStorage()?.removeItem(prefix + key),
  };
}

/** Calls back with the key of what another window of this browser has changed. */
export function onForeignChange(id: string, listener: (key: string) => void): void {
  if (typeof window === 'undefined') return;
  const prefix = prefixOf(id);
  window.addEventListener('storage', ({ key }) => {
    if (key?.startsWith(prefix)) listener(key.slice(prefix.length));
  });
}
