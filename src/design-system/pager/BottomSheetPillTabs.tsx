import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import { wantsLessMotion } from '../motion/reducedMotion';
import type { PagerBarProps, PagerRoute } from './pagerRoute';

/** Scrolls to a tab. A part of the tab before it stays in sight, which shows that there are more on that side. */
const bringIntoView = (bar: ScrollView | null, leftEdge = 0) =>
  bar?.scrollTo({ x: Math.max(0, leftEdge - 48), animated: !wantsLessMotion() });

/** Named tabs that scroll when there are more than the screen holds. */
export function BottomSheetPillTabs({ routes, index, jumpTo }: PagerBarProps) {
  const t = useTranslate();
  const bg = useGetBackgroundColor();
  const bar = useRef<ScrollView>(null);
  const leftEdges = useRef<number[]>([]);

  useEffect(() => bringIntoView(bar.current, leftEdges.current[index]), [index]);

  const labelOf = ({ emoji = '', title = '', score }: PagerRoute) =>
    `${emoji} ${title && t(title)} ${score ? `(${score}) ` : ''}`.trim();
  return (
    <View bg={bg}>
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
        role="tablist"
      >
        {routes.map((route, position) => {
          const isCurrent = position === index;
          return (
            <TouchableOpacity
              key={route.key}
              padding="xs"
              role="tab"
              aria-selected={isCurrent}
              onPress={() => jumpTo(route.key)}
              onLayout={({ nativeEvent }) => {
                leftEdges.current[position] = nativeEvent.layout.x;
                if (isCurrent) bringIntoView(bar.current, nativeEvent.layout.x);
              }}
            >
              <View
                center
                padding="sm"
                paddingH="md"
                br="br60"
                bg={isCurrent ? '$backgroundPrimaryMedium' : '$backgroundDefaultLight'}
                style={styles.pill}
              >
                <Text
                  center
                  type={isCurrent ? 'text70R' : 'text70L'}
                  color={isCurrent ? '$textPrimary' : '$body'}
                >
                  {labelOf(route)}
                </Text>
              </View>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Together with the room around each pill, aligns the first one with the page's cards.
  pills: { paddingHorizontal: 8 },
  pill: { minWidth: 150, minHeight: 36 },
});
