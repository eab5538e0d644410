import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { changeProfileList, keepListChange } from '@/account/changeProfileList';
import { userDetails } from '@/account/userDetails';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { TopBar } from '@/design-system/kit/TopBar';
import { useEntered } from '@/platform/storage/useEntered';

import { SearchboxIngredients } from '../parts/SearchboxIngredients';
import type { ProfileRoutes } from '../routes';

type Props = NativeStackScreenProps<ProfileRoutes['ProfileStack'], 'IngredientSelection'>;

/** Edits the ingredients that the user avoids or looks for. They may be allergies, so every way out saves them. */
export function IngredientSelection({ navigation, route }: Props) {
  const t = useTranslate();
  // The key may come from a link: it must not name any other field of the profile, which would be overwritten.
  const mode = route.params?.eKey === 'whitelisted' ? 'whitelisted' : 'blacklisted';
  const [saved] = useState(() => userDetails.getState()[mode]);
  const [names, setNames] = useEntered<readonly string[]>(`ingredients-${mode}`, saved);
  const [isSaving, setSaving] = useState(false);
  /** The list as the server has it, as far as this screen knows. */
  const kept = useRef<readonly string[]>(saved);

  const changes = () => ({
    add: names.filter((name) => !kept.current.includes(name)),
    remove: kept.current.filter((name) => !names.includes(name)),
  });
  const close = async () => {
    setSaving(true);
    const isSaved = await changeProfileList(mode, changes());
    setSaving(false);
    if (!isSaved) return;
    kept.current = names;
    // Only goes back if the screen wasn't left while the list was being saved.
    if (navigation.isFocused()) navigation.goBack();
  };
  // Saves on the other ways out, such as the phone's "back", and what was still changed during a save.
  useEffect(() =>
    navigation.addListener('beforeRemove', () => {
      if (names !== kept.current) void keepListChange(mode, changes());
    }),
  );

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
        addIngredient={(name) => setNames((known) => (known.includes(name) ? known : [...known, name]))}
        removeIngredient={(name) => setNames((known) => known.filter((other) => other !== name))}
      />
    </Page>
  );
}
