/*
 * Turns the name of a recipe into a list of ingredients for a label. mixIngredients walks the
 * slots of the recipe from left to right, draws entries from the pool with the name of each slot
 * and collects them in one Set, so that later slots can see what earlier ones have added. The
 * finished list goes through withUvaFilter, which looks up each name in ingredientTable and may
 * swap one UV filter. Slots and pools are linked by text alone: a slot without a pool of exactly
 * that name compiles, and throws when its recipe is mixed. Nothing is kept between calls except
 * what `random` holds.
 */
import type { BrandStyle } from '../brandTable';
import { ingredientTable } from '../ingredients/ingredientTable';
import type { SeededRandom } from '../seededRandom';

/**
 * The ingredients of each kind of product, in the order of a label. "foam*2" draws two from that pool, "scent?30" draws
 * one in 30 % of cases, and HERO stands for the ingredients that the product is named after.
 */
const recipes: Readonly<Record<string, string>> = {
  cleanser:
    'Water surfactant*2 foam humectant*2 HERO extra?30 mild plant*1 gelling salt?60 buffer chelator?50 preserving*2 scent',
  creamCleanser:
    'Water lightOil glycerin mild emulsifier fattyAlcohol HERO extra?40 humectant plant gelling buffer preserving*2 scent',
  micellar: 'Water mild humectant*2 HERO plant buffer chelator?50 preserving*2 scent',
  oilCleanser: 'plantOil lightOil*2 oilWash*2 HERO vitaminE scent',
  twoPhase: 'Water silicone lightOil salt humectant HERO buffer preserving*2 scent',
  soap: 'soap*2 Water glycerin soap?80 HERO butter?40 chelator scent',
  shower: 'Water surfactant*2 foam glycerin salt HERO gelling?50 buffer preserving*2 scent colour?40',
  gelCream:
    'Water glycerin humectant*2 HERO extra?60 silicone lightOil?50 gelling*2 plant*2 soothing buffer preserving*2 scent',
  lotion:
    'Water glycerin lightOil*2 humectant HERO extra?60 emulsifier fattyAlcohol plantOil?50 plant soothing gelling vitaminE buffer preserving*2 scent',
  cream:
    'Water glycerin lightOil*2 fattyAlcohol butter?60 HERO extra?60 humectant emulsifier*2 silicone plantOil?50 plant*2 soothing gelling vitaminE buffer preserving*2 scent',
  richCream:
    'Water glycerin plantOil butter fattyAlcohol lightOil HERO extra?60 emulsifier*2 occlusive plantOil plant soothing gelling vitaminE buffer preserving*2 scent',
  dayCreamSpf:
    'Water uvFilter*3 glycerin lightOil*2 HERO extra?60 emulsifier*2 fattyAlcohol silicone humectant plant powder gelling vitaminE buffer preserving*2 scent',
  balm: 'occlusive butter plantOil*2 wax HERO extra?60 lightOil soothing vitaminE scent',
  eyeCream:
    'Water glycerin lightOil fattyAlcohol HERO extra?60 humectant emulsifier silicone plant soothing gelling vitaminE buffer preserving*2',
  toner:
    'Water humectant*3 HERO extra?60 plant*2 soothing gelling?40 buffer chelator?50 preserving*2 scent?60',
  scrub:
    'Water abrasive glycerin emulsifier HERO fattyAlcohol mild lightOil gelling buffer preserving*2 scent',
  peeling: 'Water HERO exfoliant humectant*2 buffer gelling plant soothing preserving*2',
  serum:
    'Water humectant HERO extra?60 humectant*2 plant*2 soothing gelling buffer chelator?50 preserving*2 scent?50',
  treatment:
    'Water HERO humectant lightOil emulsifier fattyAlcohol silicone?60 soothing gelling buffer preserving*2',
  mask: 'Water glycerin HERO extra?60 lightOil emulsifier fattyAlcohol humectant plant*2 soothing gelling buffer preserving*2 scent',
  peelingMask:
    'Water HERO exfoliant glycerin clay emulsifier humectant plant gelling buffer preserving*2 scent',
  essenceMask:
    'Water glycerin humectant*2 HERO extra?60 plant*3 soothing gelling buffer chelator preserving*2 scent',
  clayMask: 'Water clay*2 glycerin HERO humectant emulsifier fattyAlcohol plant gelling preserving*2 scent',
  tintedCream:
    'Water silicone*2 uvFilter*2 glycerin lightOil powder*2 HERO emulsifier*2 pigment*4 gelling salt preserving*2 scent',
  foundation:
    'Water silicone*3 lightOil powder*2 HERO emulsifier*2 pigment*4 salt gelling preserving*2 scent?40',
  mascara: 'Water wax*2 film*2 fattyAlcohol glycerin pigment*2 HERO emulsifier buffer preserving*2',
  powder: 'powder*3 silicone lightOil HERO pigment*4 preserving',
  sunscreen:
    'Water uvFilter*5 glycerin lightOil*2 alcohol?25 HERO extra?60 emulsifier*2 fattyAlcohol silicone powder film vitaminE gelling buffer chelator preserving*2 scent',
  bodyCream:
    'Water glycerin occlusive fattyAlcohol lightOil butter HERO emulsifier*2 plantOil silicone?50 soothing gelling buffer preserving*2 scent',
  faceOil: 'plantOil*2 lightOil HERO plantOil*2 vitaminE plant scent',
  lipBalm: 'plantOil wax butter occlusive HERO plantOil vitaminE scent?60',
  lipstick: 'plantOil wax*2 lightOil*2 powder HERO pigment*4 vitaminE scent',
  shampoo: 'Water surfactant*2 foam glycerin salt HERO hairCare gelling buffer preserving*2 scent',
  conditioner: 'Water fattyAlcohol*2 hairCare*2 HERO plantOil glycerin silicone?60 buffer preserving*2 scent',
  perfume: 'alcohol perfume Water perfumeNotes*4',
  shaving:
    'Water soap fattyAlcohol glycerin HERO surfactant humectant soothing gelling buffer preserving*2 scent',
  deodorant: 'Water sweatStop deo humectant HERO emulsifier buffer scent',
  deodorantCream: 'butter starch sodaAsh plantOil wax HERO vitaminE scent',
  nailPolish: 'nail*5 pigment*2 HERO',
  toothpaste: 'Water sorbitol silica glycerin foam gelling tooth*2 HERO scent',
  sanitizer: 'alcohol Water glycerin gelling HERO buffer scent?40',
};

