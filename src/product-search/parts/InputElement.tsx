import { useTranslate } from '@/language/useTranslate';
import { GoBackIconBtn } from '@/design-system/page/GoBackIconBtn';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { SpokenHeading } from '@/design-system/kit/SpokenHeading';
import { TextField } from '@/design-system/fields/TextField';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { readClipboard } from '@/design-system/dialogs/readClipboard';

import { searchbarStore } from '../searchbarStore';

const longestTerm = 300;

const setTerm = (text: string) => searchbarStore.getState().setQueryTerm(text.slice(0, longestTerm));

async function pasteTerm() {
  const copied = await readClipboard();
  // A copied product name can contain line breaks, which a text field would drop without leaving a space.
  if (copied !== undefined) setTerm(copied.trim().replace(/\s+/g, ' '));
}

interface InputElementProps {
  goBack?: () => void;
  autoFocus?: boolean;
}

export function InputElement({ goBack, autoFocus }: InputElementProps) {
  const t = useTranslate();
  const { top } = useInsets();
  const term = searchbarStore(({ filters }) => filters.searchTerm);
  return (
    <View row centerV paddingR="pagePad" paddingL={goBack ? 0 : 'pagePad'} style={{ paddingTop: top + 8 }}>
      {goBack && <SpokenHeading>{t('productSearch.inputPlaceholder')}</SpokenHeading>}
      {goBack && <GoBackIconBtn goBack={goBack} />}
      <View flex>
        <TextField
          hasClearButton
          onClear={() => searchbarStore.getState().resetFilters()}
          value={term}
          onChangeText={setTerm}
          placeholder={t('productSearch.inputPlaceholder')}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen was opened to type
          autoFocus={autoFocus}
          autoCorrect={false}
          maxLength={longestTerm}
          returnKeyType="search"
          returnKeyLabel="Search"
          enablesReturnKeyAutomatically
          trailing={
            <IconButtonOverlay
              iconName="paste"
              size={32}
              aria-label={t('paste')}
              onPressFn={() => void pasteTerm()}
            />
          }
        />
      </View>
    </View>
  );
}
