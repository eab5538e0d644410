import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-reviews', {
  en: {
    refused: "Your review can't be saved: perhaps the product has left our catalog. Your answers are kept.",
  },
  es: {
    refused:
      'Tu reseña no se puede guardar: quizá el producto ya no esté en nuestro catálogo. Tus respuestas se conservan.',
  },
});
