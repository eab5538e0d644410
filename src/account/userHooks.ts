import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { pickFields } from '@/product-knowledge/pickFields';
import type { Care } from '@/product-knowledge/productWarning';
import { categorizeGoals, type GoalLists } from '@/product-knowledge/skin/skinGoals';
import { skin_dimensions_DB_unique } from '@/product-knowledge/skin/skinModel';
import { determineLocale } from '@/server-access/determineLocale';
import { getUserTags, setUserData } from '@/server-access/endpoints/account';
import { getClickedProductsCount } from '@/server-access/endpoints/products';
import { isWithinLast24Hours } from '@/platform/clock/isWithinLast24Hours';
import { useLanguage } from '@/language/useTranslate';
import type { ProfileFields, UserDetails } from '@/server-access/endpoints/userRecord';

import { careOf } from './careOf';
import { givenName } from './givenName';
import { userDetails } from './userDetails';

/** One field of the signed-in user's record; re-renders only when that field changes. */
const useField = <Field extends keyof UserDetails>(field: Field): UserDetails[Field] =>
  userDetails((user) => user[field]);

/** Several fields, compared shallowly; other changes of the record cause no re-render. */
const useFields = <Field extends keyof UserDetails>(...fields: Field[]): Pick<UserDetails, Field> =>
  userDetails(useShallow((user) => pickFields(user, fields) as Pick<UserDetails, Field>));

/** The user's name; empty if none was given. */
export const useUserName = () => givenName(useField('name'));
export const useUserUID = () => useField('uid');
export const useUserId = () => useField('user_strapi_id');
export const useUserEmail = () => useField('email');
export const useUserConcerns = () => useField('skinConcerns');
export const useUserCountry = () => useField('ip_country_code');
export const useUserGender = () => useField('gender');
export const useListCounts = () => useField('listCounts');
export const useUserSensitivity = () => useField('dimension_sensitivity');
export const useUserLifestyleChoices = () => useField('lifestyleChoices');
export const useUserSkinType = () => useField('skinType');
export const useUserTags = () => useField('user_tags');
export const useUserPreliminaryQuestionsAnswered = () => useField('preliminaryQuestionsAnswered');
export const useIsFirstTime = () => useField('firstTimeUse');
export const useUserRegistrationDate = () => useField('createdAt');
export const useUserInitialShelfSize = () => useField('initial_shelf_size');
export const useOnboardingProgress = () => useField('onboarding_progress');
export const useUserGroup = () => useField('user_group') || 'explorer';

export const useUserIds = () =>
  userDetails(useShallow((user) => ({ user_id: user.user_strapi_id, user_data: user.user_details_id })));

export const usePersonalizableData = () =>
  useFields('name', 'dob', 'gender', 'initial_shelf_size', 'user_group', 'lifestyleChoices');

export const useUserDetails = () => useFields('skinType', 'skinConcerns', 'user_strapi_id', 'name');

export const useUserDetailsIngredients = () => useFields('blacklisted', 'whitelisted');

export const useGetUserDimensions = () =>
  useFields(
    'skinType',
    'dimension_sensitivity',
    'dimension_elasticity',
    'dimension_acne_proneness',
    'dimension_tone',
    'dimension_texture',
  );

export function useGetUserSkinProfileData() {
  const dimensions = useGetUserDimensions();
  return { dimensions, skin_type: dimensions.skinType, concerns: useUserConcerns() };
}

export const useUserDetailsLocation = () => useFields('country', 'isoCountryCode');

export const useUserDetailsFull = () =>
  useFields(
    'skinType',
    'uid',
    'name',
    'user_photo_url',
    'skinConcerns',
    'lifestyleChoices',
    'user_strapi_id',
    'isoCountryCode',
    'language',
    'user_details_id',
  );

/** The answers of the quiz before the onboarding. */
export const useUserPreliminaryAnswers = () =>
  userDetails(
    useShallow((user) =>
      Object.fromEntries(Object.entries(user).filter(([field]) => field.includes('init_'))),
    ),
  );

export const useGetUserIP = () => useFields('country_code', 'country', 'is_in_european_union');

export const useSetUserDetails = () => userDetails((user) => user.setSingleDetail);
export const useAddUserTags = () => userDetails((user) => user.addUserTags);
export const useIncreaseCount = () => userDetails((user) => user.increaseCount);
export const useSaveSessionScreen = () => userDetails((user) => user.saveSessionScreen);

/** Writes straight to the server's profile: the device's record stays as it is, and failures reach the caller. */
export const useUpdateUserData = () => updateUserData;

async function updateUserData(fields: Partial<ProfileFields>): Promise<void> {
  const { user_details_id } = userDetails.getState();
  if (!user_details_id) throw new Error('The user has no profile on the server yet');
  await setUserData(user_details_id, fields);
}

export const useHasAcne = (enabled = true) =>
  userDetails(
    ({ skinConcerns }) =>
      enabled &&
      skinConcerns.some((concern) => ['concern_mild_acne', 'concern_inflamed_acne'].includes(concern)),
  );

export const useHasSensitivity = () =>
  userDetails(({ skinConcerns }) =>
    skin_dimensions_DB_unique.dimension_sensitivity.some((concern) => skinConcerns.includes(concern)),
  );

export const useHasBlacklistedIngredients = () => userDetails(({ blacklisted }) => blacklisted.length > 0);
export const useCheckUserTags = (tag: string) => userDetails(({ user_tags }) => user_tags.includes(tag));
export const useIsUserDataLoaded = () => userDetails(({ uid }) => Boolean(uid));

export const useIsTeenager = () => userDetails((user) => careOf(user).isTeenager);
export const useIsBelow15 = () => userDetails((user) => careOf(user).isBelow15);

/** Whether the account is younger than a time, such as 24 hours; false until its age is known. */
const useIsYoungAccount = (flag: 'first24h' | 'first48h' | 'first72h' | 'first7d') =>
  userDetails(({ createdAt }) => createdAt !== null && isWithinLast24Hours(createdAt)[flag]);

export const useIsFirst24h = () => useIsYoungAccount('first24h');
export const useIsFirst48h = () => useIsYoungAccount('first48h');
export const useIsFirst72h = () => useIsYoungAccount('first72h');
export const useIsFirst7d = () => useIsYoungAccount('first7d');

export const useIsPregnant = () => userDetails((user) => careOf(user).isPregnant);

export const useCare = (): Care => userDetails(useShallow(careOf));

export function useGetUserRoutineGoals(): GoalLists {
  const { skinType, skinConcerns } = useFields('skinType', 'skinConcerns');
  return useMemo(() => categorizeGoals({ skinType, skinConcerns }), [skinType, skinConcerns]);
}

/** The language in which the server's content is shown to the user. */
export const useContentLanguage = (): string => determineLocale(useLanguage());

export const useAllAvailableUserTags = () =>
  useQuery({ queryKey: ['all_tag_data'], queryFn: async () => (await getUserTags()).data.data });

export const useGetProductHistoryCount = () =>
  useQuery({
    queryKey: ['productHistoryCount'],
    queryFn: async () => (await getClickedProductsCount()).data,
  });
