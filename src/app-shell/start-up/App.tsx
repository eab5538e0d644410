import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { detectLanguage } from '@/app-shell/language/changeLanguage';
import { showLanguageProblemsWith } from '@/app-shell/language/languageProblem';
import { Routes } from '@/app-shell/navigation/Routes';
import { loadFonts } from '@/design-system/fonts/loadFonts';
import { showAlert } from '@/design-system/kit/showAlert';
import { AlertHost } from '@/design-system/overlays/AlertHost';
import { ToastHost } from '@/design-system/toasts/ToastHost';
import { handleNotificationEvent } from '@/messaging/handleNotificationEvent';
import { crashReports } from '@/platform/crash-reports/crashReports';
import { notifications } from '@/platform/notifications/notifications';
import { splash } from '@/platform/splash/splash';
import { queryClient } from '@/server-access/queryClient';
import { crashLog } from '@/server-access/reporting/crashLog';
import { wait } from '@/server-access/utilities/durations';

import { ErrorBoundary } from './ErrorBoundary';
import { GlobalAlert } from './GlobalAlert';
import { initializeHighPriority } from './initializeHighPriority';
import { initializeLowPriority } from './initializeLowPriority';
import { ThemeProvider } from './ThemeProvider';

const patience = 3000;

splash.keep();
crashReports.start();
showLanguageProblemsWith(showAlert);

/** Under way while React starts: the first screen is to stand in its language and typeface at once. */
const firstLook = Promise.race([Promise.allSettled([detectLanguage(), loadFonts()]), wait(patience)]);

function startServices(): () => void {
  initializeHighPriority().catch((error: unknown) => console.warn('High priority init failed:', error));
  const stopListening = notifications.onEvent(handleNotificationEvent);
  initializeLowPriority();
  crashLog('App initialization complete');
  return stopListening;
}

export function App() {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    crashReports.leaveBreadcrumb('app init');
    crashLog('App Init');
    void firstLook.then(() => setReady(true));
  }, []);

  useEffect(() => {
    if (isReady) return startServices();
  }, [isReady]);

  if (!isReady) return null;
  return (
    <ErrorBoundary>
      <QueryClientProvider client={queryClient}>
        <GestureHandlerRootView style={{ flex: 1 }} onLayout={splash.hide}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <ThemeProvider>
              <Routes />
            </ThemeProvider>
            <GlobalAlert />
            <AlertHost />
            <ToastHost />
          </SafeAreaProvider>
        </GestureHandlerRootView>
      </QueryClientProvider>
    </ErrorBoundary>
  );
}
