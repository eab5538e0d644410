import { useCallback } from 'react';

import {
  subscribeToNotificationTopics,
  unSubscribeToNotificationTopics,
} from '@/platform/push/notificationTopics';
import { determineLocale } from '@/server-access/determineLocale';
import { simpleClick } from '@/server-access/reporting/clicks';
import { statusOf } from '@/server-access/httpClient';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import { useLanguage } from '@/language/useTranslate';
import { userDetails } from './userDetails';
import { useCheckUserTags } from './userHooks';

/** Subscribes this device to push messages about a topic; undefined without a topic. */
export function useSubscribeToTopic(topic?: string | null): (() => void) | undefined {
  const language = useLanguage();
  const subscribe = useCallback(
    () => subscribeToNotificationTopics([`${topic}_${language}`]),
    [topic, language],
  );
  return topic ? subscribe : undefined;
}

/** Whether the user follows a topic, and a function that follows it. */
export function useSubscribeToTopicAndUserTags(topic: string, tag: string): [boolean, () => Promise<void>] {
  const language = useLanguage();
  const [isSubscribed, change] = useTagged(tag);
  const subscribe = async () => {
    simpleClick(topic);
    if (await change(true)) subscribeToNotificationTopics([`${topic}_${language}`]);
  };
  return [isSubscribed, subscribe];
}

/** Whether the user follows a brand, and a function that switches that. */
export function useSubscribeToBrand(brand: string): [boolean, () => Promise<void>] {
  const tag = followTag(brand);
  const topic = `${tag}_${determineLocale(useLanguage(), true)}`;
  const [isFollowed, change] = useTagged(tag);
  const toggle = async () => {
    if (!isFollowed) simpleClick(tag);
    if (!(await change(!isFollowed))) return;
    (isFollowed ? unSubscribeToNotificationTopics : subscribeToNotificationTopics)([topic]);
  };
  return [isFollowed, toggle];
}

/** The tag for following a brand: "follow_ros____co" for "Rosé & Co". */
export const followTag = (brand: string) => `follow_${brand.toLowerCase().replace(/[^a-z0-9]/g, '_')}`;

/** Whether the user has a tag, and a function that adds or removes it and tells whether the server agreed. */
function useTagged(tag: string): [boolean, (tagged: boolean) => Promise<boolean>] {
  const isTagged = useCheckUserTags(tag);
  const change = async (tagged: boolean) => {
    const { addUserTags } = userDetails.getState();
    try {
      await addUserTags(tagged ? tag : null, tagged ? null : tag);
      if (tagged) showSuccess();
      return true;
    } catch (error) {
      console.warn('Cannot change the tag:', error);
      showActionError(statusOf(error));
      return false;
    }
  };
  return [isTagged, change];
}
