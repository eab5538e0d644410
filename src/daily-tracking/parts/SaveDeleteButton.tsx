import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';

interface SaveDeleteButtonProps {
  saveFn: () => void;
  /** Called after the user has confirmed the deletion. */
  deleteFn: () => void;
  /** Whether there is a note to delete; without this, the delete button is hidden. */
  noteExists: boolean;
}

export function SaveDeleteButton({ saveFn, deleteFn, noteExists }: SaveDeleteButtonProps) {
  const t = useTranslate();
  const ask = () =>
    showAlert(t('globalModals.genericDelete.title'), t('globalModals.genericDelete.body'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('delete'), style: 'destructive', onPress: deleteFn },
    ]);
  return (
    <View row gap="xl">
      {noteExists && <Button flex outline="$textDanger" icon="delete" label={t('delete')} onPress={ask} />}
      <Button
        flex
        bg="$backgroundSuccessHeavy"
        icon={{ group: 'icons.filled', name: 'success' }}
        label={t('save')}
        onPress={saveFn}
      />
    </View>
  );
}
