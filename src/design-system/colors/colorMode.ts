import { useMemo } from 'react';
import { Appearance } from 'react-native';
import { create } from 'zustand';

import { storage } from '@/platform/storage/storage';

import { colorIn, type ColorMode, type ColorToken } from './colorTable';
import { withAlpha } from './withAlpha';

const paintedMode = create<ColorMode>(() => 'light');

const systemMode = (): ColorMode => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

let setting: ColorMode | 'default' = 'default';
const storedMode = storage.getString('app.theme');
setColorMode(storedMode ? (storedMode === 'dark' ? 'dark' : 'light') : 'default');
Appearance.addChangeListener(() => setting === 'default' && paintedMode.setState(systemMode()));

/** Repaints everything that is on the screen and keeps its state. "default" follows the system. */
export function setColorMode(next: ColorMode | 'default') {
  setting = next;
  paintedMode.setState(next === 'default' ? systemMode() : next);
}

export const currentColorMode = paintedMode.getState;
export const subscribeToColorMode = paintedMode.subscribe;
export const useKitMode = () => paintedMode();

const valueIn = (mode: ColorMode, token: ColorToken, alpha?: number) =>
  alpha === undefined ? colorIn(mode, token) : withAlpha(colorIn(mode, token), alpha);

/** The value a token has now. For code outside components; components take `useColor`. */
export const color = (token: ColorToken, alpha?: number): string => valueIn(currentColorMode(), token, alpha);

/** `color` for components: a new function after each change of mode, so that memoised styles are computed again. */
export function useColor(): typeof color {
  const mode = useKitMode();
  return useMemo(() => (token, alpha) => valueIn(mode, token, alpha), [mode]);
}
