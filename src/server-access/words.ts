import { featureWords } from '@/language/featureWords';

export const words = featureWords('server-access', {
  en: {
    full: 'You have as many of these as Velora can keep.',
    tooManyCompared: 'Please compare fewer products at a time.',
    fullConversation: 'This conversation is full. Please begin another one.',
  },
  es: {
    full: 'Ya tienes tantos como Velora puede guardar.',
    tooManyCompared: 'Compara menos productos a la vez.',
    fullConversation: 'Esta conversación está llena. Empieza otra, por favor.',
  },
});
