import { featureWords } from '@/language/featureWords';

export const words = featureWords('photos', {
  en: { cameraFailed: "The camera can't start. Another app may be using it: close that and come back." },
  es: { cameraFailed: 'La cámara no arranca. Quizá la esté usando otra aplicación: ciérrala y vuelve.' },
});
