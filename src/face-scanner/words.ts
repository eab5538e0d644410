import { featureWords } from '@/language/featureWords';

export const words = featureWords('face-scanner', {
  en: {
    source: {
      quiz: 'From your answers in the quiz',
      scan: 'From your scan of {{date}}',
      profile: 'From your profile',
    },
    noConcerns: 'None',
    howSure: 'The bars show how sure the scan is, not how bad it is.',
    noDiagnosis:
      "This isn't a diagnosis. If something hurts, bleeds, changes or doesn't heal, show it to a doctor.",
    notInPregnancy: 'Not during pregnancy.',
    askInPregnancy: 'Pregnant? Ask your doctor first.',
    refused: {
      no_face:
        "We couldn't find a face in your photos. Take one from the front, in daylight, with your whole face in it.",
      several_faces: "There's more than one face in a photo. Take it with nobody else in it.",
    },
    notInPhotos: 'How oily, dry or sensitive skin is, no photo can tell. A few questions can.',
    notSent: "We can't reach the server. Your photos are kept, and we'll send them when it's back.",
    notRated: 'Cannot save rating.',
    comparisonGone: 'This progress scan is gone',
  },
  es: {
    source: {
      quiz: 'Según tus respuestas del cuestionario',
      scan: 'Según tu escaneo del {{date}}',
      profile: 'Según tu perfil',
    },
    noConcerns: 'Ninguno',
    howSure: 'Las barras muestran lo seguro que está el escaneo, no la gravedad.',
    noDiagnosis:
      'Esto no es un diagnóstico. Si algo duele, sangra, cambia o no se cura, enséñaselo a un médico.',
    notInPregnancy: 'No durante el embarazo.',
    askInPregnancy: '¿Embarazo? Pregunta antes a tu médico.',
    refused: {
      no_face:
        'No hemos encontrado una cara en tus fotos. Haz una de frente, con luz de día y con toda la cara dentro.',
      several_faces: 'Hay más de una cara en una foto. Hazla sin nadie más.',
    },
    notInPhotos: 'Ninguna foto puede decir si la piel es grasa, seca o sensible. Unas preguntas, sí.',
    notSent: 'No podemos conectar con el servidor. Guardamos tus fotos y las enviaremos cuando vuelva.',
    notRated: 'No se puede guardar la valoración.',
    comparisonGone: 'Este escaneo de progreso ya no existe',
  },
});
