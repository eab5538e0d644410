import { featureWords } from '@/language/featureWords';

export const words = featureWords('onboarding-quiz', {
  en: {
    goodPairs_one: 'Your products go well together: two of their ingredients boost each other. 💚',
    goodPairs_other: 'Your products go well together: {{count}} pairs of ingredients boost each other. 💚',
    placeRefused:
      "Your browser doesn't tell Velora where you are. Allow it with the icon beside this page's address, then load the page again.",
    placeNeedsHttps: 'Your browser tells only pages whose address begins with https where you are.',
  },
  es: {
    goodPairs_one: 'Tus productos combinan bien: dos de sus ingredientes se potencian. 💚',
    goodPairs_other: 'Tus productos combinan bien: {{count}} pares de ingredientes se potencian. 💚',
    placeRefused:
      'Tu navegador no le dice a Velora dónde estás. Permítelo con el icono junto a la dirección de esta página y vuelve a cargarla.',
    placeNeedsHttps: 'Tu navegador solo dice dónde estás a páginas cuya dirección empieza por https.',
  },
});
