import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { TextField } from '@/design-system/fields/TextField';

import { BinaryData } from './BinaryData';

interface PersonalNoteProps {
  note: string;
  onChange: (note: string) => void;
}

/** The user's private note about a product. Switching it off hides the note without deleting it. */
export function PersonalNote({ note, onChange }: PersonalNoteProps) {
  const t = useTranslate();
  const [isSwitched, setSwitched] = useState<boolean>();
  // Follows the note until the user presses the switch, because the note may load later than this screen.
  const isShown = isSwitched ?? note !== '';
  return (
    <>
      <BinaryData text={t('personalNote')} binary={isShown} onChange={setSwitched} />
      {isShown && (
        <TextField
          multiline
          maxLength={20_000}
          aria-label={t('personalNote')}
          placeholder={t('personalNoteInfo')}
          value={note}
          onChangeText={(text) => {
            setSwitched(true);
            onChange(text);
          }}
          fieldStyle={{ minHeight: 121, maxHeight: 200 }}
        />
      )}
    </>
  );
}
