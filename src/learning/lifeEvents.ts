interface LifeEvent {
  id: number;
  emoji: string;
  en: string;
  es: string;
}

/** What a number in an old log of events stands for; the counts of a calibration name the same events in English. */
export const lifeEvents: readonly LifeEvent[] = [
  { id: 1, emoji: '🧴', en: 'Starting a new skincare product', es: 'Empezar un producto nuevo' },
  { id: 2, emoji: '🧱', en: 'Starting your base routine', es: 'Empezar tu rutina básica' },
  { id: 3, emoji: '🩸', en: 'Period day', es: 'Día de regla' },
  { id: 4, emoji: '😡', en: 'PMS', es: 'Síndrome premenstrual' },
  { id: 5, emoji: '💊', en: 'Changing hormonal contraception', es: 'Cambio de anticonceptivo hormonal' },
  { id: 6, emoji: '🤰', en: 'Getting pregnant', es: 'Embarazo' },
  { id: 7, emoji: '🌺', en: 'Starting menopause', es: 'Inicio de la menopausia' },
  { id: 8, emoji: '🤱', en: 'Breastfeeding', es: 'Lactancia' },
  { id: 9, emoji: '💊', en: 'Starting a new medication', es: 'Empezar un medicamento nuevo' },
  { id: 10, emoji: '💆', en: 'Undergoing a facial treatment', es: 'Tratamiento facial' },
  { id: 11, emoji: '😰', en: 'High levels of stress', es: 'Mucho estrés' },
  { id: 12, emoji: '🏋️', en: 'Gym day', es: 'Día de gimnasio' },
  { id: 13, emoji: '🥛', en: 'Eating a lot of dairy', es: 'Muchos lácteos' },
  { id: 14, emoji: '🍔', en: 'Eating a lot processed food', es: 'Mucha comida procesada' },
  { id: 15, emoji: '✈️', en: 'Traveling', es: 'Viaje' },
  { id: 16, emoji: '🌙', en: 'Changes in sleep patterns', es: 'Cambios en el sueño' },
  { id: 17, emoji: '🍽️', en: 'Significant change in diet', es: 'Gran cambio en la dieta' },
  { id: 18, emoji: '🐪', en: 'Not drinking enough water', es: 'Beber poca agua' },
];
