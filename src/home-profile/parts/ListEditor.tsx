import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { changeProfileList } from '@/account/changeProfileList';
import { userDetails } from '@/account/userDetails';
import { Page } from '@/design-system/page/Page';
import { Spinner } from '@/design-system/loading/Spinner';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ListPickerProps } from '@/product-search/pickers/MultiPicker';

import { EditorExplanation } from './EditorExplanation';
import { EditorHeading } from './EditorHeading';

interface ListEditorProps {
  field: 'lifestyleChoices' | 'skinConcerns';
  Picker: ComponentType<ListPickerProps>;
  explanation: string;
  /** Called once the server has saved the list and the screen has closed. */
  onSaved?: (before: readonly string[], chosen: readonly string[]) => void;
}

/** Milliseconds until the browser has stepped back: that step would close an alert that is open already. */
const untilPageIsLeft = 500;

/** Edits a list of the profile. The screen closes once the server has saved it, and keeps the choice if that fails. */
export function ListEditor({ field, Picker, explanation, onSaved }: ListEditorProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const [before] = useState<readonly string[]>(() => userDetails.getState()[field]);
  const [chosen, setChosen] = useState(before);
  const [isSaving, setSaving] = useState(false);

  const save = async (items: string[]) => {
    setChosen(items);
    setSaving(true);
    const isSaved = await changeProfileList(field, {
      add: items.filter((item) => !before.includes(item)),
      // Includes what was chosen a moment ago, because that change may still be on its way to the server.
      remove: [...before, ...chosen].filter((item) => !items.includes(item)),
    });
    setSaving(false);
    if (!isSaved) return;
    if (navigation.isFocused()) navigation.goBack();
    setTimeout(() => onSaved?.(before, items), untilPageIsLeft);
  };

  return (
    <Page isUnderHeader>
      <View gap="xl" marginH="pagePad">
        <EditorHeading field={field} />
        <Card gap="md">
          <View row spread centerV>
            <Text type="text80M" color="$textNeutralHeavy">
              {t('select')}
            </Text>
            {isSaving && <Spinner />}
          </View>
          <Picker items={chosen} onChange={(items) => void save(items)} />
        </Card>
        <EditorExplanation text={explanation} />
      </View>
    </Page>
  );
}
