import { createContext, use, useLayoutEffect, useMemo, type ReactNode } from 'react';
import { StatusBar } from 'react-native';

import { color, setColorMode, useKitMode } from '@/design-system/colors/colorMode';
import type { ColorMode } from '@/design-system/colors/colorTable';
import { isAppActive } from '@/platform/app-state/appState';
import { setAppearance } from '@/platform/appearance/appearance';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { navigationBar } from '@/platform/navigation-bar/navigationBar';
import { useStoredString } from '@/platform/storage/storedValues';

interface Theme {
  effectiveTheme: ColorMode;
  /** Saves the chosen colour mode; until one is chosen, the app follows the system. */
  updateTheme: (theme: ColorMode) => void;
}

const ThemeContext = createContext<Theme>({ effectiveTheme: 'light', updateTheme: () => undefined });

export const useEffectiveTheme = (): Theme => use(ThemeContext);

function paintNavigationBar(mode: ColorMode): void {
  if (!isAppActive()) return;
  inBackground(navigationBar.setMode(mode), 'Failed to set navigation bar style');
}

/** Applies the colour mode to the app and the system bars, without losing the state of screens. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [stored, updateTheme] = useStoredString('app.theme');
  const chosen = stored === 'dark' || stored === 'light' ? stored : undefined;
  const effectiveTheme = useKitMode();

  useLayoutEffect(() => setColorMode(chosen ?? 'default'), [chosen]);
  useLayoutEffect(() => {
    setAppearance(chosen ?? 'system', color('$backgroundDefault'));
    paintNavigationBar(effectiveTheme);
  }, [chosen, effectiveTheme]);

  const theme = useMemo(() => ({ effectiveTheme, updateTheme }), [effectiveTheme, updateTheme]);
  return (
    <ThemeContext value={theme}>
      <StatusBar barStyle={effectiveTheme === 'dark' ? 'light-content' : 'dark-content'} />
      {children}
    </ThemeContext>
  );
}
