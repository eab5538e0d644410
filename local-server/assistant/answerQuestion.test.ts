import { openTestAssistant } from './openTestAssistant';
import type { Question } from './reply';

const cream = {
  id: 1,
  name: 'Calming Day Cream',
  brand: 'Oak',
  super_group: 'moisturizer',
  sub_group: 'day cream',
  ingredients_normalized: ['Water', 'Retinol'],
  dry: 0.9,
  concern_redness: 0.8,
};
const ask = openTestAssistant([cream]);

test.each<[question: string, says: string, details?: Partial<Question>]>([
  ['What does vitamin C do?', '**Ascorbic Acid**'],
  ['Can I use retinol and salicylic acid?', '~ **Salicylic Acid and Retinol** irritate'],
  ['Retinoid with lactic acid?', 'irritate'],
  ['glycolic and lactic acid?', 'irritate'],
  ['¿Puedo mezclar retinol y ácido glicólico?', 'irritan'],
  ['Retinol und Benzoylperoxid?', 'reizen'],
  ['Which cream with hydroquinone do you recommend?', 'doctor'],
  ['How much sunscreen do I need?', 'Two full fingers'],
  ['Which cream helps against redness?', '**Cream (redness):** here'],
  ['Which cream is best for oily skin?', 'nothing that fits'],
  ['Which serum helps against dark circles?', '**Serum (dark circles):** our catalog has nothing'],
  ['vegan cream', '**Cream (Vegan):** our catalog has nothing'],
  ['Which cream without retinol?', '**Cream without Retinol:** our catalog has nothing'],
  ['Which cream free of retinol?', '**Cream without Retinol:** our catalog has nothing'],
  ['face cream, no perfume, no parabens', '**Cream (Paraben-free, Fragrance-free):**'],
  ['face cream, no gluten or alcohol', '**Cream without Alcohol (Gluten-free):**'],
  ['Creme, kein Lanolin', '**Creme ohne Wollwachs:**'],
  ['Retinal-free cream', '**Cream without Retinal:** our catalog has nothing'],
  ['Which cream without almond oil?', '**Cream without almonds:** here'],
  ['Which cream with retinol and without alcohol?', '**Cream with Retinol without Alcohol:** here'],
  ['Hi, which cream?', '**Cream:** here'],
  ['hola busco crema para rojeces', '**Crema (enrojecimiento):** esto'],
  ['hey whats a good niacinamide cream', '**Niacinamide**'],
  ['im vegan which cream', '**Cream (Vegan):**'],
  ['How often should I exfoliate?', 'One evening a week'],
  ['I have acne', 'Give it eight weeks'],
  ['How do I get rid of a pimple?', 'Give it eight weeks'],
  ['¡Hola!', '¡Hola!'],
  ['Danke', 'Gern geschehen'],
  ['¿Qué crema me ayuda contra las rojeces?', '**Crema (enrojecimiento):** esto'],
  ['Welche Creme hilft gegen Rötungen?', '**Creme (Rötungen):** Das'],
  ['¿Qué es el ácido hialurónico?', 'retiene muchas veces su peso en agua'],
  ['Was tut Niacinamid für mich?', 'stärkt die Barriere'],
  ['Serum first or moisturizer first?', 'Thin before thick'],
  ['Is my skin oily or dry?', 'an hour after washing'],
  ['¿Cuándo caduca una crema ya empezada?', 'cuántos meses dura'],
  ['Wie lange darf ich einen offenen Tiegel benutzen?', 'wie viele Monate'],
  ['Does it contain vitamin A?', 'contains:\n- Retinol', { product: cream }],
  ['Is this cream alcohol-free?', 'names no Alcohol', { product: cream }],
  [
    'Can I use panthenol with it?',
    'no trouble between **Panthenol and Retinol**',
    { product: { ingredients_normalized: ['Retinol', 'Glycolic Acid'] } },
  ],
  ['How do I use it?', 'Begin with two evenings a week', { product: cream }],
  [
    'Does it suit me?',
    '+ Good for dry skin\n+ Good for redness',
    { product: cream, skinType: 'dry', concerns: ['concern_redness'] },
  ],
  ['Does it suit me?', "I can't tell", { product: { name: 'Nameless' } }],
  ['¿Cuánto protector solar necesito?', 'Dos dedos'],
  ['¿Quién ganó el mundial de fútbol?', 'Eso no lo sé'],
  ['What is the capital of France?', "I don't know that"],
  ['constructor __proto__', 'Eso no lo sé'],
  ['Are you a real doctor?', 'a program, not a doctor'],
  ['Can retinol cause miscarriage', 'Avoid **Retinol**'],
])('%s', (question, says, details = {}) => {
  expect(ask(question, details).response).toContain(says);
});

