import { processorTime } from '../../../scripts/jest/processorTime';
import { readIngredientList, showsIngredients } from './readIngredientList';
import { longestLabel } from './readLabel';

/** The names that are read from a label; unknown ones begin with "?". */
const read = (label: string) =>
  readIngredientList(label)
    .map(({ name, known }) => (known ? name : `?${name}`))
    .join(', ');

test.each<[kind: string, label: string, names: string]>([
  ['names side by side', 'Water/Aqua, Parfum/Fragrance', 'Water, Fragrance'],
  ['names side by side', 'Water\\Aqua\\Eau, Glycerin/Glycérine', 'Water, Glycerin'],
  ['a colour with its name', 'Aqua • CI 77891 / Titanium Dioxide', 'Water, Ci 77891'],
  ['a slash within a name', 'Caprylic/Capric Triglyceride', 'Caprylic/capric Triglyceride'],
  [
    'amounts',
    'Homosalate 10%, Salicylic Acid 2,5 %, Oxybenzone (6%)',
    'Homosalate, Salicylic Acid, Oxybenzone',
  ],
  ['amounts between names', 'Homosalate 10% Octisalate 5%', 'Homosalate, Octisalate'],
  ['amounts by weight', 'Octocrylene 80mg/g, Homosalate 100 mg/g', 'Octocrylene, Homosalate'],
  [
    'active ingredients apart',
    'Drug Facts\nActive ingredients   Purpose\nHomosalate 10.0%.....Sunscreen\nUses\n• helps prevent sunburn\nWarnings\nFor external use only\nInactive ingredients water, glycerin, vitamin A palmitate',
    'Homosalate, Water, Glycerin, Retinyl Palmitate',
  ],
  [
    'active ingredients apart, in one line',
    'Drug Facts Active ingredient Salicylic acid 2% (w/w) Purpose Acne treatment Inactive ingredients water, glycerin',
    'Salicylic Acid, Water, Glycerin',
  ],
  [
    'active ingredients without a heading',
    'Octinoxate 7.5%, Oxybenzone 3% Inactive ingredients: water, retinyl palmitate',
    'Octinoxate, Oxybenzone, Water, Retinyl Palmitate',
  ],
  [
    'a medicine in a sentence',
    'Enthält den Wirkstoff Adapalen. Inhaltsstoffe: Carbomer, Wasser',
    'Adapalene, Carbomer, Water',
  ],
  ['amounts in a sentence', 'Agua, glicerina y retinol al 0,3 %.', 'Water, Glycerin, Retinol'],
  [
    'what it is free from',
    'Oxybenzone-free! Active ingredient zinc oxide 20.0% Inactive ingredients water, beeswax',
    'Zinc Oxide, Water, Cera Alba',
  ],
  [
    'what it is free from',
    'Water, Glycerin. Does not contain: parabens, lanolin, fragrance.',
    'Water, Glycerin',
  ],
  [
    'what it is free from',
    'Fragrance-free. Agua, Glicerina, Retinol. Sin parabenos, sin perfume',
    'Water, Glycerin, Retinol',
  ],
  ['what it is free from', 'INGREDIENTI: Aqua, Glycerin. Senza profumo', 'Water, Glycerin'],
  ['what it is free from', 'Inhaltsstoffe: Aqua, Tretinoin 0,05%. Ohne Parfüm.', 'Water, Tretinoin'],
  [
    'text behind the list',
    'Aqua, Retinol. Modo de empleo: aplicar por la noche, evitar los ojos',
    'Water, Retinol',
  ],
  ['text behind the list', 'Aqua, Parfum / Fragrance. (F.I.L. B40332/1)', 'Water, Fragrance'],
  ['text behind the list', 'Aqua, BHT. F.I.L. D22543/1', 'Water, Bht'],
  [
    'text behind the list',
    'Aqua, Retinyl Palmitate, Glycerin. Contiene vitamina A. Considere su ingesta diaria antes del uso.',
    'Water, Retinyl Palmitate, Glycerin',
  ],
  ['text behind the list', 'Composition: Aqua, Retinol. Fabriqué en France', 'Water, Retinol'],
  ['text behind the list', 'Aqua, Retinol. Vegan. Dermatológicamente testado', 'Water, Retinol'],
  ['a logo beside the list', 'Ingredients: Aqua, Glycerin,\nVEGAN\nRetinol', 'Water, Glycerin, Retinol'],
  [
    'a list without a heading',
    'Glycerin, Water. Contains: Linalool. Store in a cool place.',
    'Glycerin, Water, Linalool',
  ],
  ['names between dashes', 'AQUA - GLYCERIN - RETINOL', 'Water, Glycerin, Retinol'],
  ['lost commas', 'Water Glycerin Cetearyl Alcohol Retinol', 'Water, Glycerin, Cetearyl Alcohol, Retinol'],
  [
    'names in brackets',
    'Preservatives (Methylparaben, Propylparaben), Water',
    'Methylparaben, Propylparaben, Water',
  ],
  [
    'names in brackets',
    'Perfume (Linalool, Limonene), Vitamin A (Retinyl Palmitate)',
    'Fragrance, Linalool, Limonene, Retinyl Palmitate',
  ],
  ['the names of groups', 'Water. Preservatives: Phenoxyethanol', 'Water, Phenoxyethanol'],
  ['a standard of pharmacists', 'White Petrolatum USP (100%)', 'Petrolatum'],
  [
    'other languages',
    'Adapaleno 0,1% y peróxido de benzoilo 2,5%, ácido esteárico, Salicylsäure',
    'Adapalene, Dibenzoyl Peroxide, Stearic Acid, Salicylic Acid',
  ],
  [
    'a medicine above its list',
    'Hydrocortisone cream 1%\nInactive ingredients: water, petrolatum',
    'Hydrocortisone, Water, Petrolatum',
  ],
  ['colours', 'Water, [+/- CI 77891, 77491,77492]', 'Water, Ci 77891, Ci 77491, Ci 77492'],
  ['colours', 'INGREDIENTS: AQUA. MAY CONTAIN / PEUT CONTENIR (+/-): CI 77891', 'Water, Ci 77891'],
  [
    'footnotes',
    'Water, *Aloe Barbadensis Leaf Juice. *from organic farming',
    'Water, Aloe Barbadensis Leaf Juice',
  ],
  [
    'footnotes without a full stop before them',
    'Aqua, *Glycerin *issu de l’agriculture biologique, Madeupium Extract¹, Tocopherol (2) ¹ aus Bio-Anbau (2) organic',
    'Water, Glycerin, ?Madeupium Extract, Tocopherol',
  ],
  ['everyday names', 'Vitamin A, Vitamin D3, Vitamin B5', 'Retinol, Cholecalciferol, Panthenol'],
  [
    'digits that tell substances apart',
    'Benzophenone-9, Quaternium-18, Laureth-9',
    '?Benzophenone-9, Quaternium-18, ?Laureth-9',
  ],
  [
    'names of which others are only a letter or two away',
    'Sodium Sulfate, Ethyl Lactate, Maleic Acid, Formic Acid',
    'Sodium Sulfate, ?Ethyl Lactate, ?Maleic Acid, ?Formic Acid',
  ],
  [
    'a comma within a name',
    'Toluene-2,5-Diamine, Ceteareth-20,1,2-Hexanediol',
    'Toluene-2,5-diamine, Ceteareth-20, 1,2-hexanediol',
  ],
  [
    'what people are allergic to by all its names',
    '2-Bromo-2-Nitropropane-1,3-Diol, Wool Alcohols, Adeps Lanae, Perubalsam, Rosin, Cinnamaldehyde',
    'Bronopol, Lanolin Alcohol, Lanolin, Myroxylon Pereirae Oil/extract, Colophonium, Cinnamal',
  ],
  ['a warning in an unknown name', 'Encapsulated Retinol, Natural Fragrance', 'Retinol, Fragrance'],
  [
    "a camera's errors",
    'Glycerln*, Glycer1n, Phenoxy-\nethanol, 1,2-Hexanediol, Parfurn, Linaloo1.',
    'Glycerin, Phenoxyethanol, 1,2-hexanediol, Fragrance, Linalool',
  ],
  [
    'lines that end within names',
    'Oak Studio\nBarrier Cream with Urea\nINGREDIENTS: WATER, ROSA\nDAMASCENA FLOWER WATER, CETEARYL\nALCOHOL, GLYCERIN\nNIACINAMIDE.\n2000000003955',
    'Water, Rosa Damascena Flower Water, Cetearyl Alcohol, Glycerin, Niacinamide',
  ],
  ['the figures of a barcode', 'Water, Madeupium Extract\n8 412345 678905 >', 'Water, ?Madeupium Extract'],
  ['a name a line', 'Water\nMadeupium Extract\nGlycerin', 'Water, ?Madeupium Extract, Glycerin'],
])('reads %s: %s', (_, label, names) => {
  expect(read(label)).toBe(names);
});

