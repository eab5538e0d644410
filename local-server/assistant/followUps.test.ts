import { inConversation, type Subject } from './followUps';
import { openTestAssistant, testQuestion } from './openTestAssistant';
import type { Reply } from './reply';

const serum = {
  id: 1,
  name: 'Peptide Serum',
  brand: 'Oak',
  sub_group: 'serum',
  ingredients_normalized: ['Water'],
  oily: 0.9,
  dry: 0.9,
  concern_wrinkles: 0.9,
  concern_redness: 0.9,
  tag_fragrance: false,
  price_euro_affiliates: 12,
  tag_pregnant: false,
};
const others = ['day cream', 'gel cleanser', 'peeling exfoliator', 'night cream'].map((sub_group, at) => ({
  ...serum,
  id: at + 2,
  sub_group,
}));
const ask = openTestAssistant([serum, ...others]);

/** The answer to the last of the questions. */
function talk(...prompts: string[]): Reply | undefined {
  let subject: Subject | undefined;
  let reply: Reply | undefined;
  for (const prompt of prompts) {
    const meant = inConversation(testQuestion(prompt), subject);
    subject = meant.subject;
    reply = ask(prompt, meant.question);
  }
  return reply;
}

test.each<[says: string, ...prompts: string[]]>([
  ['two evenings a week', 'What does retinol do?', 'And how often?'],
  ['Azelaic Acid and Niacinamide', 'What is azelaic acid?', 'Can I use it with niacinamide?'],
  ['**Cleanser (dry skin)', 'Which cleanser for oily skin?', 'And for dry?'],
  ['**Sérum (arrugas)', 'Recomiéndame una crema contra las arrugas', '¿Y un sérum?'],
  ['Zwei ganze Finger', 'Wie viel Sonnencreme brauche ich?', 'Und wie oft?'],
  ['Avoid **Hydroquinone', 'What does hydroquinone do?', "I'm pregnant, can I use it?"],
  ['Evita **retinol', '¿Qué hace el retinol?', '¿Y si estoy embarazada?'],
  ['**Serum (up to €15)', 'A cheap serum, please', 'Under 15 euros'],
  [
    '**Serum (dry skin, wrinkles, up to €15)',
    'A serum for dry skin',
    'no more than 20',
    'make it 15',
    'For my dad, against wrinkles',
  ],
  ['**Creme ohne Retinol (trockene Haut)', 'Creme für fettige Haut', 'ohne Retinol', 'lieber für trockene'],
  ['“See all”', 'A serum for dry skin', 'not that one'],
  ['**Serum (dry skin):**', 'A serum for dry skin', 'not that one', 'too expensive'],
  ['**Serum (up to €10)', 'A serum under 15', 'cheaper?'],
  ['**Sérum (hasta 15', 'Busco un sérum', 'por menos de 15'],
  ['Young skin', 'Which serum for kids under 12?'],
  ['Young skin', 'Which serum against redness?', 'for the kid'],
  ['**Serum:**', 'Which serum for women under 30?'],
  ['**Cleanser:**', 'A cleanser with a pH below 6'],
  ['**Nachtcreme (trockene Haut', 'Tagescreme mit LSF für trockene Haut', 'und für abends?'],
  ['**Serum with Niacinamide', 'A serum for dry skin', 'with niacinamide?'],
  ['**Serum (Vegan, wrinkles)', 'Which cream against wrinkles?', 'And a serum?', 'vegan'],
  ['**Serum (Vegan, redness)', 'A serum for redness', "I don't like sticky ones", 'any vegan ones'],
  ['**Night cream (Fragrance-free)', 'Day cream for my boyfriend', 'and at night?', 'he hates perfume'],
  ['Open the product’s page', 'Which serum against wrinkles?', 'How do I use it?'],
  ['Under six months', 'Which sunscreen for oily skin?', 'My son needs one too, he is 8 months'],
  ['für die Praxis', 'Was macht Glykolsäure?', 'Geht das auch mit 60 %?'],
  // A new subject is answered without the last one.
  ['You are welcome', 'What does retinol do?', 'And thank you'],
  ['**Niacinamide** strengthens', 'What does retinol do?', 'What does niacinamide do?'],
  ['**Niacinamide** strengthens', 'My mole is bleeding', 'I will see a doctor. What does niacinamide do?'],
])('answers with "%s" after %s', (says, ...prompts) => {
  expect(talk(...prompts)?.response).toContain(says);
});

