import { readableName } from '@/language/readableText';

import { HttpError } from '../../frame/service';
import { isRecord, type Given } from '../query/given';

/** In characters, and more than the app's own fields take. Names stand in lists, many of them at a time. */
const longest = { name: 300, text: 20_000 };
const isName =
  /(name|skinType|reactionText)$|^(brand|slug|subject|title|emoji|category|consistency|country|language)$/i;

/**
 * Whatever a user sends is kept, and much of it is shown to others: no text may hold them up. Gives the body with its
 * names as they can be read; longer texts stay as they were typed, since the app finds its own by them.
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
