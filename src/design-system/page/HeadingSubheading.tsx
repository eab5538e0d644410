import { useTranslate } from '@/language/useTranslate';

import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { spaces, type SpaceToken } from '../tokens/spaces';

interface HeadingSubheadingProps {
  /** Text keys of heading and subheading, below `tKey` when that is given. */
  heading?: string;
  subheading?: string;
  mx?: string;
  my?: string;
  tKey?: string;
  /** Whether this is the title of the whole page, and not of a section. */
  isPageTitle?: boolean;
}

const spaceOf = (name: string) => (name in spaces ? (name as SpaceToken) : undefined);

export function HeadingSubheading({
  heading = 'Heading',
  subheading,
  mx = '1',
  my = '1',
  tKey,
  isPageTitle = false,
}: HeadingSubheadingProps) {
  const t = useTranslate();
  const textOf = (key: string) => t(tKey ? `${tKey}.${key}` : key);
  return (
    <View gap={isPageTitle ? 'md' : undefined} marginH={spaceOf(mx)} marginV={spaceOf(my)}>
      <Text
        type={isPageTitle ? 'text40BO' : 'text50M'}
        color="$textPrimary"
        center
        heading={isPageTitle ? 1 : 2}
      >
        {textOf(heading)}
      </Text>
      {!!subheading && <Text center>{textOf(subheading)}</Text>}
    </View>
  );
}
