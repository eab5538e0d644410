import { useTranslate } from '@/language/useTranslate';
import { isFilled } from '@/design-system/form/formRules';
import { Button } from '@/design-system/kit/Button';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';

interface EditRoutineNameProps {
  routineName?: string;
  onRoutineNameChange: (name: string) => void;
  /** For a new routine: the field waits for typing, and a button goes on. */
  nextFn?: () => void;
  /** Whether the button's action is still running. */
  isBusy?: boolean;
}

export function EditRoutineName({
  routineName = '',
  onRoutineNameChange,
  nextFn,
  isBusy,
}: EditRoutineNameProps) {
  const t = useTranslate();
  const isReady = isFilled(routineName);
  return (
    <View gap="lg">
      <TextField
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- whoever makes a routine comes to name it
        autoFocus={Boolean(nextFn)}
        autoCorrect
        hasCounter
        maxLength={150}
        returnKeyType="done"
        returnKeyLabel={t('save')}
        label={t('routines.routineName')}
        value={routineName}
        onChangeText={onRoutineNameChange}
        onSubmitEditing={isReady && !isBusy ? nextFn : undefined}
        bg="$backgroundDefaultLight"
      />
      {nextFn && <Button label={t('save')} disabled={!isReady} busy={isBusy} onPress={nextFn} />}
    </View>
  );
}
