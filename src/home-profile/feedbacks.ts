import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import { sendSatisfaction } from '@/server-access/endpoints/account';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showSuccess } from '@/server-access/toasts/toasts';

export type Satisfaction = 1 | 2 | 3 | 4 | 5;

interface Feedback {
  satisfaction: Satisfaction;
  feedback: string | null;
}

/** Who changes the text of what hasn't arrived yet has still said it once. */
export const feedbackKey = 'current';

export const feedbacks = createOutbox({
  kind: 'feedback',
  send: (feedback: Feedback) =>
    sendSatisfaction({ data: { user_id_app: userDetails.getState().user_strapi_id, ...feedback } }),
  onSuccess: () => showSuccess(`${t('thanks')}!`),
});
