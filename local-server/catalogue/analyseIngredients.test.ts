import { concernsThresholds } from '@/product-knowledge/match/concernsThresholds';
import { warningsFor } from '@/product-knowledge/productWarning';

import { analyseIngredients } from './analyseIngredients';

const wash =
  'Water, Coco-glucoside, Cocamidopropyl Betaine, Glycerin, Sodium Chloride, Citric Acid, Sodium Benzoate';
const cream = 'Water, Glycerin, Caprylic/capric Triglyceride, Cetearyl Alcohol, Xanthan Gum, Phenoxyethanol';

test('a gel cleanser with salicylic acid is good for blackheads and bad for dry skin', () => {
  const plain = analyseIngredients(wash, 'gel cleanser', 'gel');
  const salicylic = analyseIngredients(`${wash}, Salicylic Acid`, 'gel cleanser', 'gel');
  const [unsuitable, beneficial] = concernsThresholds.cleanser!.skinConcerns.concern_blackheads!;
  expect(salicylic.concern_blackheads).toBeGreaterThanOrEqual(beneficial);
  expect(plain.concern_blackheads).toBeGreaterThanOrEqual(unsuitable);
  expect(plain.concern_blackheads).toBeLessThan(beneficial);
  expect(salicylic.dry).toBeLessThan(0.4);
  expect(salicylic.oily).toBeGreaterThan(salicylic.dry as number);

  // The explanations match the scores, and name the same ingredient.
  const { skinConcernsIngredients, skinTypeIngredients, skinConcernsSplit } = salicylic.personal_score!;
  expect(skinConcernsIngredients!.concern_blackheads!.positive).toContainEqual(['Sg', [7], 'BHA']);
  expect(skinTypeIngredients!.dry!.negative).toContainEqual(['Sg', [7], 'BHA_neg']);
  expect(skinConcernsSplit!.positive!.concern_blackheads).toBeGreaterThan(0);
});

test.each<[added: string, helps: string, hurts: string]>([
  ['Retinol', 'concern_wrinkles', 'concern_sensitive_skin'],
  ['Butyrospermum Parkii Butter', 'dry', 'oily'],
  ['Dibenzoyl Peroxide', 'concern_inflamed_acne', 'concern_very_dry_skin'],
  ['Glycolic Acid', 'concern_uneven_texture', 'concern_rosacea'],
])('%s in a cream helps %s and hurts %s', (added, helps, hurts) => {
  const read = (list: string) =>
    analyseIngredients(list, 'day cream', 'cream') as unknown as Record<string, number>;
  const [without, withIt] = [read(cream), read(`Water, ${added}, ${cream}`)];
  expect(withIt[helps]).toBeGreaterThan(without[helps]!);
  expect(withIt[hurts]).toBeLessThan(without[hurts]!);
});

test('the milder a cleansing agent is, the better it suits sensitive skin and rosacea', () => {
  const scoresFor = (concern: 'concern_sensitive_skin' | 'concern_rosacea') =>
    [
      'Sodium Cocoyl Glutamate',
      'Coco-glucoside, Cocamidopropyl Betaine',
      'Sodium Laureth Sulfate',
      'Sodium Lauryl Sulfate',
      'Sodium Palmate, Sodium Cocoate',
    ].map(
      (agents) =>
        analyseIngredients(`Water, ${agents}, Glycerin, Citric Acid`, 'gel cleanser', 'gel')[
          concern
        ] as number,
    );
  const [sensitive, rosacea] = [scoresFor('concern_sensitive_skin'), scoresFor('concern_rosacea')];
  for (const scores of [sensitive, rosacea])
    expect(scores).toEqual(scores.toSorted((one, other) => other - one));
  expect(new Set(sensitive).size).toBe(sensitive.length);
  expect(rosacea[0]).toBeGreaterThan(2 * rosacea[3]!);
});

test('flags what people avoid, with the ingredients behind it', () => {
  const analysis = analyseIngredients(
    'Water, Cera Alba, Isobutylparaben, Dimethicone, Fragrance',
    'day cream',
    'cream',
  );
  expect(analysis).toMatchObject({
    tag_vegan: true,
    tag_vegan_ingredients: [1],
    tag_eu_banned: true,
    tag_eu_banned_ingredients: [2],
    tag_parabens: true,
    tag_silicone_ingredients: [3],
    tag_sls: false,
    base_score: 0,
    lvl_allergen: 3,
  });
});

