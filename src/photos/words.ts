import { featureWords } from '@/language/featureWords';

export const words = featureWords('photos', {
  en: {
    cameraNeedsHttps: 'Your browser gives the camera only to pages whose address begins with https.',
    cameraFailed: "The camera can't start. Another app may be using it: close that and come back.",
    photoFailed: "This photo can't be opened. Please try another one.",
  },
  es: {
    cameraNeedsHttps: 'Tu navegador solo da la cámara a páginas cuya dirección empieza por https.',
    cameraFailed: 'La cámara no arranca. Quizá la esté usando otra aplicación: ciérrala y vuelve.',
    photoFailed: 'Esta foto no se puede abrir. Prueba con otra.',
  },
});
