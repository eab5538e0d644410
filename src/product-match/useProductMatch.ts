import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { userDetails } from '@/account/userDetails';
import { useTranslate } from '@/language/useTranslate';
import type { CatalogueProduct, ProductScores } from '@/product-knowledge/catalogueProduct';
import { ingredientEffects } from '@/product-knowledge/ingredientEffects';
import { specialIngredientsDict } from '@/product-knowledge/ingredientUsage';
import { matchScore } from '@/product-knowledge/matchScore';
import { quickMatch } from '@/product-knowledge/quickMatch';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

type Product = Partial<CatalogueProduct> | null | undefined;

export type ScoreOf = ReturnType<typeof useMatchScore>;

/** Gives a product's score for the signed-in user: another function whenever the profile changes. */
export function useMatchScore() {
  const profile = userDetails(useShallow(({ skinType, skinConcerns }) => ({ skinType, skinConcerns })));
  return useMemo(
    () => (product: ProductScores | null | undefined) => matchScore(product, profile),
    [profile],
  );
}

/**
 * Judges products for the signed-in user. What it gives is new whenever the profile, the language or the list of
 * special ingredients is, which can come later than the product: so is all that is worked out with it.
 */
export function useProductMatch() {
  const t = useTranslate();
  const { data: ingredients } = useQuery(specialIngredientsQuery());
  const profile = userDetails(
    useShallow(({ skinType, skinConcerns, lifestyleChoices, blacklisted, whitelisted }) => ({
      skinType,
      skinConcerns,
      lifestyleChoices,
      blacklisted,
      whitelisted,
    })),
  );
  return useMemo(() => {
    const effectsOf = (names: readonly string[] | null | undefined) =>
      ingredientEffects(specialIngredientsDict(names, ingredients));
    return { t, processProductSimple: (product: Product) => quickMatch(product, profile, effectsOf) };
  }, [t, ingredients, profile]);
}
