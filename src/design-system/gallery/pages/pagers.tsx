import { useState } from 'react';

import { Carousel } from '../../pager/Carousel';
import { BlurredPanel } from '../../overlays/BlurredPanel';
import { PageDots } from '../../pager/PageDots';
import { PageTurner } from '../../pager/PageTurner';
import { PageSwiper, type PageSwiperProps } from '../../pager/PageSwiper';
import type { PagerRoute } from '../../pager/pagerRoute';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { PhotoCarousel } from '../../zoom/PhotoCarousel';
import { PreviewPhotos } from '../../zoom/PreviewPhotos';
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

const drawing = (color: string) =>
  `data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 40 40'%3E%3Crect width='40' height='40' fill='${color}'/%3E%3Ccircle cx='28' cy='12' r='4' fill='white'/%3E%3C/svg%3E`;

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
      <PageTurner index={index} total={routes.length} onChangeIndex={setIndex} />
    </View>
  );
}

/** A carousel that is as high as its longest card. */
function FittedSlides() {
  const [index, setIndex] = useState(0);
  return (
    <View gap="md">
      <Carousel isFitted index={index} onChangeIndex={setIndex}>
        {routes.map(({ key, emoji }, place) => (
          <Card key={key} flex margin="xs">
            <Text>{`${emoji} ${key} `.repeat(1 + 6 * place)}</Text>
          </Card>
        ))}
      </Carousel>
      <PageDots index={index} total={routes.length} />
    </View>
  );
}

function PhotosOnTheWholeScreen() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button selfCenter size="small" label="PreviewPhotos" onPress={() => setOpen(true)} />
      <PreviewPhotos
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        photos={['teal', 'tomato', 'olive'].map((color) => ({ url: drawing(color) }))}
        initialIndex={1}
      />
    </>
  );
}

const Pagers = () => (
  <>
    <Example name="Carousel">
      <Slides />
      <FittedSlides />
    </Example>
    <Example name="Photos to enlarge">
      <View style={{ height: 300 }}>
        <PhotoCarousel photos={['teal', 'tomato'].map(drawing)} />
        <BlurredPanel style={{ position: 'absolute', right: 12, top: 12, borderRadius: 12, padding: 12 }}>
          <Text>Over the photo</Text>
        </BlurredPanel>
      </View>
      <PhotosOnTheWholeScreen />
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
