import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { userDetails } from '@/account/userDetails';
import { useCare } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import { specialIngredientsDict } from '@/product-knowledge/ingredients/ingredientUsage';
import { matchScore, type PersonalMatchScore } from '@/product-knowledge/match/matchScore';
import {
  type CardWarning,
  cardWarning,
  isIrritating,
  isObjection,
  type Objection,
  warningsFor,
} from '@/product-knowledge/productWarning';
import { quickMatch, type SimpleMatchData } from '@/product-knowledge/match/quickMatch';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

type Product = Partial<CatalogueProduct> | null | undefined;

/** How well a product suits the user, or why it isn't for them. What they avoid may suit their skin all the same. */
export type CardScore =
  | (PersonalMatchScore & { warning?: Objection })
  | { warning: CardWarning; score?: undefined };

/** What a product's preview tells this user at a glance. */
export type CardMatch = Omit<SimpleMatchData, 'overallScore'> & { overallScore: CardScore | null };

export type ScoreOf = (product: Product) => CardScore | null;

/** Gives the gravest reason why a product isn't for the signed-in user, if there is one. */
export function useWarningOf() {
  const care = useCare();
  return useCallback((product: Product) => warningsFor(product, care)[0], [care]);
}

/** Gives the warning on a product's card; a mild one doesn't mean that the product isn't for the user. */
export function useCardWarningOf() {
  const care = useCare();
  return useCallback((product: Product) => cardWarning(product, care), [care]);
}

/** Gives a product's score together with the warning that a card shows beside it or in its place. */
function useCardScore() {
  const cardWarningOf = useCardWarningOf();
  return useCallback(
    (product: Product, score: PersonalMatchScore | null): CardScore | null => {
      const warning = cardWarningOf(product);
      if (isObjection(warning) && score) return { ...score, warning };
      return warning ? { warning } : score;
    },
    [cardWarningOf],
  );
}

/** Gives a product's score for the signed-in user: another function whenever the profile changes. */
export function useMatchScore(): ScoreOf {
  const profile = userDetails(useShallow(({ skinType, skinConcerns }) => ({ skinType, skinConcerns })));
  const cardScore = useCardScore();
  return useCallback((product) => cardScore(product, matchScore(product, profile)), [profile, cardScore]);
}

/**
 * Judges products for the signed-in user. Returns new functions when the profile, the language or the list of special
 * ingredients changes, so that memoised results are worked out anew.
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
  const care = useCare();
  const cardScore = useCardScore();
  return useMemo(() => {
    const effectsOf = (names: readonly string[] | null | undefined) =>
      ingredientEffects(specialIngredientsDict(names, ingredients));
    const processProductSimple = (product: Product): CardMatch => {
      const match = quickMatch(product, profile, effectsOf, isIrritating(product, care));
      return { ...match, overallScore: cardScore(product, match.overallScore) };
    };
    return { t, processProductSimple };
  }, [t, ingredients, profile, care, cardScore]);
}