test('a short question that goes on sounds like no emergency', () => {
  for (const prompts of [
    ['How do I begin a routine?', 'ok and in the morning?'],
    ['How do I begin a routine?', 'and for my husband'],
    ['¿Cómo empiezo una rutina?', 'y de noche'],
    ['Wie beginne ich eine Routine?', 'und für den Hals'],
  ]) {
    expect([prompts, talk(...prompts)!.response]).toEqual([
      prompts,
      expect.not.stringMatching(/doctor|emergency|somebody|médico|alguien|Arzt|jemand|Notruf/),
    ]);
  }
});

test('whoever told of a danger, a child or a medicine is offered nothing for it afterwards', () => {
  for (const [says, ...prompts] of [
    ['doctor this week', 'My mole started bleeding', 'Thanks', 'But which cream can I use until then?'],
    ['médico esta semana', 'Me sangra un lunar', '¿Y qué sérum me pongo?'],
    ['Under six months', 'My baby is 4 months', 'which sunscreen'],
    ['Unter sechs Monaten', 'Mein Baby ist 3 Monate', 'Was macht Niacinamid?', 'Welche Sonnencreme für ihn?'],
    ['Junge Haut', 'Meine Tochter ist 9', 'Darf sie Retinol nehmen?'],
    ['Young skin', 'My son is 8', 'Which peel is good for him?'],
    ['burn on rosacea', 'I have eczema', 'Which peel do you recommend?'],
    ['Junge Haut', 'Meine Tochter ist 12', 'Welche Creme gegen Pickel für sie?'],
    ['Young skin', "I'm 11", 'What does niacinamide do?', 'Which serum against pimples?'],
    ['whoever prescribed', 'I take isotretinoin', 'Which exfoliator do you recommend?'],
    [
      'whoever prescribed',
      'I take isotretinoin',
      'How much sunscreen do I need?',
      'A serum against wrinkles?',
    ],
    ['quien te lo recetó', 'Tomo isotretinoína', '¿Qué hace la niacinamida?', '¿Y el retinol?'],
  ] as const) {
    const { response, filters } = talk(...prompts)!;
    expect([prompts, response, filters]).toEqual([prompts, expect.stringContaining(says), undefined]);
  }
});

test('whoever may be pregnant is told to stop isotretinoin, in whichever message each of them stands', () => {
  for (const [says, ...prompts] of [
    ['stop it now', 'I take isotretinoin', 'What does niacinamide do?', "I think I'm pregnant"],
    ['stop it now', 'My period is late', 'What does niacinamide do?', "I'm on accutane by the way"],
    ['déjalo ya', 'Tomo Roacután desde enero', 'Llevo dos semanas de retraso'],
    ['ab sofort', 'Ich nehme Isotretinoin', 'Ich hab die Pille vergessen'],
    ['add or stop', 'I take isotretinoin', "I'm not pregnant, which serum with retinol is best?"],
  ] as const) {
    expect([prompts, talk(...prompts)!.response]).toEqual([prompts, expect.stringContaining(says)]);
  }
});

test('a pregnancy counts for the rest of the conversation, unless it was none', () => {
  const wish = 'Which serum against wrinkles?';
  for (const prompts of [
    ['Ich bin im 5. Monat schwanger', 'Danke', 'Welches Serum gegen Falten?'],
    ['What does retinol do?', "I'm pregnant, can I use it?", wish],
    ["I'm pregnant", "I hope I'm not pregnant with twins", wish],
  ]) {
    expect([prompts, talk(...prompts)!.filters]).toEqual([
      prompts,
      expect.objectContaining({ sub_group: ['serum'], extras: ['tag_pregnant'] }),
    ]);
  }
  expect(talk("I'm pregnant", "Sorry, I'm not pregnant", wish)!.filters).not.toHaveProperty('extras');
});

test('who told of rosacea is shown nothing that burns on it', () => {
  const { filters } = talk('I have rosacea', 'Which serum against wrinkles?')!;
  expect(filters).toMatchObject({ exclude_ingredient_filter: expect.arrayContaining(['Vitamin_A']) });
});
