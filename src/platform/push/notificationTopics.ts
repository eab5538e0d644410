import { push } from '@/platform/push/push';

/** Runs in the background: each result is only logged. */
export const subscribeToNotificationTopics = (topics: readonly string[]): void =>
  topics.forEach((topic) => {
    push.subscribe(topic).then(
      () => console.log(`Subscribed to ${topic}`),
      (error) => console.log(`Error subscribing to ${topic}:`, error),
    );
  });

export const unSubscribeToNotificationTopics = (topics: readonly string[]): void =>
  topics.forEach((topic) => {
    push.unsubscribe(topic).then(
      () => console.log(`UnSubscribed to ${topic}`),
      (error) => console.log(`Error Unsubscribing to ${topic}:`, error),
    );
  });
