import { useEffect, useRef } from 'react';

import { useProductMatch } from '@/product-match/useProductMatch';

import { useStore } from './resultsContext';

/**
 * Judges the shown product again when something it was judged by changes: after a reload the profile comes
 * later than the product, after a cold start the list of special ingredients does, and the user may ban an
 * ingredient on the way.
 */
export function useFreshJudgement() {
  const judgeAgain = useStore((state) => state.judgeAgain);
  const basis = useProductMatch();
  // The first judgement was made when the screen opened.
  const judgedBy = useRef(basis);
  useEffect(() => {
    if (judgedBy.current === basis) return;
    judgedBy.current = basis;
    judgeAgain();
  }, [basis, judgeAgain]);
}
