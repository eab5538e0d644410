import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';

import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

type TabRoute = BottomTabBarProps['state']['routes'][number];

/** The tab bar, a floating pill: the current tab shows its name, the others only their icons. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useHeaderOffset();
  const width = useScreenMetrics().width - 24;

  const press = (route: TabRoute, isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <View center style={[styles.layer, { bottom }]}>
      <View
        row
        center
        role="tablist"
        bg="$backgroundElevatedLight"
        shadow="sh20"
        // In dark mode, a shadow alone doesn't separate the bar from the cards below it.
        outline
        style={[styles.bar, { width }]}
      >
        {state.routes.map((route, index) => {
          const { options } = descriptors[route.key]!;
          const isFocused = index === state.index;
          const label =
            typeof options.tabBarLabel === 'string' ? options.tabBarLabel : (options.title ?? route.name);
          return (
            <TouchableOpacity
              key={route.key}
              flex
              center
              role="tab"
              aria-label={options.tabBarAccessibilityLabel ?? label}
              aria-selected={isFocused}
              testID={options.tabBarButtonTestID}
              style={styles.item}
              onPress={() => press(route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            >
              {isFocused ? (
                <Text
                  center
                  fontWeight={500}
                  color="$textPrimary"
                  numberOfLines={1}
                  // Labels aren't enlarged, since the tab bar's height and its five parts are fixed.
                  allowFontScaling={false}
                  style={styles.label}
                >
                  {label}
                </Text>
              ) : (
                options.tabBarIcon?.({ focused: false, color: '', size: 18 })
              )}
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, zIndex: 999, pointerEvents: 'box-none' },
  bar: { height: 60, borderRadius: 30 },
  item: { height: '100%' },
  label: { fontSize: 12.5, letterSpacing: 0.8 },
});
