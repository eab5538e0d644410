import { useTranslate } from '@/language/useTranslate';

import { Button } from '../kit/Button';

interface GoBackIconBtnProps {
  goBack: () => void;
  size?: number;
}

export function GoBackIconBtn({ goBack, size = 22 }: GoBackIconBtnProps) {
  const t = useTranslate();
  return (
    <Button
      ghost
      icon="chev_left"
      iconSize={size}
      iconColor="$textDefault"
      aria-label={t('goBack')}
      onPress={goBack}
    />
  );
}
