import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { TextField } from '@/design-system/fields/TextField';

import { BinaryData } from './BinaryData';

interface PersonalNoteProps {
  note: string;
  onChange: (note: string) => void;
}

/** What only the user reads. Switched off it is hidden, and kept. */
export function PersonalNote({ note, onChange }: PersonalNoteProps) {
  const t = useTranslate();
  const [isShown, setShown] = useState(note !== '');
  return (
    <>
      <BinaryData text={t('personalNote')} binary={isShown} onChange={setShown} />
      {isShown && (
        <TextField
          multiline
          aria-label={t('personalNote')}
          placeholder={t('personalNoteInfo')}
          value={note}
          onChangeText={onChange}
          fieldStyle={{ minHeight: 121, maxHeight: 200 }}
        />
      )}
    </>
  );
}