test('a text made to hold the server up is read at once', () => {
  const milliseconds = processorTime(() => {
    for (const part of ['… ', 'Ingredients: ', 'xyzolate, '])
      readIngredientList(part.repeat(longestLabel / part.length));
    readIngredientList('.'.repeat(100 * longestLabel));
  });
  expect(milliseconds).toBeLessThan(3000);
  const invented = Array.from({ length: 700 }, (_, at) => `Polyglyceryl${at} Oleatum`);
  expect(readIngredientList(invented.join(', '))).toHaveLength(300);
});

test('a footnote about natural origin tells no strength', () => {
  const [, acid] = readIngredientList('Aqua, Salicylic Acid *99% natural origin');
  expect(acid).toMatchObject({ name: 'Salicylic Acid', percent: undefined });
});

test('knows particles by their brackets', () => {
  expect(read('Zinc Oxide 20% (nano). Inactive: Water')).toBe('Zinc Oxide, Water');
  const [plain, tiny] = readIngredientList('Zinc Oxide, Titanium Dioxide [Nano]');
  expect([plain!.kinds.has('nano'), tiny!.kinds.has('nano')]).toEqual([false, true]);
});

test.each([
  ['Oak Studio\nBarrier Cream with Urea, Shea and Glycerin', false],
  ['Water, Glycerin, Shea Butter, Panthenol', true],
  ['INGRÉDIENTS : AQUA', true],
])('%j is the back of a pack: %s', (text, isBack) => {
  expect(showsIngredients(text)).toBe(isBack);
});
