import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

import { splashIsGone, splashIsUp } from './afterSplash';

export const splash = {
  /** Must be called during module load: later the system has already hidden the splash. */
  keep(): void {
    preventAutoHideAsync().catch(() => undefined);
    setOptions({ duration: 200, fade: true });
    splashIsUp();
  },
  hide(): void {
    hide();
    splashIsGone();
  },
};
