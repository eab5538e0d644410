import { useTranslate } from '@/language/useTranslate';

import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { Spinner } from '../loading/Spinner';

interface FooterFreeProps {
  source: string;
  footerCase: string;
}

/** What stands below a list: that it ended, found nothing, or waits for the first letter. */
export function FooterFree({ source, footerCase }: FooterFreeProps) {
  const t = useTranslate();
  return (
    <View center margin="md">
      <Text type="label" center>
        {t(`footers.${source}.${footerCase}`)}
      </Text>
    </View>
  );
}

export const FooterSearching = () => (
  <View center margin="md">
    <Spinner size="small" />
  </View>
);

interface FooterState {
  isLoading?: boolean;
  size?: number;
  isNil?: boolean;
  source: string;
}

// oxlint-disable-next-line no-underscore-dangle -- every searching list knows it by this name
export function _renderFooterLogicSearch({ isLoading, size, isNil, source }: FooterState) {
  if (isLoading) return <FooterSearching />;
  const footerCase = isNil ? 'nullCase' : size === 0 ? 'searchZero' : 'scrollEnd';
  return <FooterFree source={source} footerCase={footerCase} />;
}
