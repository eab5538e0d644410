import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';
import { applicationAdvice } from '@/product-knowledge/routine-steps/routineStepOfProduct';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';

import { isWait, type PlayerTask } from '../playerTasks';

/** How the product is applied: two lines, and all of it after a press. */
export function StepAdvice({ taskData: task }: { taskData: PlayerTask }) {
  const t = useTranslate();
  const [isWhole, setWhole] = useState(false);
  const sub_group = useRoutineProductsStore(
    ({ products }) => products.find(({ id }) => id === task.id)?.sub_group,
  );
  const advice = !isWait(task) && applicationAdvice(task.sub_step, sub_group);
  if (!advice) return null;
  return (
    <BlurredPanel style={{ borderRadius: 14, marginHorizontal: 12 }}>
      <TouchableOpacity
        row
        centerV
        gap="md"
        padding="lg"
        aria-expanded={isWhole}
        onPress={() => setWhole(!isWhole)}
      >
        <Text flex type="text60R" italic center keepsLines numberOfLines={isWhole ? undefined : 2}>
          {t(advice)}
        </Text>
        <Icon name={isWhole ? 'chev_up' : 'chev_down'} />
      </TouchableOpacity>
    </BlurredPanel>
  );
}
