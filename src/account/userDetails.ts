import { t } from '@/language/t';
import { create } from 'zustand';

import { showAlert } from '@/design-system/overlays/showAlert';
import { afterSplash } from '@/platform/splash/afterSplash';
import { storage } from '@/platform/storage/storage';
import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skin/skinDimensions';
import { categorizeGoals } from '@/product-knowledge/skin/skinGoals';
import { forSameAccount, onLogout } from '@/server-access/accountScope';
import {
  emergencyLinking,
  getUserTags,
  initOnboarding,
  setUserData,
  updateMe,
  updateOnboarding,
  type OnboardingRecord,
} from '@/server-access/endpoints/account';
import { uploadPhoto } from '@/server-access/endpoints/uploads';
import { inTurn } from '@/server-access/inTurn';
import { setUserId, setUserProperties } from '@/server-access/reporting/clicks';
import { renewServerSession } from '@/server-access/sessionRenewal';
import { statusOf } from '@/server-access/httpClient';
import { showActionError } from '@/server-access/toasts/toasts';
import { initialState, type ProfileFields, type UserDetails } from '@/server-access/endpoints/userRecord';

import { onboarding_progress_empty } from './walkthroughTours';
import { buildUserDetails } from './buildUserDetails';
import { changeTags } from './changeTags';
import { getInstallationIdAsync } from './getInstallationIdAsync';
import { nextRoutineStreak } from './nextRoutineStreak';
import { analyticsProperties } from './segmentProps';
import { handleUserDetails, withoutNulls, type SignedInUser } from './signedInUser';
import { startAppSession, syncProfile } from './startAppSession';
import { storeAccountIds, storedAccountIds } from './storedAccountIds';
import type { UserActions } from './userActions';
import { unsentAnswers } from './unsentAnswers';
import { validateUserDetailsUpdate } from './userFields';

/** The signed-in user's record with everything that changes it. */
export const userDetails = create<UserDetails & UserActions>()((set, get) => ({
  ...initialState,

  async getPhoneId() {
    const phoneId = get().phoneId ?? (await getInstallationIdAsync());
    set({ phoneId });
  },

  async setUser(user) {
    if (!user) {
      set({ user: null, user_photo_url: null, email: null, provider_data: null, user_details: {} });
      set({ notificationsGranted: false });
      return;
    }
    const known = await forSameAccount(
      getInstallationIdAsync().then((installation) => handleUserDetails(user, installation)),
    );
    const { onboarding_progress } = get();
    const details = { ...known, onboarding_progress, nothingSeen: onboarding_progress_empty };
    const profile = buildUserDetails(user, details);
    set({ ...profile, ...unsentAnswers(profile) });
    if (get().current_routine_id) storage.set('app.showDailySummary', true);
    setUserId(user.uid);
    void openAppSession(user);
  },

  changeState: (fields) => set(fields),

  saveSessionScreen(screen) {
    const { session } = get();
    if (screen) set({ session: { ...session, screens: [...session.screens, screen] } });
  },

  getRoutineGoals: () => categorizeGoals(get()),

  reAuth: renewServerSession,

  async setPhoto(localAddress) {
    if (!localAddress) return;
    const { name, uid, user_strapi_id } = get();
    set({ user_photo_url: localAddress });
    try {
      const upload = uploadPhoto(localAddress, {
        name: `user_photo_${name}${uid}${user_strapi_id}`,
        field: 'photo',
        path: 'user-photos',
        ref: 'plugin::users-permissions.user',
        refId: user_strapi_id,
      });
      const [photo] = await forSameAccount(upload);
      // Strapi makes no `small` format of pictures that are smaller themselves.
      const url = photo?.formats?.small?.url ?? photo?.url;
      if (!url) throw new Error('The server has not given the photo an address');
      await saveDetails({ user_photo_url: url });
    } catch (error) {
      console.warn('Error uploading photo:', error);
      showActionError(statusOf(error));
    }
  },

  setLanguage: (language) => set({ language }),

  async setOnboardingProgress(progress) {
    const seen = progress?.onboarding_progress;
    if (!seen) return false;
    const written = await writeOnboarding(() => ({
      onboarding_progress: { ...get().onboarding_progress, ...seen },
    }));
    if (written) set({ onboarding_progress: { ...get().onboarding_progress, ...seen } });
    return written;
  },

  async setOnboarding(fields) {
    await writeOnboarding(() => fields);
  },

  setSingleDetail: (...update) =>
    saveDetails(...update).then(
      () => true,
      () => false,
    ),

  // Replaces the whole state: the server's profile brings fields that the initial state lacks.
  resetDetails: () => set(userDetails.getInitialState(), true),

  async addUserTags(add, remove = null, sync = true) {
    const before = get().user_tags;
    const user_tags = changeTags(before, add, remove);
    set({ user_tags });
    if (!sync || user_tags.join() === before.join()) return;
    try {
      await writeTags();
    } catch (error) {
      const added = user_tags.filter((tag) => !before.includes(tag));
      const removed = before.filter((tag) => !user_tags.includes(tag));
      set({ user_tags: changeTags(get().user_tags, removed, added) });
      throw error;
    }
    setUserProperties(Object.fromEntries(user_tags.map((tag, index) => [String(index), tag])));
  },

  toggleLoading: () => set(({ loadingVisible }) => ({ loadingVisible: !loadingVisible })),
  setLoading: (loadingVisible) => set({ loadingVisible }),

  increaseCount: (counter) =>
    set(({ listCounts }) => ({ listCounts: { ...listCounts, [counter]: (listCounts[counter] ?? 0) + 1 } })),

  setRoutineStreak: (next) =>
    set(({ routine_streak }) => ({ routine_streak: nextRoutineStreak(routine_streak, next) })),
}));