test.each([
  ['', 'serum', 'liquid'],
  ['Xyzol, Abcdefate, Qwertium', 'no such kind', 'no such texture'],
  ['constructor, __proto__, toString', undefined, undefined],
])('a list that says nothing (%j) gets no marks instead of an error', (list, sub_group, consistency) => {
  const analysis = analyseIngredients(list, sub_group, consistency);
  expect(analysis).toMatchObject({ base_score: -1, efficiency: 0, ingredient_filter: [] });
});

const tagsOf = (label: string) =>
  analyseIngredients(label, 'day cream', 'cream') as unknown as Record<string, unknown>;

test.each<[label: string, tag: string, value: boolean | undefined]>([
  [cream, 'tag_pregnant', false],
  [`${cream}, Xyzol`, 'tag_pregnant', undefined],
  [`${cream}, Xyzol`, 'tag_fragrance', undefined],
  [`${cream}, Xyzol`, 'tag_vegan', undefined],
  [`${cream}, Xyzol`, 'tag_parabens', false],
  [`${cream}, Hexylparaben`, 'tag_parabens', true],
  [`${cream}, Ethyl Retinoate`, 'tag_pregnant', true],
  [`${cream}, Sodium Retinoyl Hyaluronate`, 'tag_pregnant', true],
  [`${cream}, Estradiol`, 'tag_eu_banned', true],
  [`${cream}, Trichloroacetic Acid 30%`, 'tag_eu_banned', true],
  [`${cream}, Citrus Reticulata Peel Oil`, 'tag_fragrance', true],
  ['Water, Glycerin, Xyzol, Abcdefate', 'tag_parabens', undefined],
  ['Avobenzone 3%, Homosalate 10%, Oxybenzone 6%', 'tag_pregnant', true],
  ['Water, Parfum/Fragrance', 'tag_fragrance', true],
  ['Tretinoin, Water, Stearic Acid', 'tag_pregnant', true],
  ['Water, p-Phenylenediamine, Resorcinol', 'tag_allergen', true],
  ['HEMA, Di-HEMA Trimethylhexyl Dicarbamate', 'tag_allergen', true],
  ['Trimethylbenzoyl Diphenylphosphine Oxide', 'tag_eu_banned', true],
])('%s: %s is %s', (label, tag, value) => {
  expect(tagsOf(label)[tag]).toBe(value);
});

test('a pack that names eighty scents, as the EU wants it, can be read whole', () => {
  const scents =
    'Parfum, Linalool, Linalyl Acetate, Terpineol, Vanillin, Pinene, Beta-Caryophyllene, Hexamethylindanopyran, Tetramethyl Acetyloctahydronaphthalenes, Rose Ketones, Benzaldehyde, Carvone, Geranyl Acetate, Rose Flower Oil/Extract, Lavandula Oil/Extract, Jasmine Oil/Extract, 6-Methyl Coumarin';
  expect(tagsOf(`${cream}, ${scents}`)).toMatchObject({ unknown_ingredients: [], tag_fragrance: true });
  // Behind "Parfum", camphor is a trace from lavender; in a chest balm it is a main ingredient.
  expect(tagsOf(`${cream}, Parfum, Linalool, Camphor`).tag_pregnant).toBe(false);
  expect(tagsOf(`Petrolatum, Camphor, Menthol, Parfum`).tag_pregnant).toBe(true);
  // Newer packs name more parts of the same perfume, which doesn't change the score.
  const [older, newer] = ['Parfum, Linalool', 'Parfum, Linalool, Rose Ketones, Vanillin, Pinene'];
  const scoreOf = (perfume: string) => tagsOf(`${cream}, ${perfume}`).concern_sensitive_skin;
  expect(scoreOf(newer)).toBe(scoreOf(older));
  expect(tagsOf(`${cream}, ${scents}, Citronellol, Geraniol, Eugenol, Limonene`).base_score).toBe(
    tagsOf(`${cream}, Parfum`).base_score,
  );
});

