import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { RoutineWarning } from '@/routine-core/RoutineWarning';
import { SimpleProductCard } from '@/routine-core/SimpleProductCard';

import type { DaySection, PreviewEntry } from '../daySchedule';
import { words } from '../words';

function UsedMark({ isUsed }: { isUsed: boolean }) {
  const t = useTranslate();
  return (
    <View role="img" aria-label={t(isUsed ? words.used : words.notUsed)}>
      <Icon
        group="icons.filled"
        name={isUsed ? 'success' : 'close'}
        size={22}
        color={isUsed ? 'green30' : 'red30'}
      />
    </View>
  );
}

interface DaySectionsProps {
  sections: readonly DaySection[];
  isMarked: (entry: PreviewEntry) => boolean;
}

/** The halves of a day, step by step. */
export function DaySections({ sections, isMarked }: DaySectionsProps) {
  const t = useTranslate();
  return sections
    .filter(({ title, steps }) => title !== 'unscheduled' || steps.length > 0)
    .map(({ title, steps }) => (
      <View key={title} gap="lg">
        <View bg="$backgroundGeneralMedium" br="br30" paddingV="sm" marginH="pagePad">
          <Text type="text70M" italic center heading={2} on="$backgroundGeneralMedium">
            {t(`routines.${title}`)}
          </Text>
        </View>
        {steps.length === 0 && (
          <Text center color="$textNeutral">
            {t('routines.nothingScheduled')}
          </Text>
        )}
        {steps.map(({ step, products }) => (
          <View key={step} gap="sm" marginH="pagePad">
            {!!step && (
              <Text type="text80M" color="$textNeutralHeavy" marginL="xs" heading={3}>
                {t('builder.steps.step', { step: t(`builder.steps.${step}`) })}
              </Text>
            )}
            <Card paddingV="xs">
              {products.map((entry) => (
                <View key={entry.id} row centerV gap="md">
                  <SimpleProductCard
                    image={entry.image}
                    brand={entry.brand}
                    name={entry.name}
                    warning={<RoutineWarning id={entry.id} />}
                  />
                  {isMarked(entry) && <UsedMark isUsed={'used' in entry && entry.used === true} />}
                </View>
              ))}
            </Card>
          </View>
        ))}
      </View>
    ));
}
