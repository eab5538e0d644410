import { featureWords } from '@/language/featureWords';

export const words = featureWords('messaging', {
  en: {
    you: 'You',
    message: 'Message',
    sending: 'Sending…',
    notSent: 'Not sent yet',
    notSet: 'Failed',
    notCancelled: 'Failed to cancel notification: {{reason}}',
  },
  es: {
    you: 'Tú',
    message: 'Mensaje',
    sending: 'Enviando…',
    notSent: 'Aún sin enviar',
    notSet: 'No se ha podido poner el recordatorio.',
    notCancelled: 'No se ha podido cancelar la notificación: {{reason}}',
  },
});
