interface LifeEvent {
  id: number;
  emoji: string;
  en: string;
  es: string;
  de: string;
}

/** Life events by the ids in old logs; the English names are also the keys in the counts of a calibration. */
export const lifeEvents: readonly LifeEvent[] = [
  {
    id: 1,
    emoji: '🧴',
    en: 'Starting a new skincare product',
    es: 'Empezar un producto nuevo',
    de: 'Ein neues Produkt begonnen',
  },
  {
    id: 2,
    emoji: '🧱',
    en: 'Starting your base routine',
    es: 'Empezar tu rutina básica',
    de: 'Die Basisroutine begonnen',
  },
  { id: 3, emoji: '🩸', en: 'Period day', es: 'Día de regla', de: 'Periode' },
  { id: 4, emoji: '😡', en: 'PMS', es: 'Síndrome premenstrual', de: 'PMS' },
  {
    id: 5,
    emoji: '💊',
    en: 'Changing hormonal contraception',
    es: 'Cambio de anticonceptivo hormonal',
    de: 'Hormonelle Verhütung gewechselt',
  },
  { id: 6, emoji: '🤰', en: 'Getting pregnant', es: 'Embarazo', de: 'Schwanger geworden' },
  {
    id: 7,
    emoji: '🌺',
    en: 'Starting menopause',
    es: 'Inicio de la menopausia',
    de: 'Beginn der Wechseljahre',
  },
  { id: 8, emoji: '🤱', en: 'Breastfeeding', es: 'Lactancia', de: 'Stillzeit' },
  {
    id: 9,
    emoji: '💊',
    en: 'Starting a new medication',
    es: 'Empezar un medicamento nuevo',
    de: 'Ein neues Medikament begonnen',
  },
  {
    id: 10,
    emoji: '💆',
    en: 'Undergoing a facial treatment',
    es: 'Tratamiento facial',
    de: 'Eine Gesichtsbehandlung',
  },
  { id: 11, emoji: '😰', en: 'High levels of stress', es: 'Mucho estrés', de: 'Viel Stress' },
  { id: 12, emoji: '🏋️', en: 'Gym day', es: 'Día de gimnasio', de: 'Tag im Fitnessstudio' },
  { id: 13, emoji: '🥛', en: 'Eating a lot of dairy', es: 'Muchos lácteos', de: 'Viele Milchprodukte' },
  {
    id: 14,
    emoji: '🍔',
    en: 'Eating a lot processed food',
    es: 'Mucha comida procesada',
    de: 'Viel Fertigessen',
  },
  { id: 15, emoji: '✈️', en: 'Traveling', es: 'Viaje', de: 'Reise' },
  { id: 16, emoji: '🌙', en: 'Changes in sleep patterns', es: 'Cambios en el sueño', de: 'Anderer Schlaf' },
  {
    id: 17,
    emoji: '🍽️',
    en: 'Significant change in diet',
    es: 'Gran cambio en la dieta',
    de: 'Große Umstellung der Ernährung',
  },
  {
    id: 18,
    emoji: '🐪',
    en: 'Not drinking enough water',
    es: 'Beber poca agua',
    de: 'Zu wenig Wasser getrunken',
  },
];

export const lifeEventName = (event: LifeEvent, language: string): string =>
  language === 'es' || language === 'de' ? event[language] : event.en;
