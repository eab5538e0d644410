import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-cards', {
  en: {
    expired: 'Expired',
    daysLeft: '{{n}}d',
    spf: 'SPF {{n}}',
    warnings: {
      poison: 'Poisonous: stop using it',
      tooStrong: 'Too strong: can burn',
      pregnancy: 'Not in pregnancy',
      askInPregnancy: 'Pregnant? Ask first',
      age: 'Strong for young skin',
      burning: 'Can irritate your skin',
      medicine: 'Medicine: ask first',
      avoided: 'Contains what you avoid',
      perfumed: 'Perfumed',
      notAsChosen: 'Doesn’t meet your choices',
    },
  },
  es: {
    expired: 'Caducado',
    daysLeft: '{{n}} d',
    spf: 'FPS {{n}}',
    warnings: {
      poison: 'Tóxico: deja de usarlo',
      tooStrong: 'Demasiado fuerte: quema',
      pregnancy: 'No en el embarazo',
      askInPregnancy: 'Consulta en el embarazo',
      age: 'Fuerte para piel joven',
      burning: 'Puede irritarte la piel',
      medicine: 'Medicamento: consulta antes',
      avoided: 'Contiene lo que evitas',
      perfumed: 'Con perfume',
      notAsChosen: 'No cumple lo que elegiste',
    },
  },
});
