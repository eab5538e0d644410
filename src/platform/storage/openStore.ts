import { onForeignChange, openDeviceStore } from './deviceStore';

type Value = string | number | boolean;

export interface DeviceStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  contains(key: string): boolean;
  getAllKeys(): string[];
  /** Throws when the device's storage is full. */
  set(key: string, value: Value): void;
  remove(key: string): unknown;
}

/**
 * A synchronous, persistent key-value store. What can't be written, on a full device or with storage disabled, is
 * kept in memory.
 */
export function openStore(id: string, encryptionKey?: string) {
  const device = openDeviceStore(id, encryptionKey);
  const unkept = new Map<string, Value>();
  const listeners = new Set<(key: string, isForeign: boolean) => void>();
  const tell = (key: string, isForeign = false) => listeners.forEach((listener) => listener(key, isForeign));

  function write(key: string, value: Value): boolean {
    try {
      device.set(key, value);
      return true;
    } catch {
      // Without the old value there may be room. It must go in any case, or it would come back at the next start.
      device.remove(key);
    }
    try {
      device.set(key, value);
      return true;
    } catch (error) {
      if (unkept.size === 0)
        console.warn('The device keeps no more data; it will be gone after this run:', error);
      return false;
    }
  }

  onForeignChange(id, (key) => {
    unkept.delete(key);
    tell(key, true);
  });

  return {
    getString: (key: string) => (unkept.has(key) ? String(unkept.get(key)) : device.getString(key)),
    getNumber: (key: string) => (unkept.has(key) ? Number(unkept.get(key)) : device.getNumber(key)),
    getBoolean: (key: string) => (unkept.has(key) ? unkept.get(key) === true : device.getBoolean(key)),
    contains: (key: string) => unkept.has(key) || device.contains(key),
    getAllKeys: () => [...new Set([...device.getAllKeys(), ...unkept.keys()])],
    /** Gives false when the value could only be kept in memory. */
    set(key: string, value: Value): boolean {
      const isKept = write(key, value);
      if (isKept) unkept.delete(key);
      else unkept.set(key, value);
      tell(key);
      return isKept;
    },
    remove(key: string): void {
      unkept.delete(key);
      device.remove(key);
      tell(key);
    },
    /** Calls back with the name of every key that changes, and whether another window of the browser changed it. */
    onChange(listener: (key: string, isForeign: boolean) => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
