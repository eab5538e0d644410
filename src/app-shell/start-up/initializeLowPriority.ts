import { eraseDeletedAccounts } from '@/account/session/eraseDeletedAccounts';
import { pictures } from '@/assets/pictures/pictures';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { navigationBar } from '@/platform/navigation-bar/navigationBar';
import { crashLog } from '@/server-access/reporting/crashLog';

import { preloadImages } from './preloadImages';

async function loadAssets(): Promise<void> {
  const { loadUIAssets } = await import('@/assets/loadUIAssets');
  await loadUIAssets();
}

/** Starts services that can wait until the first screen is shown and responds. */
export function initializeLowPriority(): void {
  whenIdle(() => {
    inBackground(navigationBar.hide(), 'Navigation bar setup error');
    inBackground(loadAssets(), 'UI assets load error');
    inBackground(eraseDeletedAccounts(), 'Deleted accounts stay on the server');
    preloadImages([pictures.icon_hollow, pictures.emptyState]);
  });
  crashLog('Low priority initialization complete');
}
