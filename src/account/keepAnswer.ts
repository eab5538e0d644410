import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';

import { userDetails } from './userDetails';

/** Takes an answer into the profile at once. One that the server refuses stays, and the user can send it again. */
export async function keepAnswer(answer: Partial<ProfileFields>): Promise<void> {
  const { changeState, setSingleDetail } = userDetails.getState();
  const thing = `profile: ${Object.keys(answer).join()}`;
  changeState(answer);
  if (await setSingleDetail(answer)) withdrawOffer(thing);
  else offerToSendAgain(thing, () => keepAnswer(answer));
}
