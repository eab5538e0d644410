import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-cards', {
  en: {
    expired: 'Expired',
    daysLeft: '{{n}}d',
    spf: 'SPF {{n}}',
    warnings: {
      pregnancy: 'Not in pregnancy',
      askInPregnancy: 'Pregnant? Ask first',
      age: 'Strong for young skin',
      burning: 'Can irritate your skin',
      avoided: 'Contains what you avoid',
      perfumed: 'Perfumed',
      notAsChosen: 'Doesn’t meet your choices',
    },
  },
  es: {
    expired: 'Caducado',
    daysLeft: '{{n}} d',
    spf: 'FPS {{n}}',
    warnings: {
      pregnancy: 'No en el embarazo',
      askInPregnancy: 'Consulta en el embarazo',
      age: 'Fuerte para piel joven',
      burning: 'Puede irritarte la piel',
      avoided: 'Contiene lo que evitas',
      perfumed: 'Con perfume',
      notAsChosen: 'No cumple lo que elegiste',
    },
  },
});
