import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { GroupedRow } from '@/design-system/cards/GroupedRow';
import type { IconName } from '@/design-system/kit/useIconPath';
import type english from '@/ui-texts/en.json';

interface ItemProps {
  /** The key of the row's title, among the texts of the settings page. */
  text: keyof typeof english.settingspage;
  icon: IconName;
  trailing?: ReactNode;
  onPress: () => void;
}

export function Item({ text, ...row }: ItemProps) {
  const t = useTranslate();
  return <GroupedRow {...row} title={t(`settingspage.${text}`)} />;
}
