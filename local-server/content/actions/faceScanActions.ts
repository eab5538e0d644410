import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type RecordData } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { dataOf, listOf, recordOf } from '../query/given';
import type { Actions } from './action';
import { faceScanTexts } from './faceScanTexts';

/** Common enough that a second photo may well show one of them. */
const oftenSeen = ['concern_pores', 'concern_dark_circles', 'concern_uneven_texture', 'concern_dullness'];

/** Both keep what they were asked and what they answered; a photo whose address holds "error" can't be read. */
export const faceScanActions: Actions = {
  'POST user-face-scanners/scan': ({ store, viewer, body }) => {
    const { content, language } = recordOf(dataOf(body));
    const addresses = listOf(content).map((item) => recordOf(recordOf(item).image_url).url);
    const { overall, regions, skinType: reason } = textsIn(language);
    const profile = profileOf(store, viewer);
    const output = areReadable(addresses)
      ? {
          overall,
          ...regions,
          all_concerns: concernsOf(profile, addresses.length),
          skin_type: [profile.skinType ?? 'combination', reason],
        }
      : 'error';
    const scan = store.insert('user-face-scanners', viewer, { input: content, output, is_comparison: false });
    return { output, entry_id: scan.id };
  },

  'POST user-face-scanners/compare': ({ store, viewer, body }) => {
    const request = recordOf(dataOf(body));
    const addresses = [...listOf(request.first_urls), ...listOf(request.second_urls)];
    const { comparison, regions } = textsIn(request.language);
    const output = areReadable(addresses)
      ? {
          ...comparison,
          ...regions,
          all_concerns: concernsOf(profileOf(store, viewer), listOf(request.second_urls).length),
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

function areReadable(addresses: readonly unknown[]): boolean {
  if (addresses.length === 0 || addresses.some((address) => !/^https?:/.test(String(address)))) {
    throw new HttpError(400, 'Every photo must have a web address');
  }
  return !addresses.some((address) => String(address).includes('error'));
}

/** The concerns of the profile, the first ones as the clearest: 3 is sure, 1 is a guess. */
function concernsOf(profile: RecordData, photos: number): Record<string, number> {
  const known = listOf(profile.skinConcerns).map(String);
  const another =
    photos > 1 || known.length === 0 ? oftenSeen.find((concern) => !known.includes(concern)) : undefined;
  const concerns = another ? [...known, another] : known;
  return Object.fromEntries(concerns.map((concern, index) => [concern, Math.max(1, 3 - index)]));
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

function textsIn(language: unknown) {
  return language === 'es' || language === 'de' ? faceScanTexts[language] : faceScanTexts.en;
}
