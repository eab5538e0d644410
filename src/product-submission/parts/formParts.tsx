import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { readableName } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';

import { useStore } from '../addProductContext';

interface PageTexts {
  label: string;
  helper: string;
}

/** What a page of the form asks, and how it explains that. */
export const usePageTexts = (page: string) =>
  useTranslate()<PageTexts>(`addScreen.form.${page}`, { returnObjects: true });

/** The photo of the front: most answers are printed there, and nobody needs to look for the pack again. */
export function Pack() {
  const photo = useStore((state) => state.product.photoFront);
  if (!photo) return null;
  return (
    <View selfCenter br="br40" shadow="sh10">
      <Image source={photo} br="br40" contentFit="cover" style={styles.pack} />
    </View>
  );
}

/**
 * The text of a field whose stored value differs from what is typed, for instance while that is invalid. The typed
 * text is shown until the stored value is changed from elsewhere.
 */
export function useTyped<Value>(stored: Value, textOf: (value: Value) => string) {
  const [typed, setTyped] = useState<{ text: string; stored: Value }>();
  const text = typed?.stored === stored ? typed.text : textOf(stored);
  return [text, (text: string, stored: Value) => setTyped({ text, stored })] as const;
}

interface SingleInputProps {
  value: string | null;
  /** Called with null when the typed text isn't valid. */
  onChange: (value: string | null) => void;
  label: string;
}

export const isLongEnough = (text: string | null): text is string => readableName(text ?? '').length >= 2;

const sameText = (value: string | null) => value ?? '';

/** The only field of a page. Its error is shown once the user leaves it. */
export function SingleInput({ value, onChange, label }: SingleInputProps) {
  const t = useTranslate();
  const [text, setText] = useTyped(value, sameText);
  const [isLeft, setLeft] = useState(false);
  const fault = text === '' ? 'addScreen.required' : !isLongEnough(text) && 'addScreen.short';
  return (
    <TextField
      multiline
      hasCounter
      maxLength={200}
      bg="$backgroundDefaultLight"
      placeholder={label}
      value={text}
      error={isLeft && !!fault && t(fault)}
      onChangeText={(typed) => {
        const kept = isLongEnough(typed) ? typed : null;
        setText(typed, kept);
        onChange(kept);
      }}
      onFocus={() => setLeft(false)}
      onBlur={() => setLeft(true)}
      fieldStyle={styles.input}
    />
  );
}

interface SearchRowProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/** The row that opens a search, and then shows its result. */
export function SearchRow({ text, isChosen, onPress }: SearchRowProps) {
  return (
    <Card row centerV gap="lg" paddingH="lg" aria-haspopup="dialog" onPress={onPress} style={styles.row}>
      <Text flex type={isChosen ? 'text65M' : 'text70R'} color={isChosen ? '$textDefault' : '$textNeutral'}>
        {text}
      </Text>
      <Icon name="search" color="$iconPrimary" />
    </Card>
  );
}

const styles = StyleSheet.create({
  input: { boxShadow: '0 1px 4px rgba(30, 41, 59, 0.12)' },
  row: { minHeight: 60 },
  pack: { width: 110, height: 140 },
});
