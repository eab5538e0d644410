/**
 * Control characters, zero-width blanks, and the marks that turn the words around them (U+202E). Joiners and direction
 * marks stay: emojis, Persian and Hebrew need them.
 */
const hidden = /[^\P{Cc}\s]|[\u00AD\u200B\u202A-\u202E\u2060-\u206F\uFEFF]/gu;

/** A character that can be seen: for Unicode, fillers are letters and U+2800 is a sign, but both look like a blank. */
const seen = /[^\s\p{Default_Ignorable_Code_Point}\u2800]/u;

/** A typed text without what hides in it; empty when nothing of it can be seen. */
export function readableText(typed: string): string {
  const text = typed.replace(hidden, '');
  return seen.test(text) ? text : '';
}

/** A typed name: one line, without blanks around it. */
export const readableName = (typed: string): string => readableText(typed).replace(/\s+/g, ' ').trim();