/**
 * A plain string serves all brand styles alike. An object holds lists for some styles, and the
 * type insists on `otherwise`, so that a style without a list of its own still gets one: for
 * `chelator`, only botanical differs and the rest share the second list.
 */
type Pool = string | (Partial<Record<BrandStyle, string>> & { otherwise: string });

/**
 * Shared between styles, and joined with aminoWash for the actives brands. The joined text has 7 +
 * 6 = 13 entries, two of them Coco-glucoside, which is in both lists. These constants have to
 * stand above `pools`, which reads them while the module loads.
 */
const gentleWash =
  'Decyl Glucoside, Coco-glucoside, Lauryl Glucoside, Disodium Cocoamphodiacetate, Sodium Lauroamphoacetate, Caprylyl/capryl Glucoside, Polyglyceryl-10 Laurate';
const aminoWash =
  'Sodium Cocoyl Glutamate, Sodium Methyl Cocoyl Taurate, Sodium Cocoyl Glycinate, Disodium Cocoyl Glutamate, Coco-glucoside, Potassium Cocoate';
/**
 * Sodium Laureth Sulfate is written twice on purpose of weight: it fills two of five places here,
 * and two of eleven in the playful list, where the six entries of aminoWash come first.
 */
const strongWash =
  'Sodium Laureth Sulfate, Sodium Laureth Sulfate, Sodium C14-16 Olefin Sulfonate, Ammonium Lauryl Sulfate, Sodium Lauryl Sulfate';
