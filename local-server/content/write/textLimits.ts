import { HttpError } from '../../frame/service';
import { isRecord, type Given } from '../query/given';

/** In characters, and more than the app's own fields take. Names stand in lists, many of them at a time. */
const longest = { name: 300, text: 20_000 };
const isName =
  /(name|skinType|reactionText)$|^(brand|slug|subject|title|emoji|category|consistency|country|language)$/i;

/** Whatever a user sends is kept, and much of it is shown to others: no text may hold them up. */
export function refuseLongTexts(given: Given, field = 'A text'): void {
  if (typeof given === 'string') {
    const most = isName.test(field) ? longest.name : longest.text;
    if (given.length <= most) return;
    throw new HttpError(400, `${field} is longer than ${most} characters`, { errors: [{ path: [field] }] });
  }
  if (!isRecord(given)) return;
  for (const [name, value] of Object.entries(given)) {
    refuseLongTexts(value, Array.isArray(given) ? field : name);
  }
}
