import { isTable, type TextTable, type Texts } from '@/ui-texts/textTable';

function fitting(incoming: unknown, known: Texts | undefined): Texts | undefined {
  if (isTable(known)) return isTable(incoming) ? fittingMembers(incoming, known) : undefined;
  if (Array.isArray(known)) {
    const isList = Array.isArray(incoming) && incoming.every((text) => typeof text === 'string');
    return isList ? incoming : undefined;
  }
  return typeof incoming === 'string' ? incoming : undefined;
}

function fittingMembers(incoming: object, known: TextTable): TextTable {
  const texts: TextTable = {};
  for (const [name, member] of Object.entries(incoming)) {
    const fit = fitting(member, Object.hasOwn(known, name) ? known[name] : undefined);
    if (fit !== undefined) texts[name] = fit;
  }
  return texts;
}

function textsAlone(table: TextTable): TextTable {
  const texts: TextTable = {};
  for (const [name, member] of Object.entries(table)) {
    if (typeof member === 'string') texts[name] = member;
    else if (isTable(member)) texts[name] = textsAlone(member);
  }
  return texts;
}

/**
 * Drops what doesn't have the structure of the built-in table: screens read lists and subtrees whole, and would crash
 * on a text in their place. Features' texts are only checked for being text, since their tables may not be loaded
 * yet.
 */
export function fittingTexts(incoming: TextTable, known: TextTable): TextTable {
  const texts = fittingMembers(incoming, known);
  return isTable(incoming.words) ? { ...texts, words: textsAlone(incoming.words) } : texts;
}
