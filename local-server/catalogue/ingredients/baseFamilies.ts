import type { IngredientFamily } from './ingredientFacts';

const microplastic = ['This ingredient is a possible source for microplastic'];

/** Ingredients that dissolve, thicken, colour or stabilise a formula. */
export const baseFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Solvent',
    about: 'dissolves what oil can’t and gives a product its volume.',
    names: 'Sea Water, Thermal Spring Water, Deuterium Oxide',
    members: {
      Water: {
        synonyms:
          'Aqua, Eau, Agua, Wasser, Acqua, Purified Water, Distilled Water, Demineralized Water, Deionized Water',
      },
    },
  },
  {
    functions: 'Humectant, Solvent, Skin conditioning',
    about:
      'draws water into the top layers of skin and holds it there, and helps other ingredients to spread.',
    traits: 'Humectant',
    quality: 1,
    names:
      'Propanediol, Pantolactone, Pentylene Glycol, Hexylene Glycol, Dipropylene Glycol, Caprylyl Glycol, 1,2-hexanediol, Diglycerin, Polyglycerin-3, Glycereth-26, Methyl Gluceth-20, Ethoxydiglycol, Ethyl Hexanediol, Isopentyldiol, Glycereth-7, Methyl Gluceth-10, Dimethyl Isosorbide, Triethylene Glycol',
    members: {
      Glycerin: {
        quality: 2,
        traits: 'Humectant Moisturizing Improves_dry_skin Replenish_lipid_pool',
        animal: 1,
        synonyms: 'Glycerol, Glycerine, Vegetable Glycerin, Glicerina',
        opinion:
          'One of the best studied and cheapest moisturizers there is. A cream that names it among the first five ingredients seldom disappoints dry skin.',
      },
      'Butylene Glycol': { classes: 'Butylene Glycol' },
      'Peg-8': { kinds: 'peg' },
      'Propylene Glycol': {
        quality: 0,
        allergen: 1,
        opinion: 'Fine for most people; it can sting on very reactive or broken skin.',
      },
    },
  },
  {
    functions: 'Solvent',
    about: 'is poisonous. It gets into products as a trace in other glycols.',
    quality: -3,
    restrictions: 'The EU allows a tenth of a percent, as a trace.',
    members: { 'Diethylene Glycol': { synonyms: 'Deg' } },
  },
  {
    functions: 'Humectant, Moisturising, Skin conditioning',
    about: 'belongs to the water-binding substances that skin itself is made of, and keeps it supple.',
    traits: 'Humectant Moisturizing',
    quality: 2,
    names:
      'Sodium Pca, Sodium Lactate, Potassium Lactate, Betaine, Trehalose, Sorbitol, Xylitol, Xylitylglucoside, Anhydroxylitol, Inositol, Mannitol, Erythritol, Fructose, Glucose, Sucrose, Maltose, Saccharide Isomerate, Saccharide Hydrolysate, Hydroxyethyl Urea, Lactitol, Galactoarabinan, Polyglutamic Acid, Glyceryl Glucoside, Hydrogenated Starch Hydrolysate, Raffinose, Ceratonia Siliqua Fruit Extract, Polyquaternium-51, Zinc Pca, Magnesium Pca, Calcium Pca, Pca',
    members: {
      Urea: {
        quality: 3,
        active: true,
        traits:
          'Humectant Moisturizing Improves_dry_skin Good_for_very_dry_skin Smoothens_skin Replenish_lipid_pool',
        synonyms: 'Carbamide',
        opinion:
          'Up to ten percent it moisturizes like little else; above that it also softens and loosens thick, rough skin. It can sting on scratches.',
      },
      Panthenol: {
        quality: 3,
        active: true,
        classes: 'Vitamin_B5',
        traits:
          'Humectant Moisturizing Soothes_and_calms_skin Good_for_sensitive_skin Reduces_irritations_and_redness',
        synonyms: 'Provitamin B5, Vitamin B5, D-panthenol, Dexpanthenol',
        opinion: 'Calms, moisturizes and helps small injuries to close. Hardly anyone reacts to it.',
      },
      Allantoin: {
        quality: 3,
        active: true,
        classes: 'Allantoin',
        functions: 'Soothing, Skin protecting, Skin conditioning',
        traits: 'Soothes_and_calms_skin Good_for_sensitive_skin Smoothens_skin',
        about: 'soothes irritated skin and softens its surface, already at half a percent.',
      },
    },
  },
  {
    functions: 'Humectant, Moisturising, Skin conditioning',
    about: 'binds many times its own weight of water and plumps the surface of skin.',
    opinion:
      'Makes skin feel fresh and full at once. It needs moisture to hold on to, so put it on damp skin and a cream on top.',
    classes: 'Hyaluronic_Acid',
    traits: 'Humectant Moisturizing Improves_dry_skin Replenish_lipid_pool',
    quality: 3,
    active: true,
    names:
      'Hydrolyzed Hyaluronic Acid, Sodium Acetylated Hyaluronate, Sodium Hyaluronate Crosspolymer, Hydroxypropyltrimonium Hyaluronate, Potassium Hyaluronate, Hydrolyzed Sodium Hyaluronate',
    members: {
      'Hyaluronic Acid': { synonyms: 'Hyaluronan' },
      'Sodium Hyaluronate': {},
    },
  },
  {
    functions: 'Viscosity controlling, Emulsion stabilising, Gel forming',
    about: 'gives a formula its body and keeps water and oil from parting.',
    names:
      'Xanthan Gum, Gellan Gum, Guar Gum, Sclerotium Gum, Biosaccharide Gum-1, Cellulose Gum, Hydroxyethylcellulose, Hydroxypropyl Methylcellulose, Microcrystalline Cellulose, Carrageenan, Agar, Algin, Pectin, Pullulan, Dehydroxanthan Gum, Caesalpinia Spinosa Gum, Cyamopsis Tetragonoloba Gum, Hydroxypropyl Guar, Acacia Senegal Gum, Chondrus Crispus Powder, Tamarindus Indica Seed Gum, Ceratonia Siliqua Gum, Xanthan Gum Crosspolymer, Cellulose Acetate, Hydroxypropylcellulose, Hydroxypropyl Starch, Maltodextrin, Dextrin, Dextrin Palmitate, Cyclodextrin, Amylopectin, Potassium Chloride, Magnesium Chloride, Calcium Chloride, Lithium Magnesium Sodium Silicate, Propylene Carbonate, Glycol Distearate, Glycol Stearate, Sodium Carrageenan, Sodium Chloride, Sodium Sulfate, Magnesium Sulfate, Magnesium Aluminum Silicate, Tapioca Starch, Corn Starch Modified, Sodium Starch Octenylsuccinate, Aluminum Starch Octenylsuccinate',
    members: {
      Gelatin: { animal: 3 },
    },
  },
  {
    functions: 'Viscosity controlling, Emulsion stabilising, Film forming',
    about: 'is a synthetic thickener that makes gels clear and creams smooth, and stays on the surface.',
    kinds: 'microplastic',
    environment: microplastic,
    names:
      'Carbomer, Acrylates/c10-30 Alkyl Acrylate Crosspolymer, Sodium Acrylates/c10-30 Alkyl Acrylate Crosspolymer, Acrylates Copolymer, Acrylates Crosspolymer-4, Sodium Acrylates Copolymer, Ammonium Acryloyldimethyltaurate/vp Copolymer, Hydroxyethyl Acrylate/sodium Acryloyldimethyl Taurate Copolymer, Polyacrylate Crosspolymer-6, Sodium Polyacrylate, Polyacrylamide, Styrene/acrylates Copolymer, Sodium Carbomer, Acrylamide/sodium Acrylate Copolymer, Polyquaternium-7, Polyquaternium-10, Vp/eicosene Copolymer, Acrylates/dimethicone Copolymer, Sodium Acrylate/sodium Acryloyldimethyl Taurate Copolymer, Sodium Acryloyldimethyltaurate/vp Crosspolymer, Ammonium Polyacryloyldimethyl Taurate, Sodium Polyacryloyldimethyl Taurate, Glyceryl Acrylate/acrylic Acid Copolymer, Pvm/ma Copolymer, Poly C10-30 Alkyl Acrylate, Polyacrylate-13, Acrylates/steareth-20 Methacrylate Copolymer, Acrylates/vinyl Neodecanoate Crosspolymer, Vp/hexadecene Copolymer, Polyquaternium-6, Polyquaternium-11, Polyquaternium-22, Polyquaternium-39, Polyethylene Terephthalate, Polyvinyl Alcohol, Pvp, Nylon-12, Polymethyl Methacrylate, Polyethylene, Polymethylsilsesquioxane, Vp/va Copolymer, Polyurethane-34',
  },
  {
    functions: 'Chelating, Stabilising',
    about: 'catches traces of metal from water, so that a product keeps its color and scent.',
    names:
      'Tetrasodium Glutamate Diacetate, Trisodium Ethylenediamine Disuccinate, Sodium Phytate, Phytic Acid, Sodium Gluconate, Sodium Citrate, Pentasodium Pentetate, Tetrahydroxypropyl Ethylenediamine, Trisodium Edta, Tetrasodium Etidronate, Tetrasodium Pyrophosphate, Etidronic Acid',
    members: {
      'Disodium Edta': { synonyms: 'Edta' },
      'Tetrasodium Edta': {
        environment: ['The EU considers this ingredient hazardous to the environment'],
        kinds: 'environmental',
      },
    },
  },
  {
    functions: 'Buffering',
    about: 'sets how acid or alkaline a product is, which decides whether it is kind to skin.',
    names:
      'Sodium Hydroxide, Potassium Hydroxide, Citric Acid, Sodium Bicarbonate, Sodium Phosphate, Disodium Phosphate, Tromethamine, Aminomethyl Propanol, Arginine, Ammonium Hydroxide, Magnesium Hydroxide, Sodium Acetate, Potassium Phosphate, Dipotassium Phosphate, Monosodium Citrate, Potassium Citrate, Acetic Acid, Phosphoric Acid, Hydrochloric Acid, Trisodium Phosphate, Calcium Hydroxide, Sodium Carbonate, Glutaric Acid, Lysine, Succinic Acid',
    members: {
      Triethanolamine: {
        quality: -2,
        allergen: 1,
        opinion: 'Harmless in small amounts, but there are gentler ways to set the acidity of a cream.',
        synonyms: 'Tea',
      },
    },
  },
  {
    functions: 'Absorbent, Bulking, Opacifying',
    about: 'soaks up oil and makes a product feel dry and silky.',
    traits: 'Improves_oily_skin',
    names:
      'Silica, Silica Silylate, Talc, Mica, Boron Nitride, Magnesium Carbonate, Magnesium Stearate, Zinc Stearate, Calcium Carbonate, Calcium Sodium Borosilicate, Lauroyl Lysine, Oryza Sativa Starch, Zea Mays Starch, Bamboo Powder, Cellulose, Diatomaceous Earth, Aluminum Hydroxide, Magnesium Oxide, Calcium Silicate, Avena Sativa Starch, Solanum Tuberosum Starch, Barium Sulfate, Ci 77004, Hydrated Silica, Aluminum Chlorohydrex',
    members: {
      'Silica Dimethyl Silylate': { kinds: 'nano' },
      'Charcoal Powder': { traits: 'Improves_oily_skin Pore_unclogging' },
      Alumina: { kinds: 'aluminium' },
      'Aluminum Stearate': { kinds: 'aluminium', synonyms: 'Aluminum Stearates' },
    },
  },
  {
    functions: 'Absorbent, Abrasive, Opacifying',
    about: 'soaks up oil like a blotter and leaves skin matte; left on too long it also takes moisture.',
    opinion: 'Good for an oily nose and chin. Wash a clay mask off before it cracks.',
    classes: 'Clay',
    traits: 'Improves_oily_skin Can_worsen_dry_skin Pore_unclogging',
    quality: 1,
    names:
      'Kaolin, Bentonite, Illite, Montmorillonite, Moroccan Lava Clay, Solum Fullonum, Maris Limus, Hectorite, Stearalkonium Hectorite, Disteardimonium Hectorite, Canadian Colloidal Clay, Ghassoul',
  },
  {
    functions: 'Abrasive',
    about: 'rubs dead cells off the surface of skin.',
    opinion: 'Pleasant on elbows and feet; on an irritated face every grain does harm.',
    traits: 'Smoothens_skin Can_worsen_rosacea',
    names:
      'Juglans Regia Shell Powder, Prunus Armeniaca Seed Powder, Olea Europaea Seed Powder, Pumice, Perlite, Hydrogenated Jojoba Beads, Coffea Arabica Seed Powder, Bambusa Arundinacea Stem Powder, Luffa Cylindrica Fruit Powder',
  },
  {
    functions: 'Cosmetic colorant, Opacifying',
    about: 'colors a product or makes it opaque.',
    names:
      'Ci 77491, Ci 77492, Ci 77499, Ci 42090, Ci 19140, Ci 17200, Ci 14700, Ci 16035, Ci 60730, Ci 61570, Ci 15985, Ci 77007, Ci 77288, Ci 75130, Ci 75810, Ci 47005, Ci 15850, Ci 77742, Tin Oxide, Synthetic Fluorphlogopite, Iron Oxides, Ci 77489, Ci 77163, Ci 77947, Ci 77400, Ci 77510, Ci 45410, Ci 45380, Ci 19141, Ci 42053, Ci 74160, Ci 75120, Ci 40800, Caramel',
    members: {
      'Ci 77891': { synonyms: 'Titanium Dioxide (Ci 77891)' },
      'Ci 75470': { animal: 3, synonyms: 'Carmine' },
    },
  },
  {
    functions: 'Solvent, Antimicrobial, Astringent',
    about: 'makes a product dry fast and feel light, and takes moisture and lipids along when it leaves.',
    opinion:
      'Far down a label it does no harm. Among the first five ingredients of something that stays on the face it dries skin out.',
    traits: 'Can_worsen_dry_skin Can_worsen_rosacea May_worsen_eczema',
    quality: -2,
    names: 'Alcohol, Sd Alcohol 40-b, Isopropyl Alcohol',
    members: { 'Alcohol Denat.': { synonyms: 'Denatured Alcohol, Ethanol' } },
  },
  {
    functions: 'Film forming, Hair conditioning',
    about: 'leaves a soft film that keeps hair and skin smooth.',
    names:
      'Quaternium-18, Cetrimonium Chloride, Behentrimonium Chloride, Behentrimonium Methosulfate, Guar Hydroxypropyltrimonium Chloride, Distearyldimonium Chloride, Polyquaternium-37, Stearamidopropyl Dimethylamine, Hydroxypropyl Starch Phosphate',
    members: { 'Hydrolyzed Keratin': { animal: 3 }, 'Hydrolyzed Silk': { animal: 3 } },
  },
  {
    functions: 'Propellant',
    about: 'pushes a foam or spray out of its can.',
    names: 'Butane, Isobutane, Propane, Nitrogen',
  },
  {
    functions: 'Antiperspirant, Astringent',
    about: 'closes sweat pores for some hours.',
    opinion:
      'There are loud warnings; the committees that looked at the data find it safe in usual strengths.',
    kinds: 'aluminium',
    names: 'Aluminum Chlorohydrate, Aluminum Zirconium Tetrachlorohydrex Gly, Potassium Alum',
  },
  {
    functions: 'Oral care, Anticorrosive',
    about: 'protects tooth enamel or freshens the mouth.',
    names: 'Sodium Fluoride, Hydroxyapatite, Sodium Saccharin, Zinc Citrate, Stannous Fluoride',
  },
];
