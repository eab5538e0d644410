import { t } from '@/app-shell/language/t';
import { userDetails } from '@/app-shell/user/userDetails';

import type { ProductScores } from './catalogueProduct';
import { matchScore } from './matchScore';

/** How well a product suits the signed-in user, by the profile of this moment. */
export const calculateOverallScoreSimplified = (
  product: ProductScores | null | undefined,
  withExplanation = false,
) => matchScore(product, userDetails.getState(), withExplanation ? t : undefined);
