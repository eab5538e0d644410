import dayjs from 'dayjs';

import { appVersion } from '@/platform/device/appVersion';
import { forSameAccount } from '@/server-access/accountScope';
import { getAllCounts, logAppSession, setUserData, updateMe } from '@/server-access/endpoints/account';
import type { AppSession, ListCounts, UserDetails } from '@/server-access/endpoints/userRecord';

/** Opens the server's log record of this app session; undefined when the server refuses. */
export async function startAppSession(userId: number | null): Promise<AppSession | undefined> {
  const today = dayjs().format('YYYY-MM-DD');
  try {
    await forSameAccount(updateMe({ recent_activity: today }));
    const answer = await logAppSession({ user_id: userId, log_date: today });
    return { screens: [], session_id: answer.data.data?.id ?? null, session_start: new Date().toISOString() };
  } catch (error) {
    console.warn('Cannot start the app session:', error);
    return undefined;
  }
}

/** Writes the running version to the profile, and the server's own list counters where the profile lags behind. */
export async function syncProfile(details: UserDetails): Promise<void> {
  if (!details.user_details_id) return;
  const counters = await forSameAccount(changedCounters(details));
  try {
    await setUserData(details.user_details_id, { ...counters, app_version: versionNumber(appVersion) });
  } catch (error) {
    console.warn('Cannot setUserData', error);
  }
}

export async function historyCount(): Promise<ListCounts | undefined> {
  return (await getAllCounts()).data;
}

/** A version as a number, without its dots: "4.8.4" gives 484. */
export function versionNumber(version: string | null | undefined): number {
  return Number.parseInt((version ?? '').replaceAll('.', ''), 10);
}

async function changedCounters(details: UserDetails): Promise<ListCounts> {
  try {
    const counters = (await historyCount()) ?? {};
    const changed = Object.entries(counters).some(
      ([name, count]) => details[name as keyof ListCounts] !== count,
    );
    return changed ? counters : {};
  } catch (error) {
    console.warn('Error getting product count history:', error);
    return {};
  }
}
