import { createOutbox } from '@/server-access/outbox/createOutbox';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';

import { answersKind } from './unsentAnswers';
import { userDetails } from './userDetails';

type Answer = Partial<ProfileFields>;

/** One outbox entry for each set of fields, so that a later answer to the same question replaces the earlier one. */
const profileAnswers = createOutbox<Answer, true>({
  kind: answersKind,
  async send(answer) {
    const { changeState, setSingleDetail } = userDetails.getState();
    // After a restart the profile comes from the server, and lacks this answer until it is sent.
    changeState(answer);
    if (!(await setSingleDetail(answer))) throw new Error('The profile has not taken the answer');
    return true;
  },
});

/** Takes an answer into the profile at once. One that the server refuses stays there, and is sent again. */
export async function keepAnswer(answer: Answer): Promise<void> {
  userDetails.getState().changeState(answer);
  await profileAnswers.add(answer, { key: Object.keys(answer).join() }).catch(() => undefined);
}
