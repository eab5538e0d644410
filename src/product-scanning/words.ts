import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-scanning', {
  en: { illegible: 'Illegible label' },
  es: { illegible: 'Etiqueta ilegible' },
});
