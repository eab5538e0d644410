import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { useLanguage } from '@/language/useTranslate';
import { useCalmMessage } from '@/routing/useCalmMessage';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Dialog } from '@/design-system/overlays/Dialog';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { storage } from '@/platform/storage/storage';
import { globalMessageQuery } from '@/server-access/globalMessageQuery';

const minute = 60_000;
const closedEntry = 'closed_global_message';

/**
 * A message from the server to all users, shown once, some time after it has loaded and when nothing else is going on.
 */
export function GlobalAlert() {
  const language = useLanguage();
  const [canAsk, setCanAsk] = useState(false);
  useEffect(() => whenIdle(() => setCanAsk(true)), []);
  const { data: message } = useQuery({
    ...globalMessageQuery(language),
    enabled: canAsk,
    gcTime: 0,
    staleTime: 0,
    refetchInterval: 60 * minute,
    refetchIntervalInBackground: true,
  });
  const id = message?.title ? message.id : undefined;
  const [dueId, setDueId] = useState<number>();
  const [closedId, setClosedId] = useState(() => storage.getNumber(closedEntry));
  const isOpen = useCalmMessage(id !== undefined && id === dueId && id !== closedId);

  useEffect(() => {
    if (id === undefined) return;
    const timer = setTimeout(() => setDueId(id), minute);
    return () => clearTimeout(timer);
  }, [id]);

  const close = () => {
    if (id !== undefined) storage.set(closedEntry, id);
    setClosedId(id);
  };
  return (
    <Dialog isOpen={isOpen} onClose={close} place="center" label={message?.title}>
      <View padding="xl" gap="lg" shrink>
        <Text type="text65M" center heading={2}>
          {message?.title}
        </Text>
        <ScrollView>
          <TextBold text={message?.message} />
        </ScrollView>
        <Button label="OK" onPress={close} />
      </View>
    </Dialog>
  );
}
