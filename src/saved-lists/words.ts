import { featureWords } from '@/language/featureWords';

export const words = featureWords('saved-lists', {
  en: {
    productGone: 'This product has left our catalog',
    listGone: 'This list is gone',
    yourLists: 'See your lists',
    sessionGone: 'The products of this session have left our catalog.',
  },
  es: {
    productGone: 'Este producto ya no está en nuestro catálogo',
    listGone: 'Esta lista ya no existe',
    yourLists: 'Ver tus listas',
    sessionGone: 'Los productos de esta sesión ya no están en nuestro catálogo.',
  },
});
