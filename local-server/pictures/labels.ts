import type { BrandStyle } from '../catalogue/brandTable';
import { brightness, darker, lighter, mix } from './colors';
import type { ContainerShape, PackColors } from './containers';
import { round, type TextStyle, textLine, textWidth, wrap } from './svg';

export interface LabelTexts {
  brand: string;
  name: string;
  /** "SPF 50", "10%": what some packs print large. */
  strength?: string;
  size?: string;
}

type Area = ContainerShape['label'];

interface Label {
  /** The pattern on the whole body of the pack, cut off at its edges. */
  ground: string;
  print: string;
}

/** The font size at which a text fills the width without breaking a word, within limits. */
function fittingSize(text: string, style: TextStyle, width: number, most: number): number {
  const longest = text.split(/\s+/).reduce((one, other) => (one.length >= other.length ? one : other), '');
  return Math.max(7, Math.min(most, (width / Math.max(1, textWidth(longest, { ...style, size: 10 }))) * 10));
}

function block(
  lines: readonly string[],
  x: number,
  y: number,
  style: TextStyle,
  width: number,
  leading = 1.2,
) {
  return lines.map((line, at) => textLine(line, x, y + at * style.size * leading, style, width)).join('');
}

const rule = (x: number, y: number, width: number, color: string, height = 1.2) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${height}" fill="${color}"/>`;

/** Small packs have room for the brand and two lines, tall ones for more. */
function roomFor({ width, height }: Area) {
  const isLow = height < 130 && width > height;
  return { isLow, unit: Math.min(width, height * (isLow ? 1.3 : 1.45)) / 98 };
}

export function drawLabel(
  style: BrandStyle,
  texts: LabelTexts,
  colors: PackColors,
  area: Area,
  seed: number,
): Label {
  return styles[style](texts, colors, area, seed);
}

const center = ({ x, width }: Area) => x + width / 2;

const styles: Readonly<
  Record<BrandStyle, (texts: LabelTexts, colors: PackColors, area: Area, seed: number) => Label>
