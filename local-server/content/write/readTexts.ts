import { readableName } from '@/language/readableText';

import { HttpError } from '../../frame/service';
import { isRecord, type Given } from '../query/given';

/** The longest texts in characters, more than the app's own fields take. Names are shorter, because lists show many. */
const longest = { name: 300, text: 20_000 };
const isName =
  /(name|skinType|reactionText)$|^(brand|slug|subject|title|emoji|category|consistency|country|language)$/i;

/**
 * Limits the length of all texts in a body, since much of what users write is sent to others. Names lose invisible
 * characters; longer texts stay as they were typed, because the app recognises its own records by them.
 */
export function readTexts(given: Given, field = 'A text'): Given {
  if (typeof given === 'string') {
    const isShort = isName.test(field);
    const most = isShort ? longest.name : longest.text;
    if (given.length > most)
      throw new HttpError(400, `${field} is longer than ${most} characters`, { errors: [{ path: [field] }] });
    return isShort ? readableName(given) : given;
  }
  if (Array.isArray(given)) return given.map((one) => readTexts(one, field));
  if (!isRecord(given)) return given;
  return Object.fromEntries(Object.entries(given).map(([name, value]) => [name, readTexts(value, name)]));
}
