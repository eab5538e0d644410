import { pictureOfLine, type PictureLine } from './pictureMarks';

/** A line of the app's own markup, read by the first rule that fits. */
export type MarkupLine =
  | ({ kind: 'picture' } & PictureLine)
  | { kind: 'heading'; rank: 2 | 3; text: string }
  | { kind: 'bullet' | 'indented' | 'good' | 'bad'; text: string }
  | { kind: 'box'; fontSize: 16 | 18 | 24; text: string }
  | { kind: 'video'; id: string; isStory: boolean }
  | { kind: 'button' }
  | { kind: 'bold' | 'italic' | 'text'; text: string };

const h1Pattern = /^#[^#]/;
const h2Pattern = /^##[^#]/;
const h3Pattern = /^###[^#]/;
const h2PatternInside = /##[^#]/;
const h3PatternInside = /###[^#]/;
const leftoverPattern = /[#*]/g;
const boldPattern = /\*\*.*?\*\*/;
const italicPattern = /\*.*?\*/;
// With the `u` flag, `[^-]` matches a whole emoji: the character after a line's marker is removed with it.
const bulletAst = /^\*\s/;
const bulletLvlOne = /^-[^-]/u;
const bulletLvlTwo = /^--[^-]/u;
const bulletPos = /^\+[^+]/u;
const bulletNeg = /^~[^~]/u;
const bkgPattern = /^%[^%]/;
const btnPattern = /_btn_[\w-]+/;
const ytPattern = /_yt_[a-z\d]+/i;
const ytStoryPattern = /_ytstory_[a-z\d]+/i;

const withoutMarks = (line: string) => line.replace(leftoverPattern, '').trim();
const without = (marker: RegExp, line: string) => line.replace(marker, '').trim();

const boxSize = (line: string) => (h3PatternInside.test(line) ? 18 : h2PatternInside.test(line) ? 24 : 16);

/** The lines of a text without the empty ones, and without its main title, which is shown elsewhere. */
export const linesOf = (content: string): string[] =>
  content.split('\n').filter((line) => line && !h1Pattern.test(line));

export function readLine(line: string): MarkupLine | undefined {
  const picture = pictureOfLine(line);
  if (picture) {
    const isShown = picture.address && !picture.address.endsWith('.mp4');
    return isShown ? { kind: 'picture', ...picture } : undefined;
  }

  if (h2Pattern.test(line)) return { kind: 'heading', rank: 2, text: withoutMarks(line) };
  if (h3Pattern.test(line)) return { kind: 'heading', rank: 3, text: withoutMarks(line) };
  if (bulletLvlOne.test(line) || bulletAst.test(line))
    return { kind: 'bullet', text: without(bulletLvlOne, line.replace(bulletAst, '')) };
  if (bulletLvlTwo.test(line)) return { kind: 'indented', text: without(bulletLvlTwo, line) };
  if (bulletPos.test(line)) return { kind: 'good', text: without(bulletPos, line) };
  if (bulletNeg.test(line)) return { kind: 'bad', text: without(bulletNeg, line) };
  if (bkgPattern.test(line))
    return { kind: 'box', fontSize: boxSize(line), text: withoutMarks(line.replace('% ', '')) };
  if (boldPattern.test(line)) return { kind: 'bold', text: line };
  if (btnPattern.test(line)) return { kind: 'button' };
  if (ytPattern.test(line)) return { kind: 'video', id: line.replace('_yt_', ''), isStory: false };
  if (ytStoryPattern.test(line)) return { kind: 'video', id: line.replace('_ytstory_', ''), isStory: true };
  if (italicPattern.test(line)) return { kind: 'italic', text: line.replaceAll('*', '') };
  return line.length > 1 && !line.includes('::') ? { kind: 'text', text: line } : undefined;
}