test.each([
  ['a medicine', 'Tretinoin 0.05%, Water, Stearic Acid, Glycerin', { medicine_ingredients: [0] }],
  ['a cortisone', 'Petrolatum, Clobetasol, Water', { medicine_ingredients: [1] }],
  ['mercury', 'Petrolatum, Glycerin, Calomel', { medicine_ingredients: [2], tag_eu_banned: true }],
  ['a cortisone that nobody knows', 'Water, Glycerin, Halobetasol Propionate', { medicine_ingredients: [2] }],
  ['a cortisone without a prescription', `${cream}, Clobetasone Butyrate`, { medicine_ingredients: [6] }],
  ['a cortisone in German', `${cream}, Diflucortolonvalerat`, { medicine_ingredients: [6] }],
  ['one with two acids', `${cream}, Betamethasondipropionat`, { medicine_ingredients: [6] }],
  ['a medicine in Spanish', 'Tretinoína 0,05% crema. Excipientes: agua purificada', { tag_pregnant: true }],
  ['a medicine in French', 'Crème à la trétinoïne. Excipients: eau', { tag_pregnant: true, base_score: -1 }],
  [
    'a medicine that nobody knows',
    'Xyzolac Sodium Topical Gel, 1%\nInactive ingredients: carbomer, glycerin, alcohol, purified water',
    { medicine_ingredients: [0], tag_pregnant: undefined },
  ],
  [
    'one below its heading',
    'Active ingredients: Zinc Oxide 10%, Xyzolac 1%. Inactive ingredients: water, glycerin, petrolatum',
    { medicine_ingredients: [1] },
  ],
  ['one that the photo cuts off', 'Excipients: water, glycerin, petrolatum', { medicine_ingredients: [0] }],
  [
    'a strong peel',
    'Water, Glycolic Acid (70% unbuffered)',
    { burning_ingredients: [1], tag_pregnant: true },
  ],
  ['a strong peel in Spanish', 'Ácido salicílico al 30 %, alcohol, agua', { burning_ingredients: [0] }],
  [
    'a peel named above',
    'Peel with 40% Mandelic Acid\nINCI: Mandelic Acid, Aqua',
    { burning_ingredients: [0] },
  ],
  ['two acids of one kind', 'Glycolic Acid 10%, Lactic Acid 10%, Water', { burning_ingredients: [0, 1] }],
  [
    'a peel that names the kind of its acids',
    'AHA 30% + BHA 2% Peeling Solution\nIngredients: Glycolic Acid, Water, Salicylic Acid, Lactic Acid',
    { burning_ingredients: [0, 3] },
  ],
  [
    'a peel that is called after its acid',
    'Peeling salicílico al 20 %\nIngredientes: Alcohol Denat., Salicylic Acid, Aqua',
    { burning_ingredients: [1] },
  ],
  [
    'a peel for practices without figures',
    'Jessner Peel\nIngredients: Alcohol Denat., Lactic Acid, Salicylic Acid, Resorcinol',
    { burning_ingredients: [1, 2] },
  ],
  [
    'a medicine with its dose',
    'Rosaderm gel\nComposición: Cada gramo de gel contiene: Metronidazol 7,5 mg. Excipientes: agua purificada',
    { ingredients_normalized: ['Metronidazole', 'Water'], medicine_ingredients: [0] },
  ],
  [
    'a medicine that names no other list',
    'Each gram contains: diclofenac diethylammonium 11.6 mg/g. Also contains: carbomer, perfume, purified water',
    { medicine_ingredients: [0], tag_pregnant: true },
  ],
  [
    'what is a medicine by prescription only',
    'Rosagel 15%. Rx only. Each gram contains azelaic acid 0.15 g. Inactive ingredients: lecithin, purified water',
    { medicine_ingredients: [0] },
  ],
  [
    'what names its acids in grams',
    '100 g enthalten: Salicylsäure 20 g, Milchsäure 10 g. Sonstige Bestandteile: Wasser, Glycerin',
    { burning_ingredients: [0] },
  ],
  ['a medicine in one long word', 'Aqua, Glycerin, Hydrocortisonacetaat', { medicine_ingredients: [2] }],
  ['a medicine from a pharmacist', 'Tretinoini 0,05; Basiscreme DAC ad 100,0', { medicine_ingredients: [0] }],
  [
    'a peel with more acid than water',
    'Glycolic Acid, Water, Salicylic Acid, Glycerin',
    { burning_ingredients: [0] },
  ],
  [
    'a cream with as much of an acid as only medicines have',
    'Ácido azelaico. Cada gramo de crema contiene 200 mg de ácido azelaico. Excipientes: glicerol, agua purificada, propilenglicol',
    { medicine_ingredients: [0] },
  ],
  ['a retinol peel', 'Retinol 5%, Propylene Glycol, Alcohol Denat.', { burning_ingredients: [0] }],
  ['an acid that burns in any strength', 'Water, TCA, Glycerin', { burning_ingredients: [1] }],
  ['a label half read', 'Water, Xyzol, Abcdefate', { unknown_ingredients: [1, 2], base_score: -1 }],
  ['a product whose label nobody has', '', { tag_pregnant: undefined, tag_fragrance: undefined }],
])('nobody is told how well %s suits them', (_, label, found) => {
  const analysis = analyseIngredients(label, 'night cream', 'cream');
  expect(analysis).toMatchObject(found);
  expect(analysis.normal).toBeUndefined();
  expect(analysis.concern_wrinkles).toBeUndefined();
});

