import { useState } from 'react';

import { type TourKey, walkthroughTours } from '@/account/walkthroughTours';
import { View } from '@/design-system/kit/View';
import { Carousel } from '@/design-system/pager/Carousel';

import { TourSlide } from './parts/TourSlide';
import { useTourSize } from './parts/useTourSize';

interface WalkthroughProps {
  activeKey: TourKey;
  handleDismiss: () => void;
}

/** A tour through what the app can do, slide by slide. */
export function Walkthrough({ activeKey, handleDismiss }: WalkthroughProps) {
  const [index, setIndex] = useState(0);
  const size = useTourSize();
  const slides = walkthroughTours[activeKey];
  return (
    <View style={size}>
      <Carousel index={index} onChangeIndex={setIndex}>
        {slides.map((tKey, place) => (
          <TourSlide
            key={tKey}
            tKey={tKey}
            index={place}
            total={slides.length}
            onNext={() => setIndex(place + 1)}
            handleDismiss={handleDismiss}
          />
        ))}
      </Carousel>
    </View>
  );
}
