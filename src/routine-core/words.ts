import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-core', {
  en: {
    moveUp: 'Move up',
    moveDown: 'Move down',
    nextOn: 'Next on {{date}}',
    inPlaceOfAnother: 'Skin needs days without strong products. Use this one only in place of another.',
    notForMornings:
      "{{name}} is for the evening only. Let it take turns with something that you don't use in the morning.",
    stopInPregnancy: {
      title: 'Please stop using these',
      body: 'They contain something that is better avoided in pregnancy and while breastfeeding. Ask your doctor if one of them was prescribed.',
    },
    askInPregnancy: {
      title: 'Please ask about these first',
      body: 'Your doctor, midwife or pharmacist can tell you whether to go on with these in pregnancy and while breastfeeding:',
    },
  },
  es: {
    moveUp: 'Subir',
    moveDown: 'Bajar',
    nextOn: 'La próxima vez, el {{date}}',
    inPlaceOfAnother: 'La piel necesita días sin productos fuertes. Usa este solo en lugar de otro.',
    notForMornings: '{{name}} es solo para la noche. Altérnalo con algo que no uses por la mañana.',
    stopInPregnancy: {
      title: 'Deja de usar estos productos',
      body: 'Contienen algo que es mejor evitar durante el embarazo y la lactancia. Consulta a tu médico si te recetaron alguno.',
    },
    askInPregnancy: {
      title: 'Consulta antes de seguir con estos productos',
      body: 'Tu médico, tu matrona o tu farmacéutico pueden decirte si seguir usando estos durante el embarazo y la lactancia:',
    },
  },
});
