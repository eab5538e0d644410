import type { Translate } from '@/language/t';
import { defaultListNames } from '@/product-knowledge/defaultListNames';

/** The built-in lists are called in the user's language; a list of one's own may bear the name of any text key. */
export const nameOfList = (listName: string, t: Translate): string =>
  defaultListNames.includes(listName) ? t(listName) : listName;
