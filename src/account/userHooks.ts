import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { pickFields } from '@/product-knowledge/pickFields';
import type { Care } from '@/product-knowledge/productWarning';
import { categorizeGoals, type GoalLists } from '@/product-knowledge/skin/skinGoals';
import { skin_dimensions_DB_unique } from '@/product-knowledge/skin/skinModel';
import { determineLocale } from '@/server-access/determineLocale';
import { isWithinLast24Hours } from '@/platform/clock/isWithinLast24Hours';
import { useLanguage } from '@/language/useTranslate';
import type { UserDetails } from '@/server-access/endpoints/userRecord';

import { careOf } from './careOf';
import { givenName } from './givenName';
import { userDetails } from './userDetails';

/** One field of the signed-in user's record; re-renders only when that field changes. */
const useField = <Field extends keyof UserDetails>(field: Field): UserDetails[Field] =>
  userDetails((user) => user[field]);

/** Several fields, compared shallowly; other changes of the record cause no re-render. */
const useFields = <Field extends keyof UserDetails>(...fields: Field[]): Pick<UserDetails, Field> =>
  userDetails(useShallow((user) => pickFields(user, fields) as Pick<UserDetails, Field>));

/** Empty for somebody who has given none. */
export const useUserName = () => givenName(useField('name'));
export const useUserUID = () => useField('uid');
export const useUserId = () => useField('user_strapi_id');
export const useUserEmail = () => useField('email');
export const useUserConcerns = () => useField('skinConcerns');
export const useUserGender = () => useField('gender');
export const useUserLifestyleChoices = () => useField('lifestyleChoices');
export const useUserSkinType = () => useField('skinType');
export const useIsFirstTime = () => useField('firstTimeUse');
export const useUserGroup = () => useField('user_group') || 'explorer';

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

export const useSetUserDetails = () => userDetails((user) => user.setSingleDetail);
export const useIncreaseCount = () => userDetails((user) => user.increaseCount);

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
export const useIsUserDataLoaded = () => userDetails(({ uid }) => Boolean(uid));

export const useIsTeenager = () => userDetails((user) => careOf(user).isTeenager);

/** Whether the account is that young; false until its age is known. */
const useIsYoungAccount = (flag: 'first24h' | 'first48h' | 'first72h' | 'first7d') =>
  userDetails(({ createdAt }) => createdAt !== null && isWithinLast24Hours(createdAt)[flag]);

export const useIsFirst24h = () => useIsYoungAccount('first24h');
export const useIsFirst7d = () => useIsYoungAccount('first7d');

export const useIsPregnant = () => userDetails((user) => careOf(user).isPregnant);

export const useCare = (): Care => userDetails(useShallow(careOf));

export function useGetUserRoutineGoals(): GoalLists {
  const { skinType, skinConcerns } = useFields('skinType', 'skinConcerns');
  return useMemo(() => categorizeGoals({ skinType, skinConcerns }), [skinType, skinConcerns]);
}

/** The language in which the server's content is shown to the user. */
export const useContentLanguage = (): string => determineLocale(useLanguage());
