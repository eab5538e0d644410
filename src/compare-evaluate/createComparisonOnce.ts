import { makeSlug } from '@/language/texts';
import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import {
  type ComparedList,
  type ComparedListFields,
  getCompareProductSlug,
  saveCompareProductList,
} from '@/server-access/endpoints/comparisons';

/**
 * Saves a comparison. When only the answer to an earlier try was lost, with the network or in a reload, that list is
 * taken: a second would be a twin.
 */
export async function createComparisonOnce(
  fields: ComparedListFields & { listName: string },
): Promise<ComparedList> {
  const unanswered = `unanswered/${JSON.stringify(fields)}`;
  const earlier = readEntry<string>(unanswered, Infinity);
  let list = earlier && (await getCompareProductSlug(earlier)).data.data[0];
  if (!list) {
    const slug = `slug-${makeSlug(fields.listName, fields.language)}`;
    writeEntry(unanswered, slug);
    list = (await saveCompareProductList({ ...fields, slug })).data.data;
  }
  removeEntry(unanswered);
  return list;
}
