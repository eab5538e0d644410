import { isDeepStrictEqual } from 'node:util';

import { lookAtFace, mayBeSamePerson, type NoFace, type SeenFace } from '../../faces/lookAtFace';
import type { SkinSigns } from '../../faces/judgeSkin';
import { HttpError } from '../../frame/service';
import { PhotoError } from '../../photos/openPhoto';
import type { PhotoReader } from '../../photos/photoReader';
import { readRow, type ContentStore, type RecordData } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { dataOf, listOf, recordOf } from '../query/given';
import { inLanguage } from '../query/readRecords';
import { sql } from '../query/sql';
import type { Actions } from './action';
import { describeChanges, describeFindings, describeRegions, faceScanTexts } from './faceScanTexts';

/** The most photos of a scan: one for each region of the face that the app asks for. */
const mostPhotos = 6;

/** Scans and comparisons are stored with request and answer: "error" and the reason when photos can't be judged. */
export const faceScanActions: Actions = {
  'POST user-face-scanners/scan': async ({ store, viewer, body, photoAt }) => {
    const { content, language } = recordOf(dataOf(body));
    const face = await findFace(
      listOf(content).map((item) => recordOf(recordOf(item).image_url).url),
      photoAt,
    );
    const answer =
      typeof face === 'string'
        ? { output: 'error', reason: face }
        : inAllLanguages((texts) => describeFace(face, profileOf(store, viewer), texts));
    const scan = store.insert('user-face-scanners', viewer, {
      input: content,
      ...answer,
      is_comparison: false,
    });
    return { ...readIn(answer, language), entry_id: scan.id };
  },

  'POST user-face-scanners/compare': async ({ store, viewer, body, photoAt }) => {
    const request = recordOf(dataOf(body));
    const first_all_concerns = concernsIn(request.first_scan_results);
    const before = await findFace(listOf(request.first_urls), photoAt, true);
    const now =
      typeof before === 'string' ? before : await findFace(listOf(request.second_urls), photoAt, true);
    const answer =
      typeof before === 'string' || typeof now === 'string'
        ? { output: 'error', reason: typeof before === 'string' ? before : now }
        : inAllLanguages((texts) => compareFaces(before, now, first_all_concerns, texts));
    // Checked again after the analysis: two phones may have asked at once, and a day has one comparison.
    const earlier = findComparison(store, viewer, request);
    if (earlier) return readIn(earlier, request.language);
    store.insert('user-face-scanners', viewer, {
      input: { ...request, first_all_concerns },
      ...answer,
      is_comparison: true,
      log_date: request.log_date,
    });
    return readIn(answer, request.language);
  },
};

/** An earlier comparison of the same photos on the same day that didn't end in an error. */
const findComparison = (store: ContentStore, viewer: Viewer, { log_date, ...request }: RecordData) =>
  store
    .rows(
      'user-face-scanners',
      sql(`WHERE t.owner = ? AND t.data ->> 'log_date' = ?`, viewer, String(log_date)),
    )
    .map(readRow)
    .find(({ input, output }) => {
      const { first_urls, second_urls } = recordOf(input);
      const isSame = isDeepStrictEqual([first_urls, second_urls], [request.first_urls, request.second_urls]);
      return isSame && output !== 'error';
    });

type Concerns = Readonly<Record<string, number>>;
type Texts = (typeof faceScanTexts)['en'];

export function describeFace(
  { signs, isWhole }: Pick<SeenFace, 'signs' | 'isWhole'>,
  profile: RecordData,
  texts: Texts,
) {
  const { skinType } = profile;
  const guess = skinType ? undefined : guessSkinType(signs);
  const origin = texts.skinType[guess ? 'guess' : 'profile'];
  const hasSeen = signs.seen.length > 0;
  // Without a skin type in the answer, the profile stays as it is.
  const hasType = Boolean(skinType ?? guess);
  const all_concerns = withRedness(concernsOf(profile), signs);
  // Concerns are left out of the answer when none is known: an empty record would say that the skin is clear.
  const hasConcerns = listOf(profile.skinConcerns).length > 0 || Object.keys(all_concerns).length > 0;
  const hasOthers = Object.values(all_concerns).includes(0);
  const overall = [
    // The findings first: lists of scans show the beginning.
    hasSeen && describeFindings(texts, signs),
    texts.overall[isWhole && hasSeen ? 'face' : 'part'],
    hasOthers && texts.otherConcerns,
    hasType && origin,
  ];
  return {
    overall: overall.filter(Boolean).join(' '),
    ...describeRegions(texts, signs),
    ...(hasConcerns ? { all_concerns } : {}),
    ...(hasType ? { skin_type: [skinType ?? guess, origin] } : {}),
    // A confidence of 0: the skin type comes from the profile, not from a photo.
    ...(skinType ? { skin_type_confidence: 0 } : {}),
  };
}