onLogout(() => userDetails.getState().resetDetails());

/** As `setSingleDetail`, but rejects with the reason when the server refuses the update. */
export async function saveDetails(
  ...[update, localFirst = false, keepDimensions = false]: Parameters<UserActions['setSingleDetail']>
): Promise<void> {
  const { getState: get, setState: set } = userDetails;
  const { isValid, invalidKeys } = validateUserDetailsUpdate(update);
  if (!isValid) {
    console.error(
      `Invalid field(s) cannot be updated: ${invalidKeys.join(', ')}. Only specific user profile fields can be modified.`,
    );
    set(update);
    return;
  }
  const before = get();
  if (localFirst) set(update);
  const changesDimensions = !keepDimensions && update.skinConcerns !== undefined;
  const dimensions = changesDimensions ? recalculateDimensionOnConcernChange(update.skinConcerns ?? []) : {};
  try {
    if (Object.keys(update).length > 0) await writeProfile({ ...update, ...dimensions });
    set(localFirst ? dimensions : { ...update, ...dimensions });
  } catch (error) {
    if (localFirst) {
      set(fieldsStillAs(update, before));
      showActionError(statusOf(error));
    }
    throw error;
  } finally {
    const properties = analyticsProperties(update);
    if (Object.keys(properties).length > 0) setUserProperties(properties);
  }
}

/** Starts the app session after the first screen, because nothing that the user sees depends on it. */
async function openAppSession(user: SignedInUser) {
  await forSameAccount(new Promise<void>((resolve) => afterSplash(resolve)));
  const session = await forSameAccount(startAppSession(userDetails.getState().user_strapi_id));
  if (session) userDetails.setState({ session });
  await forSameAccount(syncProfile(userDetails.getState()));
  setUserProperties(analyticsProperties(withoutNulls(user.userData?.user_details ?? {})));
}

/** Runs writes one after the other. After a logout their promises never settle, so that callers don't go on. */
const writeInTurn = <Answer>(queue: string, write: () => Promise<Answer>) =>
  forSameAccount(inTurn(queue, write));

/** Writes to the server's profile, which is found or made first when the record has none. */
const writeProfile = (fields: Partial<ProfileFields>) =>
  writeInTurn('profile', async () => {
    const { uid, user_details_id } = userDetails.getState();
    try {
      if (user_details_id) {
        await setUserData(user_details_id, fields);
        return;
      }
      const linking = emergencyLinking({ uid, ...fields, ...storedAccountIds(uid) });
      const { data } = await forSameAccount(linking);
      userDetails.setState({ user_details_id: data.id });
      storeAccountIds({ user_details_id: data.id, user_id: data.user_strapi_id });
    } catch (error) {
      console.warn('Cannot write the profile fields', Object.keys(fields).join(', '), error);
      if (!user_details_id) showAlert(t('controls.messages.takeScreenshot'));
      throw error;
    }
  });

/** A queue against a race: two writes at once would each create an onboarding record. */
const writeOnboarding = (fields: () => OnboardingRecord) =>
  writeInTurn('onboarding', async () => {
    const { onboardingId, user_strapi_id } = userDetails.getState();
    if (!onboardingId && !user_strapi_id) return false;
    try {
      if (onboardingId) {
        await updateOnboarding(onboardingId, fields());
        return true;
      }
      const created = (await forSameAccount(initOnboarding(fields()))).data.data?.id;
      if (!created) return false;
      userDetails.setState({ onboardingId: created });
      return true;
    } catch (error) {
      console.warn('Error writing the onboarding:', error);
      return false;
    }
  });

/** Sends all tags that the user has when the write's turn comes. */
const writeTags = () =>
  writeInTurn('tags', async () => {
    const catalogue = userDetails.getState().all_tag_data ?? (await forSameAccount(getUserTags())).data.data;
    if (catalogue.length === 0) return;
    userDetails.setState({ all_tag_data: catalogue });
    const { user_tags } = userDetails.getState();
    // An empty list is sent too, or the last tag would come back with the next sign-in.
    await updateMe({ user_tags: catalogue.filter(({ tag }) => user_tags.includes(tag)).map(({ id }) => id) });
  });

/** A rollback: the old values of all fields that still hold what the refused update wrote. */
function fieldsStillAs(update: Partial<UserDetails>, before: UserDetails): Partial<UserDetails> {
  const now = userDetails.getState();
  const fields = Object.keys(update) as (keyof UserDetails)[];
  return Object.fromEntries(
    fields.filter((field) => now[field] === update[field]).map((field) => [field, before[field]]),
  );
}