> = {
  /** A white label with a coloured band and everything in its place. */
  pharmacy({ brand, name }, { accent, ink }, area) {
    const { isLow, unit } = roomFor(area);
    const band = area.y + area.height * (isLow ? 0.9 : 0.74);
    const brandStyle: TextStyle = { size: 13 * unit, family: 'sans', color: ink, weight: 700 };
    const nameStyle: TextStyle = { size: 10.5 * unit, family: 'sans', color: ink };
    const lines = wrap(name, nameStyle, area.width, isLow ? 2 : 4);
    return {
      ground: `<rect x="0" y="${round(band)}" width="400" height="${isLow ? 12 : 30}" fill="${accent}"/><rect x="0" y="${round(band + (isLow ? 14 : 34))}" width="400" height="3" fill="${lighter(accent, 0.5)}"/>`,
      print:
        textLine(
          brand,
          center(area),
          area.y + 16 * unit,
          { ...brandStyle, size: fittingSize(brand, brandStyle, area.width, 15 * unit) },
          area.width,
        ) +
        rule(center(area) - 14 * unit, area.y + 25 * unit, 28 * unit, accent, 1.6) +
        block(lines, center(area), area.y + 42 * unit, nameStyle, area.width),
    };
  },

  /** A label in paper colours with a sprig of leaves. */
  botanical({ brand, name }, { accent, ink, pack }, area, seed) {
    const { isLow, unit } = roomFor(area);
    const nameStyle: TextStyle = { size: 11 * unit, family: 'serif', color: ink, italic: true };
    const brandStyle: TextStyle = { size: 12.5 * unit, family: 'serif', color: ink };
    const stem = center(area);
    const top = isLow ? area.y + 10 * unit : area.y + 66 * unit;
    const leaf = mix(accent, pack, 0.15);
    const sprig = isLow
      ? ''
      : Array.from({ length: 3 + (seed % 3) }, (_, at) => {
          const y = area.y + 52 * unit - at * 10.5 * unit;
          const reach = (17 - at * 2.2) * unit;
          const side = (way: 1 | -1) =>
            `<path d="M${round(stem)},${round(y)}q${round(way * reach * 0.5)},${round(-reach * 0.72)} ${round(way * reach)},${round(-reach * 0.62)}q${round(-way * reach * 0.1)},${round(reach * 0.7)} ${round(-way * reach)},${round(reach * 0.62)}z" fill="${leaf}"/>`;
          return side(1) + side(-1);
        }).join('') +
        `<path d="M${round(stem)},${round(area.y + 58 * unit)}v${round(-56 * unit)}" stroke="${leaf}" stroke-width="1.400"/>`;
    return {
      ground: '',
      print:
        sprig +
        textLine(
          brand,
          stem,
          top + 12 * unit,
          { ...brandStyle, size: fittingSize(brand, brandStyle, area.width, 15 * unit) },
          area.width,
        ) +
        rule(stem - 18 * unit, top + 20 * unit, 36 * unit, ink, 0.7) +
        block(wrap(name, nameStyle, area.width, isLow ? 2 : 4), stem, top + 36 * unit, nameStyle, area.width),
    };
  },

  /** A label that shows the recipe, and nothing for decoration. */
  actives({ brand, name, strength, size }, { ink, accent }, area) {
    const { isLow, unit } = roomFor(area);
    const left = area.x;
    const nameStyle: TextStyle = {
      size: 10.5 * unit,
      family: 'sans',
      color: ink,
      weight: 600,
      anchor: 'start',
    };
    const small: TextStyle = { size: 7.5 * unit, family: 'mono', color: ink, anchor: 'start' };
    const big: TextStyle = { size: 30 * unit, family: 'sans', color: accent, weight: 700, anchor: 'start' };
    const showsStrength = strength && !isLow;
    const y = area.y + (showsStrength ? 66 : 32) * unit;
    return {
      ground: '',
      print:
        textLine(
          brand.toUpperCase(),
          left,
          area.y + 8 * unit,
          { ...small, weight: 700, spread: 0.08 },
          area.width,
        ) +
        rule(left, area.y + 15 * unit, area.width, ink, 1) +
        (showsStrength
          ? textLine(
              strength,
              left,
              area.y + 46 * unit,
              { ...big, size: fittingSize(strength, big, area.width, 32 * unit) },
              area.width,
            )
          : '') +
        block(
          wrap(
            name.replace(strength ?? '', '').replace(/\s+(?=[,\s])/g, ''),
            nameStyle,
            area.width,
            isLow ? 2 : 4,
          ),
          left,
          y,
          nameStyle,
          area.width,
        ) +
        (isLow
          ? ''
          : rule(left, area.y + area.height - 16 * unit, area.width, ink, 0.7) +
            textLine(size ?? 'daily use', left, area.y + area.height - 5 * unit, small, area.width)),
    };
  },

  /** A pale label with one large round form. */
  seoul({ brand, name }, { accent, ink, pack }, area, seed) {
    const { isLow, unit } = roomFor(area);
    const middle = center(area);
    const cy = isLow ? area.y + area.height / 2 : area.y + area.height * (0.62 + (seed % 3) * 0.05);
    const nameStyle: TextStyle = { size: 10.5 * unit, family: 'sans', color: ink };
    const brandStyle: TextStyle = { size: 9 * unit, family: 'sans', color: ink, weight: 600, spread: 0.16 };
    return {
      ground: `<circle cx="${round(middle + (seed % 2 ? 26 : -20) * unit)}" cy="${round(cy + 18 * unit)}" r="${round(58 * unit)}" fill="${accent}" opacity=".3"/><circle cx="${round(middle)}" cy="${round(cy)}" r="${round(36 * unit)}" fill="${mix(accent, pack, 0.35)}" opacity=".75"/>`,
      print:
        textLine(
          brand.toUpperCase(),
          middle,
          area.y + 10 * unit,
          { ...brandStyle, size: fittingSize(brand, brandStyle, area.width * 0.9, 10 * unit) },
          area.width,
        ) +
        block(
          wrap(name, nameStyle, area.width, isLow ? 3 : 4),
          middle,
          area.y + 30 * unit,
          nameStyle,
          area.width,
        ),
    };
  },

  /** A nearly empty label with one thin line. */
  tokyo({ brand, name }, { accent, ink }, area) {
    const { isLow, unit } = roomFor(area);
    const nameStyle: TextStyle = {
      size: 9.5 * unit,
      family: 'sans',
      color: ink,
      anchor: 'start',
      spread: 0.03,
    };
    const brandStyle: TextStyle = {
      size: 12 * unit,
      family: 'serif',
      color: ink,
      anchor: 'start',
      spread: 0.06,
    };
    const left = area.x + 9 * unit;
    const width = area.width - 9 * unit;
    return {
      ground: '',
      print:
        `<circle cx="${round(area.x + area.width - 7 * unit)}" cy="${round(area.y + 6 * unit)}" r="${round(5.5 * unit)}" fill="${accent}"/>` +
        rule(
          area.x,
          area.y + (isLow ? 4 : 22 * unit),
          area.height * (isLow ? 0.8 : 0.7) > 0 ? 1 : 0,
          ink,
          round(area.height * (isLow ? 0.8 : 0.66)),
        ) +
        textLine(
          brand,
          left,
          area.y + (isLow ? 16 : 36) * unit,
          { ...brandStyle, size: fittingSize(brand, brandStyle, width, 13 * unit) },
          width,
        ) +
        block(
          wrap(name, nameStyle, width, isLow ? 2 : 5),
          left,
          area.y + (isLow ? 34 : 56) * unit,
          nameStyle,
          width,
          1.35,
        ),
    };
  },

  /** A label with a golden frame and a monogram. */
  luxury({ brand, name }, { accent, ink }, area) {
    const { isLow, unit: widest } = roomFor(area);
    const unit = widest * 0.9;
    const middle = center(area);
    const nameStyle: TextStyle = { size: 9.5 * unit, family: 'serif', color: ink, italic: true };
    const brandStyle: TextStyle = { size: 11 * unit, family: 'serif', color: ink, spread: 0.12 };
    const frame = (inset: number, width: number) =>
      `<rect x="${round(area.x + inset)}" y="${round(area.y + inset)}" width="${round(area.width - 2 * inset)}" height="${round(area.height - 2 * inset)}" fill="none" stroke="${accent}" stroke-width="${width}"/>`;
    const top = isLow ? area.y + 14 * unit : area.y + 58 * unit;
    const inner = area.width - 14 * unit;
    return {
      ground: '',
      print:
        frame(0, 1.4) +
        (isLow
          ? ''
          : frame(3.5, 0.6) +
            textLine(brand.slice(0, 1), middle, area.y + 36 * unit, {
              size: 28 * unit,
              family: 'serif',
              color: accent,
            })) +
        textLine(
          brand.toUpperCase(),
          middle,
          top + 6 * unit,
          {
            ...brandStyle,
            size: fittingSize(brand, { ...brandStyle, weight: 700 }, inner * 0.92, 11 * unit),
          },
          inner,
        ) +
        block(wrap(name, nameStyle, inner, isLow ? 2 : 4), middle, top + 24 * unit, nameStyle, inner),
    };
  },

  /** A label with a big wave of colour, and a name that one can read across the aisle. */
  everyday({ brand, name }, { accent, ink }, area, seed) {
    const { isLow, unit } = roomFor(area);
    const middle = center(area);
    const y = area.y + area.height * (isLow ? 0.5 : 0.42);
    const lift = seed % 2 ? 16 : -16;
    const onAccent = brightness(accent) > 0.62 ? ink : '#ffffff';
    const nameStyle: TextStyle = { size: 11 * unit, family: 'round', color: onAccent, weight: 700 };
    const brandStyle: TextStyle = { size: 15 * unit, family: 'round', color: ink, weight: 700 };
    return {
      ground: `<path d="M0,${round(y - lift)}q100,${lift * 2} 200,${lift}t200,${lift}v400h-400z" fill="${lighter(accent, 0.45)}"/><path d="M0,${round(y + 8 - lift)}q100,${lift * 2} 200,${lift}t200,${lift}v400h-400z" fill="${accent}"/>`,
      print:
        textLine(
          brand,
          middle,
          area.y + (isLow ? 18 : 24) * unit,
          { ...brandStyle, size: fittingSize(brand, brandStyle, area.width, 18 * unit) },
          area.width,
        ) +
        block(
          wrap(name, nameStyle, area.width, isLow ? 2 : 4),
          middle,
          y + (isLow ? 24 : 40) * unit,
          nameStyle,
          area.width,
        ),
    };
  },

  /** A label with loud shapes around a sober text. */
  playful({ brand, name }, { accent, ink, pack }, area, seed) {
    const { isLow, unit } = roomFor(area);
    const middle = center(area);
    const loud = darker(accent, 0.08);
    const nameStyle: TextStyle = { size: 13 * unit, family: 'round', color: ink, weight: 800 };
    const fitted = { ...nameStyle, size: fittingSize(name, nameStyle, area.width * 0.96, 15 * unit) };
    const lines = wrap(name, fitted, area.width, isLow ? 2 : 5);
    const shapes = [
      `<circle cx="${round(area.x)}" cy="${round(area.y + area.height)}" r="${round(58 * unit)}" fill="${loud}"/><circle cx="${round(area.x + area.width)}" cy="${round(area.y)}" r="${round(34 * unit)}" fill="${lighter(accent, 0.4)}"/>`,
      Array.from(
        { length: 9 },
        (_, at) => `<path d="M${-40 + at * 56},0l-200,400h26l200,-400z" fill="${lighter(accent, 0.35)}"/>`,
      ).join(''),
      Array.from(
        { length: 40 },
        (_, at) =>
          `<circle cx="${70 + (at % 8) * 38}" cy="${round(area.y - 12 + Math.floor(at / 8) * 48)}" r="7" fill="${lighter(accent, 0.3)}"/>`,
      ).join(''),
    ];
    const ground = shapes[seed % shapes.length]!;
    const height = lines.length * fitted.size * 1.1 + 14 * unit;
    const top = isLow ? area.y + 16 * unit : area.y + area.height * 0.3;
    return {
      ground,
      print:
        (seed % shapes.length === 0
          ? ''
          : `<rect x="${round(area.x - 2)}" y="${round(top - fitted.size)}" width="${round(area.width + 4)}" height="${round(height)}" rx="${round(7 * unit)}" fill="${pack}"/>`) +
        block(lines, middle, top + 2 * unit, fitted, area.width, 1.1) +
        textLine(
          brand.toLowerCase(),
          middle,
          area.y + area.height - 4 * unit,
          { size: 9 * unit, family: 'round', color: ink, weight: 700 },
          area.width,
        ),
    };
  },
};
