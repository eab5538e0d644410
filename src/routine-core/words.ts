import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-core', {
  en: {
    moveUp: 'Move up',
    moveDown: 'Move down',
    nextOn: 'Next on {{date}}',
  },
  es: {
    moveUp: 'Subir',
    moveDown: 'Bajar',
    nextOn: 'La próxima vez, el {{date}}',
  },
});
