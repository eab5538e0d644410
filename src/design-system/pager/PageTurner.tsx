import { useTranslate } from '@/language/useTranslate';

import { Button } from '../kit/Button';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface PageTurnerProps {
  index: number;
  total: number;
  onChangeIndex: (index: number) => void;
}

/** Which of several pages shows, and a way to its neighbours for those who can't swipe. */
export function PageTurner({ index, total, onChangeIndex }: PageTurnerProps) {
  const t = useTranslate();
  if (total < 2) return null;
  const turn = (icon: 'chev_left' | 'chev_right', to: number) => {
    const isOff = to < 0 || to >= total;
    return (
      <Button
        ghost
        icon={icon}
        iconColor={isOff ? '$iconDisabled' : '$iconPrimary'}
        aria-label={t('controls.page', { n: to + 1, total })}
        aria-hidden={isOff || undefined}
        disabled={isOff}
        onPress={() => onChangeIndex(to)}
      />
    );
  };
  return (
    <View row center gap="md">
      {turn('chev_left', index - 1)}
      <Text type="text80M" color="$textNeutralHeavy" aria-live="polite">
        {`${index + 1}/${total}`}
      </Text>
      {turn('chev_right', index + 1)}
    </View>
  );
}
