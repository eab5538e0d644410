import { isTable, type TextTable, type Texts } from '@/ui-texts/textTable';

function fitting(incoming: unknown, known: Texts | undefined): Texts | undefined {
  if (isTable(known)) return isTable(incoming) ? fittingTexts(incoming, known) : undefined;
  if (Array.isArray(known)) {
    const isList = Array.isArray(incoming) && incoming.every((text) => typeof text === 'string');
    return isList ? incoming : undefined;
  }
  return typeof incoming === 'string' ? incoming : undefined;
}

/**
 * What of a downloaded table has the form of the built-in one. Screens read lists and subtrees whole, and a
 * text in the place of a list would break them.
 */
export function fittingTexts(incoming: object, known: TextTable): TextTable {
  const texts: TextTable = {};
  for (const [name, member] of Object.entries(incoming)) {
    const fit = fitting(member, Object.hasOwn(known, name) ? known[name] : undefined);
    if (fit !== undefined) texts[name] = fit;
  }
  return texts;
}
