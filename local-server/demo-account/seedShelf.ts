import { dayOf } from '@/platform/clock/calendarDays';
import { storedDate } from '@/saved-products/expiry';

import { dateOf, type AccountWriter } from './accountWriter';
import { demoRoutine } from './demoRoutine';
import type { ProductChoice } from './productChoice';

interface Owned {
  sub_group: string;
  with?: string;
  /** Days since the product was opened; missing while it is still closed. */
  opened?: number;
  /** Months that the product keeps once it is opened. */
  pao: number;
  note?: string;
  rating?: number;
}

const months = 30;

/** What stands in the bathroom besides the routine. */
const others: readonly Owned[] = [
  { sub_group: 'lip care', opened: 120, pao: 12 },
  { sub_group: 'deodorant', opened: 25, pao: 12, rating: 4 },
  { sub_group: 'shampoo', opened: 50, pao: 12 },
  {
    sub_group: 'body milk and lotion',
    opened: 12 * months - 10,
    pao: 12,
    note: 'Use it up before it turns.',
  },
  { sub_group: 'eye cream', pao: 6, note: 'A present. After the summer.' },
];

const openedRoutine: Readonly<Record<string, number>> = {
  'gel cleanser': 44,
  'peeling exfoliator': 91,
  serum: 30,
  'clay and mud mask': 91,
  'moisturizing gel': 38,
  'sun protection': 21,
};

/** Saved products with the lists they are on, and what their owner noted about them. */
export function seedShelf(account: AccountWriter, choose: ProductChoice) {
  const { create, at, day, today } = account;
  const createList = (listName: string, emoji?: string) =>
    at(day(90), () => create('user-saved-lists', { listName, emoji }));
  const [bookmarked, shelf, reviewed] = ['bookmarked', 'shelf', 'reviewed'].map((name) => createList(name));
  const trip = createList('summer trip', '🏝');
  const regrets = createList('not for me', '🙅');

  const routine = demoRoutine(dayOf(dateOf(today))).map((step) => ({
    ...step,
    opened: openedRoutine[step.sub_group],
    pao: 6,
  }));
  const owned: readonly Owned[] = [...routine, ...others];
  for (const { sub_group, with: ingredients, opened, pao, note, rating } of owned) {
    const [product, another] = choose(sub_group, ingredients);
    if (!product) continue;
    const opening = opened === undefined ? null : day(opened);
    at(day(opened ?? 15, 18), () =>
      create('user-saved-products', {
        product_details: product,
        saved_lists: [shelf],
        in_use: opening !== null,
        opening: opening && storedDate(dateOf(opening)),
        expiration: storedDate(dateOf(opening?.add(pao, 'month') ?? day(-540))),
        pao,
        personal_note: note,
        personal_rating: rating,
      }),
    );
    at(day(opened ?? 15, 17), () => create('log-product-searches', { product, searchTerm: sub_group }));
    if (another && !others.some((one) => one.sub_group === sub_group)) {
      at(day(20, 20), () =>
        create('user-saved-products', { product_details: another, saved_lists: [bookmarked] }),
      );
    }
  }

  for (const sub_group of ['sun protection', 'aftersun', 'lip care', 'micellar water']) {
    const product = choose(sub_group).at(-1);
    if (product) {
      at(day(9, 20), () => create('user-saved-products', { product_details: product, saved_lists: [trip] }));
    }
  }
  const tooRich = choose('night cream').at(-1);
  if (tooRich) {
    at(day(100, 20), () =>
      create('user-saved-products', {
        product_details: tooRich,
        saved_lists: [regrets],
        in_use: false,
        personal_note: 'Too rich for me: new spots after a week.',
        personal_rating: 2,
      }),
    );
  }

  const serums = choose('serum').slice(0, 2);
  if (serums.length > 0) {
    at(day(70, 11), () =>
      create('log-store-modes', {
        session: 'Pharmacy on Saturday',
        log_date: dateOf(day(70)),
        products: serums,
      }),
    );
  }
  seedReviews(account, choose, reviewed!);
}

const reviews = [
  {
    sub_group: 'gel cleanser',
    daysAgo: 60,
    answers: { overall: 4.5, valueForMoney: 4, buyAgain: 4, improvedSkin: 3, feelingSkin: 6 },
  },
  {
    sub_group: 'moisturizing gel',
    daysAgo: 24,
    answers: { overall: 4, valueForMoney: 3, buyAgain: 3, improvedSkin: 3, feelingSkin: 2, shine: 0 },
  },
];

function seedReviews({ create, at, day }: AccountWriter, choose: ProductChoice, reviewed: number) {
  for (const { sub_group, daysAgo, answers } of reviews) {
    const [product] = choose(sub_group);
    if (!product) continue;
    at(day(daysAgo, 19), () => {
      const review_id = create('product-reviews', {
        ...answers,
        product,
        whenPurchase: 0,
        productCategory: sub_group === 'gel cleanser' ? 'cleanser' : 'moisturizer',
        userSkinType: 'oily',
        userCountry: 'ES',
      });
      create('user-saved-products', {
        product_details: product,
        saved_lists: [reviewed],
        review_id,
        didReview: true,
      });
    });
  }
}
