import type { ProductReview } from '@/server-access/endpoints/reviews';
import type { SavedItem, SavedList, SavedProduct } from '@/server-access/endpoints/savedProducts';
import { pickFields } from '@/product-knowledge/pickFields';
import { pickFieldsForMock } from '@/product-knowledge/productFields';

import type { ProductUpdate } from './productWrites';

interface MockInput {
  type: string;
  /** What is saved: a catalogue product, or a scan in the form of one. */
  item_details?: SavedItem | null;
  currentList?: SavedList | null;
  id?: number;
  savedLists?: SavedList[];
  /** The lists that a saved product was on until now. */
  before?: readonly SavedList[];
  review_id?: number | null;
  isScan?: boolean;
}

const updates = ['updateProduct', 'updateProductWithDefaultList', 'updateProductFromReview'] as const;

/** Builds the optimistic records that the cache holds until the server has answered. */
export function generateMockData(
  input: MockInput & { type: 'savedProducts'; item_details: SavedItem },
): SavedProduct;
export function generateMockData(
  input: MockInput & {
    type: (typeof updates)[number];
    id: number;
    before: readonly SavedList[];
    savedLists: SavedList[];
  },
): ProductUpdate & { mock: object };
export function generateMockData(input: MockInput & { type: 'productDetails'; item_details: SavedItem }): {
  product_details: Partial<SavedItem>;
};
export function generateMockData(input: MockInput & { type: 'newReview' }): ProductReview;
export function generateMockData(input: MockInput): unknown {
  const { type, item_details: item, id, before = [], savedLists: lists, review_id = null } = input;
  if (type === 'savedProducts' && item) return newSavedProduct(input, item);
  if (type === 'productDetails' && item) return { product_details: pickFields(item, pickFieldsForMock) };
  if (updates.some((update) => update === type) && id !== undefined && lists) {
    const review = type === 'updateProductFromReview' ? { didReview: true, review_id } : {};
    return {
      data: {
        saved_lists: { connect: missingIn(before, lists), disconnect: missingIn(lists, before) },
        ...review,
      },
      mock: { saved_lists: lists, ...review },
      product_id: id,
    };
  }
  return emptyReview();
}

/** The lists that aren't among the known ones, by their names, which are unique. */
const missingIn = (known: readonly SavedList[], lists: readonly SavedList[]) =>
  lists.filter(({ listName }) => !known.some((list) => list.listName === listName)).map(({ id }) => id);

function newSavedProduct(
  { id = -1, savedLists, currentList, review_id = null, isScan = false }: MockInput,
  item: SavedItem,
): SavedProduct {
  const now = new Date().toISOString();
  return {
    id,
    createdAt: now,
    updatedAt: now,
    expiration: null,
    in_use: null,
    opening: null,
    pao: null,
    reminder: null,
    reminderId: null,
    personal_note: null,
    personal_rating: null,
    usage: null,
    used_before: null,
    review_id,
    didReview: Boolean(review_id),
    product_details: item,
    product_id: item.id,
    isScan,
    scanSaved: isScan,
    saved_lists: savedLists ?? (currentList ? [currentList] : null),
  };
}

function emptyReview(): ProductReview {
  const now = new Date().toISOString();
  return {
    id: -1,
    createdAt: now,
    updatedAt: now,
    productCategory: 'moisturizer',
    productCategoryMistake: false,
    userSkinType: 'oily',
    absorption: null,
    buyAgain: null,
    cleanserDetails: null,
    cleanserDetailsMakeup1: null,
    cleanserDetailsMakeup2: null,
    didStop: null,
    whyStop: null,
    feelingSkin: null,
    improvedSkin: null,
    moisturizingEffect: null,
    productFinish: null,
    shine: null,
    sunscreenInfo1: null,
    sunscreenInfo2: null,
    sunscreenInfo3: null,
    texture: null,
    texturePhoto: null,
    underMakeup: null,
    valueForMoney: null,
    whenPurchase: null,
    overall: null,
  };
}