/**
 * Each of the five entries contains Fragrance, and three bring further scent components with it.
 * Because a joined entry is drawn as a whole, Linalool or Limonene from this list can't reach a
 * label without Fragrance.
 */
const perfumed =
  'Fragrance, Fragrance, Fragrance + Linalool + Limonene, Fragrance + Linalool + Citronellol + Geraniol, Fragrance + Benzyl Salicylate + Hexyl Cinnamal + Limonene';
/**
 * Two of the eight places are "none", so even a botanical product whose scent slot is drawn can
 * end up without an oil.
 */
const essentialOils =
  'Lavandula Angustifolia Oil + Linalool, Citrus Aurantium Dulcis Peel Oil + Limonene, Pelargonium Graveolens Flower Oil + Citronellol + Geraniol, Anthemis Nobilis Flower Oil, Rosmarinus Officinalis Leaf Oil + Linalool, Santalum Album Oil, none, none';

/** Pools of ingredients to draw from. "none" draws nothing; a plus joins ingredients that always come together. */
const pools: Readonly<Record<string, Pool>> = {
  Water: 'Water',
  glycerin: 'Glycerin',
  sorbitol: 'Sorbitol',
  silica: 'Hydrated Silica',
  starch: 'Zea Mays Starch, Tapioca Starch',
  sodaAsh: 'Sodium Bicarbonate, Magnesium Hydroxide',
  surfactant: {
    pharmacy: gentleWash,
    botanical: gentleWash,
    actives: `${gentleWash}, ${aminoWash}`,
    seoul: aminoWash,
    tokyo: aminoWash,
    luxury: `${aminoWash}, Sodium Laureth Sulfate`,
    playful: `${aminoWash}, ${strongWash}`,
    otherwise: strongWash,
  },
  foam: {
    botanical: 'Coco-glucoside, Sodium Lauroamphoacetate',
    otherwise:
      'Cocamidopropyl Betaine, Cocamidopropyl Hydroxysultaine, Coco Betaine, Lauramidopropyl Betaine',
  },
  mild: 'Coco-glucoside, Decyl Glucoside, Peg-6 Caprylic/capric Glycerides, Disodium Cocoamphodiacetate, Polyglyceryl-4 Caprate',
  soap: 'Sodium Palmate, Sodium Cocoate, Sodium Palm Kernelate, Sodium Stearate, Sodium Olivate, Potassium Stearate',
  oilWash:
    'Polyglyceryl-10 Laurate, Peg-20 Glyceryl Triisostearate, Sorbeth-30 Tetraoleate, Polyglyceryl-6 Caprylate, Peg-7 Glyceryl Cocoate',
  humectant: {
    seoul:
      'Butylene Glycol, 1,2-hexanediol, Glycerin, Betaine, Dipropylene Glycol, Trehalose, Sodium Hyaluronate, Panthenol',
    tokyo:
      'Butylene Glycol, Diglycerin, Dipropylene Glycol, Methyl Gluceth-20, Sodium Pca, Trehalose, Sodium Hyaluronate',
    botanical: 'Glycerin, Propanediol, Betaine, Sodium Lactate, Xylitylglucoside, Inulin, Sodium Hyaluronate',
    otherwise:
      'Glycerin, Butylene Glycol, Propanediol, Pentylene Glycol, Betaine, Sodium Pca, Panthenol, Sorbitol, Sodium Hyaluronate, Propylene Glycol',
  },
  lightOil: {
    botanical:
      'Caprylic/capric Triglyceride, Coco-caprylate, Squalane, Coco-caprylate/caprate, Dicaprylyl Ether, Simmondsia Chinensis Seed Oil',
    everyday:
      'Paraffinum Liquidum, Isopropyl Myristate, Ethylhexyl Stearate, Isopropyl Palmitate, C12-15 Alkyl Benzoate, Caprylic/capric Triglyceride',
    otherwise:
      'Caprylic/capric Triglyceride, Squalane, Dicaprylyl Carbonate, Cetearyl Isononanoate, C12-15 Alkyl Benzoate, Isononyl Isononanoate, Coco-caprylate, Ethylhexyl Palmitate, Isododecane',
  },
  plantOil:
    'Helianthus Annuus Seed Oil, Vitis Vinifera Seed Oil, Prunus Amygdalus Dulcis Oil, Simmondsia Chinensis Seed Oil, Argania Spinosa Kernel Oil, Rosa Canina Fruit Oil, Olea Europaea Fruit Oil, Persea Gratissima Oil, Macadamia Ternifolia Seed Oil, Carthamus Tinctorius Seed Oil, Camellia Oleifera Seed Oil, Ricinus Communis Seed Oil',
  butter:
    'Butyrospermum Parkii Butter, Butyrospermum Parkii Butter, Mangifera Indica Seed Butter, Theobroma Cacao Seed Butter, Astrocaryum Murumuru Seed Butter',
  occlusive: {
    botanical: 'Cera Alba, Butyrospermum Parkii Butter, Hydrogenated Vegetable Oil',
    otherwise: 'Petrolatum, Paraffinum Liquidum, Dimethicone, Hydrogenated Polyisobutene, Lanolin',
  },
  wax: 'Cera Alba, Euphorbia Cerifera Cera, Copernicia Cerifera Cera, Helianthus Annuus Seed Cera, Synthetic Wax',
  fattyAlcohol: 'Cetearyl Alcohol, Cetyl Alcohol, Stearyl Alcohol, Behenyl Alcohol, Stearic Acid',
  emulsifier: {
    botanical:
      'Cetearyl Glucoside, Cetearyl Olivate + Sorbitan Olivate, Glyceryl Stearate Citrate, Sucrose Stearate, Polyglyceryl-3 Methylglucose Distearate, Hydrogenated Lecithin',
    everyday:
      'Glyceryl Stearate + Peg-100 Stearate, Ceteareth-20, Polysorbate 60, Steareth-21, Peg-40 Hydrogenated Castor Oil',
    otherwise:
      'Glyceryl Stearate + Peg-100 Stearate, Sorbitan Stearate, Polysorbate 60, Cetearyl Glucoside, Arachidyl Glucoside, Potassium Cetyl Phosphate, Glyceryl Stearate, Hydrogenated Lecithin, Polyglyceryl-10 Stearate',
  },
  silicone: {
    botanical: 'none',
    pharmacy: 'Dimethicone, none, Cyclohexasiloxane',
    otherwise:
      'Dimethicone, Cyclopentasiloxane, Dimethicone Crosspolymer, Dimethiconol, Phenyl Trimethicone, Caprylyl Methicone, none',
  },
  gelling: {
    botanical: 'Xanthan Gum, Sclerotium Gum, Cellulose Gum, Guar Gum, Gellan Gum',
    otherwise:
      'Carbomer, Xanthan Gum, Acrylates/c10-30 Alkyl Acrylate Crosspolymer, Hydroxyethylcellulose, Ammonium Acryloyldimethyltaurate/vp Copolymer, Polyacrylate Crosspolymer-6, Xanthan Gum',
  },
  plant: {
    seoul:
      'Centella Asiatica, Houttuynia Cordata Extract, Portulaca Oleracea Extract, Camellia Sinensis (yellow Tea) Leaf Extract, Nelumbo Nucifera Flower Extract, Scutellaria Baicalensis Root Extract, Galactomyces Ferment Filtrate, Artemisia Vulgaris Extract, Oryza Sativa Extract, Bifida Ferment Lysate, Licorice Extract',
    tokyo:
      'Oryza Sativa Extract, Camellia Japonica Flower Extract, Paeonia Lactiflora Root Extract, Hydrolyzed Collagen, Prunus Serrulata Flower Extract, Saccharomyces/rice Ferment Filtrate, Coix Lacryma-jobi Seed Extract',
    botanical:
      'Calendula Officinalis Flower Extract, Aloe Barbadensis Leaf Juice, Rosmarinus Officinalis Leaf Extract, Malva Sylvestris Extract, Tilia Cordata Flower Extract, Salvia Officinalis Leaf Extract, Equisetum Arvense Extract, Rosa Damascena Flower Water, Olea Europaea Leaf Extract, Chamomilla Recutita Matricaria (chamomile) Flower Extract',
    actives:
      'none, none, Centella Asiatica, Camellia Sinensis (yellow Tea) Leaf Extract, Pinus Pinaster Bark Extract',
    pharmacy: 'none, none, none, Avena Sativa Kernel Extract, Thermal Spring Water, Licorice Extract',
    otherwise:
      'Aloe Barbadensis Leaf Juice, Cucumber (cucumis Sativus) Extract, Camellia Sinensis (yellow Tea) Leaf Extract, Punica Granatum Fruit Extract, Panax Ginseng Root Extract, Lilium Candidum Bulb Extract, Undaria Pinnatifida Extract, none, none',
  },
  soothing: {
    everyday: 'none, none, Allantoin, Panthenol',
    otherwise: 'Allantoin, Panthenol, Bisabolol, Dipotassium Glycyrrhizate, Beta-glucan, Madecassoside, none',
  },
  /** Useful extra ingredients that a product doesn't advertise. */
  extra:
    'Niacinamide, Niacinamide, Gluconolactone + Lactobionic Acid, Ceramide Np + Cholesterol, Ceramide Np + Ceramide Ap, Sodium Hyaluronate, Panthenol, Centella Asiatica, Tocopherol, Licorice Extract',
  /** The acids and enzymes of which every peel has one, whatever it is named after. */
  exfoliant:
    'Lactic Acid, Glycolic Acid, Mandelic Acid, Salicylic Acid, Gluconolactone + Lactobionic Acid, Papain',
  vitaminE: 'Tocopherol, Tocopherol, Tocopheryl Acetate',
  salt: 'Sodium Chloride, Magnesium Sulfate',
  buffer:
    'Citric Acid, Sodium Hydroxide, Tromethamine, Sodium Citrate, Potassium Hydroxide, Triethanolamine, Citric Acid',
  chelator: {
    botanical: 'Sodium Phytate, Tetrasodium Glutamate Diacetate',
    otherwise: 'Disodium Edta, Tetrasodium Edta, Sodium Phytate, Trisodium Ethylenediamine Disuccinate',
  },
  preserving: {
    botanical: 'Sodium Benzoate, Potassium Sorbate, Benzyl Alcohol, Dehydroacetic Acid, Levulinic Acid',
    seoul: '1,2-hexanediol, Ethylhexylglycerin, Caprylyl Glycol, Phenoxyethanol, Hydroxyacetophenone',
    tokyo: 'Phenoxyethanol, Methylparaben, Ethylhexylglycerin, Pentylene Glycol',
    everyday:
      'Phenoxyethanol, Methylparaben, Propylparaben, Sodium Benzoate, Dmdm Hydantoin, Potassium Sorbate, Imidazolidinyl Urea, Phenoxyethanol',
    otherwise:
      'Phenoxyethanol, Ethylhexylglycerin, Chlorphenesin, Sodium Benzoate, Potassium Sorbate, Caprylyl Glycol, Hydroxyacetophenone',
  },
  scent: {
    pharmacy: 'none, none, none, none, none, Fragrance',
    actives: 'none',
    botanical: essentialOils,
    seoul: 'none, none, none, Fragrance, Lavandula Angustifolia Oil + Linalool',
    tokyo: 'none, none, Fragrance',
    otherwise: perfumed,
  },
  colour: 'Ci 42090, Ci 19140, Ci 17200, Ci 16035, Ci 61570',
  powder: 'Silica, Talc, Mica, Nylon-12, Boron Nitride, Synthetic Fluorphlogopite, Kaolin',
  pigment: 'Ci 77891, Ci 77491, Ci 77492, Ci 77499',
  film: 'Vp/eicosene Copolymer, Acrylates Copolymer, Trimethylsiloxysilicate, Polyurethane-34, Acacia Senegal Gum',
  uvFilter: {
    botanical: 'Zinc Oxide, Titanium Dioxide',
    everyday:
      'Octocrylene, Butyl Methoxydibenzoylmethane, Homosalate, Octisalate, Octinoxate, Titanium Dioxide (nano), Oxybenzone',
    seoul:
      'Diethylamino Hydroxybenzoyl Hexyl Benzoate, Octyltriazone, Bemotrizinol, Methylene Bis-benzotriazolyl Tetramethylbutylphenol, Diethylhexyl Butamido Triazone',
    tokyo:
      'Octinoxate, Zinc Oxide, Diethylamino Hydroxybenzoyl Hexyl Benzoate, Bemotrizinol, Octyltriazone, Titanium Dioxide (nano)',
    otherwise:
      'Bemotrizinol, Butyl Methoxydibenzoylmethane, Octisalate, Octyltriazone, Diethylamino Hydroxybenzoyl Hexyl Benzoate, Diethylhexyl Butamido Triazone, Terephthalylidene Dicamphor Sulfonic Acid, Drometrizole Trisiloxane, Ensulizole, Octocrylene, Titanium Dioxide',
  },
  clay: 'Kaolin, Bentonite, Illite, Montmorillonite, Moroccan Lava Clay',
  abrasive:
    'Hydrated Silica, Hydrogenated Jojoba Beads, Juglans Regia Shell Powder, Olea Europaea Seed Powder, Perlite',
  alcohol: 'Alcohol Denat.',
  perfume: 'Fragrance',
  perfumeNotes:
    'Linalool, Limonene, Citral, Geraniol, Citronellol, Coumarin, Eugenol, Benzyl Benzoate, Farnesol, Alpha-isomethyl Ionone',
  hairCare:
    'Behentrimonium Chloride, Cetrimonium Chloride, Guar Hydroxypropyltrimonium Chloride, Polyquaternium-10, Stearamidopropyl Dimethylamine, Panthenol',
  sweatStop: {
    botanical: 'Triethyl Citrate',
    playful: 'Triethyl Citrate',
    otherwise: 'Aluminum Chlorohydrate, Aluminum Chlorohydrate, Potassium Alum',
  },
  deo: 'Triethyl Citrate, Ethylhexylglycerin, Zinc Gluconate',
  nail: 'Butyl Acetate, Ethyl Acetate, Nitrocellulose, Acetyl Tributyl Citrate, Adipic Acid/neopentyl Glycol/trimellitic Anhydride Copolymer, Isopropyl Alcohol',
  tooth: 'Sodium Fluoride, Hydroxyapatite, Zinc Citrate, Sodium Saccharin',
};

