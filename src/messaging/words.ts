import { featureWords } from '@/language/featureWords';

export const words = featureWords('messaging', {
  en: {
    you: 'You',
    message: 'Message',
    sending: 'Sending…',
    notSent: 'Not sent yet',
    threadGone: 'This conversation is gone',
    tooLong: 'A message can have 20,000 characters. Please shorten yours, or send it in parts.',
    notSet: 'Failed',
    hasExpired: "Your product has expired! 😬\nPlease don't use {{name}} by {{brand}} any more ⚠️",
    notCancelled: 'Failed to cancel notification: {{reason}}',
  },
  es: {
    you: 'Tú',
    message: 'Mensaje',
    sending: 'Enviando…',
    notSent: 'Aún sin enviar',
    threadGone: 'Esta conversación ya no existe',
    tooLong: 'Un mensaje puede tener 20.000 caracteres. Acorta el tuyo o envíalo por partes.',
    notSet: 'No se ha podido poner el recordatorio.',
    hasExpired: '¡Tu producto ha caducado! 😬\nNo uses más {{name}} de {{brand}} ⚠️',
    notCancelled: 'No se ha podido cancelar la notificación: {{reason}}',
  },
});
