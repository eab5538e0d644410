import { useState } from 'react';

import { Carousel } from '../../pager/Carousel';
import { PageSwiper, type PageSwiperProps } from '../../pager/PageSwiper';
import type { PagerRoute } from '../../pager/pagerRoute';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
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

function Slides() {
  const [index, setIndex] = useState(0);
  return (
    <View gap="md" style={{ height: 200 }}>
      <Carousel index={index} onChangeIndex={setIndex}>
        {routes.map(({ key, emoji }) => (
          <Card key={key} flex center margin="xs">
            <Text>{`${emoji} ${key}`}</Text>
          </Card>
        ))}
      </Carousel>
      <Button
        selfCenter
        size="small"
        label={`Slide ${index + 1} of ${routes.length}: go on`}
        onPress={() => setIndex((index + 1) % routes.length)}
      />
    </View>
  );
}

const Pagers = () => (
  <>
    <Example name="Carousel">
      <Slides />
    </Example>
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
