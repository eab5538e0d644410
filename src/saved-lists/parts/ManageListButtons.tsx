import { useTranslate } from '@/language/useTranslate';
import { IconButton } from '@/design-system/kit/IconButton';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';
import type { SavedList } from '@/server-access/endpoints/savedProducts';
import { useGetSavedProductCountPerList } from '@/saved-products/queries';
import { useDeleteOneList } from '@/saved-products/useDeleteOneList';
import { AddListModal } from '@/saved-products/AddListModal';

interface ManageListButtonsProps {
  list: SavedList;
  goBack: () => void;
}

/** The buttons for renaming and deleting one of the user's own lists. */
export function ManageListButtons({ list, goBack }: ManageListButtonsProps) {
  const t = useTranslate();
  const editor = useDisclose();
  const close = (isRenamed: boolean) => {
    editor.onClose();
    if (isRenamed) goBack();
  };
  return (
    <View row>
      <IconButton iconName="edit_text" aria-label={t('modalSaved.editList')} onPress={editor.onOpen} />
      <DeleteModal currentList={list} goBack={goBack} />
      <AddListModal isOpen={editor.isOpen} onClose={close} modify={{ id: list.id, data: list }} />
    </View>
  );
}

/** Asks before it deletes the list, which must be empty. */
function DeleteModal({ currentList, goBack }: { currentList: SavedList; goBack: () => void }) {
  const t = useTranslate();
  const { mutate: deleteList } = useDeleteOneList();
  const counts = useGetSavedProductCountPerList();

  const remove = () => {
    if (counts[currentList.listName] !== 0) return showAlert(t('globalModals.deleteListFull.body'));
    deleteList(currentList.id);
    goBack();
  };
  const ask = () =>
    showAlert(t('globalModals.deleteList.title'), t('globalModals.deleteList.body'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('delete'), style: 'destructive', onPress: remove },
    ]);
  return <IconButton iconName="delete" aria-label={t('globalModals.deleteList.title')} onPress={ask} />;
}
