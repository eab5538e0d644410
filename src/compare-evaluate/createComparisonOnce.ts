import { makeSlug } from '@/language/texts';
import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import {
  type ComparedList,
  type ComparedListFields,
  getCompareProductSlug,
  saveCompareProductList,
} from '@/server-access/endpoints/comparisons';

/**
 * Saves a comparison (idempotent). When an earlier try has reached the server, but its answer was lost with the
 * network or in a reload, that comparison is returned.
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
