import { forSameAccount } from '@/server-access/accountScope';
import { getIngredientLists } from '@/server-access/endpoints/account';
import { inTurn } from '@/server-access/inTurn';
import { showActionError } from '@/server-access/toasts/toasts';

import { userDetails } from './userDetails';

/** The ingredients that the user avoids, which may be allergies, and the favourite ones. */
export type IngredientList = 'blacklisted' | 'whitelisted';

interface ListChange {
  add?: readonly string[];
  remove?: readonly string[];
}

/**
 * Adds to one of the user's lists, or takes from it. A list is written whole, so every change waits for those before
 * it and is made to what the server has by then: neither of two bans in a row nor one on another phone is lost. Tells
 * a refusal by a toast and false.
 */
export async function changeIngredientList(
  list: IngredientList,
  { add = [], remove = [] }: ListChange,
): Promise<boolean> {
  const isKept = await inTurn(`ingredients ${list}`, async () => {
    const { [list]: shown, changeState, setSingleDetail } = userDetails.getState();
    const known = await readList(list, shown ?? []);
    if (!known) return false;
    const rest = known.filter((name) => !remove.includes(name));
    const added = add.filter((name) => !rest.includes(name));
    if (rest.length < known.length || added.length > 0) {
      return setSingleDetail({ [list]: [...rest, ...added] });
    }
    changeState({ [list]: known });
    return true;
  });
  if (!isKept) showActionError();
  return isKept;
}

async function readList(list: IngredientList, shown: string[]): Promise<string[] | undefined> {
  try {
    const { data } = await forSameAccount(getIngredientLists());
    return data.user_details?.[list] ?? shown;
  } catch (error) {
    console.warn('Cannot read the list of ingredients', error);
    return undefined;
  }
}
