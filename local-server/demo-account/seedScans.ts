import { analyseIngredients } from '../catalogue/analyseIngredients';
import { compareFaces, describeFace, inAllLanguages } from '../content/actions/faceScanActions';
import { faceScanTexts } from '../content/actions/faceScanTexts';
import { readRow, type RecordData } from '../content/contentStore';
import { sql } from '../content/query/sql';
import { refusals } from '../content/write/reviewSubmission';
import type { SkinSigns } from '../faces/judgeSkin';
import { dateOf, type AccountWriter } from './accountWriter';
import type { DemoDay } from './demoDays';
import { scannedFinds, submittedFinds, type DemoFind } from './demoFinds';
import { addressOf, findPhoto, journalPhotos, scanPhotos } from './demoPictures';
import { faceScans, progressScan, type DemoFaceScan } from './faceScans';
import type { ProductChoice } from './productChoice';

/** What the user photographed and compared: packs, the own face, and three sunscreens side by side. */
export function seedScans(
  account: AccountWriter,
  choose: ProductChoice,
  profile: RecordData,
  days: readonly DemoDay[],
) {
  for (const find of scannedFinds) scanProduct(account, find);
  submitProducts(account);
  for (const scan of faceScans) scanFace(account, profile, scan);
  compareWithDiary(account, profile, days);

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

/** Submits three products: one was taken into the catalogue, one was refused, and one is waiting. */
function submitProducts({ store, owner, at, day, today }: AccountWriter) {
  const submit = (daysAgo: number, product: RecordData, review: RecordData) => {
    const { name, brand, sub_group: category, consistency, ingredients, frontPhotoUrl } = product;
    const fields = { name, brand, category, consistency, ingredients, frontPhotoUrl };
    const isWaiting = review.accepted === null;
    at(day(daysAgo, 18), () =>
      store.insert(
        'submitted-products',
        owner,
        { ...fields, language: 'en', country: 'ES', ...review },
        isWaiting ? null : undefined,
      ),
    );
  };
  const submitFind = (find: DemoFind, review: RecordData) =>
    submit(find.daysAgo, { ...find, frontPhotoUrl: addressOf(findPhoto(today, find).path) }, review);

  const [sentIn] = store.rows('product-filters', sql(`WHERE t.data ->> 'from_user' = 1 LIMIT 1`));
  if (sentIn) {
    const product = readRow(sentIn);
    const ingredients = (product.ingredients_normalized as string[]).join(', ');
    const review = { accepted: true, product_id: sentIn.id, product_filter: sentIn.id };
    submit(80, { ...product, ingredients, frontPhotoUrl: product.image_main_link }, review);
  }
  const { en: message, ...others } = refusals.ingredients;
  const translations = Object.entries(others).map(([language, text]) => [language, { message: text }]);
  submitFind(submittedFinds.refused, {
    accepted: false,
    message,
    translations: Object.fromEntries(translations),
  });
  submitFind(submittedFinds.waiting, { accepted: null });
}

const whole = (signs: SkinSigns) => ({ signs, isWhole: true });

function scanFace(
  { store, owner, at, today }: AccountWriter,
  profile: RecordData,
  { daysAgo, rating, signs, stars }: DemoFaceScan,
) {
  const photos = scanPhotos(today, daysAgo, rating);
  at(photos.at(-1)!.time.add(1, 'minute'), () =>
    store.insert('user-face-scanners', owner, {
      input: photos.map(({ path }) => ({
        type: 'image_url',
        image_url: { url: addressOf(path), detail: 'high' },
      })),
      ...inAllLanguages((texts) => describeFace(whole(signs), profile, texts)),
      is_comparison: false,
      rating: stars,
    }),
  );
}

function compareWithDiary(
  { store, owner, at, today }: AccountWriter,
  profile: RecordData,
  days: readonly DemoDay[],
) {
  const day = days.find(({ daysAgo }) => daysAgo === progressScan.daysAgo);
  if (!day) return;
  const [first] = faceScans;
  const results = describeFace(whole(first.signs), profile, faceScanTexts.en);
  const { all_concerns = {} } = results;
  const photos = journalPhotos(day);
  at(photos.at(-1)!.time.add(2, 'minute'), () =>
    store.insert('user-face-scanners', owner, {
      input: {
        first_urls: scanPhotos(today, first.daysAgo, first.rating).map(({ path }) => addressOf(path)),
        first_datetime: dateOf(today.subtract(first.daysAgo, 'day')),
        second_urls: photos.map(({ path }) => addressOf(path)),
        second_datetime: day.date,
        first_scan_results: JSON.stringify(results),
        first_all_concerns: all_concerns,
        log_date: day.date,
        language: 'en',
      },
      ...inAllLanguages((texts) =>
        compareFaces(whole(first.signs), whole(progressScan.signs), all_concerns, texts),
      ),
      is_comparison: true,
      log_date: day.date,
    }),
  );
}
