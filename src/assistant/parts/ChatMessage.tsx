import { memo } from 'react';

import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { MarkdownToReact } from '@/markup/MarkdownToReact';

import type { AssistantChatMessage } from '../conversation';
import { words } from '../words';
import { ProductSearch } from './ProductSearch';

interface ChatMessageProps {
  message: AssistantChatMessage;
  /** Called with the question of a suggestion that was pressed. */
  onAsk: (question: string) => void;
}

/** Questions and answers take the whole width. The square corner shows who speaks, and questions are quieter. */
export const ChatMessage = memo(function ChatMessage({ message: chat, onAsk }: ChatMessageProps) {
  const t = useTranslate();
  const { message, author, isPlain, thinking, filters, actions } = chat;
  const isOwn = author === 'user';
  return (
    <View gap="lg">
      <Card
        isQuiet={isOwn}
        gap="md"
        style={isOwn ? { borderBottomRightRadius: 0 } : { borderBottomLeftRadius: 0 }}
      >
        <Text type="text80R" color="$textPrimary">
          {isOwn ? t(words.user) : author}
        </Text>
        {!!thinking && (
          <View row gap="lg">
            <View br="br100" bg="$backgroundPrimaryMedium" style={{ width: 3 }} />
            <Text flex italic type="text80L" color="$textNeutral">
              {thinking}
            </Text>
          </View>
        )}
        {isOwn || isPlain ? (
          <Text lineHeight={22}>{message}</Text>
        ) : (
          <MarkdownToReact isForeign content={message} />
        )}
      </Card>
      {filters && <ProductSearch filters={filters} />}
      {!!actions?.length && (
        <View row wrap gap="md">
          {actions.map((action) => (
            <Button
              key={action}
              outline
              size="small"
              label={action}
              onPress={() => onAsk(action)}
              style={{ maxWidth: '100%' }}
            />
          ))}
        </View>
      )}
    </View>
  );
});
