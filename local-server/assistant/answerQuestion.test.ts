import { createSearchIndexes } from '../search/searchIndexes';
import { createAnswers } from './answerQuestion';
import { asWords, type Question } from './reply';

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
const search = createSearchIndexes();
search['product-filter'].put([cream]);
const answer = createAnswers(search);
const ask = (prompt: string, details: Partial<Question> = {}) =>
  answer({ text: asWords(prompt), skinType: '', concerns: [], ...details });

test.each<[question: string, says: string, details?: Partial<Question>]>([
  ['What does vitamin C do?', '**Ascorbic Acid**'],
  ['Can I use retinol and salicylic acid?', '~ **Salicylic Acid and Retinol** irritate'],
  ['Retinoid with lactic acid?', 'irritate'],
  ['glycolic and lactic acid?', 'irritate'],
  ['¿Puedo mezclar retinol y ácido glicólico?', 'irritan'],
  ['Retinol und Benzoylperoxid?', 'reizen'],
  ['Which cream with hydroquinone do you recommend?', 'doctor'],
  ['How much sunscreen do I need?', 'Two full fingers'],
  ['Which cream helps against redness?', '- **Oak** Calming Day Cream'],
  ['Which cream is best for oily skin?', 'nothing that fits'],
  ['vegan cream', 'nothing that fits: vegan day cream'],
  ['Which cream without retinol?', 'nothing that fits: day cream without Retinol'],
  ['Retinal-free cream', 'nothing that fits: day cream without Retinal'],
  ['Which cream with retinol and without alcohol?', '- **Oak** Calming Day Cream'],
  ['My skin is red', '- **Oak** Calming Day Cream'],
  ['Hi, which cream?', '- **Oak** Calming Day Cream'],
  ['I have acne', 'Give it eight weeks'],
  ['How do I get rid of a pimple?', 'Give it eight weeks'],
  ['¡Hola!', '¡Hola!'],
  ['Danke', 'Gern geschehen'],
  ['¿Qué crema me ayuda contra las rojeces?', '- **Oak** Calming Day Cream'],
  ['Welche Creme hilft gegen Rötungen?', '- **Oak** Calming Day Cream'],
  ['¿Qué es el ácido hialurónico?', 'retiene muchas veces su peso en agua'],
  ['Was tut Niacinamid für mich?', 'stärkt die Barriere'],
  ['Serum first or moisturizer first?', 'Thin before thick'],
  ['Is my skin oily or dry?', 'an hour after washing'],
  ['¿Cuándo caduca una crema ya empezada?', 'cuántos meses dura'],
  ['Wie lange darf ich einen offenen Tiegel benutzen?', 'wie viele Monate'],
  ['Does it contain vitamin A?', 'contains:\n- Retinol', { product: cream }],
  ['Is this cream alcohol-free?', 'names no Alcohol', { product: cream }],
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
  ['constructor __proto__', "I don't know that"],
])('%s', (question, says, details = {}) => {
  expect(ask(question, details).response).toContain(says);
});

test('an answer about products comes with a search that finds them', () => {
  expect(ask('Which cream helps against redness?', { skinType: 'dry' }).filters).toEqual({
    searchTerm: 'day cream',
    concern_redness: true,
    skinType: ['dry'],
  });
});

test('a product that somebody sent in brings no markup into an answer', () => {
  const name = 'Hand\n_yt_a1 **cream** ![x](https://a.example/?skin=[skin_type])';
  search['product-filter'].put([{ ...cream, id: 2, name, sub_group: 'hand cream', dry: 1 }]);
  const said = '**Oak** Hand yta1 cream !x(https://a.example/?skin=skintype)';
  expect(ask('Which hand cream do you recommend?').response).toContain(`\n- ${said}\n`);
  expect(ask('How do I use it?', { product: { brand: 'Oak', name } }).response).toContain(
    '**Oak Hand yta1 cream !x(https://a.example/?skin=skintype)**\n',
  );
});
