/** The steps in the order in which they are applied. */
export const routineOrder = [
  { step: 'makeup_removal', is_main: false },
  { step: 'cleansing', is_main: true },
  { step: 'exfoliation', is_main: false },
  { step: 'toning', is_main: false },
  { step: 'treatment', is_main: false },
  { step: 'masks_packs', is_main: false },
  { step: 'eye_care', is_main: false },
  { step: 'moisturizing', is_main: true },
  { step: 'protection', is_main: true },
] as const;
