import { featureWords } from '@/language/featureWords';

export const words = featureWords('daily-tracking', {
  en: {
    editRoutine: 'Edit the routine',
    used: 'Used',
    notUsed: 'Not used',
    zoomIn: 'Zoom in',
    zoomOut: 'Zoom out',
    logNotDeleted: 'Failed to delete log.',
    photosUnderway: 'Your photos are still being saved. Try again in a moment.',
  },
  es: {
    editRoutine: 'Editar la rutina',
    used: 'Usado',
    notUsed: 'Sin usar',
    zoomIn: 'Acercar',
    zoomOut: 'Alejar',
    logNotDeleted: 'No se ha podido eliminar el registro.',
    photosUnderway: 'Tus fotos aún se están guardando. Inténtalo de nuevo en un momento.',
  },
});
