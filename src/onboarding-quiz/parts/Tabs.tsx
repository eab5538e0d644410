import { useState } from 'react';

import { CarouselView } from '../CarouselView';
import { QuizPager } from '../QuizPager';
import { allDimensions } from '../quizTable';
import { leftAt, rememberDimension } from '../unfinishedQuiz';

const routes = allDimensions.map((dimension) => ({ key: dimension, dimension }));

/** One page a dimension, beginning with the one that was left. */
export function Tabs() {
  const [index, setIndex] = useState(() => allDimensions.indexOf(leftAt()));
  const open = (next: number) => {
    setIndex(next);
    rememberDimension(allDimensions[next]!);
  };
  return (
    <QuizPager
      routes={routes}
      index={index}
      handleIndexChange={open}
      renderScene={(scene) => <CarouselView {...scene} />}
    />
  );
}
