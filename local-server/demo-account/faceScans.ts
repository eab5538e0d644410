/** Two scans, far enough apart to be compared; the texts stand in the order in which they are shown. */
export const faceScans = [
  {
    daysAgo: 78,
    /** How the skin was on that day, 1 to 6. */
    rating: 2,
    stars: 4,
    texts: {
      overall:
        'Your skin is **shiny and a little inflamed**. A gentle cleanser, a light cream and salicylic acid twice a week are enough for now.',
      forehead:
        'Some small spots below the hairline. **Wash off hair products** before you cleanse your face.',
      cheeks:
        'Both cheeks are **redder than the rest** of your face. Leave scrubs away until that has calmed down.',
      eyes: 'Nothing stands out here. **Pat, never rub**, and keep strong actives away.',
      nose: 'The nose shines more than the cheeks. **Blotting paper** helps at noon without drying you out.',
      mouth:
        'Several spots around the chin. **Don’t touch them**: most leave within two weeks, marks stay for months.',
    },
    concerns: {
      concern_mild_acne: 3,
      concern_redness: 2,
      concern_blackheads: 2,
      concern_pores: 1,
    },
  },
  {
    daysAgo: 19,
    rating: 4,
    stars: 4.5,
    texts: {
      overall:
        'Your skin looks **calmer and less shiny**. Keep the routine as it is; nothing here asks for another product.',
      forehead: 'Hardly any spots left. **Keep to two evenings** of salicylic acid a week.',
      cheeks: 'The redness has nearly gone. **Sunscreen** keeps the last marks from darkening.',
      eyes: 'Nothing stands out here. Let your cream end at the **bone below the eye**.',
      nose: 'Still the shiniest part of your face. That is **how oily skin is**, and no fault.',
      mouth: 'Two spots are healing on the chin. **Leave them alone** and use your cream as usual.',
    },
    concerns: { concern_mild_acne: 2, concern_blackheads: 2, concern_pores: 1 },
  },
] as const;
