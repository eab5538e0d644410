import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { getStepName, type TemplateStep } from '../routineTemplate';
import { isForStep, type TemplateProduct } from '../routineTemplateStore';
import { RoutineSlot } from './RoutineSlot';

interface RoutineSlotsRowProps {
  steps: readonly TemplateStep[];
  products: readonly TemplateProduct[];
  activeIndex: number;
  onSlotPress: (stepName: string) => void;
}

/** The whole routine at a glance: what is filled, and which step is being filled. */
export function RoutineSlotsRow({ steps, products, activeIndex, onSlotPress }: RoutineSlotsRowProps) {
  const { w } = useScreenMetrics();
  const scroller = useRef<ScrollView>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const [places, setPlaces] = useState<Readonly<Record<number, { x: number; width: number }>>>({});
  const place = places[activeIndex];
  useEffect(() => {
    if (!place) return;
    const x = Math.max(0, place.x + place.width / 2 - rowWidth / 2);
    scroller.current?.scrollTo({ x, animated: true });
  }, [place, rowWidth]);

  const slots = steps.map((step) => {
    const name = getStepName(step);
    return { ...step, name, product: products.find((product) => isForStep(product, name)) };
  });
  const filled = slots.filter(({ product }) => product).length;
  return (
    <View gap="lg">
      <View row center gap="md">
        <View style={{ width: '45%' }}>
          <ProgressBar height={6} value={(filled / (steps.length || 1)) * 100} track="$backgroundDisabled" />
        </View>
        <Text type="text80M" color="$textNeutral">
          {filled}/{steps.length}
        </Text>
      </View>
      <ScrollView
        ref={scroller}
        horizontal
        onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 10, paddingHorizontal: 12, paddingBottom: 6, minWidth: '100%' }}
      >
        {slots.map(({ name, title, optional, product }, index) => (
          <RoutineSlot
            key={name}
            label={title}
            product={product}
            width={w(25)}
            isSelected={index === activeIndex}
            isOptional={optional !== false}
            onPress={() => onSlotPress(name)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) => ({ ...known, [index]: { x: layout.x, width: layout.width } }))
            }
          />
        ))}
      </ScrollView>
    </View>
  );
}
