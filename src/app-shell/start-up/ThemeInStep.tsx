import { useLayoutEffect } from 'react';
import { StatusBar } from 'react-native';

import { color, setColorMode, useKitMode } from '@/design-system/colors/colorMode';
import type { ColorMode } from '@/design-system/colors/colorTable';
import { isAppActive } from '@/platform/app-state/appState';
import { setAppearance } from '@/platform/appearance/appearance';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { navigationBar } from '@/platform/navigation-bar/navigationBar';
import { useStoredString } from '@/platform/storage/storedValues';

function paintNavigationBar(mode: ColorMode): void {
  if (!isAppActive()) return;
  inBackground(navigationBar.setMode(mode), 'Failed to set navigation bar style');
}

/** Paints the app and what surrounds it in the colour mode that the user chose, else in the system's. */
export function ThemeInStep() {
  const [stored] = useStoredString('app.theme');
  const chosen = stored === 'dark' || stored === 'light' ? stored : undefined;
  const mode = useKitMode();

  useLayoutEffect(() => setColorMode(chosen ?? 'default'), [chosen]);
  useLayoutEffect(() => {
    setAppearance(chosen ?? 'system', color('$backgroundDefault'));
    paintNavigationBar(mode);
  }, [chosen, mode]);

  return <StatusBar barStyle={mode === 'dark' ? 'light-content' : 'dark-content'} />;
}
