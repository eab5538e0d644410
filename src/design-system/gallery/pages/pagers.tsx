import { PageSwiper, type PageSwiperProps } from '../../pager/PageSwiper';
import type { PagerRoute } from '../../pager/pagerRoute';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const routes: PagerRoute[] = [
  { key: 'oiliness', title: 'dimension_oiliness', dimension: 'oiliness', emoji: '💧' },
  { key: 'sensitivity', title: 'dimension_sensitivity', dimension: 'sensitivity', emoji: '🌶️', score: 7 },
  { key: 'elasticity', title: 'dimension_elasticity', dimension: 'elasticity', emoji: '🤸', score: 0 },
];

const bars: Pick<PageSwiperProps<PagerRoute>, 'barType' | 'enableSteps' | 'barPosition'>[] = [
  { barType: 'dots' },
  { barType: 'pills', barPosition: 'bottom' },
  { barType: 'progressBar' },
  { barType: 'onboarding' },
  { barType: 'bottomSheet' },
  { enableSteps: true, barPosition: 'bottom' },
];

const Pagers = () => (
  <>
    {bars.map((bar) => {
      const name = bar.barType ?? 'steps';
      return (
        <Example key={name} name={name}>
          <View hidden br="br40" bg="$backgroundNeutral" style={{ height: 170 }}>
            <PageSwiper
              {...bar}
              routes={routes}
              renderScene={({ route }) => (
                <View flex center>
                  <Text on="$backgroundNeutral">{route.key}</Text>
                </View>
              )}
            />
          </View>
        </Example>
      );
    })}
  </>
);

export const pagers: GalleryPage = { title: 'Pagers', Examples: Pagers };
