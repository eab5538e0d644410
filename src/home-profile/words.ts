import { featureWords } from '@/language/featureWords';

export const words = featureWords('home-profile', {
  en: {
    invitation: 'Find the products for your skin',
    yes: 'Yes 😻',
    no: 'No 💔',
  },
  es: {
    invitation: 'Encuentra los productos para tu piel',
    yes: 'Sí 😻',
    no: 'No 💔',
  },
});
