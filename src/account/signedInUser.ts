import dayjs from 'dayjs';

import type { CloudProvider } from '@/platform/cloud/auth';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notifications } from '@/platform/notifications/notifications';
import { updateMe } from '@/server-access/endpoints/account';
import type { ServerAuthResult } from '@/server-access/endpoints/authStrapi';
import { os } from '@/platform/device/deviceInfo';
import type { ProviderRecord, UserDetails } from '@/server-access/endpoints/userRecord';

/** The cloud account with the answer of the server's sign-in laid over it. */
export interface SignedInUser extends Partial<ServerAuthResult> {
  uid: string;
  email?: string | null;
  providerData?: CloudProvider[];
}

/** The server's profile as record fields, with the age that follows from the birthday. */
export async function handleUserDetails(user: SignedInUser, installationId: string) {
  const notificationsGranted = await checkNotificationStatus();
  const profile = user.userData?.user_details;
  const newDetails = {
    ...withoutNulls(profile ?? {}),
    ...(profile && { user_details_id: profile.id }),
    age: ageOf(profile?.dob),
  } as Partial<UserDetails>;
  if (user.firstTime) {
    inBackground(updateMe({ installationId, os }), 'Cannot note the installation');
  }
  return { newDetails, notificationsGranted };
}

/** Whether notifications are allowed. An error counts as "no", because a sign-in must not fail for it. */
export async function checkNotificationStatus(): Promise<boolean> {
  try {
    return (await notifications.permission()) >= 1;
  } catch (error) {
    console.warn('Cannot read the notification settings:', error);
    return false;
  }
}

export function handleUserPhoto(user: SignedInUser): string | null {
  return user.userData?.user_details?.user_photo_url ?? user.providerData?.[0]?.photoURL ?? null;
}

export function handleUserEmail(user: SignedInUser): string | null {
  return user.email ?? user.providerData?.[0]?.email ?? null;
}

export function handleProviderData(user: SignedInUser): ProviderRecord | null {
  const provider = user.providerData?.[0];
  if (!provider) return null;
  return {
    displayName: provider.displayName || null,
    email: provider.email || null,
    phoneNumber: provider.phoneNumber || null,
    photoURL: provider.photoURL || null,
    providerId: provider.providerId || null,
    uid: provider.uid || null,
  };
}

export function withoutNulls<Fields extends object>(fields: Fields): Partial<Fields> {
  const known = Object.entries(fields).filter(([, value]) => value !== null && value !== undefined);
  return Object.fromEntries(known) as Partial<Fields>;
}

/** The age in whole years; 0 without a date of birth. */
function ageOf(dob: unknown): number {
  return typeof dob === 'string' ? dayjs().diff(dob, 'year') : 0;
}
