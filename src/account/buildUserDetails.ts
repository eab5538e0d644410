import { isWithinLast24Hours } from '@/platform/clock/isWithinLast24Hours';
import {
  counts,
  initialState,
  type ListCounts,
  type UpdateInfo,
  type UserDetails,
} from '@/server-access/endpoints/userRecord';

import { handleProviderData, handleUserEmail, handleUserPhoto, type SignedInUser } from './signedInUser';

interface Known {
  newDetails: Partial<UserDetails>;
  notificationsGranted: boolean;
  /** The walkthroughs seen on this device; they win over the server's record. */
  onboarding_progress: UserDetails['onboarding_progress'];
  /** All walkthroughs as unseen, the default for those that neither the server nor the device knows. */
  nothingSeen: UserDetails['onboarding_progress'];
}

/** Builds the user's record after a sign-in. Fields of the server's profile win over others of the same name. */
export function buildUserDetails(user: SignedInUser, known: Known): Partial<UserDetails> {
  const { newDetails, notificationsGranted } = known;
  const { userData } = user;
  const progress = { ...userData?.log_onboarding?.onboarding_progress, ...known.onboarding_progress };
  const seen = Object.values(progress);
  return {
    user,
    email: handleUserEmail(user),
    provider_data: handleProviderData(user),
    user_details: newDetails,
    user_strapi_id: user.userId ?? null,
    user_tags: (userData?.user_tags ?? []).map(({ tag }) => tag),
    notificationsGranted,
    firstTimeUse: user.firstTime ?? null,
    uid: user.uid,
    createdAt: userData?.createdAt ?? null,
    isoCountryCode: userData?.isoCountryCode ?? null,
    onboardingId: userData?.log_onboarding?.id ?? null,
    last_app_version: userData?.user_details?.app_version ?? null,
    onboarding_progress: { ...known.nothingSeen, ...progress },
    onboarding_progress_completed: seen.length > 0 && seen.every(Boolean),
    updateInfo: getTimeDiff(progress.may_25 || undefined),
    user_photo_url: handleUserPhoto(user),
    ...newDetails,
    listCounts: countersOf(newDetails),
    name: userData?.user_details?.name ?? initialState.name,
    share_code: user.share_code ?? null,
  };
}

function countersOf(details: Partial<UserDetails>): ListCounts {
  return Object.fromEntries(
    counts.flatMap((counter) => (counter in details ? [[counter, details[counter]]] : [])),
  );
}

/** The time since the user was shown the last big update; zero without a marker. */
export function getTimeDiff(time?: string): UpdateInfo {
  const { first24h, first72h, first7d } = isWithinLast24Hours(time);
  return { last24h: first24h, last72h: first72h, last7d: first7d };
}
