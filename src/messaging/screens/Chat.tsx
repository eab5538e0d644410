import { useNavigation } from '@react-navigation/native';

import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Button } from '@/design-system/kit/Button';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { formatDateToFullTime } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import type { SupportThread } from '@/server-access/endpoints/messages';
import { queryClient } from '@/server-access/queryClient';

import { holds, markAsRead, newThreads } from '../messageWrites';
import { ThreadRow } from '../parts/ThreadRow';
import { threadKey, useGetAllMessages } from '../queries';
import { words } from '../words';

/** Sorts conversations by date. One that is still being sent has none: "9" puts it before all years. */
const latestFirst = (one: SupportThread, other: SupportThread) =>
  (other.updatedAt ?? '9').localeCompare(one.updatedAt ?? '9');

const skeleton = (
  <View gap="md" marginH="pagePad">
    {[1, 2, 3].map((row) => (
      <ListItemSkeleton key={row} rounded imageSize={46} style={{ height: 104 }} />
    ))}
  </View>
);

/** The conversations with Velora's support team; unsent ones stand above. */
export function Chat() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const query = useGetAllMessages();
  const waiting = newThreads.useAll();
  const threads = query.data
    ?.filter((thread) => !waiting.some(({ content }) => holds(thread, content)))
    .sort(latestFirst);

  const open = ({ id }: SupportThread) => {
    // Fetches the conversation again, because the cached one may lack the latest answer.
    void queryClient.invalidateQueries({ queryKey: threadKey(id) });
    void markAsRead(id).catch(() => undefined);
    navigate('ProfileStack', { screen: 'Thread', params: { id } });
  };
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button
            flex
            size="large"
            label={t('chat.sendNew')}
            onPress={() => navigate('ProfileStack', { screen: 'NewMessage' })}
          />
        </ActionBar>
      }
    >
      <PagedList
        query={{ ...query, data: threads }}
        skeleton={skeleton}
        empty={waiting.length === 0 && <StateScreen title={t('chat.empty')} />}
        header={
          <View gap="md" paddingH="pagePad" paddingT="lg" paddingB={waiting.length > 0 ? 'md' : undefined}>
            {waiting.map(({ key, content, isRefused }) => (
              <ThreadRow
                key={key}
                isRead
                isReadOnly={false}
                subject={content.subject}
                note={t(isRefused ? words.notSent : words.sending)}
                onPress={
                  isRefused
                    ? () => navigate('ProfileStack', { screen: 'NewMessage', params: { unsent: key } })
                    : undefined
                }
              />
            ))}
          </View>
        }
        renderRow={(thread) => (
          <ThreadRow
            subject={thread.subject}
            isRead={thread.read === true}
            isReadOnly={thread.readOnly === true}
            note={thread.createdAt ? formatDateToFullTime(thread.createdAt) : ''}
            // A conversation can't be opened until the server has given it an id.
            onPress={thread.id ? () => open(thread) : undefined}
          />
        )}
      />
    </Page>
  );
}
