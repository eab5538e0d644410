import { createOutbox } from '@/server-access/outbox/createOutbox';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';

import { userDetails } from './userDetails';

type Answer = Partial<ProfileFields>;

/** Answers by the names of their fields: of two to one question the later one counts. */
const profileAnswers = createOutbox<Answer, true>({
  kind: 'profileAnswers',
  async send(answer) {
    const { changeState, setSingleDetail } = userDetails.getState();
    // After a restart the profile is as the server knows it.
    changeState(answer);
    if (!(await setSingleDetail(answer))) throw new Error('The profile has not taken the answer');
    return true;
  },
});

/** Takes an answer into the profile at once. One that the server refuses stays, and is sent again. */
export async function keepAnswer(answer: Answer): Promise<void> {
  userDetails.getState().changeState(answer);
  await profileAnswers.add(answer, { key: Object.keys(answer).join() }).catch(() => undefined);
}
