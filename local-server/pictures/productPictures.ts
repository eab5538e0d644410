import { barcodeOf } from '../catalogue/barcode';
import { lighter, mix } from './colors';
import { type DrawnPack, drawPack, type PackedProduct } from './packshot';
import { round, svg, textLine, wrap } from './svg';

export interface PicturedProduct extends PackedProduct {
  ingredients_normalized?: readonly string[] | null;
}

/** A picture that the pack fills, whether it is a tall bottle or a low jar. */
function packAlone(product: PicturedProduct, size: number): string {
  const { content, top, left, right } = drawPack(product);
  const side = Math.max(380 - top, right - left + 30) + 14;
  const x = (left + right) / 2 - side / 2;
  const y = (top + 380) / 2 - side / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${round(x)} ${round(y)} ${round(side)} ${round(side)}" width="${size}" height="${size}">${content}</svg>`;
}

/** Draws the pack standing at `y` with its middle at `x`. Small packs stay smaller than `height`. */
function standing({ content, top, left, right }: DrawnPack, x: number, y: number, height: number): string {
  const scale = Math.min(height / (372 - top), (height * 1.1) / (right - left), height / 240);
  return `<g transform="translate(${round(x - ((left + right) / 2) * scale)} ${round(y - 372 * scale)}) scale(${round(scale * 10) / 10})">${content}</g>`;
}

function onStage(product: PicturedProduct): string {
  const pack = drawPack(product);
  const wall = mix(lighter(pack.colors.accent, 0.78), '#f4f1ec', 0.35);
  return svg(
    600,
    600,
    `<defs><linearGradient id="wall" x2="0" y2="1"><stop offset="0" stop-color="${lighter(wall, 0.35)}"/><stop offset="1" stop-color="${wall}"/></linearGradient></defs><rect width="600" height="600" fill="url(#wall)"/><ellipse cx="300" cy="566" rx="420" ry="92" fill="${lighter(wall, 0.55)}"/><circle cx="300" cy="290" r="210" fill="#fff" opacity=".38"/>${standing(pack, 300, 530, 430)}`,
  );
}

function asHeader(product: PicturedProduct): string {
  const pack = drawPack(product);
  const tint = lighter(pack.colors.accent, 0.55);
  return svg(
    960,
    480,
    `<defs><linearGradient id="sky" x2="1" y2="1"><stop offset="0" stop-color="${lighter(tint, 0.5)}"/><stop offset="1" stop-color="${tint}"/></linearGradient></defs><rect width="960" height="480" fill="url(#sky)"/><circle cx="770" cy="120" r="260" fill="#fff" opacity=".22"/><circle cx="180" cy="430" r="200" fill="${pack.colors.accent}" opacity=".13"/>${standing(pack, 480, 436, 360)}`,
  );
}

/** A picture of the product as somebody would photograph it at home. */
function inBathroom(product: PicturedProduct): string {
  const tiles = Array.from(
    { length: 5 },
    (_, row) =>
      `M0,${row * 110 - 20}h600M${row % 2 ? 75 : 0},${row * 110 - 20}v110M${row % 2 ? 225 : 150},${row * 110 - 20}v110M${row % 2 ? 375 : 300},${row * 110 - 20}v110M${row % 2 ? 525 : 450},${row * 110 - 20}v110`,
  ).join('');
  return svg(
    600,
    600,
    `<rect width="600" height="600" fill="#e6ecea"/><path d="${tiles}" stroke="#fff" stroke-width="5"/><rect y="520" width="600" height="80" fill="#b98d62"/><rect y="520" width="600" height="10" fill="#d3ab80"/>${standing(drawPack(product), 300, 532, 430)}`,
  );
}

/** The back of the pack: what a camera reads ingredients and barcode from. */
function backOfPack(product: PicturedProduct): string {
  const heading = { size: 26, family: 'sans', color: '#111', weight: 700, anchor: 'start' } as const;
  const print = { size: 21, family: 'sans', color: '#111', anchor: 'start' } as const;
  const names = (product.ingredients_normalized ?? []).join(', ').toUpperCase();
  const lines = wrap(`INGREDIENTS: ${names}.`, print, 500, 16);
  const text = lines.map((line, at) => textLine(line, 50, 150 + at * 29, print, 500)).join('');
  return svg(
    600,
    800,
    `<rect width="600" height="800" fill="#fdfdfb"/>${textLine(product.brand, 50, 66, heading, 500)}${textLine(product.name, 50, 98, { ...print, size: 20 }, 500)}${text}${barcode(barcodeOf(product.id).slice(1), 170, 640)}`,
  );
}

const leftCodes = [
  '0001101',
  '0011001',
  '0010011',
  '0111101',
  '0100011',
  '0110001',
  '0101111',
  '0111011',
  '0110111',
  '0001011',
];
const parities = [
  'LLLLLL',
  'LLGLGG',
  'LLGGLG',
  'LLGGGL',
  'LGLLGG',
  'LGGLLG',
  'LGGGLL',
  'LGLGLG',
  'LGLGGL',
  'LGGLGL',
];

const inverted = (code: string) => code.replace(/[01]/g, (bit) => (bit === '0' ? '1' : '0'));
const reversed = (code: string) => [...code].toReversed().join('');

/** EAN-13: the first digit hides in how the next six are written. */
export function barcodeBits(digits: string): string {
  const [first = '0', ...others] = digits;
  const parity = parities[Number(first)]!;
  const left = others.slice(0, 6).map((digit, at) => {
    const code = leftCodes[Number(digit)]!;
    return parity[at] === 'L' ? code : reversed(inverted(code));
  });
  const right = others.slice(6).map((digit) => inverted(leftCodes[Number(digit)]!));
  return `101${left.join('')}01010${right.join('')}101`;
}

function barcode(digits: string, x: number, y: number): string {
  const bars = [...barcodeBits(digits)]
    .map((bit, at) => (bit === '1' ? `M${round(x + at * 2.8)},${y}h2.800v110h-2.800z` : ''))
    .join('');
  const text = { size: 24, family: 'mono', color: '#000', spread: 0.22 } as const;
  return `<rect x="${x - 30}" y="${y - 12}" width="326" height="150" fill="#fff"/><path d="${bars}" fill="#000"/>${textLine(digits, x + 133, y + 132, text)}`;
}

const drawings: Readonly<Record<string, (product: PicturedProduct) => string>> = {
  thumbnail: (product) => packAlone(product, 160),
  list: (product) => packAlone(product, 240),
  main: onStage,
  hero: asHeader,
  photo: inBathroom,
  back: backOfPack,
};

export function drawProduct(product: PicturedProduct, use: string): string | undefined {
  return Object.hasOwn(drawings, use) ? drawings[use]!(product) : undefined;
}
