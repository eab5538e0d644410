import { useMemo } from 'react';

import { useHasAcne, useIsTeenager, useUserGender } from '@/app-shell/user/userHooks';

import { exclusionWordsFor } from './exclusionWords';

/** The name words to leave out for the signed-in user; with the flag also acne care, unless the user has acne. */
export function useExclusionWords(leaveOutAcneCare = false): string[] {
  const isTeenager = useIsTeenager();
  const gender = useUserGender();
  const hasAcne = useHasAcne();
  return useMemo(
    () => exclusionWordsFor({ isTeenager, gender, leaveOutAcneCare: leaveOutAcneCare && !hasAcne }),
    [isTeenager, gender, hasAcne, leaveOutAcneCare],
  );
}
