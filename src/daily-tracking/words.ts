import { featureWords } from '@/language/featureWords';

export const words = featureWords('daily-tracking', {
  en: {
    editRoutine: 'Edit the routine',
    used: 'Used',
    notUsed: 'Not used',
    zoomIn: 'Zoom in',
    zoomOut: 'Zoom out',
  },
  es: {
    editRoutine: 'Editar la rutina',
    used: 'Usado',
    notUsed: 'Sin usar',
    zoomIn: 'Acercar',
    zoomOut: 'Alejar',
  },
});
