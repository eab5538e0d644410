import type { IngredientFamily, SurfactantFacts } from './ingredientFacts';

const harsh: SurfactantFacts = {
  type: 'anionic',
  irritation: 3,
  pros: 'foams strongly',
  cons: 'dries skin, irritates, damages the barrier',
};

const dryingTraits = 'Cleansing Can_worsen_dry_skin May_worsen_eczema';

/** Surfactants, which remove dirt and oil. How harsh they are depends on their charge and size. */
export const surfactantFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Surfactant, Cleansing, Foaming',
    about: 'is a sugar-based cleansing agent that lifts oil off without disturbing the skin barrier.',
    opinion: 'Among the mildest ways to get clean.',
    traits: 'Cleansing Good_for_sensitive_skin',
    quality: 2,
    allergen: 1,
    surfactant: {
      type: 'nonionic_plant_based',
      irritation: 0,
      pros: 'very mild, made from plants, breaks down easily',
      cons: 'foams little',
    },
    names:
      'Decyl Glucoside, Coco-glucoside, Lauryl Glucoside, Caprylyl/capryl Glucoside, Sucrose Cocoate, Polyglyceryl-10 Laurate, Polyglyceryl-4 Caprate, Sucrose Laurate, Polyglyceryl-5 Oleate, Polyglyceryl-6 Caprylate',
  },
  {
    functions: 'Surfactant, Emulsifying, Cleansing',
    about: 'dissolves makeup and oil gently and rinses off without a film.',
    traits: 'Cleansing',
    kinds: 'peg',
    quality: 0,
    surfactant: {
      type: 'nonionic',
      irritation: 0,
      pros: 'mild, dissolves makeup',
      cons: 'made with ethylene oxide',
    },
    names:
      'Peg-7 Glyceryl Cocoate, Peg-6 Caprylic/capric Glycerides, Polysorbate 20, Peg-20 Glyceryl Triisostearate, Peg-200 Hydrogenated Glyceryl Palmate, Poloxamer 184, Peg-8 Caprylic/capric Glycerides, Sorbeth-30 Tetraoleate',
  },
  {
    functions: 'Surfactant, Cleansing, Foam boosting',
    about: 'is an amphoteric cleansing agent that makes foam softer and takes the edge off stronger ones.',
    traits: 'Cleansing',
    quality: 1,
    surfactant: {
      type: 'amphoteric',
      irritation: 1,
      pros: 'mild, makes foam creamy',
      cons: 'can sting in the eyes',
    },
    names:
      'Disodium Cocoamphodiacetate, Sodium Lauroamphoacetate, Cocamidopropylamine Oxide, Lauramine Oxide, Sodium Cocoamphopropionate, Disodium Lauroamphodiacetate',
  },
  {
    functions: 'Foam boosting, Viscosity controlling, Surfactant',
    about: 'thickens foam. It can hold traces of substances that may cause cancer.',
    traits: 'Cleansing',
    quality: -3,
    allergen: 2,
    surfactant: {
      type: 'nonionic',
      irritation: 2,
      pros: 'thick foam',
      cons: 'a possible allergen, may hold impurities',
    },
    names: 'Cocamide Dea, Lauramide Dea',
  },
  {
    functions: 'Surfactant, Cleansing, Foam boosting',
    about: 'makes rich foam and cleans well; a few people react to traces left over from its making.',
    traits: 'Cleansing',
    surfactant: {
      type: 'amphoteric',
      irritation: 1,
      pros: 'rich foam, cleans well',
      cons: 'a possible allergen, can dry skin',
    },
    names:
      'Cocamidopropyl Hydroxysultaine, Lauramidopropyl Betaine, Lauryl Betaine, Lauryl Hydroxysultaine, Sodium Cocoamphoacetate',
    members: {
      'Cocamidopropyl Betaine': { allergen: 1, synonyms: 'Capb' },
      'Coco Betaine': { synonyms: 'Coco-betaine' },
    },
  },
  {
    functions: 'Surfactant, Cleansing, Foaming',
    about: 'cleans thoroughly and foams well, and takes some of the skin’s own lipids along.',
    traits: dryingTraits,
    quality: -2,
    surfactant: {
      type: 'anionic',
      irritation: 2,
      pros: 'cleans thoroughly, foams well',
      cons: 'can dry skin, can irritate',
    },
    names: 'Sodium C14-16 Olefin Sulfonate, Sodium Lauroyl Sarcosinate',
    members: {
      'Sodium Laureth Sulfate': { kinds: 'sls peg', synonyms: 'Sles' },
      'Ammonium Lauryl Sulfate': { kinds: 'sls', surfactant: harsh },
      'Sodium Coco-sulfate': { kinds: 'sls', surfactant: harsh },
    },
  },
  {
    functions: 'Antiseborrhoeic, Skin conditioning',
    about: 'reins in shine and helps the preservative. Its name sounds like a cleansing agent; it isn’t one.',
    traits: 'Regulates_Sebum_production',
    quality: 1,
    names: 'Capryloyl Glycine, Undecylenoyl Glycine',
  },
  {
    functions: 'Surfactant, Cleansing, Foaming',
    about: 'is an amino-acid cleansing agent with a soft, dense foam.',
    opinion: 'Among the mildest there are.',
    traits: 'Cleansing Good_for_sensitive_skin',
    quality: 1,
    surfactant: {
      type: 'anionic',
      irritation: 1,
      pros: 'soft dense foam, breaks down easily',
      cons: 'foams less, costs more',
    },
    names:
      'Sodium Cocoyl Glutamate, Disodium Cocoyl Glutamate, Sodium Cocoyl Glycinate, Sodium Methyl Cocoyl Taurate, Sodium Methyl Oleoyl Taurate, Sodium Lauroyl Methyl Isethionate, Sodium Cocoyl Isethionate, Sodium Isethionate, Sodium Lauroyl Aspartate, Sodium Myristoyl Glutamate, Sodium Stearoyl Glutamate, Sodium Lauroyl Oat Amino Acids, Sodium Lauryl Glucose Carboxylate, Disodium Lauryl Sulfosuccinate, Sodium Lauryl Sulfoacetate',
  },
  {
    functions: 'Surfactant, Cleansing, Emulsifying',
    about: 'is a soap: it cleans to a squeak and makes skin alkaline for hours.',
    opinion: 'Skin likes it slightly acid. Hands can bear soap; a dry face can’t.',
    traits: dryingTraits,
    quality: -2,
    animal: 1,
    surfactant: {
      type: 'anionic',
      irritation: 3,
      pros: 'cleans very thoroughly',
      cons: 'alkaline, dries skin, disturbs its barrier',
    },
    names:
      'Potassium Stearate, Sodium Cocoate, Sodium Palmate, Sodium Palm Kernelate, Sodium Stearate, Sodium Laurate, Sodium Oleate, Potassium Cocoate, Potassium Myristate, Potassium Laurate, Sodium Olivate',
    members: { 'Sodium Tallowate': { animal: 3 } },
  },
  {
    functions: 'Surfactant, Cleansing, Foaming, Denaturant',
    about: 'is a very strong, cheap detergent; in studies it is used to irritate skin on purpose.',
    opinion: 'There are so many gentler cleansing agents that nobody has to put this one on a face.',
    traits: `${dryingTraits} Can_worsen_rosacea`,
    quality: -3,
    kinds: 'sls cheap_filler',
    surfactant: harsh,
    members: { 'Sodium Lauryl Sulfate': { synonyms: 'Sls, Sodium Dodecyl Sulfate' } },
  },
];
