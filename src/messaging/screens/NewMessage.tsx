import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Form } from '@/design-system/form/Form';
import { FormButton } from '@/design-system/form/FormButton';
import { FormField } from '@/design-system/form/FormField';
import { isFilled } from '@/design-system/form/formRules';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { readableName } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';
import { settings } from '@/platform/settings/settings';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';

import { AboveKeyboard } from '../AboveKeyboard';
import { isTooLong } from '../isTooLong';
import { newThreads } from '../messageWrites';
import type { MessagingRoutes } from '../routes';

const hasText = (message: string) => ({ passes: isFilled, message });
const rules = { subject: [hasText('chat.subjectError')], text: [hasText('chat.msgError')] };

type Draft = Record<'subject' | 'text', string>;

type NewMessageProps = NativeStackScreenProps<MessagingRoutes['ProfileStack'], 'NewMessage'>;

/** Begins a conversation, or changes one that could not be sent. */
export function NewMessage({ navigation, route: { params } }: NewMessageProps) {
  const t = useTranslate();
  const { height } = useScreenMetrics();
  const unsent = params?.unsent === undefined ? undefined : newThreads.get(params.unsent);
  const { subject = params?.subject ?? '', text = '', time } = unsent?.content ?? {};
  const draft = `newMessage-${params?.unsent ?? params?.subject ?? ''}`;
  const [initialValues] = useState<Draft>(() => ({ subject, text, ...readDraft<Draft>(draft) }));
  const isUnsent = unsent !== undefined;
  useEffect(() => {
    // The draft holds the whole message: once the next start has sent the original, only the draft is left.
    if (isUnsent) changeDraft<Draft>(draft, initialValues);
  }, [draft, isUnsent, initialValues]);

  const send = (written: Draft) => {
    if (isTooLong(written.text)) return;
    // The original time is kept, by which the outbox finds a message that has arrived although the answer was lost.
    const thread = {
      ...written,
      subject: readableName(written.subject),
      time: time ?? new Date().toISOString(),
    };
    void newThreads.add(thread, { key: unsent?.key }).catch(() => undefined);
    dropDraft(draft);
    navigation.goBack();
  };
  const drop = () => {
    newThreads.discard(params!.unsent!);
    dropDraft(draft);
    navigation.goBack();
  };
  return (
    <AboveKeyboard>
      <Form initialValues={initialValues} rules={rules} onSubmit={send}>
        <Page
          keyboardShouldPersistTaps="handled"
          footer={
            <ActionBar>
              {unsent && <Button flex outline size="large" label={t('delete')} onPress={drop} />}
              <FormButton flex icon="send" iconRight label={t('chat.send')} />
            </ActionBar>
          }
        >
          <View gap="xl" marginH="pagePad">
            <Text type="text80R" color="$textDanger" center>
              {t('chat.info', { supportEmail: settings.supportEmail })}
            </Text>
            <Card gap="lg">
              <FormField
                name="subject"
                onChangeText={(subject) => changeDraft<Draft>(draft, { subject })}
                autoCorrect
                maxLength={300}
                hasErrorAbove
                label={t('chat.subject')}
                placeholder={t('chat.subject')}
                fieldStyle={{ minHeight: 56 }}
              />
              <FormField
                name="text"
                onChangeText={(text) => changeDraft<Draft>(draft, { text })}
                autoCorrect
                multiline
                hasErrorAbove
                label={t('chat.msg')}
                placeholder={t('chat.msg')}
                style={{ minHeight: height * 0.45 }}
              />
            </Card>
          </View>
        </Page>
      </Form>
    </AboveKeyboard>
  );
}
