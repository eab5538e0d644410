import { featureWords } from '@/language/featureWords';

export const words = featureWords('photos', {
  en: {
    cameraNeedsHttps: 'Your browser gives the camera only to pages whose address begins with https.',
    cameraRefused:
      "Your browser doesn't let Velora use the camera. Allow it with the icon beside this page's address, then load the page again.",
    noAccess: "You didn't give Velora access to your camera. Change it here",
    cameraFailed: "The camera can't start. Another app may be using it: close that and come back.",
    photoFailed: "This photo can't be opened. Please try another one.",
  },
  es: {
    cameraNeedsHttps: 'Tu navegador solo permite usar la cámara en páginas cuya dirección empieza por https.',
    cameraRefused:
      'Tu navegador no deja que Velora use la cámara. Permítelo con el icono junto a la dirección de esta página y vuelve a cargarla.',
    noAccess: 'No has dado a Velora acceso a tu cámara. Cámbialo aquí',
    cameraFailed: 'La cámara no arranca. Quizá la esté usando otra aplicación: ciérrala y vuelve.',
    photoFailed: 'Esta foto no se puede abrir. Prueba con otra.',
  },
});
