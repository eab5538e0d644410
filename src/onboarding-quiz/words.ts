import { featureWords } from '@/language/featureWords';

export const words = featureWords('onboarding-quiz', {
  en: {
    goodPairs_one: 'Your products go well together: two of their ingredients boost each other. 💚',
    goodPairs_other: 'Your products go well together: {{count}} pairs of ingredients boost each other. 💚',
    placeNeedsHttps: 'Your browser tells only pages whose address begins with https where you are.',
  },
  es: {
    goodPairs_one: 'Tus productos combinan bien: dos de sus ingredientes se potencian. 💚',
    goodPairs_other: 'Tus productos combinan bien: {{count}} pares de ingredientes se potencian. 💚',
    placeNeedsHttps: 'Tu navegador solo dice dónde estás a páginas cuya dirección empieza por https.',
  },
});
