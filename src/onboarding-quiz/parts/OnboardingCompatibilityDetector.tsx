import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { getProductCompatibilityCount } from '@/compare-evaluate/productCompatibility';
import { IconCard } from '@/design-system/cards/IconCard';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useWarningOf } from '@/product-match/useProductMatch';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { words } from '../words';

interface OnboardingCompatibilityDetectorProps {
  products: readonly SavedProduct[];
  navToCompatibility: () => void;
  shelfCompleted: boolean;
}

/** Warns of ingredients that work against each other, or else says that the products go well together. */
export function OnboardingCompatibilityDetector({
  products,
  navToCompatibility,
  shelfCompleted,
}: OnboardingCompatibilityDetectorProps) {
  const t = useTranslate();
  const { data: table } = useQuery(specialIngredientsQuery());
  const warningOf = useWarningOf();
  const { totalNegative, totalPositive } = useMemo(() => {
    const details = products.map(({ product_details }) => product_details);
    // Good combinations only count among products that suit the user.
    const suited = details.filter((product) => !warningOf(product));
    return {
      totalNegative: getProductCompatibilityCount(details, table).totalNegative,
      totalPositive: getProductCompatibilityCount(suited, table).totalPositive,
    };
  }, [products, table, warningOf]);
  if (totalNegative + totalPositive === 0) return null;
  const warning = { totalInteractions: totalNegative, count: totalNegative };
  return (
    <View marginH="pagePad" gap="md">
      <IconCard
        addRow
        icon={totalNegative > 0 ? 'alert_info' : 'sparkle'}
        variant={totalNegative > 0 ? 'warning' : 'success'}
        scheme={shelfCompleted ? 'light' : 'strong'}
        title="extendedOnboarding.compatibility.warningTitle"
        subtitle={
          totalNegative > 0
            ? t('extendedOnboarding.compatibility.warning', warning)
            : t(words.goodPairs, { count: totalPositive })
        }
        onPress={navToCompatibility}
      />
      {!shelfCompleted && (
        <Text center italic color="$textNeutral">
          {t('extendedOnboarding.compatibility.subtitle_yes')}
        </Text>
      )}
    </View>
  );
}
