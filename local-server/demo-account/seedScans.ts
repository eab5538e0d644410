import { analyseIngredients } from '../catalogue/analyseIngredients';
import { describeRegions, faceScanTexts } from '../content/actions/faceScanTexts';
import { readRow, type RecordData } from '../content/contentStore';
import { sql } from '../content/query/sql';
import type { AccountWriter } from './accountWriter';
import { scannedFinds, submittedFinds, type DemoFind } from './demoFinds';
import { addressOf, findPhoto, scanPhotos } from './demoPictures';
import { faceScans, type DemoFaceScan } from './faceScans';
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

/** One was taken into the catalogue, one was refused, and one is waiting. */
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
  const message = "We couldn't read the ingredient list. Please enter it again.";
  submitFind(submittedFinds.refused, { accepted: false, message });
  submitFind(submittedFinds.waiting, { accepted: null });
}

function scanFace(
  { store, owner, at, today }: AccountWriter,
  { daysAgo, rating, signs, concerns, stars }: DemoFaceScan,
) {
  const texts = faceScanTexts.en;
  const photos = scanPhotos(today, daysAgo, rating);
  at(photos.at(-1)!.time.add(1, 'minute'), () =>
    store.insert('user-face-scanners', owner, {
      input: photos.map(({ path }) => ({
        type: 'image_url',
        image_url: { url: addressOf(path), detail: 'high' },
      })),
      output: {
        overall: texts.overall,
        ...describeRegions(texts, signs),
        all_concerns: concerns,
        skin_type: ['oily', texts.skinType],
      },
      is_comparison: false,
      rating: stars,
    }),
  );
}
