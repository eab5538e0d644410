/** What a screen reader says of controls that show only a picture, where the text tables have no word for them. */
export const controlNames = {
  en: {
    showPassword: 'Show password',
    hidePassword: 'Hide password',
    skipIntroduction: 'Skip the introduction',
    page: 'Page {{n}} of {{total}}',
    enlargePhoto: 'Enlarge the photo',
    refresh: 'Refresh',
    play: 'Play',
    pause: 'Pause',
    zoomIn: 'Zoom in',
    zoomOut: 'Zoom out',
  },
  es: {
    showPassword: 'Mostrar la contraseña',
    hidePassword: 'Ocultar la contraseña',
    skipIntroduction: 'Saltar la introducción',
    page: 'Página {{n}} de {{total}}',
    enlargePhoto: 'Ampliar la foto',
    refresh: 'Actualizar',
    play: 'Reproducir',
    pause: 'Pausar',
    zoomIn: 'Acercar',
    zoomOut: 'Alejar',
  },
};
