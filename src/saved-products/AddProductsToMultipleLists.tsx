import { memo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionRow } from '@/design-system/dialogs/ActionRow';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { PickerList } from '@/design-system/fields/PickerList';
import type { PickerItem, PickerRowState } from '@/design-system/fields/pickerSelection';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { together } from '@/server-access/reading';

import { AddListModal } from './AddListModal';
import { nameOfList } from './nameOfList';
import {
  useEnsureShelfListExists,
  useGetSavedLists,
  useGetSavedProductCountPerList,
  useGetSavedProducts,
} from './queries';
import { useSaveOnLists, type ListedProduct } from './useSaveOnLists';

interface OpenerProps {
  /** Shows the button "Edit lists" in place of a heart. */
  showButton?: boolean;
  /** Shows a button with a heart and a word in place of the heart alone. */
  saveButton?: boolean;
  /** Shows a row, for a sheet of actions. */
  asRow?: boolean;
}

interface ChoiceProps extends ListedProduct {
  /** Whether this is on the product's own page, which has no button to delete a saved product. */
  fromProduct?: boolean;
}

/** Shows whether a product is saved, and opens the choice of the lists that it is on. */
export const AddProductsToMultipleLists = memo(function AddProductsToMultipleLists({
  showButton,
  saveButton,
  asRow,
  ...product
}: ChoiceProps & OpenerProps) {
  const choice = useDisclose();
  const [hasOpened, setOpened] = useState(false);
  if (choice.isOpen && !hasOpened) setOpened(true);
  return (
    <>
      <Opener
        {...{ showButton, saveButton, asRow }}
        count={product.savedLists.length}
        onPress={choice.onOpen}
      />
      {hasOpened && <ListChoice isOpen={choice.isOpen} onClose={choice.onClose} {...product} />}
    </>
  );
});

function Opener({
  showButton,
  saveButton,
  asRow,
  count,
  onPress,
}: OpenerProps & { count: number; onPress: () => void }) {
  const t = useTranslate();
  const heart = { group: count > 0 ? 'icons.filled' : 'icons', name: 'heart' } as const;
  const saved = t(count > 0 ? 'saved' : 'save');
  const press = { 'aria-haspopup': 'dialog', onPress } as const;
  if (asRow) return <ActionRow {...press} icon={heart} label={saved} />;
  if (saveButton) return <Button {...press} bg="$violet" icon={heart} label={saved} />;
  if (showButton) {
    return <Button {...press} size="small" label={t('editList') + (count > 0 ? ` (${count})` : '')} />;
  }
  return (
    <Button
      {...press}
      ghost
      icon={heart}
      iconSize={24}
      iconColor={count > 0 ? '$iconPrimary' : '$iconNeutral'}
      aria-label={saved}
    />
  );
}

function ListChoice({
  isOpen,
  onClose,
  fromProduct,
  ...product
}: ChoiceProps & { isOpen: boolean; onClose: () => void }) {
  const t = useTranslate();
  useEnsureShelfListExists();
  // The saved products are needed too: they say on which lists this product is.
  const saved = together(useGetSavedLists(), useGetSavedProducts());
  const [lists = []] = saved.data ?? [];
  const counts = useGetSavedProductCountPerList();
  const saveOnLists = useSaveOnLists(product);
  const newList = useDisclose();
  const [isHintShown, showHint] = useState(false);

  const close = () => {
    showHint(false);
    onClose();
  };
  const items = lists.map(({ id, listName }): PickerItem<string> => ({
    value: listName,
    label: `${nameOfList(listName, t)} (${counts[listName] ?? 0})`,
    // Products come onto the list "reviewed" only by a review, and a list with a temporary id can't be
    // written to yet.
    isDisabled: listName === 'reviewed' || id < 0,
  }));

  return (
    <PickerList
      isMultiple
      isOpen={isOpen}
      onClose={close}
      title={t('modalSaved.addProductsToMultipleLists')}
      items={items}
      query={saved}
      selection={product.savedLists.map(({ listName }) => listName)}
      fewest={1}
      onPressItem={(_, selection) => showHint(selection.length === 0)}
      renderItem={(item, state) => <ListRow label={item.label} {...state} />}
      doneLabel={t('save')}
      onDone={(names) => {
        saveOnLists(names);
        close();
      }}
      header={
        <View gap="md">
          {isHintShown && (
            <SemanticBox
              type="error"
              mx={0}
              message={t('modalSaved.info', { extra: fromProduct ? t('modalSaved.infoExtra') : '' })}
            />
          )}
          <Button
            outline
            size="small"
            icon="plus"
            label={t('modalSaved.addListBtn')}
            disabled={!saved.data}
            onPress={newList.onOpen}
          />
          <AddListModal isOpen={newList.isOpen} onClose={newList.onClose} />
        </View>
      }
    />
  );
}

function ListRow({ label, isSelected }: { label: string } & PickerRowState) {
  return (
    <Text
      type={isSelected ? 'text70BO' : 'text70R'}
      color={isSelected ? '$textSuccess' : '$textDefault'}
      paddingV="lg"
    >
      {label}
    </Text>
  );
}
