import { Page } from '@/design-system/page/Page';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { CarouselView, type DimensionRoute } from '@/onboarding-quiz/CarouselView';
import { Provider } from '@/onboarding-quiz/quizContext';
import { QuizPager } from '@/onboarding-quiz/QuizPager';
import { onboardingContext } from '@/onboarding-quiz/quizStore';

import { PartialQuizResults } from '../parts/PartialQuizResults';

const questions: DimensionRoute[] = [
  { key: 'oiliness', dimension: 'oiliness', next: 'sensitivity', hideSkip: true },
  { key: 'sensitivity', dimension: 'sensitivity', next: 'results', hideSkip: true },
];
const routes = [...questions, { key: 'results', dimension: 'results' }];

/** Asks about what no photo can show: how oily and how sensitive the skin is. */
export function PartialQuiz() {
  const { bottom } = useInsets();
  return (
    <Provider createStore={onboardingContext}>
      <Page isFixed>
        <View flex style={{ paddingBottom: bottom }}>
          <QuizPager
            routes={routes}
            renderScene={({ route, jumpTo }) => {
              const asked = questions.find(({ key }) => key === route.key);
              return asked ? <CarouselView route={asked} jumpTo={jumpTo} /> : <PartialQuizResults />;
            }}
          />
        </View>
      </Page>
    </Provider>
  );
}
