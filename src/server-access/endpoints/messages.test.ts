import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const day = '2026-03-04';

const app = openTestEndpoints(() => import('./messages'), {
  notifications: [{ id: 1, campaign_name: 'onboarding_en', locale: 'en', notificationBody: { day1: 'Hi' } }],
});

test('messages and notifications', async () => {
  const { api, user } = app;
  expect((await api.getOnboardingNotifications('fr')).data.data[0]?.notificationBody).toEqual({ day1: 'Hi' });
  await api.postLocalNotificationsLog({
    user_id: String(user.id),
    language: 'en',
    notification_key: 'onboarding_2025',
    time: day,
  });
  const message = { user: 'Hello', time: new Date().toISOString() };
  const whose = { user_str: String(user.id), language: 'en' };
  await api.createChatMessage({ ...whose, subject: 'A question', message, read: true });
  const thread = (await api.getAllChatMessages()).data.velora_messages?.find(
    ({ subject }) => subject === 'A question',
  );
  await api.sendChatMessage({ ...whose, messageId: thread?.id ?? 0, message });
  await api.markAsReadChatMessage(thread?.id ?? 0);
  const messages = (await api.getOneThread(thread?.id ?? 0)).data.data.messages ?? [];
  expect(messages.filter(({ user }) => user === 'Hello')).toHaveLength(2);
});
