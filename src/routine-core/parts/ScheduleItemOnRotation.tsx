import { useTranslate } from '@/language/useTranslate';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { routineStepsAssets } from '@/product-cards/routineStepsAssets';

import { ProductCardSchedule } from '../schedule/ProductCardSchedule';
import type { RoutineProduct } from '../store/routineProduct';
import { UnscheduledBadge } from './BuilderProductCard';
import { MorningTurnWarning } from './MorningTurnWarning';

interface ScheduleItemOnRotationProps {
  /** The product, with the one that takes turns with it as `rotation_product`. */
  product: RoutineProduct;
  openEditProduct: (id: number) => void;
  renderCompact: boolean;
}

/** One product of the routine's preview: its step, when it is used, and the way to change that. */
export function ScheduleItemOnRotation({
  product,
  openEditProduct,
  renderCompact,
}: ScheduleItemOnRotationProps) {
  const t = useTranslate();
  const { schedule, rotation_product: partner } = product;
  return (
    <Card gap="lg">
      {!renderCompact && <StepHeader step={schedule.step} subStep={schedule.sub_step} />}
      {partner && <OnRotation interval={partner.schedule.interval} />}
      <ProductCardSchedule product={product} renderCompact={renderCompact} />
      <MorningTurnWarning schedule={schedule} partner={partner} />
      {!renderCompact && (
        <Button
          size="small"
          outline
          selfCenter
          icon="edit"
          label={t('edit')}
          aria-label={`${t('edit')}: ${product.name}`}
          onPress={() => openEditProduct(product.id)}
        />
      )}
    </Card>
  );
}

function StepHeader({ step, subStep }: { step: string | null; subStep: string | null }) {
  const t = useTranslate();
  return (
    <View gap="lg">
      <View row centerV gap="md">
        <Icon name={(step && routineStepsAssets[step]) || 'alert_info'} color="$iconPrimary" />
        {step ? (
          <Text flex type="text80M" capitalize heading={2}>
            {t('builder.steps.step', { step: t(`builder.steps.${step}`) })}
          </Text>
        ) : (
          <UnscheduledBadge />
        )}
        {!!subStep && (
          <Text type="text80M" italic>
            {t(`builder.steps.${subStep}`)}
          </Text>
        )}
      </View>
      <ScreenSeparator space="0" bg="$outlineDefault" />
    </View>
  );
}

/** Says that two products take turns, and after how many applications. */
function OnRotation({ interval }: { interval?: number | null }) {
  const t = useTranslate();
  return (
    <View row wrap centerV gap="md">
      <View row centerV gap="sm" br="br100" bg="$backgroundGeneralLight" paddingH="lg" paddingV="xs">
        <Icon name="rotation" size={16} color="$iconGeneral" />
        <Text type="text90M" color="$textGeneral" on="$backgroundGeneralLight">
          {t('builder.rotation')}
        </Text>
      </View>
      {!!interval && (
        <Text type="text80R" highlight={String(interval)}>
          {t('builder.rotation_label', { n: interval, count: interval })}
        </Text>
      )}
    </View>
  );
}
