import { useEffect } from 'react';

import { userDetails } from '@/account/userDetails';
import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { formatEAN, makeSlug } from '@/language/texts';
import { appVersion } from '@/platform/device/appVersion';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { priceConverterToEuro } from '@/product-knowledge/shopping/prices';
import { takeOffMissing } from '@/product-scanning/missingProducts';
import { productSearchKey } from '@/product-scanning/searchProducts';
import {
  editSubmittedProduct,
  getSubmittedProducts,
  submitProduct,
  submitProductLink,
  type EanProductLink,
} from '@/server-access/endpoints/scans';
import { uploadPhoto } from '@/server-access/endpoints/uploads';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import type { AddedProduct } from './addedProduct';
import { dropDraft, isOnline } from './addProductDraft';
import { submittedProductsKey } from './queries';
import { words } from './words';

export type Sent = 'fullAdd' | 'dbLink';

const listeners = new Set<(key: string, sent: Sent) => void>();

function tellAll(key: string, sent: Sent) {
  dropDraft(key);
  takeOffMissing();
  listeners.forEach((tell) => tell(key, sent));
}

/** What the next scan and the next search find anew. */
const changedBy = (ean: string | null) => [
  submittedProductsKey,
  productSearchKey,
  ...(ean ? [['barcodeSearch', formatEAN(ean)]] : []),
];

interface Submission {
  /** Tells it from all others, on the device and on the server. */
  key: string;
  /** With its price in euro: before it arrives, the user may pick another currency. */
  product: AddedProduct;
}

function bodyOf({ key, product }: Submission) {
  const { user_strapi_id } = userDetails.getState();
  const frontPhotoUrl = isOnline(product.photoFront) ? product.photoFront : null;
  return {
    ...product,
    publishedAt: null,
    user_str: user_strapi_id ? String(user_strapi_id) : undefined,
    language: i18n.getState().language,
    extraInfo: { appVersion, key },
    ean: product.ean ? formatEAN(product.ean) : null,
    frontPhotoUrl,
    // With a photo that is still to come, the server has to wait for it.
    add_automatically: frontPhotoUrl !== null,
  };
}

/** Looks among the newest hundred, which is enough for one that was just sent. */
async function findSubmission(key: string): Promise<{ id: number }[]> {
  const { data } = (await getSubmittedProducts(1, 100, { id: 'desc' })).data;
  return data.filter(({ extraInfo }) => extraInfo?.key === key);
}

const submissions = createOutbox<Submission, { id: number }>({
  kind: 'submissions',
  async send(submission) {
    const id = submission.product.id ?? (await findSubmission(submission.key))[0]?.id;
    if (!id) return (await submitProduct(bodyOf(submission))).data.data;
    await editSubmittedProduct(id, bodyOf(submission));
    return { id };
  },
  findSent: ({ key }) => findSubmission(key),
});

interface SubmissionPhoto extends Pick<AddedProduct, 'name' | 'brand' | 'ean'> {
  key: string;
  /** One, when it isn't on the web already. */
  photos: string[];
}

/** The last step of a submission: its photo, and the word that the server can go on with it. */
const submissionPhotos = createOutbox<SubmissionPhoto, unknown>({
  kind: 'submissionPhotos',
  async send({ photos: [photo], name, brand }, submission) {
    const { id } = submission as { id: number };
    if (photo && (await pictureCopies.isThere(photo))) {
      await uploadPhoto(photo, {
        name: `submitted_front_${makeSlug(`${name} ${brand}`)}`,
        path: 'products',
        ref: 'api::submitted-product.submitted-product',
        refId: id,
        field: 'frontPhoto',
      });
    }
    await editSubmittedProduct(id, { add_automatically: true });
  },
  refetch: ({ ean }) => changedBy(ean),
  onSuccess: (_, { key }) => tellAll(key, 'fullAdd'),
});

/** Sends a new product in. It arrives once, however often this is asked and whatever happens on the way. */
export function sendProduct({ key, product: { priceInEuro, ...product } }: Submission): void {
  const { photoFront, name, brand, ean } = product;
  const price = (priceConverterToEuro(product.price) ?? priceInEuro) || null;
  submissions.keep({ key, product: { ...product, price } }, { key });
  const photos = photoFront && !isOnline(photoFront) ? [photoFront] : [];
  // The outbox tells the user when it fails.
  submissionPhotos
    .add({ key, photos, name, brand, ean }, { key, after: `submissions/${key}` })
    .catch(() => undefined);
}

interface BarcodeLink extends EanProductLink {
  key: string;
}

const barcodeLinks = createOutbox<BarcodeLink, unknown>({
  kind: 'barcodeLinks',
  send: (link) => submitProductLink(link),
  refetch: ({ ean }) => changedBy(ean),
  onSuccess(_, { key }) {
    showSuccess(t(words.linked));
    tellAll(key, 'dbLink');
  },
  // The user can still choose another product, or add a new one.
  onRefusal: () => showActionError(t(words.notLinked)),
});

/** Ties a barcode that the catalogue doesn't know to one of its products. */
export function sendLink(key: string, { ean, db_ean }: AddedProduct, product: CatalogueProduct): void {
  const { id, name, brand, consistency, super_group: main_group, image_list_link: image } = product;
  const user_id = userDetails.getState().user_strapi_id;
  barcodeLinks
    .add(
      {
        key,
        user_id,
        ean_id: db_ean,
        ean: ean!,
        name,
        brand,
        consistency,
        main_group,
        image,
        product_details: id,
      },
      { key },
    )
    .catch(() => undefined);
}

/** Calls back when the server has a submission or a link, however often it had to be sent. */
export function useWhenSent(key: string, then: (sent: Sent) => void): void {
  useEffect(() => {
    const listen = (sentKey: string, sent: Sent) => sentKey === key && then(sent);
    listeners.add(listen);
    return () => void listeners.delete(listen);
  }, [key, then]);
}

/** Takes back what could not be sent: nobody wants it any more. */
export function dropUnsent(key: string): void {
  for (const outbox of [submissionPhotos, submissions, barcodeLinks]) {
    if (outbox.get(key)?.isRefused) outbox.discard(key);
  }
}

/** On its way: neither there yet nor refused. */
export function useIsUnderway(key: string): boolean {
  const waiting = [...submissionPhotos.useAll(), ...barcodeLinks.useAll()];
  return waiting.some((entry) => entry.key === key && !entry.isRefused);
}
