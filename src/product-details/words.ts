import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-details', {
  en: {
    unknownIngredient: "We don't know anything about this ingredient yet.",
  },
  es: {
    unknownIngredient: 'Todavía no sabemos nada de este ingrediente.',
  },
});
