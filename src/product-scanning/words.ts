import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-scanning', {
  en: {
    example: 'E.g. {{names}}...',
    illegible: 'Illegible label',
    listFailed: 'Analysis not successful! Your ingredients are still here: please check them and try again.',
    newPhoto: 'Take a new photo?',
    newPhotoLoses: "What you have chosen on this one isn't on your shelf yet.",
  },
  es: {
    example: 'P. ej., {{names}}...',
    illegible: 'Etiqueta ilegible',
    listFailed: '¡Análisis fallido! Tus ingredientes siguen aquí: revísalos e inténtalo de nuevo.',
    newPhoto: '¿Hacer otra foto?',
    newPhotoLoses: 'Lo que has elegido en esta todavía no está en tu estante.',
  },
});
