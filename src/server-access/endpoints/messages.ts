import { determineLocale } from '../determineLocale';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

export const getOnboardingNotifications = (
  language: string,
): Answer<Collection<Stored & { notificationBody: unknown }>> => {
  const locale = determineLocale(language);
  return strapiClient.get('notifications', { filters: { campaign_name: `onboarding_${locale}` }, locale });
};

export const postLocalNotificationsLog = (log: {
  /** The server's user id as text. */
  user_id: string;
  language: string;
  notification_key: string;
  time: string;
}): Answer<unknown> => strapiClient.post('local-notifications-logs', { data: log });

/** What the user wrote, or what the support team did. */
export interface SupportMessage {
  user?: string | null;
  velora?: string | null;
  time: string;
  /** The route that the message leads to: a stack, a screen and, for a product, `{ item: id }`. */
  button?: readonly unknown[] | null;
}

/** A conversation between the user and the support team. */
export interface SupportThread extends Stored {
  subject: string;
  read?: boolean | null;
  readOnly?: boolean | null;
  messages?: SupportMessage[];
}

/** The threads without their messages. */
export const getAllChatMessages = (): Answer<{ id: number; velora_messages?: SupportThread[] }> =>
  strapiClient.get('users/me', {
    populate: {
      velora_messages: { fields: ['id', 'subject', 'read', 'createdAt', 'updatedAt', 'readOnly'] },
    },
  });

export const getOneThread = (id: number | string): Answer<Single<SupportThread>> =>
  strapiClient.get(apiPath`message-users/${id}`);

export const sendChatMessage = (message: {
  user_str?: string;
  messageId: number;
  language: string;
  message: SupportMessage;
}): Answer<unknown> => strapiClient.post('message-users/add', message);

export const createChatMessage = (thread: {
  user_str?: string;
  subject: string;
  message: SupportMessage;
  read: true;
  language: string;
}): Answer<unknown> => strapiClient.post('message-users/create', thread);

export const markAsReadChatMessage = (id: number): Answer<unknown> =>
  strapiClient.put(apiPath`message-users/${id}`, { data: { read: true } });
