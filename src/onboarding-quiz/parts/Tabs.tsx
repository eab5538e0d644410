import { useState } from 'react';

import { PageSwiper } from '@/design-system/pager/PageSwiper';

import { CarouselView } from '../CarouselView';
import { allDimensions } from '../quizTable';
import { leftAt, rememberDimension } from '../unfinishedQuiz';

const routes = allDimensions.map((dimension) => ({ key: dimension, dimension }));

/** One page a dimension; the steps below lead to each of them. */
export function Tabs() {
  const [index, setIndex] = useState(() => allDimensions.indexOf(leftAt()));
  const open = (next: number) => {
    setIndex(next);
    rememberDimension(allDimensions[next]!);
  };
  return (
    <PageSwiper
      enableSteps
      barPosition="bottom"
      swipeEnabled={false}
      routes={routes}
      index={index}
      handleIndexChange={open}
      renderScene={(scene) => <CarouselView {...scene} />}
    />
  );
}
