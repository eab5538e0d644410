import { forSameAccount } from '@/server-access/accountScope';
import { getUserData } from '@/server-access/endpoints/account';
import { ifShown, statusOf } from '@/server-access/httpClient';
import { inTurn } from '@/server-access/inTurn';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showActionError } from '@/server-access/toasts/toasts';

import {
  listChangesKind,
  withChange,
  type LeftChange,
  type ListChange,
  type ProfileList,
} from './unsentAnswers';
import { saveDetails, userDetails } from './userDetails';

/** Reads the list anew, because another phone may have changed it; undefined where the server doesn't send it. */
async function latest(list: ProfileList): Promise<readonly string[] | undefined> {
  const { user_details_id } = userDetails.getState();
  if (!user_details_id) return undefined;
  // `ifShown`, because some servers send the profile only with the sign-in.
  const answer = await ifShown(forSameAccount(getUserData(user_details_id, [list])));
  return answer && (answer.data.data[list] ?? []);
}

async function change(list: ProfileList, changes: ListChange): Promise<void> {
  const stored = await latest(list);
  const { changeState, [list]: known } = userDetails.getState();
  // Earlier changes that still wait in the outbox: sent after this one, they would undo it.
  const waiting = leftChanges.getAll().filter(({ content }) => content.list === list);
  const after = withChange(
    waiting.reduce((names, { content }) => withChange(names, content), stored ?? known ?? []),
    changes,
  );
  if (JSON.stringify(after) === JSON.stringify(stored)) changeState({ [list]: after });
  else await saveDetails({ [list]: after });
  waiting.forEach(({ key }) => leftChanges.discard(key));
}

/**
 * Adds to one of the profile's lists, or removes from it. The server stores a list as a whole, so changes are queued
 * and each starts from the latest list: of two bans in a row, or on two phones, none is lost.
 */
const send = (list: ProfileList, changes: ListChange = {}): Promise<void> =>
  inTurn(`profile list ${list}`, () => change(list, changes));

/** Changes a list of the profile. After a refusal it shows a toast and returns false. */
export async function changeProfileList(list: ProfileList, changes: ListChange): Promise<boolean> {
  try {
    await send(list, changes);
    return true;
  } catch (error) {
    // The toast is at the top, so that it doesn't cover the save button.
    showActionError(statusOf(error), 'top');
    return false;
  }
}

const leftChanges = createOutbox<LeftChange, true>({
  kind: listChangesKind,
  async send({ list }) {
    await send(list);
    return true;
  },
});

/** Changes a list whose screen is being left: the change shows at once, and waits in the outbox after a failure. */
export async function keepListChange(list: ProfileList, changes: ListChange): Promise<void> {
  const { [list]: known, changeState } = userDetails.getState();
  changeState({ [list]: withChange(known ?? [], changes) });
  await leftChanges.add({ list, ...changes }).catch(() => undefined);
}
