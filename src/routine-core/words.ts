import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-core', {
  en: {
    moveUp: 'Move up',
    moveDown: 'Move down',
    nextOn: 'Next on {{date}}',
    inPlaceOfAnother: 'Skin needs days without strong products. Use this one only in place of another.',
  },
  es: {
    moveUp: 'Subir',
    moveDown: 'Bajar',
    nextOn: 'La próxima vez, el {{date}}',
    inPlaceOfAnother: 'La piel necesita días sin productos fuertes. Usa este solo en lugar de otro.',
  },
});
