import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { getProductCompatibilityCount } from '@/compare-evaluate/productCompatibility';
import { IconCard } from '@/design-system/components/IconCard';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

interface OnboardingCompatibilityDetectorProps {
  products: readonly SavedProduct[];
  navToCompatibility: () => void;
  shelfCompleted: boolean;
}

/** Says how often the ingredients of the user's products work with or against each other, if they do. */
export function OnboardingCompatibilityDetector({
  products,
  navToCompatibility,
  shelfCompleted,
}: OnboardingCompatibilityDetectorProps) {
  const t = useTranslate();
  const { data: table } = useQuery(specialIngredientsQuery());
  const totalInteractions = useMemo(() => {
    const details = products.map(({ product_details }) => product_details);
    const { totalNegative, totalPositive } = getProductCompatibilityCount(details, table);
    return totalNegative + totalPositive;
  }, [products, table]);
  if (totalInteractions === 0) return null;
  return (
    <View marginH="pagePad" gap="md">
      <IconCard
        addRow
        icon="alert_info"
        variant="warning"
        scheme={shelfCompleted ? 'light' : 'strong'}
        title="extendedOnboarding.compatibility.warningTitle"
        subtitle={t('extendedOnboarding.compatibility.warning', {
          totalInteractions,
          count: totalInteractions,
        })}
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