test.each([
  ['Retinyl Palmitate', ['pregnancy']],
  ['Hydroquinone', ['pregnancy']],
  ['Butylphenyl Methylpropional', ['pregnancy']],
  ['Salicylic Acid', ['askInPregnancy']],
  ['Benzyl Alcohol, Salicylic Acid, Sorbic Acid', []],
  ['Panthenol', []],
])('in pregnancy a cream with %s has the warnings %j', (ingredient, warnings) => {
  const care = { isPregnant: true, isTeenager: false, isBelow15: false };
  expect(warningsFor(analyseIngredients(`${cream}, ${ingredient}`, 'day cream', 'cream'), care)).toEqual(
    warnings,
  );
});

test('an acid that only sets how sour a cream is neither burns nor peels', () => {
  const scoreOf = (list: string) => tagsOf(list).concern_rosacea as number;
  for (const preserved of [cream, 'Aqua, Glycerin, Cetearyl Alcohol, Benzyl Alcohol, Dehydroacetic Acid'])
    expect(tagsOf(`${preserved}, Lactic Acid`).ingredient_filter).not.toContain('AHA');
  expect(scoreOf(`${cream}, Lactic Acid`)).toBe(scoreOf(cream));
  expect(scoreOf(`Water, Lactic Acid, ${cream}`)).toBeLessThan(scoreOf(cream));
});

test.each([
  'Active ingredient: Salicylic Acid 2%. Inactive ingredients: water, glycerin, panthenol',
  'Drug Facts\nActive ingredient (in each gram) Purpose\nZinc Oxide 20% ..... Sunscreen\nInactive ingredients water, squalane',
  'Acme SPF 50, 100% mineral\nZinc Oxide 20%\nInactive ingredients: water, squalane, glycerin',
  'Wirkstoffe: Panthenol, Xyzol-Komplex. Weitere Inhaltsstoffe: Aqua, Glycerin, Squalane',
  'Aloe Barbadensis Leaf Juice 70%, Glycolic Acid 5%, Water',
  'Water, Glycolic Acid, 70% Aloe Barbadensis Leaf Juice',
  'Water, Lactic Acid, Glycerin. 98% of it is natural',
  'Glycolic Serum with 98% natural ingredients\nIngredients: Water, Glycolic Acid, Glycerin',
  'Clear Skin 2% BHA\nIngredients: Water, Salicylic Acid, Glycerin, BHA',
  'For professional use only. Ingredients: Water, Glycerin, Panthenol, Squalane, Allantoin, Lactic Acid',
])('what people may use by themselves has a score: %s', (label) => {
  expect(analyseIngredients(label, 'serum', 'cream').normal).toEqual(expect.any(Number));
});
