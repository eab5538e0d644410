import { analyseIngredients } from '../catalogue/analyseIngredients';
import { readRow } from '../content/contentStore';
import { sql } from '../content/query/sql';
import type { AccountWriter } from './accountWriter';
import { scannedFinds, submittedFinds, type DemoFind } from './demoFinds';
import { addressOf, findPhoto, scanPhotos } from './demoPictures';
import { faceScans } from './faceScans';
import type { ProductChoice } from './productChoice';

/** What the user photographed and compared: packs, the own face, and three sunscreens side by side. */
export function seedScans(account: AccountWriter, choose: ProductChoice) {
  for (const find of scannedFinds) scanProduct(account, find);
  submitProducts(account);
  for (const scan of faceScans) scanFace(account, scan);

  const { create, at, day } = account;
  const products = choose('sun protection').slice(0, 3);
  if (products.length > 1) {
    at(day(23, 20), () =>
      create('compare-products', {
        listName: 'Which sunscreen for work?',
        slug: 'which-sunscreen-for-work',
        skinType: 'oily',
        language: 'en',
        country: 'ES',
        products,
        product_scans: [],
        deleted: false,
      }),
    );
  }
}

function scanProduct({ store, owner, at, day, today }: AccountWriter, find: DemoFind) {
  const { name, brand, ingredients, sub_group, consistency, daysAgo } = find;
  const time = day(daysAgo, 19);
  const product_DB = { ...analyseIngredients(ingredients, sub_group, consistency), name, brand };
  at(time, () =>
    store.insert('product-scans', owner, {
      output: { product_DB, filter_DB: {} },
      name,
      brand,
      front_photo: addressOf(findPhoto(today, find).path),
      log_date: time.toISOString(),
    }),
  );
}

function submitProducts({ store, owner, at, day, today }: AccountWriter) {
  const submit = (
    { name, brand, sub_group, consistency, ingredients, daysAgo }: Omit<DemoFind, 'id'>,
    frontPhotoUrl: string,
    review: object,
    isReviewed = true,
  ) => {
    const submission = {
      name,
      brand,
      category: sub_group,
      consistency,
      ingredients,
      language: 'en',
      country: 'ES',
      frontPhotoUrl,
      ...review,
    };
    at(day(daysAgo, 18), () =>
      store.insert('submitted-products', owner, submission, isReviewed ? undefined : null),
    );
  };

  const [sentIn] = store.rows('product-filters', sql(`WHERE t.data ->> 'from_user' = 1 LIMIT 1`));
  if (sentIn) {
    const { name, brand, sub_group, consistency, ingredients_normalized, image_main_link } = readRow(
      sentIn,
    ) as Record<string, string> & { ingredients_normalized: string[] };
    const find = { name, brand, sub_group, consistency, ingredients: ingredients_normalized.join(', ') };
    const review = { accepted: true, product_id: sentIn.id, product_filter: sentIn.id };
    submit({ ...find, daysAgo: 80 } as Omit<DemoFind, 'id'>, image_main_link!, review);
  }
  const photoOf = (find: DemoFind) => addressOf(findPhoto(today, find).path);
  const { refused, waiting } = submittedFinds;
  const message = "We couldn't read the ingredient list. Please enter it again.";
  submit(refused, photoOf(refused), { accepted: false, message });
  submit(waiting, photoOf(waiting), { accepted: null }, false);
}

function scanFace(
  { store, owner, at, today }: AccountWriter,
  { daysAgo, rating, stars, texts, concerns }: (typeof faceScans)[number],
) {
  const photos = scanPhotos(today, daysAgo, rating);
  at(photos.at(-1)!.time.add(1, 'minute'), () =>
    store.insert('user-face-scanners', owner, {
      input: photos.map(({ path }) => ({
        type: 'image_url',
        image_url: { url: addressOf(path), detail: 'high' },
      })),
      output: {
        ...texts,
        all_concerns: concerns,
        skin_type: ['oily', 'This is the skin type in your profile.'],
      },
      is_comparison: false,
      rating: stars,
    }),
  );
}
