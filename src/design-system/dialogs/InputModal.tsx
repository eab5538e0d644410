import { useState } from 'react';

import { readableName } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { useEntered } from '@/platform/storage/useEntered';

import { Button } from '../kit/Button';
import { Dialog } from '../overlays/Dialog';
import { Text } from '../kit/Text';
import { TextField } from '../fields/TextField';
import { View } from '../kit/View';

interface InputModalProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** Called with the trimmed text; the caller closes the modal. */
  onSave?: (text: string) => void;
  /** Refuses to save an empty text, and says so. */
  isRequired?: boolean;
  /** Names the form and the thing that is changed, for `useEntered`; by default the header. */
  form?: string;
  header?: string;
  /** What to know before entering it. */
  note?: string;
  placeholder?: string;
  initInput?: string;
  maxLength?: number;
  /** Key of the save button's text. */
  btnText?: string;
}

/** A dialog for one line of text. It keeps what was typed while closed: give it a React key per named thing. */
export function InputModal({
  isOpen = false,
  initInput = '',
  header,
  note,
  form = header,
  btnText = 'save',
  maxLength = 240,
  isRequired = false,
  ...props
}: InputModalProps) {
  const t = useTranslate();
  const [text, setText] = useEntered(`dialog-${form}`, initInput);
  const [isRefused, setRefused] = useState(false);
  const save = () => {
    // During the closing animation Enter would save again.
    if (!isOpen) return;
    const name = readableName(text);
    setRefused(isRequired && !name);
    if (name || !isRequired) props.onSave?.(name);
  };
  return (
    <Dialog
      hasHeader={false}
      isOpen={isOpen}
      onClose={props.onClose}
      label={header}
      backdrop="$backgroundDarkElevated"
      backdropAlpha={0.8}
    >
      <View padding="pagePad" paddingV="xl" gap="sm">
        <Text type="text60M" color="$textPrimary" heading={2} paddingV="md">
          {header}
        </Text>
        {note && (
          <Text type="text80R" color="$textNeutralHeavy">
            {note}
          </Text>
        )}
        <TextField
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the dialog is there to be typed in
          autoFocus
          hasClearButton
          hasCounter
          maxLength={maxLength}
          returnKeyType="done"
          value={text}
          error={isRefused && t('addScreen.required')}
          onChangeText={(typed) => {
            setText(typed);
            setRefused(false);
          }}
          onSubmitEditing={save}
          placeholder={props.placeholder ?? header}
        />
        <Button marginT="md" label={t(btnText)} onPress={save} />
        <Button ghost label={t('cancel')} onPress={props.onClose} />
      </View>
    </Dialog>
  );
}
