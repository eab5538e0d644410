import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useColor, useKitMode } from '@/design-system/colors/colorMode';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { View } from '@/design-system/kit/View';
import { useIsAm } from '@/platform/clock/useIsAm';

/** The colour of the page's sky gradient at the lower end of the list. */
function useLowSky(): ColorToken {
  const ground = useGetBackgroundColor();
  const isDark = useKitMode() === 'dark';
  return useIsAm() || !isDark ? ground : 'darkBlue10';
}

interface FadingListProps {
  /** The colour behind the list; by default that of the page's sky gradient. */
  ground?: ColorToken;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Scrolls, and fades out at the bottom until its end has been seen. */
export function FadingList({ ground, contentStyle = styles.list, children }: FadingListProps) {
  const sky = useLowSky();
  const below = ground ?? sky;
  const color = useColor();
  const [height, setHeight] = useState(0);
  const [end, setEnd] = useState(0);
  const [seen, setSeen] = useState(0);
  return (
    <View flex>
      <ScrollView
        tabIndex={0}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_width, contentHeight) => setEnd(contentHeight)}
        onScroll={({ nativeEvent }) => setSeen(Math.max(seen, nativeEvent.contentOffset.y))}
        contentContainerStyle={contentStyle}
      >
        {children}
      </ScrollView>
      {seen + height < end - 8 && (
        <LinearGradient
          colors={[color(below, 0), color(below, 0.95)]}
          style={[styles.fade, { height: ground ? 60 : 150 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, paddingVertical: 12 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
