import type { IngredientFamily } from './ingredientFacts';

const limitOfRetinol =
  'The EU allows up to three tenths of a percent on the face and a twentieth of a percent in body lotions.';

export const mostFruitAcid = 15;

const bannedVitaminD = {
  quality: -3,
  kinds: 'eu_banned',
  about: 'is a vitamin that skin makes itself in the sun, and that works in the whole body.',
  restrictions: 'Banned in cosmetics in the EU.',
} as const;

/** Active ingredients, for whose effects people buy a product. */
export const activeFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Keratolytic, Skin conditioning',
    about: 'dissolves in oil, so it works its way into a pore and loosens what clogs it.',
    opinion:
      'The first thing to try against blackheads. Begin with two evenings a week, and leave it out when skin feels tight.',
    classes: 'BHA',
    traits:
      'Pore_unclogging Antiinflammatory_acne Exfoliates_outer_skin_layer Proven_to_help_against_acne Regulates_Sebum_production Can_worsen_dry_skin Avoid_prolonged_use_during_pregnancy_and_breastfeeding',
    quality: 2,
    active: true,
    pregnant: 2,
    members: {
      'Salicylic Acid': {
        mostAtHome: 3,
        restrictions: 'The EU allows up to two percent in products that stay on the face.',
      },
      'Betaine Salicylate': {},
      'Capryloyl Salicylic Acid': {
        synonyms: 'Lha',
        about: 'stays in the outermost layer and works there slowly, so that dry skin bears it too.',
        traits:
          'Pore_unclogging Antiinflammatory_acne Exfoliates_outer_skin_layer Proven_to_help_against_acne Regulates_Sebum_production Avoid_prolonged_use_during_pregnancy_and_breastfeeding',
      },
    },
  },
  {
    functions: 'Astringent, Skin conditioning',
    about: 'carries salicylates by nature and unclogs pores, though much more weakly than the pure acid.',
    classes: 'Plant_based_BHA',
    traits: 'Pore_unclogging Soothes_and_calms_skin',
    quality: 1,
    active: true,
    names: 'Salix Alba Bark Extract, Salix Nigra Bark Extract',
    members: {
      'Gaultheria Procumbens Leaf Extract': {
        about: 'is full of methyl salicylate, which enters the body more easily than salicylic acid.',
        pregnant: 2,
        allergen: 1,
        synonyms: 'Wintergreen Extract',
      },
    },
  },
  {
    functions: 'Keratolytic, Buffering',
    about: 'loosens the bonds between dead cells on the surface, so that fresher skin shows.',
    opinion: 'Use it in the evening, not every day, and wear sunscreen: new skin burns sooner.',
    classes: 'AHA',
    traits:
      'Exfoliates_outer_skin_layer Can_accelerate_skin_turnover Brightens_skin Smoothens_skin Can_worsen_rosacea',
    quality: 2,
    active: true,
    mostAtHome: mostFruitAcid,
    members: {
      'Glycolic Acid': {
        classes: 'AHA, Glycolic Acid',
        traits:
          'Exfoliates_outer_skin_layer Can_accelerate_skin_turnover Brightens_skin Smoothens_skin Stimulates_collagen Can_worsen_rosacea Avoid_with_eczema',
      },
      'Lactic Acid': {
        classes: 'AHA',
        traits: 'Exfoliates_outer_skin_layer Brightens_skin Smoothens_skin Humectant Controls_melanin',
        about: 'exfoliates the surface and binds water at the same time.',
      },
      'Sodium Glycolate': { quality: 1 },
      'Ammonium Glycolate': { quality: 1 },
      'Ammonium Lactate': { quality: 1 },
      'Malic Acid': { quality: 1 },
      'Tartaric Acid': { quality: 1 },
      'Pyruvic Acid': { quality: 1 },
    },
  },
  {
    functions: 'Keratolytic',
    about: 'is a large fruit acid that sinks in slowly and therefore irritates less.',
    classes: 'AHAs_highMW',
    traits: 'Exfoliates_outer_skin_layer Brightens_skin Smoothens_skin Antimicrobial_acne Controls_melanin',
    quality: 2,
    active: true,
    mostAtHome: mostFruitAcid,
    members: { 'Mandelic Acid': {}, 'Benzilic Acid': { quality: 1 } },
  },
  {
    functions: 'Humectant',
    about: 'exfoliates so softly that sensitive skin can take it, and draws in water while it does.',
    opinion: 'The acid for people who gave up on acids.',
    classes: 'PHA',
    traits: 'Exfoliates_outer_skin_layer Humectant Antioxidant Smoothens_skin',
    quality: 2,
    active: true,
    names: 'Gluconolactone, Lactobionic Acid, Maltobionic Acid',
  },
  {
    functions: 'Keratolytic, Skin conditioning',
    about: 'is an enzyme that digests the glue between dead cells.',
    classes: 'Enzymatic exfoliant',
    traits: 'Exfoliates_outer_skin_layer Smoothens_skin',
    quality: 1,
    active: true,
    names: 'Papain, Bromelain, Ficin, Trypsin, Subtilisin, Protease',
    members: { 'Sr-pineapple Stem Bromelain': {} },
  },
  {
    functions: 'Skin conditioning',
    about:
      'speeds up the renewal of skin cells and the making of collagen like no other cosmetic ingredient.',
    opinion:
      'The best proven ingredient against wrinkles, and a demanding one: begin with a pea-sized amount on two evenings a week, expect some flaking, and use sunscreen every day.',
    classes: 'Vitamin_A',
    traits:
      'Stimulates_collagen Can_accelerate_skin_turnover Reduces_signs_of_aging Good_against_wrinkles Controls_melanin Avoid_during_pregnancy_and_breastfeeding',
    quality: 3,
    active: true,
    pregnant: 3,
    members: {
      Retinol: { synonyms: 'Vitamin A', restrictions: limitOfRetinol, mostAtHome: 1 },
      Retinal: { synonyms: 'Retinaldehyde' },
    },
  },
  {
    functions: 'Skin conditioning',
    about: 'is a gentler relative of retinol that skin turns into it step by step.',
    opinion:
      'Gentler doesn’t mean harmless: it is a retinoid, and none of them belongs on skin in pregnancy.',
    classes: 'Vitamin_A_Derivative',
    traits:
      'Stimulates_collagen Reduces_signs_of_aging Good_against_wrinkles Avoid_during_pregnancy_and_breastfeeding',
    quality: 2,
    active: true,
    pregnant: 3,
    names: 'Retinyl Retinoate, Retinyl Sunflowerate',
    members: {
      'Hydroxypinacolone Retinoate': {
        about: 'is a gentler retinoid. It works as it is; skin need not turn it into anything first.',
        synonyms: 'Hpr, Granactive Retinoid',
      },
    },
  },
  {
    functions: 'Skin conditioning, Antioxidant',
    about: 'is the mildest and weakest form of vitamin A in cosmetics.',
    classes: 'Vitamin_A_Ester',
    traits: 'Reduces_signs_of_aging Avoid_during_pregnancy_and_breastfeeding',
    quality: 1,
    active: true,
    pregnant: 3,
    names: 'Retinyl Propionate, Retinyl Linoleate',
    members: {
      'Retinyl Palmitate': { synonyms: 'Vitamin A Palmitate', restrictions: limitOfRetinol },
      'Retinyl Acetate': { synonyms: 'Vitamin A Acetate', restrictions: limitOfRetinol },
    },
  },
  {
    functions: 'Skin conditioning, Antioxidant',
    about:
      'comes from babchi seeds and firms skin much like retinol, but without making it sore or sensitive to the sun.',
    opinion: 'The evidence is young but good. Nobody has studied it in pregnancy: ask first.',
    pregnant: 2,
    classes: 'Bakuchiol',
    traits: 'Stimulates_collagen Reduces_signs_of_aging Good_against_wrinkles Antioxidant Antimicrobial_acne',
    quality: 3,
    active: true,
    members: { Bakuchiol: {} },
  },
  {
    functions: 'Smoothing, Skin conditioning',
    about: 'strengthens the barrier, evens out the skin tone and calms the production of oil.',
    opinion:
      'If you only ever buy one active ingredient, buy this one: it does a bit of everything and hardly ever irritates.',
    classes: 'Vitamin_B3',
    traits:
      'Niacinamide Regulates_Sebum_production Good_for_minimizing_pores Controls_melanin Replenish_lipid_pool Reduces_irritations_and_redness Antiinflammatory_acne',
    quality: 3,
    active: true,
    members: {
      Niacinamide: { synonyms: 'Nicotinamide, Vitamin B3' },
      Niacin: { quality: 1, traits: 'Can_worsen_rosacea' },
    },
  },
  {
    functions: 'Antioxidant, Buffering, Skin conditioning',
    about: 'catches free radicals, brightens dark spots and helps skin to build collagen.',
    opinion:
      'Worth the trouble in the morning under sunscreen. It spoils in air and light: when the serum has turned brown, throw it away.',
    classes: 'Vitamin_C',
    traits: 'Antioxidant Brightens_skin Controls_melanin Stimulates_collagen',
    quality: 3,
    active: true,
    members: { 'Ascorbic Acid': { synonyms: 'L-ascorbic Acid, Vitamin C' } },
  },
  {
    functions: 'Antioxidant, Skin conditioning',
    about: 'is a stable, milder form of vitamin C.',
    classes: 'Vitamin_C_Derivative',
    traits: 'Antioxidant Brightens_skin Controls_melanin',
    quality: 2,
    active: true,
    names:
      'Sodium Ascorbyl Phosphate, Magnesium Ascorbyl Phosphate, Ascorbyl Glucoside, 3-o-ethyl Ascorbic Acid, Ascorbyl Palmitate, Tetrahexyldecyl Ascorbate, Ascorbyl Tetraisopalmitate, Bis-glyceryl Ascorbate, Calcium Ascorbate, Aminopropyl Ascorbyl Phosphate',
  },
  {
    functions: 'Antioxidant, Skin conditioning',
    about: 'protects the lipids of skin, and those in the jar, from turning rancid.',
    classes: 'Vitamin_E',
    traits: 'Antioxidant Moisturizing Replenish_lipid_pool',
    quality: 2,
    active: true,
    members: {
      Tocopherol: { synonyms: 'Vitamin E, Alpha-tocopherol, D-alpha Tocopherol, Mixed Tocopherols' },
      Tocotrienols: {},
    },
  },
  {
    functions: 'Antioxidant, Skin conditioning',
    about: 'is a stable form of vitamin E.',
    classes: 'Vitamin_E_Derivative',
    traits: 'Antioxidant Moisturizing',
    quality: 1,
    active: true,
    names: 'Tocopheryl Acetate, Tocopheryl Glucoside, Tocophersolan, Tocopheryl Linoleate',
  },
  {
    functions: 'Antioxidant, Skin protecting',
    about: 'catches free radicals that light and smog leave in skin.',
    traits: 'Antioxidant',
    quality: 2,
    active: true,
    names:
      'Resveratrol, Ubiquinone, Ergothioneine, Glutathione, Superoxide Dismutase, Idebenone, Thioctic Acid, Dimethylmethoxy Chromanol, Phloretin, Quercetin, Rutin, Carnosine, Melatonin, Lycopene, Beta-carotene, Ellagic Acid, Pentaerythrityl Tetra-di-t-butyl Hydroxyhydrocinnamate, Diethylhexyl Syringylidenemalonate, Tetrahydrocurcumin',
    members: {
      'Ferulic Acid': {
        quality: 3,
        about: 'protects skin from light damage and makes vitamins C and E last longer beside it.',
      },
      Astaxanthin: { classes: 'Astaxanthin' },
      Bha: {
        quality: -2,
        traits: 'Antioxidant',
        kinds: 'endocrine_disrupting',
        active: undefined,
        about: 'keeps oils in a product from turning rancid. It isn’t the acid that people call BHA.',
        synonyms: 'Butylated Hydroxyanisole',
      },
      Bht: {
        synonyms: 'Butylated Hydroxytoluene',
        quality: -2,
        traits: 'Antioxidant',
        active: undefined,
        about: 'keeps oils in a product from turning rancid.',
      },
    },
  },
  {
    functions: 'Antimicrobial, Skin conditioning, Keratolytic',
    about: 'calms inflamed pimples, fades the marks they leave and helps against the redness of rosacea.',
    opinion:
      'Underrated, and one of the few acne ingredients that doctors also recommend in pregnancy. It may itch for the first two weeks.',
    classes: 'Azelaic Acid',
    traits:
      'Antimicrobial_acne Antiinflammatory_acne Proven_to_help_against_acne Controls_melanin Can_help_with_rosacea Reduces_irritations_and_redness Pore_unclogging Good_against_dark_circles',
    quality: 3,
    active: true,
    members: {
      'Azelaic Acid': { mostInCosmetics: 10 },
      'Potassium Azeloyl Diglycinate': {
        synonyms: 'Azeloglycine',
        quality: 2,
        classes: '',
        traits: 'Controls_melanin Can_help_with_rosacea Regulates_Sebum_production',
      },
    },
  },
  {
    functions: 'Antimicrobial, Keratolytic',
    about: 'kills the bacteria that inflame pimples; they never grow resistant to it.',
    opinion: 'Strong and reliable on single pimples. It dries skin and bleaches towels.',
    classes: 'Dibenzoyl Peroxide',
    traits:
      'Antimicrobial_acne Antiinflammatory_acne Proven_to_help_against_acne Pore_unclogging Can_worsen_dry_skin Avoid_with_eczema Avoid_with_rosacea',
    quality: 2,
    active: true,
    pregnant: 2,
    restrictions: 'In the EU it is sold as a medicine, not as a cosmetic.',
    mostAtHome: 10,
    members: { 'Dibenzoyl Peroxide': { synonyms: 'Benzoyl Peroxide' } },
  },
  {
    functions: 'Antimicrobial, Oxidising, Bleaching',
    about: 'kills germs, bleaches hair and teeth, and slows the healing of wounds.',
    opinion: 'It does pimples no good that a gentler ingredient wouldn’t.',
    traits: 'Can_worsen_dry_skin',
    quality: -2,
    restrictions: 'The EU allows up to four percent on skin.',
    mostAtHome: 4,
    members: { 'Hydrogen Peroxide': {} },
  },
  {
    functions: 'Keratolytic',
    about: 'burns skin away, down to where scars begin. Doctors peel with it.',
    opinion: 'Not at home, whatever the strength.',
    traits: 'Avoid_during_pregnancy_and_breastfeeding',
    kinds: 'eu_banned',
    quality: -3,
    active: true,
    pregnant: 3,
    restrictions: 'Banned in cosmetics in the EU.',
    mostAtHome: 0,
    members: {
      'Trichloroacetic Acid': { synonyms: 'Tca' },
      Phenol: { synonyms: 'Carbolic Acid' },
      'Croton Tiglium Seed Oil': { synonyms: 'Croton Oil' },
    },
  },
  {
    functions: 'Antiseborrhoeic, Antimicrobial, Keratolytic',
    about: 'dries up oily, blemished skin; people knew that long before anybody could explain it.',
    classes: 'Sulfur',
    traits: 'Antimicrobial_acne Regulates_Sebum_production Often_used_against_acne Can_worsen_dry_skin',
    quality: 1,
    active: true,
    members: { Sulfur: { synonyms: 'Colloidal Sulfur' } },
  },
  {
    functions: 'Antiseborrhoeic, Skin conditioning',
    about: 'reins in shine and keeps the bacteria of pimples in check.',
    classes: 'Zinc Gluconate',
    traits: 'Regulates_Sebum_production Antimicrobial_acne',
    quality: 2,
    active: true,
    members: {
      'Zinc Gluconate': {},
      'Zinc Sulfate': { classes: '', quality: 1 },
      'Copper Gluconate': { classes: '', quality: 1 },
    },
  },
  {
    functions: 'Bleaching, Skin conditioning',
    about: 'slows down the making of pigment, so that dark spots fade over some months.',
    opinion: 'Patience and sunscreen do half of the work.',
    traits: 'Controls_melanin Brightens_skin',
    quality: 2,
    active: true,
    names:
      '4-butylresorcinol, Undecylenoyl Phenylalanine, Oligopeptide-68, Dimethoxytolyl Propylresorcinol, Hexylresorcinol, Isobutylamido Thiazolyl Resorcinol',
    members: {
      'Alpha-arbutin': {
        classes: 'Alpha-arbutin',
        quality: 3,
        restrictions: 'The EU allows up to two percent on the face and half a percent on the body.',
      },
      Arbutin: { quality: 1, restrictions: 'The EU allows up to seven percent, and only on the face.' },
      'Kojic Acid': {
        classes: 'Kojic Acid',
        traits: 'Controls_melanin Brightens_skin May_worsen_eczema',
        allergen: 2,
        restrictions: 'The EU allows up to one percent, on face and hands.',
      },
      'Tranexamic Acid': {
        classes: 'Tranexamic Acid',
        quality: 3,
        traits: 'Controls_melanin Brightens_skin Reduces_irritations_and_redness',
      },
      'Phenylethyl Resorcinol': {
        classes: 'Resorcinol',
        traits: 'Resorcinol Controls_melanin Brightens_skin',
      },
      Resorcinol: {
        classes: 'Resorcinol',
        traits: 'Resorcinol Exfoliates_outer_skin_layer Antimicrobial_acne',
        quality: -2,
        kinds: 'endocrine_disrupting',
        allergen: 2,
      },
      Hydroquinone: {
        quality: -3,
        isMedicine: true,
        kinds: 'eu_banned endocrine_disrupting',
        pregnant: 3,
        allergen: 2,
        restrictions: 'Banned in cosmetics in the EU; doctors may prescribe it.',
        opinion: 'It does fade spots. Without a doctor it can leave skin darker than before, for good.',
      },
      'Hydroxyphenoxy Propionic Acid': { classes: 'Hydroxyphenoxy Propionic Acid' },
      'Acetyl Glucosamine': {
        classes: 'Acetyl Glucosamine',
        traits: 'Controls_melanin Humectant Smoothens_skin',
      },
    },
  },
  {
    functions: 'Skin conditioning, Tonic',
    about: 'narrows the small vessels under the eyes for some hours and makes the area look less swollen.',
    classes: 'Caffeine',
    traits: 'Good_against_dark_circles Good_against_dark_circles_and_puffiness Antioxidant',
    quality: 2,
    active: true,
    members: {
      Caffeine: {},
      Escin: { classes: '', quality: 1 },
      'Hesperidin Methyl Chalcone': { classes: '', quality: 1 },
      'Acetyl Tetrapeptide-5': {
        classes: 'Peptide',
        traits: 'Good_against_dark_circles_and_puffiness Peptide',
      },
      Chrysin: { classes: '', quality: 1, traits: 'Good_against_dark_circles' },
      'N-hydroxysuccinimide': { classes: '', quality: 1, traits: 'Good_against_dark_circles' },
    },
  },
  {
    functions: 'Skin conditioning',
    about: 'is a short chain of amino acids that tells skin to renew its supporting tissue.',
    opinion: 'Gentle and pleasant to use. The studies are small and often paid for by whoever sells it.',
    classes: 'Peptide',
    traits: 'Peptide Stimulates_collagen Reduces_signs_of_aging',
    quality: 2,
    active: true,
    names:
      'Palmitoyl Tripeptide-1, Palmitoyl Tetrapeptide-7, Palmitoyl Pentapeptide-4, Palmitoyl Tripeptide-5, Palmitoyl Tripeptide-38, Palmitoyl Hexapeptide-12, Copper Tripeptide-1, Tripeptide-1, Hexapeptide-9, Hexapeptide-11, Nonapeptide-1, Tetrapeptide-30, Pentapeptide-18, Palmitoyl Dipeptide-5 Diaminobutyroyl Hydroxythreonine, Sh-oligopeptide-1, Tripeptide-29, Dipeptide-2, Acetyl Hexapeptide-1, Palmitoyl Tetrapeptide-10, Acetyl Octapeptide-3, Acetyl Tetrapeptide-2, Pentapeptide-4, Hexapeptide-2, Oligopeptide-1, Sh-polypeptide-1, Tetrapeptide-21',
    members: {
      'Palmitoyl Oligopeptide': { classes: 'Peptide, Palmitoyl Oligopeptide' },
      'Acetyl Hexapeptide-8': {
        traits: 'Peptide Good_against_wrinkles',
        about: 'relaxes the finest expression lines a little.',
        synonyms: 'Acetyl Hexapeptide-3',
      },
      'Dipeptide Diaminobutyroyl Benzylamide Diacetate': { traits: 'Peptide Good_against_wrinkles' },
    },
  },
  {
    functions: 'Skin conditioning, Humectant',
    about: 'lies on skin like a second, moist skin and smooths it for the day.',
    traits: 'Moisturizing Good_for_mature_skin',
    quality: 1,
    animal: 3,
    names:
      'Soluble Collagen, Hydrolyzed Collagen, Hydrolyzed Elastin, Atelocollagen, Sodium Chondroitin Sulfate, Hydrolyzed Glycosaminoglycans',
    members: {
      'Snail Secretion Filtrate': { animal: 2, quality: 2, traits: 'Moisturizing Soothes_and_calms_skin' },
    },
  },
  {
    functions: 'Skin conditioning, Hair conditioning',
    about: 'is a building block of proteins and part of the skin’s own moisture.',
    traits: 'Moisturizing Humectant',
    quality: 1,
    names:
      'Serine, Glycine, Alanine, Proline, Threonine, Lysine Hcl, Histidine, Valine, Isoleucine, Phenylalanine, Glutamic Acid, Aspartic Acid, Hydroxyproline, Taurine, Carnitine Hcl, Citrulline, Ectoin, Creatine, Adenosine',
  },
  {
    functions: 'Skin conditioning',
    about: 'is one of the lipids that hold skin cells together like mortar holds bricks.',
    opinion: 'What a damaged barrier is short of. Best together with cholesterol and fatty acids.',
    classes: 'Ceramide',
    traits:
      'Ceramide Replenish_lipid_pool Improves_dry_skin Good_for_sensitive_skin Evidence_to_improve_eczema',
    quality: 3,
    active: true,
    names:
      'Ceramide Np, Ceramide Ap, Ceramide Eop, Ceramide Ns, Ceramide As, Ceramide Ng, Hydroxypropyl Bispalmitamide Mea, Cetyl-pg Hydroxyethyl Palmitamide, Phytosphingosine, Caprooyl Phytosphingosine, Caprooyl Sphingosine, Ceramide Eos, Ceramide Ens, Sphingolipids, Glycosphingolipids',
    members: {
      Cholesterol: { classes: 'Cholesterol', animal: 2, traits: 'Replenish_lipid_pool Improves_dry_skin' },
      Phytosterols: { classes: '', quality: 2, traits: 'Replenish_lipid_pool' },
    },
  },
  {
    functions: 'Skin conditioning',
    about: 'is a ferment of good bacteria or yeast that feeds and calms skin.',
    classes: 'Probiotic',
    traits: 'Probiotic Soothes_and_calms_skin Moisturizing May_worsen_fungal_acne',
    quality: 2,
    names:
      'Bifida Ferment Lysate, Lactobacillus Ferment, Lactobacillus Ferment Lysate, Galactomyces Ferment Filtrate, Saccharomyces Ferment Filtrate, Lactococcus Ferment Lysate, Lactobacillus/soybean Ferment Extract, Saccharomyces/rice Ferment Filtrate, Streptococcus Thermophilus Ferment, Leuconostoc/radish Root Ferment Filtrate, Aspergillus Ferment, Lactobacillus/pear Juice Ferment Filtrate, Vitreoscilla Ferment, Lactobacillus/pumpkin Ferment Extract, Bacillus/soybean Ferment Extract, Monascus/rice Ferment, Lactobacillus/rice Ferment, Bacillus Ferment, Saccharomyces Ferment Lysate Filtrate, Lactobacillus/collagen Ferment Filtrate, Pichia Ferment Lysate Filtrate, Thermus Thermophillus Ferment',
  },
  {
    functions: 'Skin conditioning, Humectant',
    about: 'feeds the good bacteria that live on skin.',
    classes: 'Prebiotic',
    traits: 'Prebiotic Moisturizing Good_for_sensitive_skin',
    quality: 2,
    names:
      'Inulin, Alpha-glucan Oligosaccharide, Beta-glucan, Yeast Polysaccharides, Oligofructose, Rhamnose, Polymnia Sonchifolia Root Juice',
    members: { 'Sodium Carboxymethyl Beta-glucan': {} },
  },
  {
    functions: 'Skin conditioning',
    about: 'is a vitamin that skin uses for its metabolism.',
    quality: 1,
    active: true,
    traits: 'Moisturizing',
    members: {
      Biotin: { classes: 'Vitamin_B7', synonyms: 'Vitamin B7, Vitamin H' },
      'Folic Acid': { classes: 'Vitamin_B9', synonyms: 'Vitamin B9' },
      Pyridoxine: { classes: 'Vitamin_B6', synonyms: 'Vitamin B6, Pyridoxine Hcl' },
      Riboflavin: { classes: 'Vitamin_B2', synonyms: 'Vitamin B2' },
      'Thiamine Hcl': { classes: 'Vitamin_B1', synonyms: 'Vitamin B1' },
      Cyanocobalamin: { classes: 'Vitamin_B12', synonyms: 'Vitamin B12', traits: 'Can_relieve_itchy_skin' },
      Cholecalciferol: { classes: 'Vitamin_D3', synonyms: 'Vitamin D3, Vitamin D', ...bannedVitaminD },
      Ergocalciferol: { classes: 'Vitamin_D2', synonyms: 'Vitamin D2', ...bannedVitaminD },
      Phytonadione: {
        classes: 'Vitamin_K1',
        synonyms: 'Vitamin K, Vitamin K1',
        quality: -3,
        kinds: 'eu_banned',
        allergen: 3,
        traits: 'Strong_allergen',
        restrictions: 'Banned in cosmetics in the EU because people became allergic to it.',
      },
      Menadione: { classes: 'Vitamin_K3', traits: 'Good_against_dark_circles' },
    },
  },
  {
    functions: 'Soothing, Skin protecting',
    about: 'calms redness and itching.',
    traits: 'Soothes_and_calms_skin Reduces_irritations_and_redness Good_for_sensitive_skin',
    quality: 2,
    active: true,
    names:
      'Bisabolol, Madecassoside, Asiaticoside, Asiatic Acid, Madecassic Acid, Dipotassium Glycyrrhizate, Stearyl Glycyrrhetinate, Glycyrrhetinic Acid, 4-t-butylcyclohexanol, Palmitoyl Tripeptide-8, Hydroxyphenyl Propamidobenzoic Acid, Colloidal Oatmeal, Guaiazulene, Strontium Chloride',
  },
  {
    functions: 'Tanning',
    about:
      'reacts with the outermost cells to a brown color that lasts for some days and gives no protection.',
    traits: 'Tanning',
    names: 'Dihydroxyacetone, Erythrulose',
  },
];
