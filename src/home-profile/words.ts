import { featureWords } from '@/language/featureWords';

export const words = featureWords('home-profile', {
  en: {
    invitation: 'Find the products for your skin',
    unnamedRoutine: 'Routine without a name',
    yes: 'Yes 😻',
    no: 'No 💔',
    stopInPregnancy: {
      title: 'Please stop using these',
      body: 'They contain something that is better avoided in pregnancy and while breastfeeding. Ask your doctor if one of them was prescribed.',
    },
    halfDeleted: "We couldn't delete everything yet. Please try again.",
  },
  es: {
    invitation: 'Encuentra los productos para tu piel',
    unnamedRoutine: 'Rutina sin nombre',
    yes: 'Sí 😻',
    no: 'No 💔',
    stopInPregnancy: {
      title: 'Deja de usar estos productos',
      body: 'Contienen algo que es mejor evitar durante el embarazo y la lactancia. Consulta a tu médico si alguno te lo recetaron.',
    },
    halfDeleted: 'Todavía no hemos podido borrarlo todo. Inténtalo de nuevo.',
  },
});
