import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { readClipboard } from '@/design-system/dialogs/readClipboard';

import { words } from '../words';

const names =
  'Water, Mineral Oil, Petrolatum, Glycerin, Microcrystalline Wax, Lanolin Alcohol, Paraffin, Panthenol, Alcohol, Magnesium Sulfate';

interface InputFieldProps {
  /** The ingredient list. A single blank stands for an empty field that is open for typing. */
  text: string;
  /** Called with the changed list; an empty text closes the field. */
  onChange: (text: string) => void;
}

/** The ingredient list as text. */
export function InputField({ text, onChange }: InputFieldProps) {
  const t = useTranslate();
  const { height } = useScreenMetrics();
  const paste = async () => {
    const copied = await readClipboard();
    if (copied !== undefined) onChange(copied);
  };
  return (
    <View gap="md">
      <TextField
        multiline
        autoFocus={text === ' '}
        autoCorrect={false}
        maxLength={10_000}
        value={text === ' ' ? '' : text}
        placeholder={t(words.example, { names })}
        aria-label={t('txtIngredients')}
        // A blank keeps the field open when the last letter is deleted.
        onChangeText={(typed) => onChange(typed || ' ')}
        style={{ minHeight: 140, maxHeight: height * 0.35 }}
      />
      <View row spread centerV>
        <Button
          ghost
          shrink
          icon="paste"
          label={t('scanScreen.ingredients.paste')}
          onPress={() => void paste()}
        />
        <Button ghost icon="delete" aria-label={t('delete')} onPress={() => onChange('')} />
      </View>
    </View>
  );
}
