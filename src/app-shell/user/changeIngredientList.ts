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
 * it and is made to what they have left: of two bans in a row none is lost. Tells a refusal by a toast and false.
 */
export async function changeIngredientList(
  list: IngredientList,
  { add = [], remove = [] }: ListChange,
): Promise<boolean> {
  const isKept = await inTurn(`ingredients ${list}`, async () => {
    const known = userDetails.getState()[list] ?? [];
    const rest = known.filter((name) => !remove.includes(name));
    const added = add.filter((name) => !rest.includes(name));
    if (rest.length === known.length && added.length === 0) return true;
    return userDetails.getState().setSingleDetail({ [list]: [...rest, ...added] });
  });
  // The button that saves stands at the bottom, and is needed again.
  if (!isKept) showActionError(undefined, 'top');
  return isKept;
}
