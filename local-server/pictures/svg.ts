import { escapeHtml } from '../frame/htmlPage';

/** Names come from records that people may have written: nothing of them may become markup. */
const escapeText = (text: string) => escapeHtml(text).replace(/\p{Cc}/gu, '');

export interface TextStyle {
  size: number;
  family: 'serif' | 'sans' | 'round' | 'mono';
  color: string;
  weight?: number;
  /** Space between letters, as a share of the font size. */
  spread?: number;
  italic?: boolean;
  anchor?: 'start' | 'middle';
}

const families: Readonly<Record<TextStyle['family'], string>> = {
  serif: "Georgia,'Times New Roman',serif",
  sans: "'Helvetica Neue',Helvetica,Arial,sans-serif",
  round: "'Trebuchet MS','Lucida Grande',Verdana,sans-serif",
  mono: "'SF Mono',Menlo,Consolas,'DejaVu Sans Mono',monospace",
};

/** How wide a letter is on average, in parts of the size. */
const letterWidths: Readonly<Record<TextStyle['family'], number>> = {
  serif: 0.5,
  sans: 0.53,
  round: 0.54,
  mono: 0.6,
};

export function textWidth(text: string, { size, family, weight = 400, spread = 0 }: TextStyle): number {
  const narrow = (text.match(/[ijltfrI.,' ]/g) ?? []).length;
  const capitals = (text.match(/[A-ZÀ-ÞMW%&]/g) ?? []).length;
  const letters = family === 'mono' ? text.length : text.length - narrow * 0.45 + capitals * 0.28;
  return letters * size * letterWidths[family] * (weight > 500 ? 1.06 : 1) + text.length * spread * size;
}

/** Breaks a text into lines of a width; the last one ends in "…" when there are too many. */
export function wrap(text: string, style: TextStyle, width: number, mostLines: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(/\s+/)) {
    const longer = lines.length > 0 ? `${lines.at(-1)} ${word}` : word;
    if (lines.length > 0 && textWidth(longer, style) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines.length <= mostLines ? lines : [...lines.slice(0, mostLines - 1), `${lines[mostLines - 1]}…`];
}

/** Draws a line of text, squeezed when a browser's letters turn out wider than reckoned. */
export function textLine(text: string, x: number, y: number, style: TextStyle, widest?: number): string {
  const { size, family, color, weight, spread, italic, anchor = 'middle' } = style;
  const attributes = [
    `x="${round(x)}" y="${round(y)}" font-size="${round(size)}" font-family="${families[family]}" fill="${color}" text-anchor="${anchor}"`,
    weight && `font-weight="${weight}"`,
    spread && `letter-spacing="${round(spread * size)}"`,
    italic && 'font-style="italic"',
    widest &&
      textWidth(text, style) > widest &&
      `textLength="${round(widest)}" lengthAdjust="spacingAndGlyphs"`,
  ];
  return `<text ${attributes.filter(Boolean).join(' ')}>${escapeText(text)}</text>`;
}

export const round = (value: number) => Math.round(value * 10) / 10;

export function svg(width: number, height: number, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;
}
