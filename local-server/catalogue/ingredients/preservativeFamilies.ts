import type { IngredientFamily } from './ingredientFacts';

const bannedParaben = {
  kinds: 'preservative parabens endocrine_disrupting eu_banned',
  quality: -3,
  pregnant: 3,
  restrictions: 'Banned in cosmetics in the EU.',
} as const;

/** Preservatives, without which a cream would be mouldy in a week. */
export const preservativeFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Preservative, Antimicrobial',
    about: 'keeps germs out of the jar and is well tolerated.',
    kinds: 'preservative',
    names:
      'Sodium Benzoate, Potassium Sorbate, Benzoic Acid, Sorbic Acid, Dehydroacetic Acid, Sodium Dehydroacetate, Benzyl Alcohol, P-anisic Acid, Levulinic Acid, Sodium Levulinate, Sodium Anisate, Caprylhydroxamic Acid, Phenethyl Alcohol, Phenylpropanol, Dichlorobenzyl Alcohol, Chlorhexidine Digluconate, Ethyl Lauroyl Arginate Hcl, Sodium Salicylate, Sodium Metabisulfite, Sodium Sulfite, Sodium Phenoxide, Potassium Benzoate, Phenoxyisopropanol, Leuconostoc/radish Root Ferment',
    members: {
      Phenoxyethanol: {
        opinion:
          'There are loud warnings online; the committees that looked at the data have no objection up to one percent.',
        restrictions: 'The EU allows up to one percent.',
      },
      Chlorphenesin: { allergen: 1 },
      'O-cymen-5-ol': {},
    },
  },
  {
    functions: 'Skin conditioning, Antimicrobial, Deodorant',
    about: 'softens skin and helps the preservative, so that less of it is needed.',
    names:
      'Ethylhexylglycerin, Hydroxyacetophenone, Glyceryl Undecylenate, Decylene Glycol, Methylpropanediol, Glyceryl Laurate, Polyglyceryl-3 Caprylate, Triethyl Citrate, Glyceryl Caprate, Lauryl Lactate, Propyl Gallate, Tbhq, Octanediol',
  },
  {
    functions: 'Preservative, Antimicrobial',
    about: 'is a paraben: cheap, effective and seldom a cause of allergies.',
    opinion:
      'Better than its name. The short ones are considered safe; to be on the safe side in pregnancy, leave the long ones out.',
    kinds: 'preservative parabens',
    members: {
      Methylparaben: {},
      Ethylparaben: {},
      Propylparaben: { kinds: 'preservative parabens endocrine_disrupting', quality: -2, pregnant: 2 },
      Butylparaben: { kinds: 'preservative parabens endocrine_disrupting', quality: -2, pregnant: 2 },
      Isobutylparaben: bannedParaben,
      Isopropylparaben: bannedParaben,
      Phenylparaben: bannedParaben,
      Benzylparaben: bannedParaben,
      Pentylparaben: bannedParaben,
    },
  },
  {
    functions: 'Preservative, Antimicrobial',
    about: 'keeps a product fresh by releasing a little formaldehyde.',
    kinds: 'preservative allergen',
    traits: 'Strong_allergen May_worsen_eczema',
    quality: -3,
    allergen: 3,
    names: 'Dmdm Hydantoin, Imidazolidinyl Urea, Diazolidinyl Urea, Sodium Hydroxymethylglycinate',
    members: {
      Bronopol: { synonyms: '2-bromo-2-nitropropane-1,3-diol' },
      'Quaternium-15': {
        kinds: 'preservative allergen eu_banned',
        restrictions: 'Banned in cosmetics in the EU.',
      },
      Formaldehyde: {
        about: 'kills germs, irritates eyes and airways, and may cause cancer.',
        kinds: 'preservative allergen eu_banned',
        pregnant: 3,
        restrictions: 'Banned in cosmetics in the EU.',
        synonyms: 'Formalin, Methylene Glycol',
      },
    },
  },
  {
    functions: 'Preservative, Antimicrobial',
    about: 'is so strong a preservative that it made thousands of people allergic.',
    opinion: 'Only allowed in products that are washed off, and even there better avoided.',
    kinds: 'preservative allergen',
    traits: 'Strong_allergen May_worsen_eczema',
    quality: -3,
    allergen: 3,
    environment: [
      'The EU considers this ingredient hazardous to the environment and especially to aquatic life',
    ],
    names: 'Methylisothiazolinone, Methylchloroisothiazolinone',
    members: {
      Benzisothiazolinone: {
        about: 'is a preservative for paints and cleaners that makes many people allergic.',
        opinion: 'It has no place in a cosmetic.',
        restrictions: 'It isn’t among the preservatives that the EU allows in cosmetics.',
      },
    },
  },
  {
    functions: 'Preservative, Antimicrobial',
    about: 'keeps mold out of a product in the smallest amounts; some people are allergic to it.',
    kinds: 'preservative allergen',
    quality: -2,
    allergen: 2,
    restrictions:
      'The EU allows a hundredth of a percent in what stays on skin, and none for children under three.',
    members: {
      'Iodopropynyl Butylcarbamate': { synonyms: 'Ipbc' },
      'Polyaminopropyl Biguanide': {
        about:
          'keeps germs out of a product; some people are allergic to it, and nobody should breathe it in.',
        synonyms: 'Phmb',
        restrictions: 'The EU allows a tenth of a percent, and none in sprays.',
      },
    },
  },
  {
    functions: 'Antidandruff, Antimicrobial, Preservative',
    about: 'slows the yeast that causes dandruff.',
    kinds: 'preservative',
    members: {
      Climbazole: {
        restrictions: 'The EU allows a fifth of a percent in creams, and two percent in dandruff shampoos.',
      },
      'Zinc Pyrithione': {
        kinds: 'preservative eu_banned environmental',
        traits: 'Avoid_during_pregnancy_and_breastfeeding',
        quality: -3,
        pregnant: 3,
        restrictions: 'Banned in the EU since 2022, because it may harm unborn children.',
        synonyms: 'Pyrithione Zinc',
      },
    },
  },
  {
    functions: 'Antimicrobial, Buffering',
    about: 'is a mild disinfectant of old, which may harm fertility and unborn children.',
    kinds: 'eu_banned',
    traits: 'Avoid_during_pregnancy_and_breastfeeding',
    quality: -3,
    pregnant: 3,
    restrictions: 'Banned in cosmetics in the EU.',
    members: { 'Boric Acid': { isMedicine: true }, 'Sodium Borate': { synonyms: 'Borax' } },
  },
  {
    functions: 'Antimicrobial, Deodorant, Preservative',
    about: 'kills bacteria thoroughly, the useful ones as well.',
    kinds: 'preservative endocrine_disrupting environmental',
    quality: -3,
    pregnant: 2,
    environment: [
      'The EU considers this ingredient hazardous to the environment and especially to aquatic life',
    ],
    members: {
      Triclosan: {},
      Triclocarban: {},
      'Benzalkonium Chloride': {
        kinds: 'preservative allergen',
        allergen: 2,
        quality: -2,
        pregnant: undefined,
      },
    },
  },
  {
    functions: 'Solvent, Plasticiser',
    about: 'is a phthalate that holds scent or nail polish together.',
    kinds: 'phthalates endocrine_disrupting',
    quality: -3,
    pregnant: 3,
    members: {
      'Diethyl Phthalate': { quality: -2 },
      'Dibutyl Phthalate': { kinds: 'phthalates endocrine_disrupting eu_banned' },
    },
  },
  {
    functions: 'Film forming, Plasticiser, Solvent',
    about: 'makes nail polish hard, glossy or quick to dry.',
    names:
      'Nitrocellulose, Ethyl Acetate, Butyl Acetate, Tosylamide/epoxy Resin, Adipic Acid/neopentyl Glycol/trimellitic Anhydride Copolymer, Acetyl Tributyl Citrate, Sucrose Acetate Isobutyrate',
    members: {
      Acetone: { traits: 'Can_worsen_dry_skin', quality: -2 },
      'Tosylamide/formaldehyde Resin': { allergen: 2, quality: -2 },
    },
  },
];
