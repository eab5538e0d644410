import { useCallback, useState } from 'react';

import { View } from '@/design-system/kit/View';
import { Carousel } from '@/design-system/pager/Carousel';

import { Card } from './parts/Card';
import { Heading } from './parts/Heading';
import { ResultCard } from './parts/ResultCard';
import { useQuiz, useStore } from './quizContext';
import type { QuizState } from './quizStore';
import { allDimensions, type QuizDimension } from './quizTable';

export interface DimensionRoute {
  key: string;
  dimension: QuizDimension;
  /** Inside another screen, which can't be skipped and says what follows. */
  hideSkip?: boolean;
  next?: string;
}

interface CarouselViewProps {
  route: DimensionRoute;
  jumpTo: (key: string) => void;
}

/** The first card that waits for an answer. The melanin level, kept elsewhere, waits as long as the others do. */
function firstOpenCard({ dimensions }: QuizState, dimension: QuizDimension): number {
  const { letters, questions } = dimensions[dimension];
  if (Object.keys(letters).length === 0) return 0;
  return questions.findIndex((key, place) => key !== '8' && !(place + 1 in letters));
}

/** The questions of one dimension, and what came out. */
export function CarouselView({ route, jumpTo }: CarouselViewProps) {
  const { dimension, hideSkip = false } = route;
  const quiz = useQuiz();
  const items = useStore(({ dimensions }) => dimensions[dimension].questions);
  const last = items.length - 1;
  const [reached, setReached] = useState(() => firstOpenCard(quiz.getState(), dimension));
  // An earlier answer, changed, can make later questions needless.
  const index = Math.min(reached, last);
  const prevSlide = () => setReached(index - 1);
  // A card's number is the place of the one after it. Two quick presses lead there too, and no further.
  const nextSlide = useCallback((number: number) => setReached(number), []);
  const following = allDimensions[allDimensions.indexOf(dimension) + 1] ?? 'final';

  return (
    <View flex gap="sm">
      <Heading
        dimension={dimension}
        progress={(index / last) * 100}
        hideSkip={hideSkip}
        goBack={index > 0 ? prevSlide : undefined}
      />
      <Carousel index={index} onChangeIndex={setReached}>
        {items.map((item, place) =>
          item === 'results' ? (
            <ResultCard
              key={item}
              dimension={dimension}
              isShown={place === index}
              next={hideSkip ? route.next : following}
              skipSync={hideSkip}
              jumpTo={jumpTo}
              prevSlide={prevSlide}
            />
          ) : (
            <Card key={item} objKey={item} number={place + 1} dimension={dimension} nextSlide={nextSlide} />
          ),
        )}
      </Carousel>
    </View>
  );
}
