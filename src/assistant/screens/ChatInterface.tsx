import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';
import { useStore } from 'zustand';

import { Conversation } from '@/messaging/Conversation';
import { CloseIconBtn } from '@/routing/CloseIconBtn';
import { useHeaderSettings } from '@/routing/headerOptions';

import { createConversation, resumeConversation, type Conversation as Talk } from '../conversation';
import { ChatHeading } from '../parts/ChatHeading';
import { ChatMessage } from '../parts/ChatMessage';
import { QuestionBar } from '../parts/QuestionBar';
import { TypingIndicator } from '../parts/TypingIndicator';
import type { AssistantRoutes } from '../routes';

type ChatInterfaceProps = NativeStackScreenProps<AssistantRoutes['Everywhere'], 'ChatInterface'>;

/** The chat about skin care. Only notifications and links lead to this screen. */
export function ChatInterface({ navigation, route }: ChatInterfaceProps) {
  const subject = route.params?.extraData;
  const [{ chat, ask }, setConversation] = useState(() => createConversation(subject));
  const count = useStore(chat, ({ messages }) => messages.length);
  const thread = useStore(chat, (state) => state.thread);
  const header = useMemo(
    () => ({
      backgroundColor: 'transparent',
      headerRight: () => <CloseIconBtn goBack={navigation.goBack} />,
    }),
    [navigation],
  );
  useHeaderSettings(header, navigation);
  return (
    <Conversation hasSky isUnderHeader isAtBottom count={count} footer={<QuestionBar onAsk={ask} />}>
      <ChatHeading
        current={thread}
        onChoose={(chosen) => setConversation(resumeConversation(chosen, subject))}
      />
      <Messages chat={chat} onAsk={ask} />
    </Conversation>
  );
}

interface MessagesProps {
  chat: Talk['chat'];
  onAsk: (question: string) => void;
}

/** A component of its own, so that nothing else is rendered again while an answer comes in. */
function Messages({ chat, onAsk }: MessagesProps) {
  const { messages, awaited } = useStore(chat);
  return (
    <>
      {messages.map((message) => (
        <ChatMessage key={message.id} message={message} onAsk={onAsk} />
      ))}
      {awaited > 0 && <TypingIndicator />}
    </>
  );
}
