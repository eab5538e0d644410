import { readableName, readableText } from './readableText';

test.each([
  [' Night\n\tcream ', 'Night cream'],
  ['Cream \u202Emaerc\u0000', 'Cream maerc'],
  ['\u200B \u2060\u0007', ''],
  ['\u200D\u200F\u3164\u2800', ''],
])('of the name %j, %j is kept', (typed, name) => {
  expect(readableName(typed)).toBe(name);
});

test.each(['👩🏽‍🎓 ❤️ 🏴󠁧󠁢󠁥󠁮󠁧󠁿', 'می‌خواهم شُكْرًا', 'שָׁלוֹם\u200F!', 'Crème e\u0301', '1️⃣', 'ไทย', '.'])(
  '%s stays as it is',
  (text) => {
    expect(readableText(text)).toBe(text);
    expect(readableName(text)).toBe(text);
  },
);

test('a text keeps its lines', () => {
  expect(readableText('One\r\n\n\tTwo\u0000 ')).toBe('One\r\n\n\tTwo ');
});
