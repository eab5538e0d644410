import { counts, type ProfileFields, type UserDetails } from '@/server-access/endpoints/userRecord';

/** The fields that an update may write to the server's profile. */
export const validUserDetailFields = [
  'uid',
  'skinConditions',
  'blacklisted',
  'whitelisted',
  'lifestyleChoices',
  'skinType',
  'skinConcerns',
  'age',
  'country',
  'skinTone',
  'dimension_sensitivity',
  'dimension_elasticity',
  'dimension_acne_proneness',
  'dimension_tone',
  'dimension_texture',
  'dob',
  'melaninLevel',
  'melaninLevelExtraCondition',
  'melaninLevelFitzpatrick',
  'city',
  'language',
  'phoneRegion',
  'isoCountryCode',
  ...counts,
  'init_productNumber',
  'init_budget',
  'init_climate',
  'init_diet',
  'init_favoriteTexture',
  'init_fragrance',
  'init_hormonalMeds',
  'init_makeup',
  'init_period',
  'init_smoking',
  'preliminaryQuestionsAnswered',
  'init_age',
  'user_photo_url',
  'name',
  'handle',
  'ip_country_code',
  'segment_data',
  'app_version',
  'last_app_version',
  'initial_shelf_size',
  'current_routine_id',
  'gender',
  'user_group',
] as const satisfies readonly (keyof ProfileFields)[];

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
  const valid: readonly string[] = validUserDetailFields;
  const invalidKeys = Object.keys(update).filter((key) => !valid.includes(key));
  return { isValid: invalidKeys.length === 0, invalidKeys };
}
