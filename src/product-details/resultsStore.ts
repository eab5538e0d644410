import { createStore, type StoreApi } from 'zustand';

import { userDetails } from '@/account/userDetails';
import { notFaceCare } from '@/product-knowledge/match/algorithmicGroups';
import { isUnscored } from '@/product-knowledge/match/isUnscored';
import type { BrandDetails, ProductDetails } from '@/product-knowledge/catalogueProduct';
import { populateScoreExplanation, processProduct } from '@/product-match/currentUserMatch';
import type { ProcessedProduct } from '@/product-knowledge/match/judgeProduct';
import { labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';
import { pickFields } from '@/product-knowledge/pickFields';
import { pictureFields } from '@/product-knowledge/pictureFields';
import { relevantFieldsForScoreExplanation } from '@/product-knowledge/productFields';
import type { ScoreExplanations } from '@/product-knowledge/match/scoreExplanations';
import { type Qualities, summarizeQualities } from '@/product-knowledge/ingredients/summarizeQualities';
import type { SingleProduct } from '@/server-access/endpoints/products';

import type { ShownProduct } from './openedProduct';

type Derived = ProcessedProduct['derived'];

export type ExplanationGroup = keyof ScoreExplanations;

/** The subject of an explanation sheet: a group of explanations, and the key of one in it. */
export type SheetSubject = [group: string | null, key: string | null];

/** The server's analysis, overridden by the product's own fields; empty until it has loaded. */
export type MergedDetails = Partial<ProductDetails> & {
  qualities?: Qualities;
  cruelty_free?: BrandDetails['cruelty_free'];
  cruelty_free_certificates?: string[] | null;
  [field: string]: unknown;
};

interface ResultsValues {
  /** The explanations of scores by group; the ingredient lists are empty until the analysis has loaded. */
  scoreExplanations: Omit<ScoreExplanations, 'ingredientLists'> & {
    ingredientLists: Partial<ScoreExplanations['ingredientLists']>;
  };
  /** The id of the catalogue record, or of the scan. */
  strapi_id: number;
  reviewsExist: boolean;
  product_id: number;
  /** The mode in which the screen was opened. */
  source: string | null;
  reportedMistakeData: object;
  product: ShownProduct;
  productDetails: MergedDetails;
  /**
   * The server's analysis, unchanged. Its reasons refer to ingredients by their position in its own list, which can
   * differ from the catalogue record's list.
   */
  analysis: Partial<ProductDetails> | null;
  derived: { [Part in keyof Derived]?: Derived[Part] | null };
  brand_details: BrandDetails | null;
  photoUri: string | null;
  front_photo: string | null;
  scan_saved: boolean;
  from_onboarding: boolean;
  overallScore?: ProcessedProduct['overallScore'];
}

interface DetailsSlice {
  /** Stores the analysis, the brand and the explanations of a record from the server. */
  setProductDetails(product: SingleProduct): void;
}

interface ScanSlice {
  addProductImage(link: string): void;
  editScanName(name: string): void;
  editScanBrand(brand: string): void;
  saveThisScan(): void;
}

interface SheetSlice {
  isBottomSheetTabbedOpen: boolean;
  isBottomSheetIngredientOpen: boolean;
  bottomSheetDimension: SheetSubject;
  openBottomSheetDimension(group: string, key: string | null): void;
  closeBottomSheet(): void;
  openBottomIngredientDialog(group: string, key: string | null): void;
  closeBottomIngredientDialog(): void;
}

export interface ResultsState extends ResultsValues, DetailsSlice, ScanSlice, SheetSlice {
  /** Replaces the facts passed by a list with the full product. */
  setGetFull(processed: Partial<ProcessedProduct> | null): void;
  /** Calculates the scores again after a change of the user's profile or of the ingredient data. */
  judgeAgain(): void;
  /** Whether the product can be judged for this user's face. */
  isFaceCare(): boolean;
}

export type ResultsStore = StoreApi<ResultsState>;
type Update = ResultsStore['setState'];
type Read = ResultsStore['getState'];

const initialValues = (): ResultsValues => ({
  scoreExplanations: {
    base: {},
    skinConcerns: {},
    skinType: {},
    ingredientLists: {},
    lifestyleLists: {},
    routineGoals: {},
  },
  strapi_id: 0,
  reviewsExist: false,
  product_id: 0,
  source: null,
  reportedMistakeData: {},
  product: { ingredients_normalized: [], price_euro_affiliates: null },
  productDetails: {},
  analysis: null,
  derived: {
    usageGuideData: null,
    overallScore: null,
    processedIngredients: null,
    lifestyleSatisfaction: null,
    routineGoals: null,
    skinConcernsMatchUser: null,
    skinConcernsMatchOverall: null,
  },
  brand_details: null,
  photoUri: null,
  front_photo: null,
  scan_saved: false,
  from_onboarding: false,
});

function explain(details: object, derived: ResultsValues['derived']): ResultsValues['scoreExplanations'] {
  const lifestyleLists = (userDetails.getState().lifestyleChoices ?? []).map(
    (choice) => `${choice}_ingredients`,
  );
  const reasons = pickFields(details, [...lifestyleLists, ...relevantFieldsForScoreExplanation]);
  return {
    ...populateScoreExplanation(reasons),
    routineGoals: derived.processedIngredients?.goalToIngredients,
  };
}

const unknownBrand = { cruelty_free: 'unknown', cruelty_free_certificates: [] } as const;

export const createProductDetailsStore = (set: Update, get: Read): DetailsSlice => ({
  setProductDetails(full) {
    const { product_details, brand_details, ...product } = full;
    const { cruelty_free, cruelty_free_certificates } = brand_details ?? unknownBrand;
    const merged = {
      ...product_details,
      ...product,
      cruelty_free,
      cruelty_free_certificates,
    } as MergedDetails;
    delete merged.product_reviews;
    set({
      productDetails: { ...merged, qualities: summarizeQualities(merged.ingredient_qualities) },
      analysis: product_details ?? {},
      brand_details: brand_details ?? null,
      scoreExplanations: explain(product_details ?? {}, get().derived),
    });
  },
});

export const createScanStore = (set: Update): ScanSlice => {
  const edit = (fields: Partial<ShownProduct>) =>
    set(({ product }) => ({ product: { ...product, ...fields } }));
  return {
    addProductImage: (link) =>
      set(({ product }) => ({ front_photo: link, product: { ...product, ...pictureFields(link) } })),
    editScanName: (name) => edit({ name }),
    editScanBrand: (brand) => edit({ brand }),
    saveThisScan: () => edit({ scan_saved: true }),
  };
};

const nothing: SheetSubject = [null, null];

export const createUiStore = (set: Update): SheetSlice => ({
  isBottomSheetTabbedOpen: false,
  isBottomSheetIngredientOpen: false,
  bottomSheetDimension: nothing,
  openBottomSheetDimension: (group, key) =>
    set({ bottomSheetDimension: [group, key], isBottomSheetTabbedOpen: true }),
  closeBottomSheet: () => set({ isBottomSheetTabbedOpen: false, bottomSheetDimension: nothing }),
  openBottomIngredientDialog: (group, key) =>
    set({ bottomSheetDimension: [group, key], isBottomSheetIngredientOpen: true }),
  closeBottomIngredientDialog: () =>
    set({ isBottomSheetIngredientOpen: false, bottomSheetDimension: nothing }),
});

/** The facts about the product that are known before the server has answered. */
export type InitialResults = Partial<Omit<ProcessedProduct, 'product'>> & {
  product?: ShownProduct;
  brand_details?: BrandDetails | null;
};

/** The store of one product screen, which is created and dropped with it. */
export const resultsStore = (initial?: InitialResults | null): ResultsStore =>
  createStore<ResultsState>()((set, get) => ({
    ...createProductDetailsStore(set, get),
    ...createScanStore(set),
    ...createUiStore(set),
    ...initialValues(),
    ...(initial as Partial<ResultsValues>),

    setGetFull(processed) {
      const { product_details: _details, ...product } = processed?.product ?? {};
      set({
        product,
        derived: processed?.derived ?? {},
        strapi_id: Number(processed?.strapi_id ?? 0),
        product_id: Number(processed?.product_id ?? 0),
        overallScore: processed?.overallScore,
      });
    },

    judgeAgain() {
      const { product, analysis, source, scoreExplanations } = get();
      const judged = processProduct({ product, source });
      if (!judged) return;
      const { derived, overallScore } = judged;
      set({
        derived,
        overallScore,
        scoreExplanations:
          judged.scoreExplanations ?? (analysis ? explain(analysis, derived) : scoreExplanations),
      });
    },

    isFaceCare() {
      const { product } = get();
      const { algorithmicGroup } = product;
      return (
        Boolean(userDetails.getState().skinType) &&
        !isUnscored(product) &&
        !labelDoubt(product) &&
        Boolean(algorithmicGroup) &&
        !notFaceCare.includes(algorithmicGroup!)
      );
    },
  }));
