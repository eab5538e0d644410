import { featureWords } from '@/language/featureWords';

export const words = featureWords('compare-evaluate', {
  en: {
    comparisonGone: 'This comparison is gone',
    othersSeeName: 'Others can see this name.',
    otherEffects:
      "The active ingredients in your routine don't work on your goals, so we can't say when you'll see results.",
    warned_one: 'One product needs a closer look',
    warned_other: '{{count}} products need a closer look',
    advice: {
      'Vitamin E serum': 'Vitamin E serum',
      'Niacinamide moisturizer': 'Moisturizer with niacinamide',
      'Caffeine serum': 'Caffeine serum',
      'Kojic Acid serum': 'Kojic acid serum',
      'Azelaic Acid serum': 'Azelaic acid serum',
      'Serum to replenish lipid pool': 'Serum for the skin barrier',
      'Moisturizer to replenish lipid pool': 'Moisturizer for the skin barrier',
      'Antiinflammatory serum': 'Soothing serum',
      'Antiinflammatory moisturizer': 'Soothing moisturizer',
      'Moisturizing serum': 'Moisturizing serum',
    },
  },
  es: {
    comparisonGone: 'Esta comparación ya no existe',
    othersSeeName: 'Otras personas pueden ver este nombre.',
    otherEffects:
      'Los ingredientes activos de tu rutina no trabajan en tus objetivos, así que no podemos decirte cuándo verás resultados.',
    warned_one: 'Mira bien un producto',
    warned_other: 'Mira bien {{count}} productos',
    advice: {
      'Vitamin E serum': 'Sérum de vitamina E',
      'Niacinamide moisturizer': 'Hidratante con niacinamida',
      'Caffeine serum': 'Sérum de cafeína',
      'Kojic Acid serum': 'Sérum de ácido kójico',
      'Azelaic Acid serum': 'Sérum de ácido azelaico',
      'Serum to replenish lipid pool': 'Sérum para la barrera cutánea',
      'Moisturizer to replenish lipid pool': 'Hidratante para la barrera cutánea',
      'Antiinflammatory serum': 'Sérum calmante',
      'Antiinflammatory moisturizer': 'Hidratante calmante',
      'Moisturizing serum': 'Sérum hidratante',
    },
  },
});
