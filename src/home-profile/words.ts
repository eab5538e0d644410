import { featureWords } from '@/language/featureWords';

export const words = featureWords('home-profile', {
  en: {
    invitation: 'Find the products for your skin',
    unnamedRoutine: 'Routine without a name',
    yes: 'Yes 😻',
    no: 'No 💔',
    halfDeleted: "We couldn't delete everything yet. Please try again.",
  },
  es: {
    invitation: 'Encuentra los productos para tu piel',
    unnamedRoutine: 'Rutina sin nombre',
    yes: 'Sí 😻',
    no: 'No 💔',
    halfDeleted: 'Todavía no hemos podido borrarlo todo. Inténtalo de nuevo.',
  },
});
