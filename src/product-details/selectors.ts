import { useMemo } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { useCare, useUserSkinType } from '@/account/userHooks';
import { type LifestyleTag, relevantLifestyleFilters } from '@/product-knowledge/skin/lifestyleTags';
import type { ProductRecord } from '@/product-knowledge/match/judgeProduct';
import { isFaceCare } from '@/product-knowledge/match/algorithmicGroups';
import { isUnscored } from '@/product-knowledge/match/isUnscored';
import { goalsWithoutRelief, withoutRelief } from '@/product-knowledge/match/withoutRelief';
import {
  cardWarning,
  isIrritating,
  isPerfumeReactedTo,
  warningsFor,
} from '@/product-knowledge/productWarning';
import { pickFields } from '@/product-knowledge/pickFields';
import type { ScoreExplanations } from '@/product-knowledge/match/scoreExplanations';
import { skin_concerns, type SkinType, skinTypes } from '@/product-knowledge/skin/skinModel';

import { useStore } from './resultsContext';
import type { ExplanationGroup } from './resultsStore';

/** The language for product descriptions, of which there are three. */
function useResultsLanguage(): 'en' | 'de' | 'es' {
  const language = useLanguage();
  return language === 'de' || language === 'es' ? language : 'en';
}

export function useGetTopCard() {
  const language = useResultsLanguage();
  return useStore(({ product, productDetails, strapi_id }) => ({
    mini_description: productDetails[`mini_description_${language}`],
    name: product.name,
    verified: product.verified,
    product_id: strapi_id,
    price: product.price_euro || product.price_euro_affiliates,
    from_user: product.from_user,
    consistency: product.consistency,
  }));
}

export const useGetBrand = () =>
  useStore(({ brand_details, product }) => ({ brand_details, brand: product.brand }));

export function useIsFaceCare() {
  useUserSkinType();
  return useStore((state) => state.isFaceCare());
}

/** Whether the product has no score only because the server lacks its scores. */
export const useLacksScores = () =>
  useStore(({ product }) => isFaceCare(product.algorithmicGroup) && isUnscored(product));

const statistics = [
  'number_of_shares',
  'number_of_reviews',
  'review_score',
  'number_of_comparisons',
  'number_of_routines',
] as const;

export const useGetProductStats = () =>
  useStore(
    ({ product }) => pickFields(product, statistics) as Partial<Record<(typeof statistics)[number], number>>,
  );

export function useGetDescriptionElement(element: string) {
  const language = useResultsLanguage();
  const skinType = useUserSkinType();
  const topic = element === 'skinType' ? `${skinType}_skin` : element;
  return useStore(({ productDetails }) => productDetails[`description_${language}_${topic}`]);
}

/**
 * The product's pictures. Records from the user's lists and routines lack the large one, which then comes with the
 * details.
 */
export const useGetProductImages = () =>
  useStore(({ product, productDetails }) => {
    const main = product.image_main_link;
    const hero = product.image_hero_link ?? (productDetails as ProductRecord).image_hero_link ?? main;
    return { main, hero };
  });

export const useGetOverallScore = () =>
  useStore(({ derived, product }) => ({
    overall_score: derived.overallScore,
    image: product.image_thumbnail_link,
  }));

export function useGetSummary() {
  const skinType = (useUserSkinType() ?? 'normal') as SkinType;
  return useStore(({ strapi_id, product, productDetails }) => ({
    product_id: strapi_id,
    ...pickFields(product, [
      skinType,
      'efficiency',
      'base_score',
      'ingredients_normalized',
      'tag_eu_banned',
    ] as const),
    ...pickFields(productDetails, [
      'noteworthy_ingredients',
      'qualities',
      'ingredient_qualities',
      'ingredients',
    ] as const),
  }));
}

/** The product with all its details, for screens that take a whole record. */
export function useGetProductChat() {
  const product = useStore((state) => state.product);
  const productDetails = useStore((state) => state.productDetails);
  return useMemo(() => ({ ...productDetails, ...product }), [productDetails, product]);
}

export const useGetProductTags = () =>
  useStore(({ product }) => pickFields(product, relevantLifestyleFilters));

export const useGetIngredientsNormalized = () => useStore(({ product }) => product.ingredients_normalized);

