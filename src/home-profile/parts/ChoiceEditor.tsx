import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { RadioButton } from '@/design-system/fields/RadioButton';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useEntered } from '@/platform/storage/useEntered';

import { EditorExplanation } from './EditorExplanation';
import { EditorHeading } from './EditorHeading';

interface ChoiceEditorProps {
  field: 'gender' | 'skinType';
  options: readonly { value: string; label: string }[];
  explanation: string;
  onClose: () => void;
}

/** Edits a field of the profile that has one of a few values. */
export function ChoiceEditor({ field, options, explanation, onClose }: ChoiceEditorProps) {
  const t = useTranslate();
  const [chosen, setChosen] = useEntered(`profile-${field}`, userDetails.getState()[field]);
  const save = () => {
    if (chosen !== userDetails.getState()[field]) void keepAnswer({ [field]: chosen });
    onClose();
  };
  return (
    <View gap="xl">
      <EditorHeading field={field} />
      <Card gap="sm">
        <Text type="text80M" color="$textNeutralHeavy">
          {t('select')}
        </Text>
        <View role="radiogroup" aria-label={t(field)}>
          {options.map(({ value, label }) => (
            <RadioButton
              key={value}
              label={label}
              isSelected={value === chosen}
              onPress={() => setChosen(value)}
            />
          ))}
        </View>
      </Card>
      <Button size="large" label={t('save')} onPress={save} />
      <EditorExplanation text={explanation} />
    </View>
  );
}
