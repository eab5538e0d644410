import { useMemo } from 'react';

import { useHasAcne, useIsTeenager, useUserGender } from '@/account/userHooks';

import { exclusionSearchWords } from './exclusionSearchWords';

/** Words that exclude products by name for this user; on request also words of acne care, unless the user has acne. */
export function useExclusionWords(leaveOutAcneCare = false): string[] {
  const isTeenager = useIsTeenager();
  const gender = useUserGender();
  const hasAcne = useHasAcne();
  return useMemo(
    () => [
      ...exclusionSearchWords.default,
      ...(isTeenager ? exclusionSearchWords.teenagers : []),
      ...(gender === 'male' ? exclusionSearchWords.men : exclusionSearchWords.women),
      ...(leaveOutAcneCare && !hasAcne ? exclusionSearchWords.non_acne : []),
    ],
    [isTeenager, gender, hasAcne, leaveOutAcneCare],
  );
}
