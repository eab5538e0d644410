import { t } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { shareLink } from '@/account/sharing/onPressLinkShare';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';

import { isOwn, type SavedComparison } from '../../compareStore';

async function onPressShare({ listName, dynamicLink: url }: SavedComparison) {
  if (url) await shareLink(`Velora | ${listName} 🦄 | ${url}`, url);
  else showAlert(t('controls.messages.wentWrong'));
}

interface HeaderButtonRightProps {
  list: SavedComparison | null;
  /** Opens the dialog for a new name. */
  edit: () => void;
}

/** Renames the user's own comparison, or shares somebody else's. */
export function HeaderButtonRight({ list, edit }: HeaderButtonRightProps) {
  const t = useTranslate();
  if (!list) return null;
  return isOwn(list) ? (
    <Button ghost icon="edit" aria-label={t('compareScreen.edit')} onPress={edit} />
  ) : (
    <Button ghost icon="share" aria-label={t('shareApp.share')} onPress={() => void onPressShare(list)} />
  );
}
