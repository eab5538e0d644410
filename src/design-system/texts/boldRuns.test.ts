import { boldRuns } from './boldRuns';

const marked = (text: unknown) => boldRuns(text).map(({ words, isBold }) => (isBold ? `<${words}>` : words));

it.each([
  ['Use **sunscreen** daily', ['Use ', '<sunscreen>', ' daily']],
  ['**One** and **two**', ['<One>', ' and ', '<two>']],
  ['An **open pair', ['An **open pair']],
  ['No **run over\ntwo** lines', ['No **run over\ntwo** lines']],
  ['**retinol**retinol', ['<retinol>', '<retinol>']],
  ['', []],
  [42, []],
])('cuts %j', (text, segments) => expect(marked(text)).toEqual(segments));
