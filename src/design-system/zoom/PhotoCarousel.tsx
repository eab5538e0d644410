import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';

import { CacheImage } from '../pictures/CacheImage';
import { View } from '../kit/View';
import { Carousel } from '../pager/Carousel';
import { PageTurner } from '../pager/PageTurner';
import { Zoomable } from './Zoomable';

interface PhotoCarouselProps {
  /** Addresses of the pictures. */
  photos: readonly string[];
  initialIndex?: number;
}

/** Photos to look at closely, one at a time. It fills the space it is given. */
export function PhotoCarousel({ photos, initialIndex = 0 }: PhotoCarouselProps) {
  const t = useTranslate();
  const [index, setIndex] = useState(initialIndex);
  const [isZoomed, setZoomed] = useState(false);
  return (
    <View flex>
      <Carousel isWide isHeld={isZoomed} index={index} onChangeIndex={setIndex}>
        {photos.map((photo, place) => (
          <Zoomable key={`${place} ${photo}`} onChangeZoomed={setZoomed}>
            <CacheImage
              source={photo}
              alt={t('controls.photo', { n: place + 1, total: photos.length })}
              contentFit="contain"
              style={{ flex: 1 }}
            />
          </Zoomable>
        ))}
      </Carousel>
      <PageTurner
        index={index}
        total={photos.length}
        onChangeIndex={(next) => {
          setZoomed(false);
          setIndex(next);
        }}
      />
    </View>
  );
}
