import { featureWords } from '@/language/featureWords';

export const words = featureWords('server-access', {
  en: { full: 'You have as many of these as Velora can keep.' },
  es: { full: 'Ya tienes tantos como Velora puede guardar.' },
});
