import { getReactNativePersistence } from 'firebase/auth';

import { sessionStore } from './sessionStore';

export const authPersistence = getReactNativePersistence({
  getItem: async (key) => sessionStore.getString(key) ?? null,
  setItem: async (key, value) => void sessionStore.set(key, value),
  removeItem: async (key) => void sessionStore.remove(key),
});
