import { useDeferredValue, useMemo } from 'react';

import { PageSwiper, type PageSwiperProps } from '@/design-system/pager/PageSwiper';
import type { PagerRoute } from '@/design-system/pager/pagerRoute';

import { useStore } from './quizContext';
import { isFinished } from './quizStore';
import { allDimensions } from './quizTable';

type QuizPagerProps<Route extends PagerRoute> = Pick<
  PageSwiperProps<Route>,
  'routes' | 'renderScene' | 'index' | 'handleIndexChange'
>;

/** The quiz's pages, one for each dimension of the skin, with a bar below that shows which ones have a result. */
export function QuizPager<Route extends PagerRoute>({ routes, ...pager }: QuizPagerProps<Route>) {
  const finished = useStore((quiz) => allDimensions.filter((one) => isFinished(quiz, one)));
  // Deferred, so that the pressed answer is rendered first.
  const shown: readonly string[] = useDeferredValue(finished);
  const steps = useMemo(
    () => routes.map((route) => ({ ...route, isFinished: shown.includes(route.dimension ?? '') })),
    [routes, shown],
  );
  return (
    <PageSwiper
      {...pager}
      enableSteps
      barPosition="bottom"
      swipeEnabled={false}
      lazyPreloadDistance={0}
      routes={steps}
    />
  );
}
