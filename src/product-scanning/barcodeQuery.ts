import { skipToken, useQuery } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import type { EanLog } from '@/server-access/endpoints/usageLogs';
import { meilisearchClient } from '@/server-access/meilisearchClient';
import { sendEANLog } from '@/server-access/serverLogs';
import type { EanSearchHit } from '@/product-match/unpackBarcodeData';

/** The search result for a barcode; "nada" when the barcode is unknown. */
export type BarcodeResult = EanSearchHit | 'nada';

/** The screen that looks up a barcode, for the server's log. */
export type BarcodeMode = 'barcode' | 'addProduct' | 'onboarding' | 'compareProducts';

function statusOf(result: BarcodeResult): EanLog['status'] {
  if (result === 'nada') return 'missed';
  return result.product_details ? 'full' : 'partial';
}

async function lookUp(ean: string, mode: BarcodeMode): Promise<BarcodeResult> {
  const { hits } = await meilisearchClient.index<EanSearchHit>('ean').search(ean);
  // Only exact matches: the search tolerates typing errors, and a code with one other digit is another product.
  const result = hits.find((hit) => hit.ean === ean) ?? 'nada';
  const { user_strapi_id } = userDetails.getState();
  void sendEANLog({ ean, user_id: user_strapi_id ?? null, status: statusOf(result), mode });
  return result;
}

/** Looks up a barcode of 14 digits, and caches the result. */
export const useHandleBarcode = (ean: string | undefined, mode: BarcodeMode) =>
  useQuery({ queryKey: ['barcodeSearch', ean], queryFn: ean ? () => lookUp(ean, mode) : skipToken });
