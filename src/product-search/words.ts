import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-search', { en: { link: 'link' }, es: { link: 'enlace' } });
