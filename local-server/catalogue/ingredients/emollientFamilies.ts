import type { IngredientFamily } from './ingredientFacts';

const withPeg = { kinds: 'silicone peg' } as const;

/** Oils, fats and waxes, and the emulsifiers that mix them with water. */
export const emollientFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Emollient, Skin conditioning',
    about: 'makes skin feel soft and lets a cream glide, without a greasy film.',
    traits: 'Smoothens_skin',
    names:
      'Caprylic/capric Triglyceride, Coco-caprylate, Coco-caprylate/caprate, Dicaprylyl Carbonate, Dicaprylyl Ether, Cetearyl Isononanoate, Cetearyl Ethylhexanoate, Isononyl Isononanoate, Diisopropyl Sebacate, Diisopropyl Adipate, Isoamyl Laurate, Propylheptyl Caprylate, Tridecyl Trimellitate, Triethylhexanoin, C12-15 Alkyl Benzoate, Neopentyl Glycol Diheptanoate, Neopentyl Glycol Dicaprylate/dicaprate, Octyldodecanol, Isododecane, Isohexadecane, Undecane, Tridecane, C13-15 Alkane, C15-19 Alkane, Caprylyl Caprylate/caprate, Glyceryl Caprylate, Hydrogenated Polyisobutene, Polyisobutene, Trihydroxystearin, Synthetic Beeswax, Hydrogenated Coco-glycerides, Polydecene, Hydrogenated Polydecene, Pentaerythrityl Tetraisostearate, Phytosteryl/octyldodecyl Lauroyl Glutamate, Bis-diglyceryl Polyacyladipate-2, Dibutyl Adipate, Heptyl Undecylenate, C10-18 Triglycerides, Isostearyl Isostearate, Isostearyl Neopentanoate, Isopropyl Lauroyl Sarcosinate, Diisostearyl Malate, Polyglyceryl-2 Triisostearate, Glyceryl Behenate, Glyceryl Dibehenate, Tribehenin, Octyldodecyl Myristate, Octyldodecyl Stearoyl Stearate, Ethylhexyl Isononanoate, Ethylhexyl Olivate, Cetyl Ethylhexanoate, Hexyl Laurate, Decyl Oleate, Decyl Cocoate, C12-13 Alkyl Lactate, Diethylhexyl Carbonate, Propanediol Dicaprylate, Propylene Glycol Dicaprylate/dicaprate, Butylene Glycol Dicaprylate/dicaprate, Triisostearin, Tricaprylin, Trilaurin, Cetyl Palmitate, Cetyl Esters, Hydrogenated Castor Oil, Hydrogenated Palm Kernel Glycerides, Hydrogenated Palm Glycerides, Hydrogenated Jojoba Oil, Coconut Alkanes, Phytosteryl Isostearate, Phytosteryl Macadamiate, Polybutene, Ppg-15 Stearyl Ether, Octyldodecyl Neopentanoate, Isocetyl Myristate, Neopentyl Glycol Diisostearate, Dipentaerythrityl Hexahydroxystearate/hexastearate/hexarosinate, Hydrogenated Olive Oil, Butyloctyl Salicylate, Ethylhexyl Methoxycrylene, Diethylhexyl 2,6-naphthalate, Tris(tetramethylhydroxypiperidinol) Citrate',
    members: {
      'Isopropyl Myristate': { comedogenic: 5, quality: -2, traits: 'Can_worsen_acne' },
      'Isopropyl Palmitate': { comedogenic: 4, quality: -2, traits: 'Can_worsen_acne' },
      'Myristyl Myristate': { comedogenic: 5, quality: -2, traits: 'Can_worsen_acne' },
      'Isopropyl Isostearate': { comedogenic: 5, quality: -2, traits: 'Can_worsen_acne' },
      'Isocetyl Stearate': { comedogenic: 5, quality: -2, traits: 'Can_worsen_acne' },
      'Ethylhexyl Palmitate': { comedogenic: 4, traits: 'Can_worsen_acne' },
      'Ethylhexyl Stearate': { comedogenic: 4, traits: 'Can_worsen_acne' },
      'Ethylhexyl Cocoate': { comedogenic: 3 },
    },
  },
  {
    functions: 'Emollient, Skin conditioning',
    about: 'is the light, stable twin of a lipid that skin makes itself.',
    opinion: 'Sinks in without shine and suits nearly every skin, even an oily one.',
    traits: 'Improves_dry_skin Replenish_lipid_pool Good_for_sensitive_skin',
    quality: 2,
    members: {
      Squalane: { synonyms: 'Olive Squalane, Phytosqualane' },
      Squalene: { comedogenic: 1, animal: 1 },
      'Hydrogenated Farnesene': {},
    },
  },
  {
    functions: 'Emollient, Skin conditioning',
    about: 'is a light plant oil rich in linoleic acid, which the skin barrier is built with.',
    classes: 'Plant_Oil_high_in_EFA',
    traits: 'Improves_dry_skin Replenish_lipid_pool',
    quality: 2,
    comedogenic: 1,
    names:
      'Helianthus Annuus Seed Oil, Vitis Vinifera Seed Oil, Rosa Canina Fruit Oil, Carthamus Tinctorius Seed Oil, Oenothera Biennis Oil, Borago Officinalis Seed Oil, Cannabis Sativa Seed Oil, Rosa Moschata Seed Oil, Ribes Nigrum Seed Oil, Opuntia Ficus-indica Seed Oil, Passiflora Edulis Seed Oil, Rubus Idaeus Seed Oil, Nigella Sativa Seed Oil, Papaver Somniferum Seed Oil, Perilla Ocymoides Seed Oil, Cucurbita Pepo Seed Oil, Linum Usitatissimum Seed Oil, Camelina Sativa Seed Oil, Vaccinium Macrocarpon Seed Oil, Vaccinium Myrtillus Seed Oil, Hippophae Rhamnoides Fruit Oil, Hippophae Rhamnoides Seed Oil, Rosa Canina Seed Oil, Silybum Marianum Seed Oil, Salvia Hispanica Seed Oil, Hippophae Rhamnoides Oil',
  },
  {
    functions: 'Emollient, Skin conditioning',
    about: 'is a rich plant oil that softens dry skin and slows the loss of water.',
    traits: 'Improves_dry_skin Occlusive',
    quality: 1,
    comedogenic: 2,
    names:
      'Prunus Amygdalus Dulcis Oil, Persea Gratissima Oil, Macadamia Ternifolia Seed Oil, Macadamia Integrifolia Seed Oil, Avena Sativa Kernel Oil, Argania Spinosa Kernel Oil, Prunus Armeniaca Kernel Oil, Sesamum Indicum Seed Oil, Oryza Sativa Bran Oil, Camellia Oleifera Seed Oil, Camellia Japonica Seed Oil, Corylus Avellana Seed Oil, Ricinus Communis Seed Oil, Calophyllum Inophyllum Seed Oil, Adansonia Digitata Seed Oil, Moringa Oleifera Seed Oil, Limnanthes Alba Seed Oil, Crambe Abyssinica Seed Oil, Sclerocarya Birrea Seed Oil, Plukenetia Volubilis Seed Oil, Bertholletia Excelsa Seed Oil, Punica Granatum Seed Oil, Zea Mays Oil, Brassica Campestris Seed Oil, Carapa Guianensis Seed Oil, Oenocarpus Bataua Fruit Oil, Orbignya Oleifera Seed Oil, Trichilia Emetica Seed Butter, Glycine Soja Oil',
    members: {
      'Simmondsia Chinensis Seed Oil': {
        traits: 'Improves_dry_skin Good_for_sensitive_skin Smoothens_skin',
        quality: 2,
        synonyms: 'Jojoba Oil',
      },
      'Olea Europaea Fruit Oil': {
        synonyms: 'Olive Oil, Olea Europaea Oil',
        about: 'softens skin, but is rich in oleic acid, which makes the skin barrier leak.',
        opinion: 'Good in the kitchen. Babies and skin with eczema do better with other oils.',
        traits: 'Occlusive May_worsen_eczema',
      },
      'Arachis Hypogaea Oil': { allergen: 1, synonyms: 'Peanut Oil' },
      'Cocos Nucifera Oil': {
        comedogenic: 4,
        traits: 'Improves_dry_skin Occlusive Can_worsen_acne',
        synonyms: 'Coconut Oil',
        opinion: 'Lovely on dry legs and hair. On a face that breaks out it clogs pores.',
      },
      'Triticum Vulgare Germ Oil': {
        comedogenic: 5,
        kinds: 'gluten',
        traits: 'Improves_dry_skin Can_worsen_acne',
      },
      'Elaeis Guineensis Oil': { comedogenic: 4, quality: 0 },
      'Theobroma Cacao Seed Oil': { comedogenic: 4 },
    },
  },
  {
    functions: 'Emollient, Skin protecting, Viscosity controlling',
    about: 'melts on skin and leaves a protecting, softening layer.',
    traits: 'Improves_dry_skin Good_for_very_dry_skin Occlusive Protects_against_extreme_cold_and_dryness',
    quality: 2,
    comedogenic: 2,
    names:
      'Mangifera Indica Seed Butter, Garcinia Indica Seed Butter, Astrocaryum Murumuru Seed Butter, Theobroma Grandiflorum Seed Butter, Shorea Stenoptera Seed Butter, Hydrogenated Vegetable Oil, Hydrogenated Coconut Oil, Persea Gratissima Butter',
    members: {
      'Butyrospermum Parkii Butter': { synonyms: 'Shea Butter', comedogenic: 1, quality: 3 },
      'Theobroma Cacao Seed Butter': {
        comedogenic: 4,
        traits: 'Improves_dry_skin Occlusive Can_worsen_acne',
        quality: 1,
      },
    },
  },
  {
    functions: 'Emollient, Skin protecting',
    about: 'lies on skin like a thin coat that water can hardly pass.',
    opinion:
      'The strongest shield against water loss there is, and very well tolerated. It adds no care of its own, and oily skin feels smothered by it.',
    kinds: 'petroleum_product cheap_filler',
    traits:
      'Occlusive Mineral_oil_based_occlusive_good_for_very_dry_skin Protects_against_extreme_cold_and_dryness',
    names: 'Ceresin, Ozokerite, Synthetic Wax, Hydrogenated Microcrystalline Wax',
    members: {
      Petrolatum: {
        synonyms: 'Vaseline, Petroleum Jelly, White Petrolatum, White Soft Paraffin',
        kinds: 'petroleum_product',
        quality: 2,
        opinion:
          'The strongest shield against water loss there is, and hardly anybody reacts to it: the first thing for cracked, sore skin. Oily skin feels smothered by it.',
        traits:
          'Occlusive Mineral_oil_based_occlusive_good_for_very_dry_skin Protects_against_extreme_cold_and_dryness Evidence_to_improve_eczema',
      },
      'Paraffinum Liquidum': { synonyms: 'Mineral Oil, Liquid Paraffin' },
      'Microcrystalline Wax': { synonyms: 'Cera Microcristallina' },
      Paraffin: {},
      Isoparaffin: { synonyms: 'C13-14 Isoparaffin' },
    },
  },
  {
    functions: 'Emollient, Film forming',
    about: 'forms a breathable film that fills fine lines for the day and makes a cream slip.',
    opinion: 'Feels wonderful and harms nobody; it washes off and leaves skin as it was.',
    classes: 'Silicone',
    kinds: 'silicone',
    traits: 'Smoothens_skin',
    names:
      'Dimethiconol, Phenyl Trimethicone, Cetyl Dimethicone, Dimethicone Crosspolymer, Dimethicone/vinyl Dimethicone Crosspolymer, Caprylyl Methicone, Trimethylsiloxysilicate, Amodimethicone, Methyl Trimethicone, Trisiloxane, Polysilicone-11, Vinyl Dimethicone/methicone Silsesquioxane Crosspolymer, Disiloxane, Diphenylsiloxy Phenyl Trimethicone, Triethoxycaprylylsilane, Hydrogen Dimethicone, Methicone, Stearyl Dimethicone, Bis-aminopropyl Dimethicone, Stearoxymethicone/dimethicone Copolymer, Dimethicone/phenyl Vinyl Dimethicone Crosspolymer, Polydimethylsiloxane Crosspolymer',
    members: {
      Dimethicone: { synonyms: 'Polydimethylsiloxane' },
      'Peg-9 Polydimethylsiloxyethyl Dimethicone': withPeg,
      'Peg-10 Dimethicone': withPeg,
      'Peg-12 Dimethicone': withPeg,
      'Bis-peg/ppg-14/14 Dimethicone': withPeg,
      'Cetyl Peg/ppg-10/1 Dimethicone': withPeg,
      'Lauryl Peg-9 Polydimethylsiloxyethyl Dimethicone': withPeg,
      Cyclopentasiloxane: {
        quality: -2,
        kinds: 'silicone environmental',
        environment: ['The EU considers this ingredient Persistent, Bioaccumulative and Toxic'],
        restrictions: 'The EU limits it in products that are washed off to a tenth of a percent.',
      },
      Cyclotetrasiloxane: {
        quality: -3,
        kinds: 'silicone environmental endocrine_disrupting eu_banned',
        environment: ['The EU considers this ingredient Persistent, Bioaccumulative and Toxic'],
        restrictions: 'The EU has banned it from cosmetics because it may harm fertility.',
        opinion:
          'No reason to buy a product that still holds it: everything it does, other silicones do as well.',
        pregnant: 3,
      },
      Cyclohexasiloxane: {
        quality: -2,
        kinds: 'silicone environmental',
        environment: ['The EU considers this ingredient Persistent, Bioaccumulative and Toxic'],
      },
      Cyclomethicone: { quality: -2, kinds: 'silicone environmental' },
    },
  },
  {
    functions: 'Emollient, Emulsion stabilising, Viscosity controlling',
    about:
      'is a waxy alcohol from plant fat: it thickens creams and softens skin, quite unlike drying alcohol.',
    traits: 'Smoothens_skin',
    comedogenic: 2,
    names:
      'Behenyl Alcohol, Stearyl Alcohol, Myristyl Alcohol, Arachidyl Alcohol, Batyl Alcohol, Lauryl Alcohol, C14-22 Alcohols',
    members: { 'Cetearyl Alcohol': {}, 'Cetyl Alcohol': {} },
  },
  {
    functions: 'Emollient, Emulsifying, Surfactant',
    about: 'is a fatty acid that gives creams body.',
    animal: 1,
    comedogenic: 2,
    names: 'Stearic Acid, Palmitic Acid, Isostearic Acid, Arachidic Acid, Behenic Acid',
    members: {
      'Myristic Acid': { comedogenic: 3 },
      'Lauric Acid': { comedogenic: 4 },
      'Linoleic Acid': {
        quality: 3,
        comedogenic: 0,
        animal: 0,
        classes: 'Linoleic Acid',
        traits: 'Improves_dry_skin Replenish_lipid_pool Good_for_acne_prone_skin',
        about: 'is an essential fatty acid that skin needs for its barrier and cannot make itself.',
      },
      'Linolenic Acid': {
        quality: 3,
        comedogenic: 0,
        animal: 0,
        classes: 'Linolenic Acid',
        traits: 'Improves_dry_skin Replenish_lipid_pool',
        about: 'is an essential fatty acid that skin needs for its barrier and cannot make itself.',
      },
      'Oleic Acid': { comedogenic: 3, traits: 'Can_worsen_acne' },
    },
  },
  {
    functions: 'Emollient, Film forming, Viscosity controlling',
    about: 'is a wax that makes sticks and balms firm and seals moisture in.',
    traits: 'Occlusive',
    names:
      'Copernicia Cerifera Cera, Euphorbia Cerifera Cera, Helianthus Annuus Seed Cera, Rhus Succedanea Fruit Cera, Rosa Multiflora Flower Cera, Oryza Sativa Cera, Jojoba Esters',
    members: {
      'Cera Alba': { animal: 2, synonyms: 'Beeswax', comedogenic: 1 },
      'Polyglyceryl-3 Beeswax': { animal: 2 },
      Lanolin: {
        animal: 2,
        allergen: 2,
        comedogenic: 1,
        traits: 'Occlusive Good_for_very_dry_skin Protects_against_extreme_cold_and_dryness',
        opinion:
          'Wool grease is a marvel on cracked lips and hands, unless you are one of the few who are allergic to wool.',
      },
      'Lanolin Alcohol': { animal: 2, allergen: 2, synonyms: 'Wool Alcohol' },
      Colophonium: {
        allergen: 2,
        about:
          'is the resin of pines. It makes mascara and plasters stick, and some people are allergic to it.',
      },
    },
  },
  {
    functions: 'Emulsifying',
    about: 'lets oil and water mix and holds them together.',
    names:
      'Glyceryl Stearate, Glyceryl Stearate Citrate, Glyceryl Oleate, Cetearyl Glucoside, Cetearyl Olivate, Sorbitan Olivate, Sorbitan Stearate, Sorbitan Oleate, Sorbitan Isostearate, Polyglyceryl-2 Dipolyhydroxystearate, Polyhydroxystearic Acid, Hydrogenated Palm Glycerides Citrate, Polyglyceryl-3 Methylglucose Distearate, Polyglyceryl-6 Distearate, Polyglyceryl-4 Isostearate, Polyglyceryl-2 Stearate, Polyglyceryl-10 Stearate, Sucrose Stearate, Sucrose Polystearate, Methyl Glucose Sesquistearate, Potassium Cetyl Phosphate, Sodium Stearoyl Lactylate, Arachidyl Glucoside, C14-22 Alkyl Glucoside, C12-20 Alkyl Glucoside, Inulin Lauryl Carbamate, Hydroxystearyl Glucoside, Candelilla/jojoba/rice Bran Polyglyceryl-3 Esters, Glyceryl Stearate Se, Polyglyceryl-3 Diisostearate, Polyglyceryl-3 Polyricinoleate, Polyglyceryl-6 Stearate, Polyglyceryl-6 Behenate, Polyglyceryl-10 Myristate, Polyglyceryl-10 Diisostearate, Polyglyceryl-4 Laurate, Polyglyceryl-4 Oleate, Polyglyceryl-2 Sesquiisostearate, Polyglyceryl-3 Stearate, Sorbitan Laurate, Sorbitan Palmitate, Sorbitan Sesquioleate, Sorbitan Tristearate, Sodium Lauroyl Lactylate, Disodium Stearoyl Glutamate, Sodium Surfactin, Sodium Cetearyl Sulfate, Cetyl Phosphate, Sodium Dilauramidoglutamide Lysine, Glyceryl Isostearate, Sorbitan Caprylate, Cocamide Mea, Cocamide Mipa',
    members: {
      Lecithin: { traits: 'Replenish_lipid_pool', quality: 1, animal: 1 },
      'Hydrogenated Lecithin': { traits: 'Replenish_lipid_pool Good_for_sensitive_skin', quality: 2 },
      Lysolecithin: { quality: 1 },
    },
  },
  {
    functions: 'Emulsifying, Surfactant',
    about: 'lets oil and water mix; it is made with ethylene oxide.',
    kinds: 'peg',
    names:
      'Peg-100 Stearate, Peg-40 Stearate, Peg-20 Stearate, Peg-40 Hydrogenated Castor Oil, Peg-60 Hydrogenated Castor Oil, Ceteareth-20, Ceteareth-12, Ceteareth-25, Steareth-2, Steareth-21, Laureth-4, Laureth-7, Laureth-23, Oleth-10, Ceteth-20, Polysorbate 60, Polysorbate 80, Peg-20 Methyl Glucose Sesquistearate, Peg-30 Dipolyhydroxystearate, Peg-150 Distearate, Peg-120 Methyl Glucose Dioleate, C12-13 Pareth-3, C12-14 Pareth-12, Peg-150 Pentaerythrityl Tetrastearate, Trideceth-6, Ppg-5-ceteth-20, Ppg-26-buteth-26, Isoceteth-20, Isoceteth-10, Steareth-20, Steareth-100, Ceteth-2, Ceteth-10, Ceteareth-6, Trideceth-10, Oleth-3 Phosphate, Oleth-20, Beheneth-25, Peg-8 Laurate, Peg-3 Distearate, Peg-5 Glyceryl Triisostearate, Peg-75 Stearate, Peg-7 Olivate, Peg-60 Glyceryl Isostearate, C12-20 Acid Peg-8 Ester, Peg-4, Peg-6, Peg-12, Peg-32, Peg-75, Peg-4 Laurate, Polysorbate 40, Polysorbate 65, Laureth-3',
    members: { 'Peg-8 Beeswax': { animal: 2 }, 'Peg/ppg-18/18 Dimethicone': { kinds: 'peg silicone' } },
  },
];
