import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { routineOrder } from '@/product-knowledge/routine-steps/routineOrder';

/** The steps of a routine one after the other, with the one in which a product is used. */
export function RoutineCategoriesContent({ currentCategory }: { currentCategory: string }) {
  const t = useTranslate();
  const color = useColor();
  const strip = useRef<ScrollView>(null);
  if (!currentCategory) return null;
  // Scrolls to the current step. A part of the step before it stays visible, to show that there is more on that side.
  const bringIntoView = ({ nativeEvent }: LayoutChangeEvent) =>
    strip.current?.scrollTo({ x: Math.max(0, nativeEvent.layout.x - 60), animated: false });
  return (
    <ScrollView
      ref={strip}
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 4, alignItems: 'center' }}
    >
      {routineOrder.map(({ step, is_main }, place) => {
        const isCurrent = step === currentCategory;
        return (
          <View key={step} row centerV gap="xs" onLayout={isCurrent ? bringIntoView : undefined}>
            {place > 0 && (
              <Text color="$textNeutral" aria-hidden>
                →
              </Text>
            )}
            <View
              bg={isCurrent ? '$backgroundGeneralMedium' : undefined}
              br="br100"
              paddingH="md"
              paddingV="xs"
              style={{
                borderWidth: 1,
                borderColor: color('$outlineNeutral'),
                borderStyle: is_main ? 'solid' : 'dashed',
              }}
            >
              <Text
                type={isCurrent ? 'text90M' : 'text90R'}
                color={isCurrent ? '$textGeneral' : '$textNeutral'}
                on={isCurrent ? '$backgroundGeneralMedium' : undefined}
              >
                {t(`builder.steps.${step}`)}
              </Text>
            </View>
          </View>
        );
      })}
    </ScrollView>
  );
}
