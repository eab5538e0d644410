import { useState } from 'react';

import { readableName } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { givenName } from '@/account/givenName';
import { userDetails } from '@/account/userDetails';
import { initialState } from '@/server-access/endpoints/userRecord';
import { TextField } from '@/design-system/fields/TextField';
import { textSize } from '@/design-system/kit/textSize';
import { useEntered } from '@/platform/storage/useEntered';

import { Page } from './Page';
import type { PageProps } from './pagerRoute';
import { usePageTexts } from './usePageTexts';

export function Name(page: PageProps) {
  const t = useTranslate();
  const { title, subtitle, emoji, response } = usePageTexts('name');
  const [typed, setTyped] = useEntered('name', givenName(userDetails.getState().name));
  const [isTyping, setTyping] = useState(true);
  const [isAnswered, setAnswered] = useState(false);

  const save = () => {
    const { name: stored, setOnboarding } = userDetails.getState();
    const name = readableName(typed);
    setTyping(false);
    setAnswered(true);
    if (!name || name === stored) return;
    void keepAnswer({ name });
    void setOnboarding({ name });
  };

  return (
    <Page
      {...page}
      name="Name"
      {...{ title, subtitle, emoji }}
      save={save}
      disabled={!isAnswered && !readableName(typed)}
      response={!isTyping && response}
    >
      <TextField
        autoFocus
        selectTextOnFocus
        hasCounter
        maxLength={250}
        autoComplete="name"
        returnKeyType="done"
        returnKeyLabel={t('save')}
        bg="$backgroundDefaultLight"
        placeholder={initialState.name}
        aria-label={title}
        value={typed}
        onChangeText={(text) => {
          setTyped(text);
          setTyping(true);
          setAnswered(true);
        }}
        onSubmitEditing={save}
        onBlur={save}
        style={{ textAlign: 'center', fontSize: textSize(20) }}
      />
    </Page>
  );
}
