import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { useStore } from './resultsContext';

/**
 * Judges the shown product again when something it was judged by changes: after a reload the profile comes
 * later than the product, after a cold start the list of special ingredients does, and the user may ban an
 * ingredient on the way.
 */
export function useFreshJudgement() {
  const judgeAgain = useStore((state) => state.judgeAgain);
  const { data: specialIngredients } = useQuery(specialIngredientsQuery());
  const person = userDetails(
    useShallow(({ skinType, skinConcerns, lifestyleChoices, blacklisted, whitelisted }) => [
      skinType,
      skinConcerns,
      lifestyleChoices,
      blacklisted,
      whitelisted,
    ]),
  );
  const t = useTranslate();
  const basis = useMemo(() => ({ specialIngredients, person, t }), [specialIngredients, person, t]);
  // The first judgement was made when the screen opened.
  const judgedBy = useRef(basis);
  useEffect(() => {
    if (judgedBy.current === basis) return;
    judgedBy.current = basis;
    judgeAgain();
  }, [basis, judgeAgain]);
}
