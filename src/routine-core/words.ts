import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-core', {
  en: {
    moveUp: 'Move up',
    moveDown: 'Move down',
  },
  es: {
    moveUp: 'Subir',
    moveDown: 'Bajar',
  },
});
