import { type ReactNode, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { UsageCard } from '@/product-cards/UsageCard';
import { usageSections } from '@/product-knowledge/ingredients/usageSections';
import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import { generateProductUsageGuide } from '@/product-knowledge/ingredients/usageGuide';
import { formatDateToFull } from '@/language/dates';

interface ProductFacts {
  sub_group?: string | null;
  specialIngredientsData?: KnownIngredientsData;
}

interface ProductCardDisplayProps extends ProductFacts {
  warning?: ReactNode;
  image?: string | null;
  brand?: string | null;
  name?: string | null;
  /** When the product was added to the routine. */
  added_at?: string;
  navigateToProduct?: () => void;
}

/** The product whose schedule is edited, with what is known of its use. */
export function ProductCardDisplay({
  image,
  brand,
  name,
  added_at,
  warning,
  navigateToProduct,
  ...facts
}: ProductCardDisplayProps) {
  const t = useTranslate();
  const usage = useDisclose();
  return (
    <View gap="md">
      {!!added_at && (
        <Text type="text80R" italic center color="$textNeutral">
          {t('builder.added_at')}: {formatDateToFull(added_at)}
        </Text>
      )}
      <Card gap="lg">
        <View row wrap right gap="md">
          <Button
            size="small"
            bg="$backgroundGeneralLight"
            color="$textGeneral"
            icon="alert_question"
            iconSize={16}
            label={t('builder.usage_recommendation')}
            aria-haspopup="dialog"
            onPress={usage.onToggle}
          />
          {navigateToProduct && (
            <Button
              size="small"
              bg="$overlayNeutral"
              color="$textDefault"
              icon="arrow_up"
              iconRight
              label={t('seeDetails')}
              onPress={navigateToProduct}
            />
          )}
        </View>
        <CacheImage
          source={image}
          contentFit="contain"
          style={{ width: 100, height: 100, alignSelf: 'center' }}
        />
        <View centerH>
          <Text type="text80R" color="$textNeutral" numberOfLines={1}>
            {brand}
          </Text>
          <Text type="text65M" numberOfLines={1} heading={1}>
            {name}
          </Text>
          {warning}
        </View>
      </Card>
      <SimpleModal
        isOpen={usage.isOpen}
        onClose={usage.onClose}
        header={t('builder.usage_recommendation')}
        bg="$backgroundGeneralLight"
      >
        <View centerH>{warning}</View>
        <UsageRecommendation {...facts} />
      </SimpleModal>
    </View>
  );
}

function UsageRecommendation({ sub_group, specialIngredientsData = {} }: ProductFacts) {
  const t = useTranslate();
  const sections = useMemo(
    () =>
      usageSections(generateProductUsageGuide(specialIngredientsData, { sub_group }, t), t).filter(
        ({ key }) => key === 'whenToUse' || key === 'frequency',
      ),
    [specialIngredientsData, sub_group, t],
  );
  return (
    <View gap="md">
      {sections.map((section) => (
        <UsageCard key={section.key} section={section} />
      ))}
    </View>
  );
}
