import { StackActions } from '@react-navigation/native';

import { navigationRef } from '@/routing/navigationRef';
import type { MainStackParams } from '@/routing/routes';
import { userDetails } from '@/account/userDetails';
import { simpleClick } from '@/server-access/reporting/clicks';

import { leftOnboardings } from '../leftOnboardings';

/** Ends the onboarding on the home screen, or on a screen of the profile with home below it. */
export function leaveOnboarding(above?: MainStackParams['ProfileStack']) {
  for (const { name, key } of navigationRef.getRootState()?.routes ?? []) {
    if (name === 'OnboardingStack') leftOnboardings.add(key);
  }
  navigationRef.reset({ index: 0, routes: [{ name: 'HomeStack' }] });
  if (!above) return;
  // Home has to stand in the browser's history first: otherwise the way back from the other screen leaves the app.
  const stop = navigationRef.addListener('state', () => {
    stop();
    queueMicrotask(() => navigationRef.dispatch(StackActions.push('ProfileStack', above)));
  });
}

export const openFaceScanner = () =>
  leaveOnboarding({ screen: 'FaceScanner', params: { from_onboarding: true } });

/** Goes home without the answers; a newcomer isn't asked for them at the next start. */
export function skipOnboarding(event: string) {
  const { firstTimeUse, setOnboarding } = userDetails.getState();
  simpleClick(event);
  if (firstTimeUse) void setOnboarding({ onboardingSkipped: true });
  leaveOnboarding();
}
