import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import { getSatisfactions, sendSatisfaction } from '@/server-access/endpoints/account';
import { ifShown } from '@/server-access/httpClient';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showSuccess } from '@/server-access/toasts/toasts';

export type Satisfaction = 1 | 2 | 3 | 4 | 5;

export interface Feedback {
  satisfaction: Satisfaction;
  feedback: string | null;
}

/** The same outbox key for all feedback: a changed one replaces the one that is still on its way. */
export const feedbackKey = 'current';

async function readAlike({ satisfaction, feedback }: Feedback) {
  const answer = await ifShown(getSatisfactions());
  return (answer?.data.data ?? []).filter(
    (known) => known.satisfaction === satisfaction && known.feedback === feedback,
  );
}

export const feedbacks = createOutbox({
  kind: 'feedback',
  send: async (feedback: Feedback) => {
    const user_id_app = userDetails.getState().user_strapi_id;
    return (await sendSatisfaction({ data: { user_id_app, ...feedback } })).data.data;
  },
  findSent: readAlike,
  // The user may have sent the same feedback before, which must not be taken for the new one.
  findEarlier: readAlike,
  onSuccess: () => showSuccess(`${t('thanks')}!`),
});
