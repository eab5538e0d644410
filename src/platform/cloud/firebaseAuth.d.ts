import type { Persistence, ReactNativeAsyncStorage } from 'firebase/auth';

declare module 'firebase/auth' {
  /** Part of the library's build for phones, missing from its public types. */
  export function getReactNativePersistence(storage: ReactNativeAsyncStorage): Persistence;
}
