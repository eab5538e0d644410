import { t } from '@/app-shell/language/t';

import { Button } from '../kit/Button';

interface GoBackIconBtnProps {
  goBack: () => void;
  size?: number;
}

export function GoBackIconBtn({ goBack, size = 22 }: GoBackIconBtnProps) {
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
