import {
  counts,
  countsDictionary,
  type ProfileFields,
  type UserDetails,
} from '@/server-access/endpoints/userRecord';

/** The fields that an update may write to the server's profile: the compiler asks for each of them. */
const profileFields = {
  uid: true,
  skinConditions: true,
  blacklisted: true,
  whitelisted: true,
  lifestyleChoices: true,
  skinType: true,
  skinConcerns: true,
  age: true,
  country: true,
  skinTone: true,
  dimension_sensitivity: true,
  dimension_elasticity: true,
  dimension_acne_proneness: true,
  dimension_tone: true,
  dimension_texture: true,
  dob: true,
  melaninLevel: true,
  melaninLevelExtraCondition: true,
  melaninLevelFitzpatrick: true,
  city: true,
  language: true,
  phoneRegion: true,
  isoCountryCode: true,
  ...countsDictionary,
  init_productNumber: true,
  init_budget: true,
  init_climate: true,
  init_diet: true,
  init_favoriteTexture: true,
  init_fragrance: true,
  init_hormonalMeds: true,
  init_makeup: true,
  init_period: true,
  init_smoking: true,
  preliminaryQuestionsAnswered: true,
  init_age: true,
  user_photo_url: true,
  name: true,
  handle: true,
  ip_country_code: true,
  segment_data: true,
  app_version: true,
  last_app_version: true,
  initial_shelf_size: true,
  current_routine_id: true,
  gender: true,
  user_group: true,
} satisfies Record<keyof ProfileFields, unknown>;

export const validUserDetailFields: readonly string[] = Object.keys(profileFields);

/** The fields that analytics knows a user by. */
export const ga_user_properties: readonly string[] = [
  'skinType',
  'dob',
  'gender',
  'user_group',
  'is_vegan',
  'is_halal',
  'is_pregnant',
  'is_eco_conscious',
  'has_acne',
  'has_sensitivity',
  'has_texture_concerns',
  'has_tone_concerns',
  'has_aging_concerns',
  ...counts,
  'country_code',
  'is_in_european_union',
  'one_signal',
];

/** Finds the fields of an update that the server's profile lacks: with any of them it can't be sent there. */
export function validateUserDetailsUpdate(update: Partial<UserDetails>) {
  const invalidKeys = Object.keys(update).filter((key) => !validUserDetailFields.includes(key));
  return { isValid: invalidKeys.length === 0, invalidKeys };
}
