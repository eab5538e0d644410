import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { View } from '@/design-system/kit/View';
import { PageSwiper } from '@/design-system/pager/PageSwiper';
import { storage } from '@/platform/storage/storage';

import { ExplanationSlide1 } from '../parts/score/ExplanationSlide1';
import { ExplanationSlide2 } from '../parts/score/ExplanationSlide2';
import { ExplanationSlide3 } from '../parts/score/ExplanationSlide3';
import type { DetailsRoutes } from '../routes';

type ScoreExplanationProps = NativeStackScreenProps<DetailsRoutes['ExploreStack'], 'ScoreExplanation'>;

const slides = [{ key: 'slide1' }, { key: 'slide2' }, { key: 'slide3' }] as const;

/** What the three scores of a product mean, slide by slide. */
export function ScoreExplanation({ navigation, route }: ScoreExplanationProps) {
  const bg = useGetBackgroundColor();
  const product = route.params?.product;
  useEffect(() => {
    if (!product) navigation.goBack();
  }, [product, navigation]);
  if (!product) return null;

  const finish = () => {
    storage.set('app.resultsOnboarding', true);
    navigation.goBack();
  };
  const { image_thumbnail_link: img, efficiency, base_score } = product;
  const scenes = {
    slide1: () => <ExplanationSlide1 product={product} />,
    slide2: () => <ExplanationSlide2 efficiency={efficiency} img={img} />,
    slide3: () => <ExplanationSlide3 base_score={base_score} goBack={finish} />,
  };
  return (
    <View flex bg={bg}>
      <PageSwiper
        barPosition="bottom"
        lazyPreloadDistance={0}
        routes={[...slides]}
        renderScene={({ route: slide }) => scenes[slide.key]()}
      />
    </View>
  );
}
