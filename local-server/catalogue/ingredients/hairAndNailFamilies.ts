import type { IngredientFamily } from './ingredientFacts';

/** Ingredients that colour hair or harden nails: rarely used on the face, and the cause of the worst allergies. */
export const hairAndNailFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Hair dyeing',
    about: 'colors hair for good, and is among the most frequent causes of severe allergies.',
    opinion:
      'Test a dye behind the ear two days before. Whoever has reacted once, also to a black “henna” tattoo, has to leave it for life.',
    kinds: 'allergen',
    traits: 'Strong_allergen',
    quality: -3,
    active: true,
    allergen: 3,
    restrictions: 'The EU allows it in hair dyes alone, never on skin.',
    members: {
      'P-phenylenediamine': {
        synonyms: 'Ppd, Paraphenylenediamine, P-phenylenediamine Sulfate, P-phenylenediamine Hcl',
      },
      'Toluene-2,5-diamine': { synonyms: 'Toluene-2,5-diamine Sulfate, 2,5-diaminotoluene' },
      'P-aminophenol': {},
      'M-aminophenol': {},
    },
  },
  {
    functions: 'Film forming, Nail conditioning',
    about:
      'makes artificial nails and gel polish hard. On skin, before it has hardened, it makes many people allergic.',
    opinion:
      'Who is allergic to it may one day react to fillings and joints as well. Leave gel polish to somebody who is trained, and keep it off the skin.',
    kinds: 'allergen',
    traits: 'Strong_allergen',
    quality: -3,
    active: true,
    allergen: 3,
    restrictions: 'In the EU, only professionals may use it, and on nails alone.',
    members: {
      Hema: { synonyms: '2-hydroxyethyl Methacrylate, Hydroxyethyl Methacrylate' },
      'Di-hema Trimethylhexyl Dicarbamate': {},
      'Hydroxypropyl Methacrylate': { synonyms: 'Hpma', restrictions: undefined },
    },
  },
  {
    functions: 'Nail conditioning',
    about: 'makes gel polish and artificial nails harden. It may harm fertility and unborn children.',
    opinion: 'Newer gels do without it. Throw older ones away.',
    kinds: 'eu_banned',
    traits: 'Avoid_during_pregnancy_and_breastfeeding',
    quality: -3,
    pregnant: 3,
    restrictions: 'Banned in the EU since September 2025.',
    members: {
      'Trimethylbenzoyl Diphenylphosphine Oxide': {
        synonyms: 'Tpo, Diphenyl(2,4,6-trimethylbenzoyl)phosphine Oxide',
      },
      Dimethyltolylamine: { synonyms: 'N,n-dimethyl-p-toluidine' },
    },
  },
];
