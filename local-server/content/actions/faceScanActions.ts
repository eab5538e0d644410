import { lookAtFace } from '../../faces/lookAtFace';
import type { SkinSigns } from '../../faces/judgeSkin';
import { HttpError } from '../../frame/service';
import { PhotoError } from '../../photos/openPhoto';
import type { PhotoReader } from '../../photos/photoReader';
import { readRow, type ContentStore, type RecordData } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { dataOf, listOf, recordOf } from '../query/given';
import type { Actions } from './action';
import { describeRegions, faceScanTexts } from './faceScanTexts';

/** One for each region of the face that the app asks for. */
const mostPhotos = 6;

/** Both keep what they were asked and what they answered: "error" when no photo shows a face. */
export const faceScanActions: Actions = {
  'POST user-face-scanners/scan': async ({ store, viewer, body, photoAt }) => {
    const { content, language } = recordOf(dataOf(body));
    const signs = await findFace(
      listOf(content).map((item) => recordOf(recordOf(item).image_url).url),
      photoAt,
    );
    const texts = textsIn(language);
    const profile = profileOf(store, viewer);
    const output = signs
      ? {
          overall: texts.overall,
          ...describeRegions(texts, signs),
          all_concerns: concernsOf(profile, signs),
          // Without a skin type in the answer, the profile stays as it is.
          ...(profile.skinType ? { skin_type: [profile.skinType, texts.skinType] } : {}),
        }
      : 'error';
    const scan = store.insert('user-face-scanners', viewer, { input: content, output, is_comparison: false });
    return { output, entry_id: scan.id };
  },

  'POST user-face-scanners/compare': async ({ store, viewer, body, photoAt }) => {
    const request = recordOf(dataOf(body));
    const texts = textsIn(request.language);
    const before = await findFace(listOf(request.first_urls), photoAt);
    const now = before && (await findFace(listOf(request.second_urls), photoAt));
    const output = now
      ? {
          overall_change: changesBetween(before, now)
            .map((change) => texts.changes[change])
            .join(' '),
          disclaimer: texts.disclaimer,
          ...describeRegions(texts, now),
          all_concerns: concernsOf(profileOf(store, viewer), now),
        }
      : 'error';
    const first_all_concerns = concernsIn(request.first_scan_results);
    store.insert('user-face-scanners', viewer, {
      input: { ...request, first_all_concerns },
      output,
      is_comparison: true,
      log_date: request.log_date,
    });
    return { output };
  },
};

/** What the first photo with a face in it shows; undefined when there is none. */
async function findFace(addresses: readonly unknown[], photoAt: PhotoReader): Promise<SkinSigns | undefined> {
  if (addresses.length === 0 || addresses.some((address) => !/^https?:/.test(String(address)))) {
    throw new HttpError(400, 'Every photo must have a web address');
  }
  if (addresses.length > mostPhotos) {
    throw new HttpError(400, `A face has ${mostPhotos} photos at most, not ${addresses.length}`);
  }
  for (const address of addresses) {
    const photo = await photoAt(String(address));
    const signs = photo && (await lookAtFace(photo).catch(withoutPhoto));
    if (signs) return signs;
  }
  return undefined;
}

function withoutPhoto(error: unknown): undefined {
  if (!(error instanceof PhotoError)) throw error;
}

/**
 * The concerns of the profile, the first ones as the clearest: 3 is sure, 1 is a guess. Redness alone can be seen, and
 * a photo that shows none doesn't take it away.
 */
function concernsOf(profile: RecordData, { red }: SkinSigns): Record<string, number> {
  const known = listOf(profile.skinConcerns).map(String);
  const concerns = Object.fromEntries(known.map((concern, index) => [concern, Math.max(1, 3 - index)]));
  return red.length > 0 ? { ...concerns, concern_redness: red.length > 1 ? 3 : 2 } : concerns;
}

function changesBetween(before: SkinSigns, now: SkinSigns) {
  const [red, shine] = [now.red.length - before.red.length, now.shining.length - before.shining.length];
  const changes = [
    red < 0 && 'lessRed',
    red > 0 && 'moreRed',
    shine < 0 && 'lessShine',
    shine > 0 && 'moreShine',
  ] as const;
  const seen = changes.filter((change) => change !== false);
  return seen.length > 0 ? seen : (['none'] as const);
}

function concernsIn(scanResults: unknown): unknown {
  try {
    return recordOf(JSON.parse(String(scanResults))).all_concerns ?? {};
  } catch {
    return {};
  }
}

function profileOf(store: ContentStore, viewer: Viewer): RecordData {
  const profile = store.findOwn('user-datas', viewer);
  return profile ? readRow(profile) : {};
}

const textsIn = (language: unknown) =>
  language === 'es' || language === 'de' ? faceScanTexts[language] : faceScanTexts.en;
