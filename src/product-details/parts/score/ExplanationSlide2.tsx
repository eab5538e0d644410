import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { scorePercent } from '@/product-knowledge/match/scorePercent';

import { ExplanationSlide } from './ExplanationSlide';
import { ScaleBarGradient } from './ScaleBarGradient';

interface ExplanationSlide2Props {
  efficiency?: number | null;
  img?: string | null;
}

/** Explains the efficiency score. */
export function ExplanationSlide2({ efficiency, img }: ExplanationSlide2Props) {
  const t = useTranslate();
  return (
    <ExplanationSlide name="ExplanationSlide2" title={t('extendedOnboarding.resultsSlides.slide2.title')}>
      <TextBold
        textAlign="center"
        lineHeight={24}
        text={t('extendedOnboarding.resultsSlides.slide2.explanation')}
      />
      {typeof efficiency === 'number' && <ScaleBarGradient perc={scorePercent(efficiency)} img={img} />}
    </ExplanationSlide>
  );
}
