import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-cards', {
  en: {
    warnings: {
      pregnancy: 'Not in pregnancy',
      age: 'Not for your age',
      burning: 'Can irritate your skin',
      avoided: 'Contains what you avoid',
    },
  },
  es: {
    warnings: {
      pregnancy: 'No en el embarazo',
      age: 'No para tu edad',
      burning: 'Puede irritarte la piel',
      avoided: 'Contiene lo que evitas',
    },
  },
});
