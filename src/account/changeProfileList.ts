import { forSameAccount } from '@/server-access/accountScope';
import { getUserData } from '@/server-access/endpoints/account';
import { statusOf } from '@/server-access/httpClient';
import { inTurn } from '@/server-access/inTurn';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showActionError } from '@/server-access/toasts/toasts';

import { userDetails } from './userDetails';

/** The ingredients that the user avoids, which may be allergies, and the favourite ones. */
export type IngredientList = 'blacklisted' | 'whitelisted';
export type ProfileList = IngredientList | 'skinConcerns' | 'lifestyleChoices';

interface ListChange {
  add?: readonly string[];
  remove?: readonly string[];
}

/** Reads the list anew, because another phone may have changed it. */
async function latest(list: ProfileList): Promise<readonly string[]> {
  const { user_details_id, [list]: known } = userDetails.getState();
  if (!user_details_id) return known ?? [];
  try {
    return (await forSameAccount(getUserData(user_details_id, [list]))).data.data[list] ?? [];
  } catch (error) {
    // Some servers send the profile only with the sign-in.
    if ([403, 404, 405].includes(statusOf(error) ?? 0)) return known ?? [];
    throw error;
  }
}

async function change(list: ProfileList, { add = [], remove = [] }: ListChange): Promise<boolean> {
  const before = await latest(list);
  const rest = before.filter((name) => !remove.includes(name));
  const added = add.filter((name) => !rest.includes(name));
  const { changeState, setSingleDetail } = userDetails.getState();
  if (rest.length < before.length || added.length > 0)
    return setSingleDetail({ [list]: [...rest, ...added] });
  changeState({ [list]: before });
  return true;
}

/**
 * Adds to one of the profile's lists, or removes from it. The server stores a list as a whole, so changes are queued
 * and each starts from the latest list: of two bans in a row, or on two phones, none is lost.
 */
const send = (list: ProfileList, changes: ListChange): Promise<boolean> =>
  inTurn(`profile list ${list}`, () => change(list, changes).catch(() => false));

/** On a refusal it shows a toast and returns false. */
export async function changeProfileList(list: ProfileList, changes: ListChange): Promise<boolean> {
  const isKept = await send(list, changes);
  // At the top, so that it doesn't cover the save button.
  if (!isKept) showActionError(undefined, 'top');
  return isKept;
}

interface LeftChange extends ListChange {
  list: ProfileList;
}

const leftChanges = createOutbox<LeftChange, true>({
  kind: 'profileLists',
  async send({ list, ...changes }) {
    if (!(await send(list, changes))) throw new Error(`The profile has not taken the change of ${list}`);
    return true;
  },
});

/** For a change whose screen is left: refused, it waits on the device until it is sent again. */
export const keepListChange = (list: ProfileList, changes: ListChange): Promise<unknown> =>
  leftChanges.add({ list, ...changes }).catch(() => undefined);
