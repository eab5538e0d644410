/*
 * Draws a brand's logo and its cover as SVG text from the colours and style in its table entry.
 * Both use the pack's colour as background, or a tint of the accent if the pack is nearly white,
 * so that the picture keeps some colour. The logo sets the brand's letters in the lettering of its
 * style, while the cover lines up the drawings that `drawPack` makes of its products.
 */
import type { Brand } from '../catalogue/brandTable';
import { brightness, darker, lighter } from './colors';
import { drawPack, type PackedProduct } from './packshot';
import { svg, type TextStyle, textLine } from './svg';

const lettering: Readonly<
  Record<Brand['style'], Pick<TextStyle, 'family' | 'weight' | 'spread' | 'italic'>>
> = {
  pharmacy: { family: 'sans', weight: 700 },
  botanical: { family: 'serif' },
  actives: { family: 'mono', weight: 700 },
  seoul: { family: 'sans', weight: 300, spread: 0.08 },
  tokyo: { family: 'serif', spread: 0.1 },
  luxury: { family: 'serif', spread: 0.14 },
  everyday: { family: 'round', weight: 700 },
  playful: { family: 'round', weight: 800 },
};

/** A brand's logo, drawn to stand in a round frame. */
export function drawLogo({ name, style, colors: [pack, accent, ink] }: Brand): string {
  const look = lettering[style];
  const ground = brightness(pack) > 0.9 ? lighter(accent, 0.82) : pack;
  // Punctuation goes before the name is split, but "&" stays and counts as a word: "Dr. Sun & Co"
  // gives "DS", and "A & B" gives "A&".
  const initials =
    style === 'luxury' || style === 'tokyo'
      ? name.slice(0, 1)
      : name
          .replace(/[^\p{Letter}\s&]/gu, '')
          .split(/\s+/)
          .slice(0, 2)
          .map((word) => word.slice(0, 1))
          .join('');
  const mark = style === 'playful' ? name.slice(0, 2).toLowerCase() : initials;
  const ring =
    style === 'luxury' || style === 'botanical'
      ? `<circle cx="100" cy="100" r="84" fill="none" stroke="${accent}" stroke-width="2"/>`
      : '';
  const dot =
    style === 'tokyo' || style === 'seoul'
      ? `<circle cx="132" cy="66" r="${style === 'seoul' ? 34 : 9}" fill="${accent}" opacity="${style === 'seoul' ? 0.35 : 1}"/>`
      : '';
  const size = mark.length > 1 ? 68 : 86;
  // The mark's `spread: 0` must follow `...look` to override the wide spacing of some styles,
  // which the name below keeps. The mark's height follows its size: 117.68 for two letters, 122.36
  // for one.
  return svg(
    200,
    200,
    `<circle cx="100" cy="100" r="100" fill="${ground}"/>${ring}${dot}${textLine(mark, 100, 100 + size * 0.26, { size, color: ink, ...look, spread: 0 })}${textLine(name, 100, 152, { size: 14, color: ink, ...look }, 124)}`,
  );
}

/** A brand's cover picture: its products in a row. */
export function drawCover({ colors: [pack, accent] }: Brand, products: readonly PackedProduct[]): string {
  const wall = brightness(pack) > 0.9 ? lighter(accent, 0.7) : pack;
  const packs = products.map((product, at) => {
    const near = at % 2 === 0;
    const scale = near ? 0.92 : 0.78;
    // Moves the middle of a pack's own square, x = 200, to 180 + 196 * at, and its ground line, y
    // = 372, to 452 or 424, whatever the scale. The fifth pack is centred at 964; a sixth would be
    // at 1160, beyond the picture's width of 1080.
    return {
      near,
      drawing: `<g transform="translate(${80 + at * 196 - 200 * scale + 100} ${(near ? 452 : 424) - 372 * scale}) scale(${scale})">${drawPack(product).content}</g>`,
    };
  });
  // SVG paints in document order, so the smaller packs at the back come first and the near ones
  // overlap them.
  const inOrder = [...packs.filter(({ near }) => !near), ...packs.filter(({ near }) => near)];
  return svg(
    1080,
    480,
    `<defs><linearGradient id="wall" x2="0" y2="1"><stop offset="0" stop-color="${lighter(wall, 0.45)}"/><stop offset="1" stop-color="${wall}"/></linearGradient></defs><rect width="1080" height="480" fill="url(#wall)"/><rect y="400" width="1080" height="80" fill="${darker(wall, 0.07)}"/>${inOrder.map(({ drawing }) => drawing).join('')}`,
  );
}
