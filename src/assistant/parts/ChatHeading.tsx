import { ScrollView } from 'react-native';

import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { storage } from '@/platform/storage/storage';

import { useEarlierThreads } from '../earlierThreads';
import { words } from '../words';

interface ChatHeadingProps {
  current?: string;
  onChoose: (thread: string) => void;
}

/** The assistant's name, and the earlier conversations: a press resumes one, a long press forgets it. */
export function ChatHeading({ current, onChoose }: ChatHeadingProps) {
  const t = useTranslate();
  const threads = useEarlierThreads();
  return (
    <View gap="md">
      <View centerH>
        <Image picture="logo" alt="Velora" br="br30" style={{ width: 30, height: 30 }} />
        <Text type="text40BO" color="$textPrimary" heading={1}>
          velora
        </Text>
        <Text type="text80R" color="$textGeneral">
          {t(words.askAnything)}
        </Text>
      </View>
      {threads.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ marginHorizontal: -12, flexGrow: 0 }}
          contentContainerStyle={{ paddingHorizontal: 12 }}
        >
          {threads.map(({ key, thread, label }) => (
            <Button
              key={key}
              ghost
              size="xSmall"
              label={label}
              bg={thread === current ? '$backgroundDefaultLight' : undefined}
              aria-current={thread === current}
              onPress={() => onChoose(thread)}
              onLongPress={() => storage.remove(key)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