export function compareFaces(before: SeenFace, now: SeenFace, concerns: Concerns, texts: Texts) {
  const { overall_change, regions } = describeChanges(texts, before.signs, now.signs);
  const { light, strangers } = texts.disclaimer;
  const disclaimer = [!mayBeSamePerson(before, now) && strangers, texts.overall.face, light];
  return {
    overall_change,
    disclaimer: disclaimer.filter(Boolean).join(' '),
    ...regions,
    all_concerns: withRedness(concerns, now.signs),
  };
}

/** The first photo with a whole face tells most. When there is none, the one counts on which most can be judged. */
async function findFace(
  addresses: readonly unknown[],
  photoAt: PhotoReader,
  isCompared = false,
): Promise<SeenFace | NoFace> {
  if (addresses.length === 0 || addresses.some((address) => !/^https?:/.test(String(address)))) {
    throw new HttpError(400, 'Every photo must have a web address');
  }
  if (addresses.length > mostPhotos) {
    throw new HttpError(400, `A face has ${mostPhotos} photos at most, not ${addresses.length}`);
  }
  let part: SeenFace | undefined;
  for (const address of addresses) {
    const photo = await photoAt(String(address));
    const face = photo && (await lookAtFace(photo, { isCompared }).catch(withoutPhoto));
    if (face === 'several_faces') return face;
    if (!face || face === 'no_face') continue;
    const seen = face.signs.seen.length;
    // The detector takes a nose and a mouth for a face, but then no region can be judged.
    if (face.isWhole && seen > 0) return face;
    if (!part || seen > part.signs.seen.length) part = face;
  }
  return part ?? 'no_face';
}

function withoutPhoto(error: unknown): undefined {
  if (!(error instanceof PhotoError)) throw error;
}

/** The concerns of the profile, with a confidence of 0: no photo has shown them. */
const concernsOf = ({ skinConcerns }: RecordData): Concerns =>
  Object.fromEntries(listOf(skinConcerns).map((concern) => [String(concern), 0]));

/** Redness alone can be seen in a photo, and is gone when the cheeks show none. All else stays as it was known. */
function withRedness(concerns: Concerns, { seen, red }: SkinSigns): Concerns {
  if (red.length > 0) return { ...concerns, concern_redness: red.length > 1 ? 3 : 2 };
  if (!seen.includes('cheeks')) return concerns;
  return Object.fromEntries(Object.entries(concerns).filter(([concern]) => concern !== 'concern_redness'));
}

/** Oily skin shines all over, combination skin in the middle of the face. Skin that doesn't shine may be any other. */
function guessSkinType({ seen, shining }: SkinSigns): string | undefined {
  if (!seen.includes('cheeks') || !seen.includes('forehead')) return undefined;
  if (shining.length === 0) return undefined;
  return shining.includes('cheeks') && shining.length > 1 ? 'oily' : 'combination';
}

function concernsIn(scanResults: unknown): Concerns {
  try {
    const concerns = recordOf(recordOf(JSON.parse(String(scanResults))).all_concerns);
    return Object.fromEntries(
      Object.entries(concerns).filter((entry): entry is [string, number] => typeof entry[1] === 'number'),
    );
  } catch {
    return {};
  }
}

function profileOf(store: ContentStore, viewer: Viewer): RecordData {
  const profile = store.findOwn('user-datas', viewer);
  return profile ? readRow(profile) : {};
}

/** Scans are stored in all languages, because the user may switch the language later. */
export function inAllLanguages(outputIn: (texts: Texts) => object): RecordData {
  const { en, ...others } = faceScanTexts;
  const translations = Object.entries(others).map(([language, texts]) => [
    language,
    { output: outputIn(texts) },
  ]);
  return { output: outputIn(en), translations: Object.fromEntries(translations) };
}

function readIn(record: RecordData, language: unknown): RecordData {
  const { output, reason } = inLanguage(record, String(language));
  return { output, reason };
}
