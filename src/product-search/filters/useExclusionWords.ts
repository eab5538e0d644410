import { useMemo } from 'react';

import { useHasAcne, useIsTeenager, useUserGender } from '@/account/userHooks';

import { exclusionSearchWords } from './exclusionSearchWords';

/** The name words to leave out for the signed-in user; with the flag also acne care, unless the user has acne. */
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
