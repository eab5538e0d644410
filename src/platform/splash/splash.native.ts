import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

import { splashIsGone, splashIsUp } from './afterSplash';

export const splash = {
  /** To be called while modules load: later the system has hidden it already. */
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
