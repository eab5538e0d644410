import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';

import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import type { PagerBarProps, PagerRoute } from './pagerRoute';

/** Named tabs that scroll when there are more than the screen holds. */
export function BottomSheetPillTabs({ routes, index, jumpTo }: PagerBarProps) {
  const t = useTranslate();
  const labelOf = ({ emoji = '', title = '', score }: PagerRoute) =>
    `${emoji} ${title && t(title)} ${score ? `(${score}) ` : ''}`.trim();
  return (
    <View bottomLine>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist">
        {routes.map((route, position) => {
          const isCurrent = position === index;
          return (
            <TouchableOpacity
              key={route.key}
              padding="xs"
              role="tab"
              aria-selected={isCurrent}
              onPress={() => jumpTo(route.key)}
            >
              <View
                center
                padding="sm"
                paddingH="md"
                br="br60"
                bg={isCurrent ? '$backgroundPrimaryMedium' : '$backgroundDefault'}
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

const styles = StyleSheet.create({ pill: { minWidth: 150, minHeight: 36 } });
