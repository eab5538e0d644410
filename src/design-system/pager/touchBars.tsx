import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import type { GroundToken } from '../colors/colorTable';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import type { PagerBarProps } from './pagerRoute';

interface Mark {
  width: number;
  height: number;
  current: GroundToken;
  others: GroundToken;
}

function MarkBar({ routes, index, jumpTo, mark }: PagerBarProps & { mark: Mark }) {
  const t = useTranslate();
  return (
    <View row center role="tablist">
      {routes.map((route, position) => (
        <TouchableOpacity
          key={route.key}
          center
          role="tab"
          aria-selected={position === index}
          aria-label={t('controls.page', { n: position + 1, total: routes.length })}
          onPress={() => jumpTo(route.key)}
          style={[styles.item, { minWidth: mark.width + 16 }]}
        >
          <View
            br="br100"
            bg={position === index ? mark.current : mark.others}
            style={{ width: mark.width, height: mark.height }}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const dot: Mark = { width: 8, height: 8, current: '$backgroundSuccessHeavy', others: '$placehold' };
const pill: Mark = {
  width: 24,
  height: 3,
  current: '$backgroundPrimaryHeavy',
  others: '$backgroundDefaultLight',
};

export const TabBarWithDots = (bar: PagerBarProps) => <MarkBar {...bar} mark={dot} />;

export const TabBarWithPills = (bar: PagerBarProps) => <MarkBar {...bar} mark={pill} />;

const styles = StyleSheet.create({ item: { height: 32 } });
