/** Real ingredients of which nothing is known here. They are listed so that none is taken for one with a name like it. */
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
