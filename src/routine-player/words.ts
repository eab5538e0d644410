import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-player', {
  en: {
    used: 'Used',
    skipped: 'Skipped',
    nothingFree: 'None of the products made for this step is free of everything that you avoid.',
    nearest: 'The nearest without it',
    leaveOut: 'Do without this step',
  },
  es: {
    used: 'Usado',
    skipped: 'Omitido',
    nothingFree: 'Ningún producto pensado para este paso está libre de todo lo que evitas.',
    nearest: 'Lo más parecido sin ello',
    leaveOut: 'Quitar este paso',
  },
});
