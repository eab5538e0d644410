import { createAnswerReader, type Answer } from './answerReader';

const streamOf = (...pieces: string[]) =>
  pieces.map((content) => `data: ${JSON.stringify({ type: 'response', content })}\n\n`).join('');
const read = (...pieces: string[]) => createAnswerReader(jest.fn())(streamOf(...pieces), true);

const record = {
  response: 'Café **au lait**?\nThe "cure": ```no```, then rest {a while}. 🌙',
  thinking: 'It says "response": no.',
  'follow-up suggestions': ['Why?', 'And "then"?'],
  filters: { searchTerm: 'day cream', concern_redness: true },
};
const whole: Answer = {
  text: record.response,
  thinking: record.thinking,
  actions: record['follow-up suggestions'],
  filters: record.filters,
};
const inWords = (text: string) => text.match(/\s*\S+\s*/g)!;
const escaped = JSON.stringify(record).replace(
  /[^ -~]/g,
  (c) => `\\u${c.charCodeAt(0).toString(16).padStart(4, '0')}`,
);

test.each<[what: string, pieces: string[], expected: Partial<Answer>]>([
  [
    'pieces that go on',
    ['Hel', 'lo, wash your face, then pat your', ' skin.'],
    { text: 'Hello, wash your face, then pat your skin.' },
  ],
  ['all of it each time', ['Hel', 'Hello', 'Hello!'], { text: 'Hello!' }],
  [
    'a brace that begins no record',
    ['{', 'Brand} first, ', 'then {SPF}.'],
    { text: '{Brand} first, then {SPF}.' },
  ],
  ['the same again', ['SPF 5', '0', '0'], { text: 'SPF 500' }],
  ['a record', ['```json', ...inWords(JSON.stringify(record)), '\n```'], whole],
  ['a bare fence at its end', ['```json', JSON.stringify(record), '```'], whole],
  [
    'a record that names its language later',
    ['```', 'json\n{"response":"a', 'a","filters":null}', '\n```'],
    { text: 'aa' },
  ],
  ['a record without fences, in figures', [escaped], whole],
  [
    'words around it',
    ['Here: ', '```json', '{"response":"it"}', '```', ' That is all.'],
    { text: 'Here: it That is all.' },
  ],
  [
    'no end',
    ['```json', '{"response":"It', ' helps","filters":{"brand":["Oak"]'],
    { text: 'It helps', filters: { brand: ['Oak'] } },
  ],
  [
    'one wrong member',
    ['{"response":"Yes","filters":{oops},"follow-up suggestions":[\\"Why?\\"]}'],
    { text: 'Yes', actions: ['Why?'] },
  ],
  ['nothing', ['```json'], { text: '' }],
])('reads %s', (_, pieces, expected) => expect(read(...pieces)).toMatchObject(expected));

test('however the network cuts it, the text only grows and is whole in the end', () => {
  const stream = `data: {"type":"thread_id","content":"t1"}\n\n${streamOf('```json', ...inWords(escaped), '\n```')}data: [DONE]\n\n`;
  for (const step of [1, 7, 61]) {
    const onThread = jest.fn();
    const reader = createAnswerReader(onThread);
    let before = '';
    for (let at = 0; at < stream.length; at += step) {
      const { text } = reader(stream.slice(0, at));
      expect(text.startsWith(before)).toBe(true);
      before = text;
    }
    expect(reader(stream, true)).toEqual(whole);
    expect(onThread.mock.calls).toEqual([['t1']]);
  }
});