/** Mixes a label from a recipe: the names of ingredients in order, without duplicates. */
export function mixIngredients(
  recipe: string,
  heroes: readonly string[],
  style: BrandStyle,
  random: SeededRandom,
  isUnscented = false,
): string[] {
  const slots = recipes[recipe];
  // The record type promises a string for any key, yet an unknown name gives undefined at runtime.
  // Stopping here keeps `random` untouched by a call that can't succeed.
  if (!slots) throw new Error(`No recipe is called "${recipe}"`);
  // A Set keeps the order of first insertion, which becomes the order of the label. Adding a name
  // again neither repeats nor moves it: in a cream, a hero called Glycerin stays in second place,
  // where the glycerin slot has put it, and not at HERO.
  const label = new Set<string>();
  for (const slot of slots.split(' ')) {
    // Reads name, count and percentage, in that order. "humectant*2" gives humectant, 2 and 100;
    // "extra?30" gives extra, 1 and 30. The count is a single digit, so "foam*12" doesn't match,
    // and neither does a count after the percentage or the empty slot left by a double space. Then
    // `exec` returns null, the name falls back to an empty text, and the lookup below throws
    // instead of skipping the slot.
    const [, name = '', count = '1', chance = '100'] = /^(\w+?)(?:\*(\d))?(?:\?(\d+))?$/.exec(slot) ?? [];
    // Has to come before the lookup, as there is no pool called HERO. The heroes go on the label
    // exactly as the caller passes them: all of them, in their order, without a draw, and without
    // the handling of "none" and " + " that pool entries get.
    if (name === 'HERO') {
      for (const hero of heroes) label.add(hero);
      continue;
    }
    const pool = pools[name];
    if (!pool) throw new Error(`No pool is called "${name}"`);
    // "extra?30" becomes 0.3, and a slot without a percentage becomes 1. A slot that fails the
    // test is dropped as a whole: with "soap?80", there is one decision for the slot, not one for
    // each entry.
    if (!random.chance(Number(chance) / 100)) continue;
    // The separator is a comma with a space, which keeps "1,2-hexanediol" in one piece. An entry
    // added with a bare comma would merge with its neighbour into a single name.
    const names = (typeof pool === 'string' ? pool : (pool[style] ?? pool.otherwise)).split(', ');
    // Leaves out what the label already has, so that a repeated slot brings something new: in
    // faceOil, two oils from the first plantOil slot leave at most ten of the twelve for the
    // second. "none" stays, to keep its share of the draw. A joined entry is compared as a whole
    // text, so it stays even if all its parts are on the label.
    const left = names.filter((entry) => entry === 'none' || !label.has(entry));
    // The count can exceed what is left, and `random.some` has to cope with that: a botanical
    // sunscreen asks for five UV filters from a pool of two. The list can even be empty, as for
    // the glycerin slot of a conditioner whose hero is Glycerin.
    for (const entry of random.some(left, Number(count))) {
      // Skips the result, not the draw, so `random` gets the same calls with and without scent and
      // the other slots come out alike. Only the slot called scent is affected: heroes stay, and
      // so do the pools `perfume` and `perfumeNotes`.
      if (name === 'scent' && isUnscented) continue;
      // "Ceramide Np + Cholesterol" becomes two names next to each other, so one draw can lengthen
      // the label by two. It can also add nothing, if "none" was drawn or the parts are there
      // already.
      if (entry !== 'none') for (const ingredient of entry.split(' + ')) label.add(ingredient);
    }
  }
  // Runs for every recipe, not just for sunscreens, so a UV filter that came in as a hero counts
  // as well.
  return withUvaFilter([...label]);
}

/** Adds a UVA filter to a sunscreen without one, which would prevent sunburn but not the other damage. */
function withUvaFilter(label: string[]): string[] {
  // Gives the filter facts of an ingredient, or undefined if it isn't in the table or isn't a UV
  // filter. The result serves as a yes or no in findIndex and as a source of the rating below.
  const filterOf = (name: string) => ingredientTable.get(name)?.facts.uvFilter;
  const first = label.findIndex(filterOf);
  // One filter with a rating among these three is enough for the whole label. The texts have to
  // match the table exactly; any other rating, or none, counts as not covered.
  const isCovered = label.some((name) =>
    ['high', 'very high', 'extremely high'].includes(filterOf(name)?.uva ?? ''),
  );
  // -1 means that there is no UV filter, and the label stays as it is. Otherwise the new filter
  // takes the place of the first one, and the length stays the same: if Homosalate at index 1 were
  // the only filter and had a low rating, index 1 would become Butyl Methoxydibenzoylmethane. This
  // relies on the table giving that ingredient one of the three ratings; else a label that has it
  // already could list it twice.
  return first < 0 || isCovered ? label : label.toSpliced(first, 1, 'Butyl Methoxydibenzoylmethane');
}
