import { processorTime } from '../../scripts/jest/processorTime';
import { linesOf, readLine } from './markupLines';
import { splitAtPictures } from './pictureMarks';

const picture = (address: string, alt: string) => ({ kind: 'picture', address, alt });

test.each([
  ['## Skin **care**', { kind: 'heading', rank: 2, text: 'Skin care' }],
  ['### Steps', { kind: 'heading', rank: 3, text: 'Steps' }],
  ['#### Note', { kind: 'text', text: '#### Note' }],
  ['- Apply', { kind: 'bullet', text: 'Apply' }],
  ['* Apply', { kind: 'bullet', text: 'Apply' }],
  ['-Apply', { kind: 'bullet', text: 'pply' }],
  ['-🌙Apply', { kind: 'bullet', text: 'Apply' }],
  ['-- Rinse', { kind: 'indented', text: 'Rinse' }],
  ['+ **Gentle**', { kind: 'good', text: '**Gentle**' }],
  ['~ Drying', { kind: 'bad', text: 'Drying' }],
  ['% ### **Tip**', { kind: 'box', fontSize: 18, text: 'Tip' }],
  ['% ## Tip', { kind: 'box', fontSize: 24, text: 'Tip' }],
  ['50 % **less**', { kind: 'bold', text: '50 % **less**' }],
  ['_btn_more _yt_abc', { kind: 'button' }],
  ['_yt_a1 now', { kind: 'video', id: 'a1 now', isStory: false }],
  ['_ytstory_a1', { kind: 'video', id: 'a1', isStory: true }],
  ['*softly*', { kind: 'italic', text: 'softly' }],
  [' - item', { kind: 'text', text: ' - item' }],
  ['a :: b', undefined],
  ['-', undefined],
  ['![A shelf](https://a.example/b c.png) - x', picture('https://a.example/bc.png', 'A shelf')],
  ['! [ A shelf ] ( https://a.example/b.png )', picture('https://a.example/b.png', 'A shelf')],
  ['## ![](x.png)', picture('x.png', '')],
  ['![A shelf]()', undefined],
  ['![](x.mp4)', undefined],
])('%s', (line, expected) => expect(readLine(line)).toEqual(expected));

test('titles of the first rank and empty lines are left out', () => {
  expect(linesOf('# Title\n\n## Sub\n# Again\ntext')).toEqual(['## Sub', 'text']);
});

test('a text is cut at its pictures, each on one line', () => {
  expect(splitAtPictures('Here: ![a](https://x/1.png)![](2) see https://x\n![no\n](3) (4)')).toEqual([
    { text: 'Here: ' },
    { picture: 'https://x/1.png' },
    { text: '' },
    { picture: '2' },
    { text: ' see https://x\n![no\n](3) (4)' },
  ]);
});

test('a text made to hold the app up is read at once', () => {
  const parts = ['![](', '![', '![]()(((', '**', '*', '! [ ] (', '%', '_yt_'];
  const milliseconds = processorTime(() => parts.forEach((part) => readLine(part.repeat(30_000))));
  expect(milliseconds).toBeLessThan(1000);
});
