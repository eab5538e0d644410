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
  /** For the short quiz on another screen: nothing can be skipped, and `next` names the page that follows. */
  hideSkip?: boolean;
  next?: string;
}

interface CarouselViewProps {
  route: DimensionRoute;
  jumpTo: (key: string) => void;
}

/**
 * The first card without an answer. Question "8", the melanin level, is stored in the profile and not in the quiz, so
 * it is skipped here.
 */
function firstOpenCard({ dimensions }: QuizState, dimension: QuizDimension): number {
  const { letters, questions } = dimensions[dimension];
  if (Object.keys(letters).length === 0) return 0;
  return questions.findIndex((key, place) => key !== '8' && !(place + 1 in letters));
}

/** The cards of one dimension of the quiz: its questions, and then the result. */
export function CarouselView({ route, jumpTo }: CarouselViewProps) {
  const { dimension, hideSkip = false } = route;
  const quiz = useQuiz();
  const items = useStore(({ dimensions }) => dimensions[dimension].questions);
  const last = items.length - 1;
  const [reached, setReached] = useState(() => firstOpenCard(quiz.getState(), dimension));
  // Stays within the list of questions, which a changed answer to an earlier one can shorten.
  const index = Math.min(reached, last);
  const prevSlide = () => setReached(index - 1);
  // Card numbers count from 1 and places from 0, so a card's number is the next card's place. It is set and not
  // incremented, so that a double tap doesn't skip a card.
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
