import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-search', {
  en: { link: 'link', breastfeeding: 'Also while breastfeeding' },
  es: { link: 'enlace', breastfeeding: 'También en la lactancia' },
});
