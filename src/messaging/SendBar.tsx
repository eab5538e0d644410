import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { Button } from '@/design-system/kit/Button';
import { isFilled } from '@/design-system/form/formRules';
import { TextField } from '@/design-system/fields/TextField';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { pageWidth, useScreenMetrics } from '@/platform/device/screen';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';

import { isTooLong } from './isTooLong';

interface Draft {
  text: string;
}

interface SendBarProps {
  /** The name of the conversation, under which a text that wasn't sent is kept as a draft. */
  draft: string;
  onSend: (text: string) => void;
  placeholder?: string;
  maxLength?: number;
  /** Shown before the text field: another kind of input, such as a photo. */
  leading?: ReactNode;
  /** Shown above the text field: what is sent along with the text, such as a photo. */
  attachment?: ReactNode;
}

/** The text box of a conversation. It starts as one line and grows with the text, up to a third of the screen. */
export function SendBar({ draft, onSend, placeholder, maxLength, leading, attachment }: SendBarProps) {
  const t = useTranslate();
  const { bottom } = useInsets();
  const { height } = useScreenMetrics();
  const [before] = useState(() => readDraft<Draft>(draft).text ?? '');
  const typed = useRef(before);
  const input = useRef<TextInput>(null);
  const send = () => {
    const text = typed.current;
    if (!isFilled(text) || isTooLong(text)) return;
    typed.current = '';
    dropDraft(draft);
    input.current?.clear();
    Keyboard.dismiss();
    onSend(text);
  };
  return (
    <View
      bg="$backgroundDefaultLight"
      shadow="sh10Top"
      paddingH="pagePad"
      paddingT="md"
      style={{ paddingBottom: bottom + 8 }}
    >
      <View selfCenter gap="md" style={{ width: '100%', maxWidth: pageWidth - 24 }}>
        {attachment}
        <View row bottom gap="md">
          {leading}
          <View flex>
            <TextField
              ref={input}
              multiline
              maxLength={maxLength}
              placeholder={placeholder ?? t('chat.msg')}
              defaultValue={before}
              onChangeText={(text) => {
                typed.current = text;
                changeDraft<Draft>(draft, { text });
              }}
              fieldStyle={{ minHeight: 44, borderRadius: 22 }}
              style={growing(height * 0.3)}
            />
          </View>
          <Button
            icon="send"
            iconSize={20}
            aria-label={t('chat.send')}
            onPress={send}
            style={{ width: 44, paddingHorizontal: 0 }}
          />
        </View>
      </View>
    </View>
  );
}

const growing = (maxHeight: number) => ({
  minHeight: 42,
  maxHeight,
  paddingVertical: 10,
  lineHeight: 22,
});
