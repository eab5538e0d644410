import type { GoalLists } from '@/product-knowledge/skin/skinGoals';
import type { OnboardingRecord } from '@/server-access/endpoints/account';
import type {
  Counter,
  OnboardingProgress,
  RoutineStreak,
  UserDetails,
} from '@/server-access/endpoints/userRecord';

import type { SignedInUser } from './signedInUser';

/** What can be done to the signed-in user's record. */
export interface UserActions {
  getPhoneId(): Promise<void>;
  /** Builds the record after a sign-in and starts an app session in the background. Null removes the signed-in user. */
  setUser(user: SignedInUser | null): Promise<void>;
  /** Changes the record on this device only. */
  changeState(fields: Partial<UserDetails>): void;
  saveSessionScreen(screen: string | null | undefined): void;
  getRoutineGoals(): GoalLists;
  reAuth(): Promise<void>;
  /** Shows a picture of this device as the profile photo at once, and uploads it. */
  setPhoto(localAddress: string | null | undefined): Promise<void>;
  setLanguage(language: string): void;
  /** Saves which walkthroughs were seen. Tells whether the server has taken it. */
  setOnboardingProgress(
    progress: { onboarding_progress?: OnboardingProgress } | null | undefined,
  ): Promise<boolean>;
  setOnboarding(fields: OnboardingRecord): Promise<void>;
  /**
   * Writes profile fields to the server and then into the record, or at once with `localFirst`. An update with
   * any field that the server's profile lacks stays on this device. Tells whether the update was kept.
   */
  setSingleDetail(
    update: Partial<UserDetails>,
    localFirst?: boolean,
    keepDimensions?: boolean,
  ): Promise<boolean>;
  resetDetails(): void;
  addUserTags(
    add: string | string[] | null,
    remove?: string | string[] | null,
    sync?: boolean,
  ): Promise<void>;
  toggleLoading(): void;
  setLoading(visible: boolean): void;
  increaseCount(counter: Counter): void;
  setRoutineStreak(next: RoutineStreak | null | undefined): void;
}
