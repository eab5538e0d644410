import { useTranslate } from '@/language/useTranslate';

import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface PageDotsProps {
  index: number;
  total: number;
}

/** Which of a few pages shows, in dots and in figures. The dots can't be pressed: a swipe turns the page. */
export function PageDots({ index, total }: PageDotsProps) {
  const t = useTranslate();
  return (
    <View row center gap="sm" role="img" aria-label={t('controls.page', { n: index + 1, total })}>
      {Array.from({ length: total }, (_, place) => (
        <View
          key={place}
          br="br100"
          bg={place === index ? '$textPrimary' : '$backgroundDisabled'}
          style={{ width: place === index ? 18 : 6, height: 6 }}
        />
      ))}
      <Text type="text90R" color="$textNeutralHeavy" marginL="xs">
        {`${index + 1}/${total}`}
      </Text>
    </View>
  );
}
