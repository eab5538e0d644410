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
import { shownReason } from '@/server-access/shownReason';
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

/** The queries to refetch after a product or barcode was added to the catalogue. */
const changedBy = (ean: string | null) => [
  submittedProductsKey,
  productSearchKey,
  ...(ean ? [['barcodeSearch', formatEAN(ean)]] : []),
];

interface Submission {
  /** The submission's unique key, on the device and on the server. */
  key: string;
  /** The product with its price in euro, because the user may choose another currency before it is sent. */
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
    // The server must not review the submission before its photo is uploaded.
    add_automatically: frontPhotoUrl !== null,
  };
}

/** Finds a submission that was just sent, so the newest hundred are enough. */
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
  /** The photo to upload; empty when the photo is on the web already. */
  photos: string[];
}

/** The outbox for the last step of a submission: uploads its photo, and lets the server review it. */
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

/** Submits a new product (idempotent, also when the connection breaks off). */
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
  // Not kept after a refusal, because the user can still choose another product, or add a new one.
  onRefusal: (error) => showActionError(shownReason(error) ?? t(words.notLinked)),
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

/** Discards a submission or link that the server has refused, when the user gives it up. */
export function dropUnsent(key: string): void {
  for (const outbox of [submissionPhotos, submissions, barcodeLinks]) {
    if (outbox.get(key)?.isRefused) outbox.discard(key);
  }
}

/** Whether a submission or link is still being sent: neither received nor refused by the server. */
export function useIsUnderway(key: string): boolean {
  const waiting = [...submissionPhotos.useAll(), ...barcodeLinks.useAll()];
  return waiting.some((entry) => entry.key === key && !entry.isRefused);
}
