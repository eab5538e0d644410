import { isRecord } from '@/server-access/isRecord';

/** What an analysis says of a face, read from an answer or a stored scan. */
export interface FaceAnalysis {
  /** Missing when the photos couldn't tell. */
  skinType: string | undefined;
  /** The skin type is the profile's, and the photos don't tell it. */
  isTypeFromProfile: boolean;
  /** How sure the analysis is of each concern, 1 to 3; 0 where the photos don't tell. */
  confidence: Readonly<Record<string, number>>;
  /** The surest first. */
  concerns: readonly string[];
  /** What is said of the whole face and of its parts, in the order in which it is shown. */
  texts: readonly (readonly [area: string, text: string])[];
}

/** The concerns in an answer or in the request of a comparison; those with 0 are known from the profile alone. */
export const readConfidence = (concerns: unknown): Record<string, number> =>
  Object.fromEntries(
    Object.entries(isRecord(concerns) ? concerns : {}).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    ),
  );

/** From the summary down the face. PostgreSQL gives the names in a record back by their length. */
const areas = ['overall', 'forehead', 'cheeks', 'eyes', 'nose', 'mouth'];
const placeOf = (area: string) => (areas.includes(area) ? areas.indexOf(area) : areas.length);

/** Undefined for an analysis that failed, and for what is no analysis at all. */
export function readAnalysis(output: unknown): FaceAnalysis | undefined {
  if (!isRecord(output)) return undefined;
  const confidence = readConfidence(output.all_concerns);
  // A fresh answer holds the key with a text about it, the app's store the key alone.
  const skinType: unknown = Array.isArray(output.skin_type) ? output.skin_type[0] : output.skin_type;
  return {
    skinType: typeof skinType === 'string' && skinType !== 'missing' ? skinType : undefined,
    isTypeFromProfile: output.skin_type_confidence === 0,
    confidence,
    concerns: Object.keys(confidence).sort((one, other) => confidence[other]! - confidence[one]!),
    texts: Object.entries(output)
      .filter(
        (entry): entry is [string, string] =>
          entry[0] !== 'skin_type' && typeof entry[1] === 'string' && entry[1] !== '',
      )
      .sort(([one], [other]) => placeOf(one) - placeOf(other)),
  };
}

/** The addresses of the photos that an analysis was given, as the store and stored scans keep them. */
export function photosOf(input: unknown): string[] {
  return (Array.isArray(input) ? input : []).flatMap((item: unknown) => {
    const photo = isRecord(item) && isRecord(item.image_url) ? item.image_url.url : undefined;
    return typeof photo === 'string' && photo !== '' ? [photo] : [];
  });
}

/** Of a comparison: the first photo of each of its two days. */
export function comparedPhotosOf(input: unknown): (string | undefined)[] {
  const { first_urls, second_urls } = isRecord(input) ? input : {};
  return [first_urls, second_urls].map((urls) => {
    const photo: unknown = Array.isArray(urls) ? urls[0] : undefined;
    return typeof photo === 'string' ? photo : undefined;
  });
}
