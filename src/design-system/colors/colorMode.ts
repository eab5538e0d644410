import { useMemo, useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';

import { storage } from '@/platform/storage/storage';

import { colorIn, type ColorMode, type ColorToken } from './colorTable';
import { withAlpha } from './withAlpha';

const listeners = new Set<() => void>();

const systemMode = (): ColorMode => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

let setting: ColorMode | 'default' = 'default';
let mode: ColorMode = 'light';

const storedMode = storage.getString('app.theme');
setColorMode(storedMode ? (storedMode === 'dark' ? 'dark' : 'light') : 'default');
Appearance.addChangeListener(() => setting === 'default' && apply(systemMode()));

function apply(next: ColorMode) {
  if (next === mode) return;
  mode = next;
  listeners.forEach((listener) => listener());
}

/** Repaints everything that is on the screen and keeps its state. "default" follows the system. */
export function setColorMode(next: ColorMode | 'default') {
  setting = next;
  apply(next === 'default' ? systemMode() : next);
}

export const currentColorMode = () => mode;

export function subscribeToColorMode(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The value a token has now. For code outside components; components take `useColor`. */
export function color(token: ColorToken, alpha?: number): string {
  const value = colorIn(mode, token);
  return alpha === undefined ? value : withAlpha(value, alpha);
}

export const useKitMode = () => useSyncExternalStore(subscribeToColorMode, currentColorMode);

/** `color`, as a new function after each change of mode: what is painted with it is painted again. */
export function useColor(): typeof color {
  const painted = useKitMode();
  return useMemo(
    () => (token, alpha) => {
      const value = colorIn(painted, token);
      return alpha === undefined ? value : withAlpha(value, alpha);
    },
    [painted],
  );
}
