import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-reviews', {
  en: {
    productGone: 'This product has left our catalog',
    refused: "Your review can't be saved: perhaps the product has left our catalog. Your answers are kept.",
  },
  es: {
    productGone: 'Este producto ya no está en nuestro catálogo',
    refused:
      'Tu reseña no se puede guardar: quizá el producto ya no esté en nuestro catálogo. Tus respuestas se conservan.',
  },
});
