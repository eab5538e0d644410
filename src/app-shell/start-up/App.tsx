import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { detectLanguage } from '@/language/changeLanguage';
import { showLanguageProblemsWith } from '@/language/languageProblem';
import { Routes } from '@/app-shell/navigation/Routes';
import { prepareSession } from '@/account/session/prepareSession';
import { loadFonts } from '@/design-system/fonts/loadFonts';
import { showAlert } from '@/design-system/overlays/showAlert';
import { AlertHost } from '@/design-system/overlays/AlertHost';
import { GestureRoot } from '@/design-system/overlays/GestureRoot';
import { ToastHost } from '@/design-system/overlays/ToastHost';
import { crashReports } from '@/platform/crash-reports/crashReports';
import { moveByArrowKeys } from '@/platform/keyboard/moveByArrowKeys';
import { scrollByKeys } from '@/platform/keyboard/scrollByKeys';
import { dragRows } from '@/platform/mouse/dragRows';
import { keepNewWordsUnmarked } from '@/platform/mouse/keepNewWordsUnmarked';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { splash } from '@/platform/splash/splash';
import { queryClient } from '@/server-access/queryClient';
import { crashLog } from '@/server-access/reporting/crashLog';
import { within } from '@/platform/network/patience';

import { ErrorBoundary } from './ErrorBoundary';
import { GalleryEntry } from './GalleryEntry';
import { GlobalAlert } from './GlobalAlert';
import { ThemeProvider } from './ThemeProvider';

const patience = 3000;

splash.keep();
crashReports.start();
showLanguageProblemsWith(showAlert);
prepareSession();

/** Language and fonts start loading at import, in parallel with React, so that the first screen has them at once. */
const firstLook = within(patience, Promise.allSettled([detectLanguage(), loadFonts()])).catch(
  () => undefined,
);

/** Starts the app's services from a lazily loaded chunk after the first screen. */
function useServices(isReady: boolean): void {
  useEffect(() => {
    if (!isReady) return;
    let stop: (() => void) | undefined;
    let isGone = false;
    whenIdle(() =>
      import('./startServices').then(
        ({ startServices }) => {
          if (!isGone) stop = startServices();
        },
        (error: unknown) => {
          console.error('App initialization error:', error);
          crashLog(`App initialization error: ${String(error)}`);
        },
      ),
    );
    return () => {
      isGone = true;
      stop?.();
    };
  }, [isReady]);
}

export function App() {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    crashReports.leaveBreadcrumb('app init');
    crashLog('App Init');
    scrollByKeys();
    moveByArrowKeys();
    dragRows();
    keepNewWordsUnmarked();
    void firstLook.then(() => setReady(true));
  }, []);

  useServices(isReady);

  if (!isReady) return null;
  if (GalleryEntry)
    return (
      <Suspense>
        <GalleryEntry />
      </Suspense>
    );
  return (
    <ErrorBoundary>
      <QueryClientProvider client={queryClient}>
        <GestureRoot>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <ThemeProvider>
              <Routes />
            </ThemeProvider>
            <GlobalAlert />
            <AlertHost />
            <ToastHost />
          </SafeAreaProvider>
        </GestureRoot>
      </QueryClientProvider>
    </ErrorBoundary>
  );
}
