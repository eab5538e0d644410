import { featureWords } from '@/language/featureWords';

export const words = featureWords('routine-player', {
  en: { used: 'Used', skipped: 'Skipped' },
  es: { used: 'Usado', skipped: 'Omitido' },
});
