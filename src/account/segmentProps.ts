import { calculateConcernSegments } from '@/product-knowledge/skin/skinDimensions';
import type { UserDetails } from '@/server-access/endpoints/userRecord';

import { ga_user_properties } from './userFields';

/** The groups for analytics that a profile belongs to, such as vegans. */
export function generateSegmentProps(
  details: Partial<UserDetails> | null | undefined,
): Record<string, boolean> {
  const { skinConcerns, lifestyleChoices } = details ?? {};
  return {
    ...(Array.isArray(skinConcerns) && calculateConcernSegments(skinConcerns)),
    ...(Array.isArray(lifestyleChoices) && {
      is_vegan: lifestyleChoices.includes('tag_vegan'),
      is_halal: lifestyleChoices.includes('tag_halal'),
      is_pregnant: lifestyleChoices.includes('tag_pregnant'),
      is_eco_conscious:
        lifestyleChoices.includes('tag_environmental') || lifestyleChoices.includes('tag_microplastic'),
    }),
  };
}

/** The fields of a profile that analytics may know, as texts. */
export function analyticsProperties(fields: Partial<UserDetails>): Record<string, string> {
  const all = Object.entries({ ...generateSegmentProps(fields), ...fields });
  return Object.fromEntries(
    all.filter(([name]) => ga_user_properties.includes(name)).map(([name, value]) => [name, String(value)]),
  );
}