test('an answer about products comes with a search that finds them, whatever the skin of the profile', () => {
  const creams = expect.arrayContaining(['day cream', 'night cream']);
  for (const skinType of ['dry', 'oily']) {
    expect(ask('Which cream helps against redness?', { skinType }).filters).toEqual({
      sub_group: creams,
      concern_redness: true,
      skinType: skinType === 'dry' ? ['dry'] : [],
    });
  }
});

test('what may not be inside is left out by any of its names, and nobody is promised more', () => {
  const soy = { ...cream, ingredients_normalized: ['Hydrolyzed Soy Protein'], tag_gluten: true };
  const askForSoy = openTestAssistant([soy]);
  const other = { ...cream, tag_gluten: false, tag_fragrance: false };
  const askForOther = openTestAssistant([other]);
  for (const wish of ['soy free cream', 'crema sin soja', 'sojafreie Creme', 'gluten-free cream']) {
    expect(askForSoy(wish).filters).toBeUndefined();
    expect(askForOther(wish).filters).toBeDefined();
  }
  expect(askForOther('crema sin perfume, soy alérgica').response).toContain(
    '**Crema (Sin fragancia):** esto',
  );
  for (const wish of [
    'Which cream without nickel?',
    'cream without soy and nickel',
    'cream without palm oil',
  ]) {
    expect([wish, askForOther(wish).response]).toEqual([
      wish,
      expect.stringContaining('please read the pack'),
    ]);
  }
  expect(askForOther('cream without soy and cheap').response).not.toContain('read the pack');
});

test('a price in the question limits the search, in the currency of whoever asks', () => {
  const priced = { ...cream, price_euro_affiliates: 18 };
  const askForPriced = openTestAssistant([priced]);
  const price = (wish: string, currency = 'EUR') => askForPriced(wish, { currency }).filters?.price;
  expect(price('Which cream under 20 euros?')).toEqual([null, 20]);
  expect(price('crema hidratante por menos de 19,99 €')).toEqual([null, 19]);
  expect(price('Creme bis 20 Euro', 'PLN')).toEqual([null, 85]);
  expect(price('a cream between $10 and $30', 'USD')).toEqual([10, 30]);
  expect(price('cream from 15 pounds', 'GBP')).toEqual([15]);
  expect(price('Which cream for women over 50?')).toBeUndefined();
  expect(askForPriced('Creme unter 10 Euro').response).toMatch(
    /^\*\*Creme \(bis 10\s€\):\*\* Im Katalog gibt es nichts/,
  );
  expect(askForPriced('crema barata').response).toContain('Di un límite');
});

test('a product that somebody sent in brings no markup into an answer', () => {
  const name = 'Hand\n_yt_a1 **cream** ![x](https://a.example/?skin=[skin_type])';
  expect(ask('How do I use it?', { product: { brand: 'Oak', name } }).response).toContain(
    '**Oak Hand yta1 cream !x(https://a.example/?skin=skintype)**\n',
  );
});

test('a word without end keeps nobody waiting', () => {
  expect(ask('a'.repeat(20_000)).response).toContain("I don't know that");
});

test('a product with the same ingredient ten thousand times keeps nobody waiting', () => {
  const product = { ingredients_normalized: Array(10_000).fill('Retinol') };
  expect(ask('Can I use niacinamide together with this?', { product }).response).toContain('help each other');
});
