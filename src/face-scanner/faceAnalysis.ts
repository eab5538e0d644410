import { isRecord } from '@/server-access/isRecord';

/** What an analysis says of a face, read from an answer or a stored scan. */
export interface FaceAnalysis {
  /** Missing when the photos don't show the skin type. */
  skinType: string | undefined;
  /** Whether the skin type comes from the profile, because the photos don't show it. */
  isTypeFromProfile: boolean;
  /** How sure the analysis is of each concern, from 1 to 3; 0 when only the profile names it. */
  confidence: Readonly<Record<string, number>>;
  /** The skin concerns, the surest first. */
  concerns: readonly string[];
  /** Texts about the whole face and its parts, in the order in which they are shown. */
  texts: readonly (readonly [area: string, text: string])[];
}

/** How sure an analysis is of each concern, from 1 to 3; 0 for concerns that only the profile names. */
export const readConfidence = (concerns: unknown): Record<string, number> =>
  Object.fromEntries(
    Object.entries(isRecord(concerns) ? concerns : {}).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    ),
  );

/** The order of the texts: the summary, then down the face. Stored texts lose it: PostgreSQL sorts keys by length. */
const areas = ['overall', 'forehead', 'cheeks', 'eyes', 'nose', 'mouth'];
const placeOf = (area: string) => (areas.includes(area) ? areas.indexOf(area) : areas.length);

/** Parses an analysis. Undefined when it has failed, or isn't one. */
export function readAnalysis(output: unknown): FaceAnalysis | undefined {
  if (!isRecord(output)) return undefined;
  const confidence = readConfidence(output.all_concerns);
  // Either the skin type's key and a text about it, as the server answers, or the key alone.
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

/** The addresses of a scan's photos, read from its stored request. */
export function photosOf(input: unknown): string[] {
  return (Array.isArray(input) ? input : []).flatMap((item: unknown) => {
    const photo = isRecord(item) && isRecord(item.image_url) ? item.image_url.url : undefined;
    return typeof photo === 'string' && photo !== '' ? [photo] : [];
  });
}

/** The first photo of each of the two days of a comparison, read from its stored request. */
export function comparedPhotosOf(input: unknown): (string | undefined)[] {
  const { first_urls, second_urls } = isRecord(input) ? input : {};
  return [first_urls, second_urls].map((urls) => {
    const photo: unknown = Array.isArray(urls) ? urls[0] : undefined;
    return typeof photo === 'string' ? photo : undefined;
  });
}
