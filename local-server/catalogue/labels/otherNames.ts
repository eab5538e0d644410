/**
 * Names of real ingredients without facts here. They are listed so that they aren't mistaken for a misread similar
 * name.
 */
export const otherNames: readonly string[] = `
Ascorbyl Dipalmitate
Capric Acid
Carnitine
Creatinine
Dextran
Formic Acid
Geranial
Gluconic Acid
Isoamyl Laurate
Isobutyl Stearate
Maleic Acid
Malonic Acid
Methyl Anthranilate
Sodium Dna
Sodium Nitrite
`
  .trim()
  .split('\n');
