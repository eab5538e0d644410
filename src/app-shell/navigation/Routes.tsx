import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { loadIcons } from '@/assets/icons/iconPaths';
import { loadAllTexts } from '@/language/loadAllTexts';
import { useLanguage } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { useKitMode } from '@/design-system/colors/colorMode';
import { useWalkthrough } from '@/tours/useWalkthrough';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { hasStoredAccount } from '@/platform/cloud/auth';
import { onNetworkBack } from '@/platform/network/network';
import { askForAllThatFailed } from '@/server-access/reading';
import { setScreen } from '@/server-access/reporting/clicks';

import { useAuth, type SignedIn } from '@/account/session/useAuth';
import { preloadScreens } from './featureRoutes';
import { lazyScreen } from '@/routing/lazyScreen';
import { FirstWait } from './FirstWait';
import { linking } from './linking';
import { executePendingNavigations, isReadyRef, navigationRef } from '@/routing/navigationRef';
import { NavDarkTheme, NavLightTheme } from './navigationThemes';
import { ConnectionStatusBarScreen } from './offline/ConnectionStatusBarScreen';
import { ServerOffline } from './offline/ServerOffline';
import { SessionTracker } from './SessionTracker';
import { AuthStack } from './sign-in/AuthStack';
import { useSkipSignIn } from './sign-in/useSkipSignIn';
import { useFirstDay } from './useFirstDay';
import { useLoaderTimeout } from './useLoaderTimeout';

async function loadMainStack() {
  const [{ MainStack }] = await Promise.all([
    import('./MainStack'),
    preloadScreens('start'),
    loadAllTexts(),
    loadIcons(),
  ]);
  return MainStack;
}

/** Lazily loaded, so that the sign-in screens don't wait for it. */
const MainStack = lazyScreen(loadMainStack);

/** Shows the sign-in screens or the app, depending on the session. */
function Content({ userExists, authedUser }: SignedIn) {
  const onboardingId = userDetails((state) => state.onboardingId);
  const session = authedUser?.data;
  if (userExists === 'timeout') return <AuthStack initialRoute="OfflineScreen" />;
  if (!userExists || !session?.userId) return <AuthStack />;
  // `session` may be cached from before the onboarding; `onboardingId` is up to date.
  const isNew = session.firstTime && !session.userData?.log_onboarding?.id && !onboardingId;
  return <MainStack initialRoute={isNew ? 'OnboardingStack' : 'HomeStack'} />;
}

export function Routes() {
  const mode = useKitMode();
  const signedIn = useAuth(useLanguage());
  const { userExists, authedUser, status } = signedIn;
  const session = authedUser?.data;
  const isKnown = useLoaderTimeout(userExists === null) || userExists !== null;
  const isWaiting = !isKnown || (status === 'loading' && !session?.userId);
  const lastScreen = useRef<string | undefined>(undefined);

  useFirstDay(session);
  useSkipSignIn(Boolean(userExists && userExists !== 'timeout' && session?.userId));
  useEffect(() => onNetworkBack(askForAllThatFailed), []);

  useEffect(() => {
    // Preloaded while the session is being checked, or during the introduction.
    const load = () => void MainStack.preload();
    if (hasStoredAccount()) load();
    else whenIdle(load);
  }, []);

  const onboarding = session?.userData?.log_onboarding;
  useEffect(() => {
    if (onboarding) useWalkthrough.getState().mergeRemote(onboarding.onboarding_progress);
  }, [onboarding]);

  const trackScreen = () => {
    const screen = navigationRef.getCurrentRoute()?.name;
    if (!userExists || !screen || screen === lastScreen.current) return;
    lastScreen.current = screen;
    void setScreen(screen);
    userDetails.getState().saveSessionScreen(screen);
  };

  return (
    <>
      {isKnown && (
        <NavigationContainer
          ref={navigationRef}
          linking={linking}
          theme={mode === 'dark' ? NavDarkTheme : NavLightTheme}
          documentTitle={{
            formatter: (options) => (options?.title ? `${options.title} · Velora` : 'Velora'),
          }}
          onReady={() => {
            isReadyRef.current = true;
            lastScreen.current = navigationRef.getCurrentRoute()?.name;
            executePendingNavigations();
          }}
          onStateChange={() => {
            // Runs the navigation calls that came before this navigator was mounted.
            executePendingNavigations();
            trackScreen();
          }}
        >
          <ConnectionStatusBarScreen />
          <ServerOffline>{!isWaiting && <Content {...signedIn} />}</ServerOffline>
          <SessionTracker />
        </NavigationContainer>
      )}
      <FirstWait isWaiting={isWaiting} />
    </>
  );
}
