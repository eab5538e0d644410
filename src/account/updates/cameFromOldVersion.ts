import { versionNumber } from '../startAppSession';
import { compareVersions } from './compareVersions';

/** From this day on the server has recorded the version of every new account. */
const versionsRecordedSince = new Date(2025, 4, 20);

interface LastSeen {
  /** The version at the user's last sign-in, its dots removed. */
  last_app_version: number | string | null;
  createdAt: string | null;
}

export function cameFromOldVersion({ last_app_version, createdAt }: LastSeen, installed: string): boolean {
  if (last_app_version === null) return createdAt !== null && new Date(createdAt) < versionsRecordedSince;
  // 4102 is 4.10.2 as well as 4.1.0.2: compared undivided, the same version is never an older one.
  if (Number(last_app_version) === versionNumber(installed)) return false;
  const recorded = String(last_app_version);
  return compareVersions(recorded.includes('.') ? recorded : [...recorded].join('.'), installed) < 0;
}
