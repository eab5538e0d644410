import { Keyboard, ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useEntered } from '@/platform/storage/useEntered';

import type { GroundToken } from '../colors/colorTable';
import { Button } from '../kit/Button';
import { TextField } from '../fields/TextField';
import { View } from '../kit/View';
import { SimpleModalFullScreen } from './SimpleModalFullScreen';
import { readClipboard } from './readClipboard';

interface ModalTextFieldProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** Called with the trimmed text, before the modal closes. */
  saveInput?: (text: string) => void;
  initInput?: string;
  /** Names the form and the thing that is changed, for `useEntered`; by default the header. */
  form?: string;
  header?: string;
  placeholder?: string;
  /** `header` is the key of a text. */
  use_t?: boolean;
  bg?: GroundToken;
  useSafeArea?: boolean;
}

/** A dialog for a long text. It keeps what was typed while closed: give it a React key per changed thing. */
export function ModalTextField({
  onClose,
  saveInput,
  initInput = '',
  placeholder = '',
  form,
  ...frame
}: ModalTextFieldProps) {
  const t = useTranslate();
  const [text, setText] = useEntered(`dialog-${form ?? frame.header}`, initInput);
  const paste = async () => {
    const copied = await readClipboard();
    if (copied) setText(copied.trim());
  };
  const save = () => {
    saveInput?.(text.trim());
    onClose?.();
  };
  return (
    <SimpleModalFullScreen {...frame} onClose={onClose}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View
          flex
          paddingH="pagePad"
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => Keyboard.dismiss()}
        >
          <TextField
            multiline
            autoCorrect
            aria-label={frame.use_t && frame.header ? t(frame.header) : frame.header || placeholder}
            placeholder={placeholder}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            onSubmitEditing={save}
            value={text}
            onChangeText={setText}
            fieldStyle={{ minHeight: 100 }}
            style={{ minHeight: 240 }}
          />
        </View>
      </ScrollView>
      <View row spread gap="xl" marginH="pagePad" marginT="sm" marginB="lg">
        <Button
          outline="$outlineGeneral"
          label={t('paste')}
          icon="paste"
          iconRight
          onPress={() => void paste()}
        />
        <Button flex bg="$backgroundSuccessHeavy" label={t('save')} icon="success" iconRight onPress={save} />
      </View>
    </SimpleModalFullScreen>
  );
}
