import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import type { ProductUsageGuide } from '@/product-knowledge/ingredients/usageGuide';
import { UsageCard } from '@/product-cards/UsageCard';
import { usageSections } from '@/product-knowledge/ingredients/usageSections';

import { useGetUsageGuideData } from '../selectors';
import { Wrapper } from './Wrapper';

/** When, how often and how to use the product. */
export function ProductUsageGuideComponent({ customData }: { customData?: ProductUsageGuide }) {
  const t = useTranslate();
  const own = useGetUsageGuideData(Boolean(customData));
  const guide = customData ?? own;
  if (!guide) return null;
  return (
    <Wrapper tKey="usage" extraStyle={{ gap: 8 }}>
      {usageSections(guide, t).map((section) => (
        <UsageCard key={section.key} section={section} />
      ))}
      <Text type="text90R" italic center color="$textNeutral">
        {t('productUsageGuide.disclaimer')}
      </Text>
    </Wrapper>
  );
}
