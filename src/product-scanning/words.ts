import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-scanning', {
  en: {
    example: 'E.g. {{names}}...',
    illegible: 'Illegible label',
    newPhoto: 'Take a new photo?',
    newPhotoLoses: "What you have chosen on this one isn't on your shelf yet.",
  },
  es: {
    example: 'P. ej., {{names}}...',
    illegible: 'Etiqueta ilegible',
    newPhoto: '¿Hacer otra foto?',
    newPhotoLoses: 'Lo que has elegido en esta todavía no está en tu estante.',
  },
});
