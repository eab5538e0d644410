import { useEffect, useRef } from 'react';

import { useProductMatch } from '@/product-match/useProductMatch';

import { useStore } from './resultsContext';

/**
 * Calculates the product's scores again when the profile, the avoided ingredients or the ingredient data change: after
 * a reload or a cold start, these can load later than the product.
 */
export function useFreshJudgement() {
  const judgeAgain = useStore((state) => state.judgeAgain);
  const basis = useProductMatch();
  // Not at mount, because the store has already calculated the scores for the first values.
  const judgedBy = useRef(basis);
  useEffect(() => {
    if (judgedBy.current === basis) return;
    judgedBy.current = basis;
    judgeAgain();
  }, [basis, judgeAgain]);
}
