import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { changeProfileList } from '@/account/changeProfileList';
import { userDetails } from '@/account/userDetails';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { TopBar } from '@/design-system/kit/TopBar';

import { SearchboxIngredients } from '../parts/SearchboxIngredients';
import type { ProfileRoutes } from '../routes';

type Props = NativeStackScreenProps<ProfileRoutes['ProfileStack'], 'IngredientSelection'>;

/** Edits the ingredients that the user avoids or looks for. They may be allergies: nothing closes unsaved. */
export function IngredientSelection({ navigation, route }: Props) {
  const t = useTranslate();
  // The key can come from a link, and names what is overwritten.
  const mode = route.params?.eKey === 'whitelisted' ? 'whitelisted' : 'blacklisted';
  const [before] = useState(() => userDetails.getState()[mode]);
  const [names, setNames] = useState(before);
  const [isSaving, setSaving] = useState(false);
  const isSent = useRef(true);

  const edit = (change: (known: string[]) => string[]) => {
    isSent.current = false;
    setNames(change);
  };
  const save = async () => {
    isSent.current = true;
    const isSaved = await changeProfileList(mode, {
      add: names.filter((name) => !before.includes(name)),
      remove: before.filter((name) => !names.includes(name)),
    });
    if (!isSaved) isSent.current = false;
    return isSaved;
  };
  const close = async () => {
    setSaving(true);
    const isSaved = await save();
    setSaving(false);
    // Who has left in the meantime stays where they are.
    if (isSaved && navigation.isFocused()) navigation.goBack();
  };
  // The phone's own way back, and the browser's.
  useEffect(() => navigation.addListener('beforeRemove', () => void (isSent.current || save())));

  return (
    <Page
      isFixed
      header={<TopBar title={t(mode)} onClose={() => void close()} />}
      footer={
        <ActionBar>
          <Button
            flex
            bg="$backgroundSuccessHeavy"
            busy={isSaving}
            label={t('save')}
            onPress={() => void close()}
          />
        </ActionBar>
      }
    >
      <SearchboxIngredients
        mode={mode}
        initialList={names}
        addIngredient={(name) => edit((known) => (known.includes(name) ? known : [...known, name]))}
        removeIngredient={(name) => edit((known) => known.filter((other) => other !== name))}
      />
    </Page>
  );
}
