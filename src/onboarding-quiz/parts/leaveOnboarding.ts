import { navigationRef } from '@/routing/navigationRef';
import { openAboveHome } from '@/routing/openAboveHome';
import type { MainStackParams } from '@/routing/routes';
import { userDetails } from '@/account/userDetails';
import { simpleClick } from '@/server-access/reporting/clicks';

import { leftOnboardings } from '../leftOnboardings';

/** Ends the onboarding on the home screen, or on a screen of the profile with home below it. */
export function leaveOnboarding(above?: MainStackParams['ProfileStack']) {
  for (const { name, key } of navigationRef.getRootState()?.routes ?? []) {
    if (name === 'OnboardingStack') leftOnboardings.add(key);
  }
  if (above) openAboveHome('ProfileStack', above);
  else navigationRef.reset({ index: 0, routes: [{ name: 'HomeStack' }] });
}

export const openFaceScanner = () =>
  leaveOnboarding({ screen: 'FaceScanner', params: { from_onboarding: true } });

/** Leaves the onboarding without its answers. New users aren't asked again at the next start. */
export function skipOnboarding(event: string) {
  const { firstTimeUse, setOnboarding } = userDetails.getState();
  simpleClick(event);
  if (firstTimeUse) void setOnboarding({ onboardingSkipped: true });
  leaveOnboarding();
}
