import { featureWords } from '@/language/featureWords';

export const words = featureWords('messaging', {
  en: {
    you: 'You',
    message: 'Message',
    sending: 'Sending…',
    notSent: 'Not sent yet',
  },
  es: {
    you: 'Tú',
    message: 'Mensaje',
    sending: 'Enviando…',
    notSent: 'Aún sin enviar',
  },
});
