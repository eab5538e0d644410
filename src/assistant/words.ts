import { featureWords } from '@/language/featureWords';

export const words = featureWords('assistant', {
  en: {
    askAnything: 'AMA 🎤',
    greeting: 'Hi there 👋',
    aboutProduct: 'Ask me anything about {{name}}',
    placeholder: 'Your message here',
    user: 'User',
    products: 'Products',
    picture: 'Take a picture',
    pictureStays: "Pictures stay with you: I can't look at them yet.",
    failure: 'Sorry, there was an error processing your message.',
    unknownSkin: 'unknown',
    noConcerns: 'various skin concerns',
  },
  es: {
    askAnything: 'Pregúntame lo que quieras 🎤',
    greeting: '¡Hola! 👋',
    aboutProduct: 'Pregúntame lo que quieras sobre {{name}}',
    placeholder: 'Escribe tu mensaje',
    user: 'Usuario',
    products: 'Productos',
    picture: 'Hacer una foto',
    pictureStays: 'Las fotos se quedan contigo: todavía no puedo verlas.',
    failure: 'Lo siento, algo falló al procesar tu mensaje.',
    unknownSkin: 'desconocida',
    noConcerns: 'varias preocupaciones de la piel',
  },
});
