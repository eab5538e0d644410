import { isTable, type TextTable, type Texts } from '@/ui-texts/textTable';

function mergeMember(present: Texts | undefined, added: Texts): Texts {
  if (isTable(present) && isTable(added)) return mergeTexts(present, added);
  if (Array.isArray(present) && Array.isArray(added)) return [...added, ...present.slice(added.length)];
  return added;
}

/** Lays texts over others, member by member and item by item; neither of the given tables changes. */
export function mergeTexts(present: TextTable, added: TextTable): TextTable {
  const merged = { ...present };
  for (const [name, member] of Object.entries(added)) merged[name] = mergeMember(present[name], member);
  return merged;
}
