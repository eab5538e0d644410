import { settings } from '@/platform/settings/settings';

import { sendRequest, statusOf } from '../httpClient';

interface Recognition {
  responses?: { fullTextAnnotation?: { text?: string }; error?: { message?: string } }[];
}

/** The timeout in milliseconds: a pack is read in three seconds, a page full of print on a busy server in thirty. */
const patience = 60_000;

/**
 * The print on a photo, given by its web address or as base64 data. Null when there is none or it can't be read;
 * failures are only logged, and without the address that was asked, because it holds the key.
 */
export async function callGoogleVisionAsync(imageUri: string): Promise<string | null> {
  if (!imageUri) {
    console.error('No image data provided to Google Vision API');
    return null;
  }
  const { url, key } = settings.textRecognition;
  const image = imageUri.startsWith('http') ? { source: { imageUri } } : { content: imageUri };
  try {
    const { data } = await sendRequest<Recognition>({
      method: 'POST',
      url: `${url}/v1/images:annotate?key=${encodeURIComponent(key)}`,
      timeout: patience,
      body: { requests: [{ image, features: [{ type: 'TEXT_DETECTION', maxResults: 1 }] }] },
    });
    const [answer] = data.responses ?? [];
    if (!answer?.fullTextAnnotation)
      console.warn('No text detected in the image', answer?.error?.message ?? '');
    return answer?.fullTextAnnotation?.text || null;
  } catch (error) {
    const status = statusOf(error);
    if (status) console.error(`Google Vision API error: ${status}`);
    else console.error('Error calling Google Vision API:', (error as Error).message);
    return null;
  }
}
