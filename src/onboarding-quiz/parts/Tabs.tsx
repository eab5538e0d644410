import { useState } from 'react';

import { CarouselView } from '../CarouselView';
import { QuizPager } from '../QuizPager';
import { allDimensions } from '../quizTable';
import { leftAt, rememberDimension } from '../unfinishedQuiz';

const routes = allDimensions.map((dimension) => ({ key: dimension, dimension }));

/** The whole quiz, with a page for each dimension of the skin. Begins with the page that was open last. */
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
