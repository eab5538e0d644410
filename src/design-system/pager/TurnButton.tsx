import { useTranslate } from '@/language/useTranslate';

import { Button } from '../kit/Button';

export interface PageChoice {
  index: number;
  total: number;
  onChangeIndex: (index: number) => void;
}

interface TurnButtonProps extends PageChoice {
  by: -1 | 1;
}

/** Leads to the page before or after, for those who can't swipe. */
export function TurnButton({ by, index, total, onChangeIndex }: TurnButtonProps) {
  const t = useTranslate();
  const to = index + by;
  const isOff = to < 0 || to >= total;
  return (
    <Button
      ghost
      icon={by < 0 ? 'chev_left' : 'chev_right'}
      iconColor={isOff ? '$iconDisabled' : '$iconPrimary'}
      aria-label={t('controls.page', { n: to + 1, total })}
      aria-hidden={isOff || undefined}
      disabled={isOff}
      onPress={() => onChangeIndex(to)}
    />
  );
}
