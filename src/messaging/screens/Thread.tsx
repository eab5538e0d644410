import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { ActionBar } from '@/design-system/page/ActionBar';
import { Loaded } from '@/design-system/loading/Loaded';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { formatDateToFullTime } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { statusOf } from '@/server-access/httpClient';

import { Conversation } from '../Conversation';
import { markAsRead, newMessages } from '../messageWrites';
import { Bubble } from '../parts/Bubble';
import { useGetOneThread } from '../queries';
import type { MessagingRoutes } from '../routes';
import { SendBar } from '../SendBar';
import { words } from '../words';

type ThreadProps = NativeStackScreenProps<MessagingRoutes['ProfileStack'], 'Thread'>;

/** One conversation with Velora's support team. */
export function Thread({ navigation, route }: ThreadProps) {
  const t = useTranslate();
  const { id } = route.params;
  const isInSight = useIsFocused();
  const query = useGetOneThread(id, isInSight);
  const { data: thread } = query;
  useEffect(() => {
    if (isInSight && thread?.read === false) void markAsRead(id).catch(() => undefined);
  }, [id, isInSight, thread]);
  const refresh = useRefresh(query);
  const waiting = newMessages.useAll().filter(({ content }) => content.thread === id);
  const arrived = (thread?.messages ?? []).filter(
    (message) =>
      !waiting.some(({ content }) => content.time === message.time && content.text === message.user),
  );

  const send = (text: string) => {
    const message = { thread: id, text, time: new Date().toISOString() };
    void newMessages.add(message).catch(() => undefined);
  };
  const isGone = !thread && statusOf(query.failureReason) === 404;
  const footer = isGone ? null : thread?.readOnly ? (
    <ActionBar>
      <Text flex center type="text80R" color="$textNeutral">
        {t('chat.footer')}
      </Text>
    </ActionBar>
  ) : (
    <SendBar draft={`supportThread-${id}`} onSend={send} />
  );
  // Only the user's own messages are counted: an answer must not scroll away from what the user is reading.
  const written = arrived.filter(({ user }) => user).length + waiting.length;
  return (
    <Conversation count={written} refresh={refresh} footer={footer}>
      <Loaded
        query={query}
        size="screen"
        empty={
          <StateScreen
            title={t(words.threadGone)}
            buttonLabel={t('chat.sendNew')}
            onPress={() => navigation.navigate('NewMessage')}
          />
        }
      >
        {({ subject, createdAt }) => (
          <View gap="xs" marginB="lg">
            <Text type="text65BO" center color="$textPrimary" heading={1}>
              {subject}
            </Text>
            {createdAt && (
              <Text type="text90R" center color="$textNeutral">
                {formatDateToFullTime(createdAt)}
              </Text>
            )}
          </View>
        )}
      </Loaded>
      {arrived.map((message, place) => (
        <Bubble key={place} message={message} />
      ))}
      {waiting.map(({ key, content: { text, time }, isRefused }) => (
        <Bubble
          key={key}
          message={{ user: text, time }}
          state={isRefused ? 'notSent' : 'sending'}
          onRetry={() => void newMessages.send(key).catch(() => undefined)}
          onDelete={() => newMessages.discard(key)}
        />
      ))}
    </Conversation>
  );
}
