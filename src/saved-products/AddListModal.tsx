import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { useEntered } from '@/platform/storage/useEntered';
import type { SavedList } from '@/server-access/endpoints/savedProducts';

import { cutEmoji, decideOnName, longestListName } from './listName';
import { useAddNewList, useEditListName } from './listWrites';
import { useAllListNames } from './queries';

interface AddListModalProps {
  isOpen: boolean;
  /** Called when the dialog closes, with whether the list was renamed. */
  onClose: (isRenamed: boolean) => void;
  /** The list to edit; without it a new one is made. */
  modify?: { id: number; data: SavedList } | false;
}

const suggestions = [
  ['wishlist', '🥺'],
  ['fails', '👎'],
  ['good for acne', '🌋'],
  ['morning routine', '☀️'],
  ['evening routine', '🌜'],
] as const;

/** Names a new list, or changes the name and emoji of one. */
export function AddListModal({ isOpen, onClose, modify }: AddListModalProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen
      useSafeArea
      isOpen={isOpen}
      onClose={() => onClose(false)}
      header={t(modify ? 'modalSaved.editList' : 'modalSaved.addList')}
    >
      <ListForm edited={modify || undefined} onClose={onClose} />
    </SimpleModalFullScreen>
  );
}

interface ListFormProps {
  edited?: { id: number; data: SavedList };
  onClose: (isRenamed: boolean) => void;
}

function ListForm({ onClose, ...props }: ListFormProps) {
  const t = useTranslate();
  // The list as it was when the dialog opened. Only changed fields are written, because another phone may
  // change the list too.
  const [edited] = useState(props.edited);
  const names = useAllListNames();
  const { mutate: add } = useAddNewList();
  const { mutate: edit } = useEditListName();
  const form = `list-${edited?.id ?? 'new'}`;
  const [listName, setListName] = useEntered(`${form}-name`, edited?.data.listName.toLowerCase() ?? '');
  const [emoji, setEmoji] = useEntered(`${form}-emoji`, edited?.data.emoji ?? '');

  const save = () => {
    if (!edited && listName === '') return;
    const decision = decideOnName({ listName, emoji }, names, edited?.data);
    if ('alert' in decision) return showAlert(t(`modalSaved.${decision.alert}`));
    if ('isUnchanged' in decision) return onClose(false);
    const { list, isRenamed } = decision;
    if (edited) {
      const isOtherEmoji = list.emoji !== edited.data.emoji;
      const data = {
        ...(isRenamed && { listName: list.listName }),
        ...(isOtherEmoji && { emoji: list.emoji }),
      };
      edit({ id: edited.id, data });
    } else add(list);
    onClose(isRenamed);
  };

  return (
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      <View padding="pagePad" gap="lg">
        <View row gap="md">
          <View flex>
            <TextField
              autoFocus
              autoCorrect
              hasCounter
              maxLength={longestListName}
              placeholder={t('modalSaved.addListName')}
              returnKeyType="done"
              value={listName}
              onChangeText={setListName}
              onSubmitEditing={save}
            />
          </View>
          <View style={{ width: 104 }}>
            <TextField
              placeholder="1 emoji"
              value={emoji}
              onChangeText={(text) => setEmoji(cutEmoji(text))}
            />
          </View>
        </View>
        {edited?.data.listName ? (
          <View style={{ height: 50 }} />
        ) : (
          <View gap="md" padding="lg" br="br40" bg="$backgroundNeutral">
            <Text italic center>
              {t('modalSaved.popularNames')}
            </Text>
            <View row wrap gap="sm" centerH>
              {suggestions.map(([name, picture]) => (
                <Button
                  key={name}
                  outline
                  size="small"
                  label={`${picture} ${t(`modalSaved.${name}`)}`}
                  onPress={() => {
                    setListName(t(`modalSaved.${name}`).toLowerCase());
                    setEmoji(picture);
                  }}
                />
              ))}
            </View>
          </View>
        )}
        <Button label={t('save')} onPress={save} />
        <Button ghost size="small" label={t('cancel')} onPress={() => onClose(false)} />
      </View>
    </ScrollView>
  );
}
