import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Section } from '@/design-system/page/Section';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { SegmentedControl } from '@/design-system/fields/SegmentedControl';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useIsAm } from '@/platform/clock/useIsAm';
import { tickProduct } from '@/routine-core/logs/markWrites';
import type { DayProductEntry } from '@/routine-core/store/routineProduct';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';

import { ProductListRoutine } from './ProductListRoutine';

const halves = ['amList', 'pmList'] as const;

interface ChecklistProps {
  isAm: boolean;
  navToBuilder: () => void;
}

function Checklist({ isAm, navToBuilder }: ChecklistProps) {
  const t = useTranslate();
  const [index, setIndex] = useState(isAm ? 0 : 1);
  const half = halves[index] ?? 'pmList';
  const products = useRoutineProductsStore((routine) => routine.products_for_today[half]);
  const toggle = useCallback((product: DayProductEntry) => tickProduct(product, half), [half]);
  return (
    <Section title={t(`routines.${half}Schedule`)}>
      <View selfCenter style={{ width: 160 }}>
        <SegmentedControl
          segments={[
            { label: t('routines.am'), icon: 'day' },
            { label: t('routines.pm'), icon: 'night' },
          ]}
          index={index}
          onChangeIndex={setIndex}
        />
      </View>
      {products.length > 0 ? (
        <ProductListRoutine products={products} onProductToggle={toggle} />
      ) : (
        <Card isQuiet centerH gap="lg">
          <Text color="$textNeutral">{t('routines.nothingScheduled')}</Text>
          <Button label={t('listEval.addNow')} onPress={navToBuilder} />
        </Card>
      )}
    </Section>
  );
}

/** The products for the present half of the day; the other half is a press away. */
export function RoutineToday({ navToBuilder }: Pick<ChecklistProps, 'navToBuilder'>) {
  const isAm = useIsAm();
  return <Checklist key={String(isAm)} isAm={isAm} navToBuilder={navToBuilder} />;
}
