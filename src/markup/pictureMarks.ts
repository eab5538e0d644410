export type Piece = { text: string } | { picture: string };

const picture = /!\[|\]\(|\)|\n/g;
/** The marks around a picture with blanks in them, as some editors write them. */
const spacedPicture = /!\s\[\s|\]\s\(|\)|\n/g;

/**
 * Splits a text at its pictures, "![what it shows](address)", none of which spans lines. The marks are found in one
 * pass: a single pattern would backtrack quadratically over a text that is made for it.
 */
export function splitAtPictures(text: string, marks = picture): Piece[] {
  const pieces: Piece[] = [];
  let done = 0;
  let begin = -1;
  let address = -1;
  for (const { 0: mark, index } of text.matchAll(marks)) {
    if (mark === ')' && address >= 0) {
      pieces.push({ text: text.slice(done, begin) }, { picture: text.slice(address, index) });
      done = index + 1;
    }
    if (mark === '\n' || (mark === ')' && address >= 0)) begin = address = -1;
    else if (mark.startsWith('!') && begin < 0) begin = index;
    else if (mark.startsWith(']') && begin >= 0 && address < 0) address = index + mark.length;
  }
  return [...pieces, { text: text.slice(done) }];
}

export interface PictureLine {
  /** Empty when the mark has no address. */
  address: string;
  alt: string;
}

/** The picture of a line that holds one. */
export function pictureOfLine(line: string): PictureLine | undefined {
  const isPicture = [picture, spacedPicture].some((marks) => splitAtPictures(line, marks).length > 1);
  if (!isPicture) return undefined;
  const [inside = ''] = line
    .split(')')
    .slice(0, -1)
    .flatMap((part) => /\((.+)/s.exec(part)?.[1] ?? []);
  return { address: inside.replace(/\s/g, ''), alt: /!\s?\[(.*?)\]/.exec(line)?.[1]?.trim() ?? '' };
}
