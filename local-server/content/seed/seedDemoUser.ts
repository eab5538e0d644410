import { walkthroughTours } from '@/app-shell/user/walkthroughTours';
import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skinDimensions';

import type { ServerContext } from '../../frame/service';
import { getShape } from '../collections/shape';
import type { ContentStore, RecordData } from '../contentStore';
import { sql } from '../query/sql';
import { createAccount } from '../session/accounts';
import { createRecord, updateRecord } from '../write/writeRecords';
import { demoThreads, oldTrackerLogs } from './demoHistory';

const skinConcerns = ['concern_mild_acne', 'concern_blackheads', 'concern_pores'];

const profile = {
  name: 'Mateo',
  gender: 'male',
  user_group: 'optimizer',
  dob: '1996-04-12',
  language: 'en',
  skinType: 'oily',
  skinConcerns,
  ...recalculateDimensionOnConcernChange(skinConcerns),
  skinTone: '3',
  melaninLevel: '3',
  melaninLevelFitzpatrick: 3,
  lifestyleChoices: ['tag_vegan', 'tag_environmental'],
  blacklisted: ['Alcohol Denat.'],
  whitelisted: ['Niacinamide'],
  city: 'Valencia',
  country: 'Spain',
  isoCountryCode: 'ES',
  initial_shelf_size: 6,
  preliminaryQuestionsAnswered: true,
};

/** Morning and evening steps, by the kind of product that fills them. */
const routine = [
  {
    sub_group: 'gel cleanser',
    step: 'cleansing',
    sub_step: 'cleanser',
    evaluation_step: 'cleanser',
    am: true,
    pm: true,
  },
  { sub_group: 'serum', step: 'treatment', sub_step: 'serum', evaluation_step: 'serum', am: false, pm: true },
  {
    sub_group: 'day cream',
    step: 'moisturizing',
    sub_step: 'moisturizer',
    evaluation_step: 'moisturizer',
    am: true,
    pm: true,
  },
  {
    sub_group: 'sun protection',
    step: 'protection',
    sub_step: 'sunscreen',
    evaluation_step: 'moisturizer',
    am: true,
    pm: false,
  },
];

/** A ready account that has used the app for a while. Its cloud account comes with the server too. */
export function seedDemoUser(store: ContentStore, context: ServerContext) {
  store.once('demo user', '1', () => {
    const cloudUser = { uid: 'demo-user', email: 'demo@velora.example' };
    const { id } = createAccount(store, cloudUser, { language: 'en' });
    const create = (collection: string, data: RecordData) =>
      createRecord(store, getShape(collection), data, id).id;
    const day = (daysAgo: number) => new Date(context.now() - daysAgo * 86_400_000).toISOString();

    const seen = Object.fromEntries(Object.keys(walkthroughTours).map((tour) => [tour, day(30)]));
    create('log-onboardings', {
      onboardingFinished: true,
      onboarding_progress: { ...seen, may_25: day(30) },
    });

    const [bookmarked, shelf, reviewed] = ['bookmarked', 'shelf', 'reviewed'].map((listName) =>
      create('user-saved-lists', { listName }),
    );
    create('user-saved-lists', { listName: 'summer trip', emoji: '🏝' });

    const current_routine_id = create('user-routines', {
      routineName: 'My clear skin routine',
      creation_date: day(30).slice(0, 10),
      isDefault: true,
    });
    for (const { sub_group, ...schedule } of routine) {
      const [product, another] = bestProducts(store, sub_group);
      if (!product) continue;
      create('user-routines-products', {
        routine: current_routine_id,
        product,
        is_scan: false,
        schedule: { ...schedule, freq: 'daily', offset: 0, isRotationProduct: false },
      });
      create('user-saved-products', {
        product_details: product,
        saved_lists: [shelf],
        in_use: true,
        opening: day(40),
        pao: 6,
        expiration: day(-140),
      });
      create('log-product-searches', { product, searchTerm: sub_group });
      if (another) create('user-saved-products', { product_details: another, saved_lists: [bookmarked] });
    }

    const serums = bestProducts(store, 'serum');
    if (serums.length > 0) {
      create('log-store-modes', {
        session: 'Pharmacy on Saturday',
        log_date: day(70).slice(0, 10),
        products: serums,
      });
    }
    const [cleanser] = bestProducts(store, 'gel cleanser');
    if (cleanser) {
      const review = {
        overall: 4.5,
        whenPurchase: 0,
        valueForMoney: 4,
        buyAgain: 4,
        improvedSkin: 3,
        feelingSkin: 6,
      };
      const review_id = create('product-reviews', {
        ...review,
        product: cleanser,
        productCategory: 'cleanser',
        userSkinType: 'oily',
        userCountry: 'ES',
      });
      create('user-saved-products', {
        product_details: cleanser,
        saved_lists: [reviewed],
        review_id,
        didReview: true,
      });
    }

    for (const [collection, records] of Object.entries(oldTrackerLogs(day))) {
      for (const record of records) create(collection, record);
    }
    for (const thread of demoThreads(day)) store.insert('message-users', id, thread);

    const profileId = store.findOwn('user-datas', id)!.id;
    updateRecord(store, getShape('user-datas'), profileId, { ...profile, current_routine_id }, id);
  });
}

/** The two that suit the demo user's skin best, among those that many people know. */
function bestProducts(store: ContentStore, sub_group: string): number[] {
  const score = ['oily', ...skinConcerns].map((name) => `coalesce(t.data ->> '${name}', 0)`).join(' + ');
  const rows = store.rows(
    'product-filters',
    sql(
      `WHERE t.data ->> 'sub_group' = ? AND t.data ->> 'number_of_reviews' >= 10 ORDER BY ${score} DESC, t.id LIMIT 2`,
      sub_group,
    ),
  );
  return rows.map((row) => row.id);
}
