import dayjs from 'dayjs';

import type { Care } from '@/product-knowledge/productWarning';
import type { UserDetails } from '@/server-access/endpoints/userRecord';

/** The user's reasons for not being offered some products, such as age and pregnancy. */
export function careOf({ dob, skinConcerns, lifestyleChoices, blacklisted }: UserDetails): Care {
  const age = dob ? dayjs().diff(dob, 'year') : Infinity;
  return {
    isPregnant: lifestyleChoices?.includes('tag_pregnant') ?? false,
    isTeenager: age < 20,
    isBelow15: age <= 15,
    skinConcerns,
    lifestyleChoices,
    blacklisted,
  };
}
