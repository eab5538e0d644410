import { useTranslate } from '@/app-shell/language/useTranslate';

import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { spaces, type SpaceToken } from '../tokens/spaces';

interface HeadingSubheadingProps {
  /** Keys of texts, below `tKey` when that is given. */
  heading?: string;
  subheading?: string;
  mx?: string;
  my?: string;
  tKey?: string;
}

const spaceOf = (name: string) => (name in spaces ? (name as SpaceToken) : undefined);

export function HeadingSubheading({
  heading = 'Heading',
  subheading,
  mx = '1',
  my = '1',
  tKey,
}: HeadingSubheadingProps) {
  const t = useTranslate();
  const textOf = (key: string) => t(tKey ? `${tKey}.${key}` : key);
  return (
    <View marginH={spaceOf(mx)} marginV={spaceOf(my)}>
      <Text type="text50M" color="$textPrimary" center heading={2}>
        {textOf(heading)}
      </Text>
      {!!subheading && <Text center>{textOf(subheading)}</Text>}
    </View>
  );
}