export const useGetSurfactantIngredientsInformation = () =>
  useStore(({ productDetails, product }) => ({
    surfactant_ingredients_information: productDetails.surfactant_ingredients_information,
    ingredients: product.ingredients_normalized,
  }));

export const useGetUVFilterIngredientsInformation = () =>
  useStore(({ productDetails, product }) => ({
    uvData: productDetails.uv_filter_ingredients_information,
    ingredients: product.ingredients_normalized,
  }));

export const useGetNoteworthyIngredients = () =>
  useStore(({ productDetails }) => productDetails.noteworthy_ingredients);

export const useGetLevels = () =>
  useStore(({ productDetails }) =>
    pickFields(productDetails, ['lvl_allergen', 'lvl_fragrance', 'lvl_preservative'] as const),
  );

/** Whether the product is perfumed and the user's skin reacts to perfume. */
export function useIsPerfumeReactedTo() {
  const product = useStore((state) => state.product);
  return isPerfumeReactedTo(product, useCare());
}

function useIsIrritating() {
  const product = useStore((state) => state.product);
  return isIrritating(product, useCare());
}

export function useGetSkinConcernsMatchUser() {
  const match = useStore(({ derived }) => derived.skinConcernsMatchUser);
  return useIsIrritating() && match ? withoutRelief(match) : match;
}

export function useGetRoutineGoals() {
  const goals = useStore(({ derived }) => derived.routineGoals);
  return useIsIrritating() && goals ? goalsWithoutRelief(goals) : goals;
}

/** The reasons why the user shouldn't use the product. */
export function useWarnings() {
  const product = useStore((state) => state.product);
  return warningsFor(product, useCare());
}

/** The gravest warning about the product, the same as on its card in lists. */
export function useCardWarning() {
  const product = useStore((state) => state.product);
  return cardWarning(product, useCare());
}

/** The user's lifestyle choices that the product breaks, meets, or may break because too little is known. */
export function useLifestyleMatch() {
  const tags = useGetProductTags();
  const satisfaction = useStore(({ derived }) => derived.lifestyleSatisfaction);
  const isBroken = (choice: string) => tags[choice as LifestyleTag] === true;
  const notMet = satisfaction?.negative ?? [];
  return {
    broken: notMet.filter(isBroken),
    unknown: notMet.filter((choice) => !isBroken(choice)),
    met: satisfaction?.positive ?? [],
  };
}
export const useGetSavedIngredients = () => useStore(({ derived }) => derived.savedIngredients);

export const useGetUsageGuideData = (isSkipped = false) =>
  useStore(({ derived }) => (isSkipped ? null : derived.usageGuideData));

export const useIsOpenIngredientDialog = () =>
  useStore((state) => ({
    isOpen: state.isBottomSheetIngredientOpen,
    onClose: state.closeBottomIngredientDialog,
    dimensions: state.bottomSheetDimension,
  }));

export const useIsOpenTabbedModal = () =>
  useStore((state) => ({
    isOpen: state.isBottomSheetTabbedOpen,
    onClose: state.closeBottomSheet,
    dimensions: state.bottomSheetDimension,
  }));

export const useSetOpenIngredientDialog = () => useStore((state) => state.openBottomIngredientDialog);
export const useSetOpenTabbedModal = () => useStore((state) => state.openBottomSheetDimension);

const scores = ['base_score', 'efficiency', ...skinTypes, ...skin_concerns] as const;

export const useGetAllScores = () =>
  useStore(({ product, derived }) => ({
    ...pickFields(product, scores),
    exclusionConcerns: derived.exclusionConcerns,
  }));

export const useGetAllScoresPerDimension = <Group extends ExplanationGroup>(group: Group) =>
  useStore(({ scoreExplanations }) => scoreExplanations[group]);

type EntryOf<Group extends ExplanationGroup> =
  NonNullable<ScoreExplanations[Group]> extends Record<string, infer Entry> ? Entry : never;

export const useGetScoreExplanation = <Group extends ExplanationGroup>(group: Group, key: string) =>
  useStore(
    ({ scoreExplanations }) =>
      (scoreExplanations[group] as Record<string, EntryOf<Group>> | null | undefined)?.[key],
  );
