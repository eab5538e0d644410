import type { IngredientFamily } from './ingredientFacts';

const mustBeNamed = 'The EU wants it named on the label, because some people are allergic to it.';

const notForSmallChildren = 'Never near the face of a baby or small child: it can cramp their airways.';

const airedAllergen = {
  about:
    'is a scent that comes with many flower and citrus oils. Air turns it into one of the most frequent allergens of all.',
  opinion: 'An old, half empty bottle is worse than a new one.',
  kinds: 'fragrance allergen',
  allergen: 3,
} as const;

const burnsInSunlight = {
  classes: 'Phototoxic Oil',
  about: 'is an essential oil from the peel. In the sun it leaves burns, and dark marks for months.',
  opinion: 'Not on skin that goes into the sun.',
  restrictions: 'The EU allows only traces of what causes the burns in products for the sun.',
} as const;

/** Fragrances, the most frequent cause of allergies to cosmetics. */
export const scentFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Perfuming, Masking',
    about: 'stands for a blend of scents that a maker need not list one by one.',
    opinion: 'If your skin reacts and you don’t know to what, leave this out first.',
    kinds: 'fragrance allergen',
    traits: 'Strong_allergen May_worsen_eczema Can_worsen_rosacea',
    quality: -2,
    active: true,
    allergen: 3,
    members: {
      Fragrance: { synonyms: 'Parfum, Perfume, Fragancia, Duftstoffe, Parfüm, Profumo' },
      Aroma: { synonyms: 'Flavour, Flavor' },
    },
  },
  {
    functions: 'Perfuming',
    about: 'is a scent that comes with many flower and citrus oils.',
    kinds: 'fragrance',
    quality: -2,
    active: true,
    allergen: 1,
    restrictions: mustBeNamed,
    names:
      'Coumarin, Benzyl Salicylate, Benzyl Benzoate, Hexyl Cinnamal, Alpha-isomethyl Ionone, Anise Alcohol, Amyl Cinnamal, Benzyl Cinnamate, Methyl 2-octynoate',
    members: {
      Farnesol: { classes: 'Farnesol', quality: 0 },
      Linalool: airedAllergen,
      Limonene: airedAllergen,
    },
  },
  {
    functions: 'Perfuming',
    about: 'is a scent that a few people are allergic to.',
    opinion:
      'New packs in the EU name some eighty scents, older ones two dozen: the longer list needn’t be the stronger perfume.',
    kinds: 'fragrance',
    active: true,
    allergen: 1,
    isPartOfPerfume: true,
    restrictions: mustBeNamed,
    names:
      'Acetyl Cedrene, Amyl Salicylate, Amylcinnamyl Alcohol, Anethole, Benzaldehyde, Beta-caryophyllene, Carvone, Dimethyl Phenethyl Acetate, Eugenyl Acetate, Geranyl Acetate, Hexadecanolactone, Linalyl Acetate, Salicylaldehyde, Santalol, Sclareol, Terpinolene, Trimethylbenzenepropanol, Trimethylcyclopentenyl Methylisopentenol, 6-methyl Coumarin, 3-propylidenephthalide',
    members: {
      'Alpha-terpinene': { synonyms: 'Terpinene' },
      Pinene: { synonyms: 'Alpha-pinene, Beta-pinene' },
      Terpineol: { synonyms: 'Alpha-terpineol' },
      'Tetramethyl Acetyloctahydronaphthalenes': { synonyms: 'Iso E Super' },
      Vanillin: { about: 'smells of vanilla. A few people are allergic to it.' },
      Hexamethylindanopyran: {
        about: 'is a musk that smells of clean laundry. It stays in rivers and fish for a long time.',
        environment: [
          'The EU considers this ingredient hazardous to the environment and especially to aquatic life',
        ],
        synonyms: 'Galaxolide',
      },
      'Isoeugenyl Acetate': { allergen: 2 },
      'Rose Ketones': {
        allergen: 2,
        synonyms: 'Alpha-damascone, Beta-damascone, Delta-damascone, Gamma-damascone, Damascenone',
      },
    },
  },
  {
    functions: 'Perfuming',
    about: 'is a scent that quite a few people are allergic to.',
    kinds: 'fragrance allergen',
    quality: -2,
    active: true,
    allergen: 3,
    traits: 'Strong_allergen',
    restrictions: mustBeNamed,
    names:
      'Citral, Geraniol, Citronellol, Eugenol, Isoeugenol, Cinnamal, Hydroxycitronellal, Cinnamyl Alcohol',
    members: {
      'Evernia Prunastri Extract': { synonyms: 'Oakmoss Extract' },
      'Evernia Furfuracea Extract': { synonyms: 'Treemoss Extract' },
      'Butylphenyl Methylpropional': {
        quality: -3,
        kinds: 'fragrance allergen eu_banned endocrine_disrupting',
        pregnant: 3,
        synonyms: 'Lilial',
        restrictions: 'Banned in the EU since 2022 because it may harm fertility.',
      },
      Turpentine: { synonyms: 'Turpentine Oil, Pinus Palustris Oil' },
      'Myroxylon Pereirae Oil/extract': {
        about: 'is the balsam of Peru, which doctors test for because so many people are allergic to it.',
        synonyms:
          'Myroxylon Pereirae Resin, Myroxylon Pereirae Oil, Myroxylon Pereirae Extract, Balsam Of Peru',
      },
      'Hydroxyisohexyl 3-cyclohexene Carboxaldehyde': {
        quality: -3,
        kinds: 'fragrance allergen eu_banned',
        synonyms: 'Lyral',
        restrictions: 'Banned in the EU because so many people became allergic to it.',
      },
    },
  },
  {
    functions: 'Perfuming, Masking',
    about: 'is an essential oil: it smells of the plant and brings the plant’s allergens along.',
    kinds: 'fragrance allergen',
    quality: -2,
    allergen: 2,
    active: true,
    traits: 'Can_worsen_rosacea May_worsen_eczema',
    names:
      'Pelargonium Graveolens Flower Oil, Rosmarinus Officinalis Leaf Oil, Santalum Album Oil, Pogostemon Cablin Oil, Boswellia Carterii Oil, Vanilla Planifolia Fruit Extract, Anthemis Nobilis Flower Oil, Juniperus Virginiana Oil, Laurus Nobilis Leaf Oil, Mentha Viridis Leaf Oil, Mentha Arvensis Leaf Oil, Pinus Pumila, Lippia Citriodora Absolute',
    members: {
      // In the EU, packs use one name for all species of lavender.
      'Lavandula Angustifolia Oil': {
        synonyms: 'Lavender Oil, Lavandula Oil/extract, Lavandula Hybrida Oil, Lavandula Intermedia Oil',
      },
      'Citrus Aurantium Dulcis Peel Oil': { synonyms: 'Citrus Aurantium Peel Oil, Citrus Sinensis Peel Oil' },
      'Citrus Aurantium Amara Flower Oil': {
        synonyms: 'Citrus Aurantium Flower Oil, Citrus Aurantium Dulcis Flower Oil',
      },
      'Rosa Damascena Flower Oil': {
        synonyms: 'Rose Flower Oil/extract, Rose Flower Oil, Rosa Centifolia Flower Oil',
      },
      'Cananga Odorata Flower Oil': { synonyms: 'Cananga Odorata Oil/extract, Ylang Ylang Oil' },
      'Cymbopogon Schoenanthus Oil': {
        synonyms: 'Lemongrass Oil, Cymbopogon Citratus Leaf Oil, Cymbopogon Flexuosus Oil',
      },
      'Jasminum Grandiflorum Flower Extract': {
        synonyms: 'Jasmine Oil/extract, Jasminum Officinale Oil, Jasminum Officinale Flower Extract',
      },
      'Cedrus Atlantica Oil/extract': { synonyms: 'Cedrus Atlantica Bark Oil, Cedrus Atlantica Wood Oil' },
      'Narcissus Extract': { synonyms: 'Narcissus Poeticus Flower Extract, Narcissus Poeticus Extract' },
      'Pinus Mugo': { synonyms: 'Pinus Mugo Leaf Oil, Pinus Mugo Twig Oil' },
      'Citrus Limon Peel Oil': {
        ...burnsInSunlight,
        synonyms: 'Lemon Oil, Lemon Peel Oil, Citrus Medica Limonum Peel Oil',
      },
      'Citrus Aurantium Bergamia Fruit Oil': {
        ...burnsInSunlight,
        synonyms: 'Bergamot Oil, Citrus Aurantium Bergamia Peel Oil, Citrus Bergamia Peel Oil',
      },
      'Citrus Paradisi Peel Oil': { ...burnsInSunlight, synonyms: 'Grapefruit Oil, Citrus Grandis Peel Oil' },
      'Citrus Aurantifolia Oil': { ...burnsInSunlight, synonyms: 'Lime Oil, Citrus Aurantifolia Peel Oil' },
      'Citrus Aurantium Amara Peel Oil': { ...burnsInSunlight, synonyms: 'Bitter Orange Oil' },
      'Angelica Archangelica Root Oil': burnsInSunlight,
      'Eugenia Caryophyllus Bud Oil': {
        allergen: 3,
        synonyms:
          'Clove Oil, Eugenia Caryophyllus Oil, Eugenia Caryophyllus Leaf Oil, Syzygium Aromaticum Bud Oil, Clove Bud Oil',
      },
      'Cinnamomum Zeylanicum Bark Oil': {
        allergen: 3,
        synonyms:
          'Cinnamon Oil, Cinnamomum Zeylanicum Leaf Oil, Cinnamomum Cassia Leaf Oil, Cinnamon Bark Oil',
      },
      'Gaultheria Procumbens Leaf Oil': {
        about: 'is nearly pure methyl salicylate, which enters the body through skin.',
        pregnant: 3,
        synonyms: 'Wintergreen Oil, Methyl Salicylate',
      },
      'Mentha Piperita Oil': { traits: 'Can_worsen_rosacea May_worsen_eczema', synonyms: 'Peppermint Oil' },
      Menthol: {
        functions: 'Refreshing, Masking',
        about: 'feels cool because it irritates the nerves that feel cold.',
        opinion: notForSmallChildren,
      },
      Camphor: {
        functions: 'Refreshing, Masking',
        pregnant: 2,
        opinion: notForSmallChildren,
        about: 'feels cool because it irritates the nerves that feel cold.',
      },
    },
  },
];
