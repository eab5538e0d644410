import { type Brand, brandTable } from '../catalogue/brandTable';
import { type Container, kindOf } from '../catalogue/products/productKindTable';
import { seededRandom } from '../catalogue/seededRandom';
import { brightness, darker, lighter, mix, turnHue } from './colors';
import { drawContainer, type PackColors } from './containers';
import { drawLabel } from './labels';
import { round } from './svg';

/** What a pack is drawn from; a product that a user added has no brand of ours. */
export interface PackedProduct {
  id: number;
  name: string;
  brand: string;
  sub_group?: string | null;
  consistency?: string | null;
}

const containersByConsistency: Readonly<Record<string, Container>> = {
  stick: 'stick',
  spray: 'spray',
  mist: 'spray',
  bar: 'bar',
  wipes: 'wipes',
  sheet: 'sachet',
  foam: 'foamer',
  mousse: 'foamer',
};

/** Kinds of products with one usual container, whatever their consistency. */
const fixedPacks = new Set(['lip stick', 'makeup', 'perfume', 'eye makeup', 'concealer', 'nail care']);

function containerOf({ name, sub_group, consistency }: PackedProduct): Container {
  if (/\bpads\b/i.test(name)) return 'jar';
  const usual = kindOf(sub_group)?.container ?? 'tube';
  if (fixedPacks.has(sub_group ?? '')) return usual;
  if (consistency === 'oil' && usual !== 'dropper') return 'bottle';
  return containersByConsistency[consistency ?? ''] ?? usual;
}

function brandOf(name: string): Pick<Brand, 'name' | 'style' | 'colors' | 'id'> {
  const known = brandTable.find((brand) => brand.name === name);
  if (known) return known;
  const random = seededRandom(`unknown brand ${name}`);
  const model = random.pick(brandTable);
  return { id: 0, name, style: model.style, colors: model.colors };
}

const shadeColors: Readonly<Record<string, string>> = {
  Rosewood: '#9e4f4f',
  Terracotta: '#c0603f',
  'Nude Beige': '#d9a98c',
  Brick: '#a23a2e',
  Mulberry: '#7a2448',
  'Soft Peach': '#f0a988',
  Cocoa: '#6f4230',
  Ivory: '#f1ddc6',
  'Warm Sand': '#dcb48d',
  Plum: '#5f2a4d',
  Coral: '#ef6f5c',
  Honey: '#c98a4b',
};

export interface DrawnPack {
  /** The drawn pack with its shadow; it stands on y = 372 in a square of 400. */
  content: string;
  top: number;
  left: number;
  right: number;
  colors: PackColors;
}

export function drawPack(product: PackedProduct): DrawnPack {
  const brand = brandOf(product.brand);
  const random = seededRandom(`pack of ${product.id} ${product.name}`);
  const container = containerOf(product);
  const colors = colorsOf(product, brand, container);
  const shape = drawContainer(container, colors);
  const seed = random.whole(0, 11);
  const strength = /\b(SPF \d+|\d+(?:\.\d+)?%)/.exec(product.name)?.[1];
  // A little bottle of polish shows its colour; there is room for the maker's name only.
  const texts = { brand: brand.name, name: container === 'polish' ? '' : product.name, strength };
  const label = drawLabel(container === 'polish' ? 'seoul' : brand.style, texts, colors, shape.label, seed);
  const [left, right] = shape.foot;
  const clip = `body${product.id}`;
  const content = [
    `<defs><linearGradient id="round"><stop offset="0" stop-color="#000" stop-opacity=".26"/><stop offset=".1" stop-color="#000" stop-opacity=".07"/><stop offset=".2" stop-color="#fff" stop-opacity=".34"/><stop offset=".32" stop-color="#fff" stop-opacity=".06"/><stop offset=".7" stop-color="#000" stop-opacity=".02"/><stop offset=".92" stop-color="#000" stop-opacity=".13"/><stop offset="1" stop-color="#000" stop-opacity=".24"/></linearGradient><radialGradient id="shadow"><stop offset="0" stop-opacity=".3"/><stop offset="1" stop-opacity="0"/></radialGradient><clipPath id="${clip}"><path d="${shape.body}"/></clipPath></defs>`,
    `<ellipse cx="${(left + right) / 2}" cy="373" rx="${round((right - left) * 0.62)}" ry="10" fill="url(#shadow)"/>`,
    shape.behind ?? '',
    `<path d="${shape.body}" fill="${colors.pack}"/>`,
    `<g clip-path="url(#${clip})">${label.ground}</g>`,
    label.print,
    `<path d="${shape.body}" fill="url(#round)"/>`,
    // White packs on a white page need an edge.
    brightness(colors.pack) > 0.88
      ? `<path d="${shape.body}" fill="none" stroke="#000" stroke-opacity=".09"/>`
      : '',
    shape.front ?? '',
  ].join('');
  return { content, colors, top: shape.top, left, right };
}

function colorsOf(
  product: PackedProduct,
  brand: Pick<Brand, 'style' | 'colors'>,
  container: Container,
): PackColors {
  const [pack, accent, ink] = brand.colors;
  // A range of products shares its colour, and the first word of its names: that is how ranges are told apart.
  const range = seededRandom(`range ${product.brand} ${product.name.split(' ')[0]}`);
  const isUniform = brand.style === 'luxury' || brand.style === 'tokyo' || brand.style === 'actives';
  const turned = isUniform ? accent : turnHue(accent, range.pick([0, 0, 24, -22, 42, -45]));
  // Yellow and lime turn out glaring where the other colours are merely fresh.
  const ownAccent = brightness(turned) > 0.72 && turned !== accent ? mix(turned, accent, 0.5) : turned;
  const ownPack =
    brand.style === 'playful' || brand.style === 'seoul'
      ? mix(pack, ownAccent, range.pick([0, 0.12, 0.22]))
      : brand.style === 'botanical' && range.chance(0.3)
        ? mix(pack, ownAccent, 0.18)
        : pack;
  const shade = Object.keys(shadeColors).find((name) => product.name.endsWith(name));
  const content = shadeColors[shade ?? ''] ?? mix(ownAccent, '#b0524a', 0.3);
  if (container === 'polish')
    return {
      pack: content,
      accent: content,
      ink: brightness(content) > 0.6 ? '#2b2b2b' : '#ffffff',
      cap: '#222326',
      content,
    };
  return { pack: ownPack, accent: ownAccent, ink, cap: capOf(brand.style, ownPack, ownAccent), content };
}

function capOf(style: Brand['style'], pack: string, accent: string): string {
  switch (style) {
    case 'luxury':
      return brightness(pack) < 0.4 ? '#c9ab6d' : darker(accent, 0.1);
    case 'actives':
      return brightness(pack) < 0.4 ? '#e9e5da' : '#2c2d30';
    case 'botanical':
      return '#c8a27a';
    case 'pharmacy':
    case 'tokyo':
      return lighter(pack, 0.6);
    case 'seoul':
      return lighter(accent, 0.72);
    case 'everyday':
      return darker(accent, 0.06);
    case 'playful':
      return accent;
  }
}
