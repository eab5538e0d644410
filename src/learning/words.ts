import { featureWords } from '@/language/featureWords';

export const words = featureWords('learning', {
  en: {
    bestFor: 'Best for:',
    lessons: '{{n}} lessons',
    effort: 'Effort: {{n}} of 3',
    programs: {
      beginners: {
        duration: '1h20min',
        reason: 'skincare beginners',
        otherReason: 'routine expansion',
      },
      mildAcne: {
        duration: '2h',
        reason: 'mild acne',
        otherReason: 'acne-proof routine',
      },
      persistentAcne: {
        duration: '10 weeks',
        reason: 'persistent acne',
        otherReason: 'understanding your skin',
      },
    },
    postGone: 'This post is no longer there',
    quizzes: 'Quizzes',
    quizGone: 'This quiz is no longer there',
    programGone: 'This program is no longer there',
    yourProgress: 'Your progress',
    lesson: 'Lesson {{n}}',
    play: 'Play',
    newQuiz: 'New',
    done: 'Done',
    explanation: 'Explanation',
    score: 'Score',
    scores: {
      low: 'You can do better 💓',
      fair: 'Not bad! 😺',
      good: 'Great job! 👏',
      full: 'Fantastic! 🤩',
    },
  },
  es: {
    bestFor: 'Ideal para:',
    lessons: '{{n}} lecciones',
    effort: 'Esfuerzo: {{n}} de 3',
    programs: {
      beginners: {
        duration: '1 h 20 min',
        reason: 'principiantes',
        otherReason: 'ampliar la rutina',
      },
      mildAcne: {
        duration: '2 h',
        reason: 'acné leve',
        otherReason: 'rutina contra el acné',
      },
      persistentAcne: {
        duration: '10 semanas',
        reason: 'acné persistente',
        otherReason: 'entender tu piel',
      },
    },
    postGone: 'Esta publicación ya no existe',
    quizzes: 'Quizzes',
    quizGone: 'Este quiz ya no existe',
    programGone: 'Este programa ya no existe',
    yourProgress: 'Tu progreso',
    lesson: 'Lección {{n}}',
    play: 'Ver',
    newQuiz: 'Nuevo',
    done: 'Hecho',
    explanation: 'Explicación',
    score: 'Puntuación',
    scores: {
      low: 'Aún puedes mejorar 💓',
      fair: '¡No está mal! 😺',
      good: '¡Buen trabajo! 👏',
      full: '¡Fantástico! 🤩',
    },
  },
});
