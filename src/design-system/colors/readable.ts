import { channelsOf } from './channelsOf';
import { colorIn, type ColorMode, type ColorToken } from './colorTable';

type Channels = [red: number, green: number, blue: number];

const mix = (from: Channels, to: Channels, share: number) =>
  from.map((channel, index) => Math.round(channel + (to[index]! - channel) * share)) as Channels;

function channelsOver(color: string, ground: Channels): Channels {
  const [red, green, blue, alpha] = channelsOf(color) ?? [0, 0, 0, 0];
  return mix(ground, [red!, green!, blue!], alpha!);
}

function luminance(channels: Channels): number {
  const [red, green, blue] = channels.map((channel) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}

function contrast(one: Channels, other: Channels): number {
  const [darker, lighter] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (lighter! + 0.05) / (darker! + 0.05);
}

const white: Channels = [255, 255, 255];
const black: Channels = [0, 0, 0];
const toHex = (channels: Channels) =>
  `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

/** The nearest shade of `ink` that reaches the wanted contrast; it stays lighter or darker than its ground if it can. */
function shadeFor(ink: Channels, ground: Channels, wanted: number): Channels {
  const [near, far] = luminance(ink) >= luminance(ground) ? [white, black] : [black, white];
  const target = contrast(near, ground) >= Math.min(wanted, 4.5) ? near : far;
  for (let share = 0; share < 1; share += 0.02) {
    const shade = mix(ink, target, share);
    if (contrast(shade, ground) >= wanted) return shade;
  }
  return target;
}

export interface TextSetting {
  ground?: ColorToken;
  /** From 24 points on a text needs less contrast. */
  isLarge?: boolean;
}

/**
 * Replaces signal colours that are too pale for text by the nearest shade that can be read. Without a named ground,
 * colours close to the page's own stay, because such text (white on a button) has a ground of its own.
 */
export function inkIn(mode: ColorMode, token: ColorToken, { ground, isLarge }: TextSetting = {}): string {
  const value = colorIn(mode, token);
  if (value === 'transparent' || token === '$textDisabled') return value;
  // Text mostly stands on cards, which in the dark are lighter than the page.
  const isOnCard = ground !== undefined || mode === 'dark';
  const page = channelsOver(
    colorIn(mode, isOnCard ? '$backgroundDefaultLight' : '$backgroundDefault'),
    white,
  );
  const under = ground ? channelsOver(colorIn(mode, ground), page) : page;
  const ink = channelsOver(value, under);
  const reached = contrast(ink, under);
  const least = isLarge ? 3 : 4.5;
  const ownGround = mode === 'dark' ? 2 : 1.5;
  // A margin above the required contrast, because the text may stand on a slightly darker ground.
  const enough = least * (ground ? 1.04 : 1.1);
  if (reached >= enough || (!ground && reached < ownGround)) return value;
  // Almost no contrast means that text and ground have the same tone, so the text moves to the other end of the
  // scale.
  const wanted = ground && reached < 2 ? 9 : least * (ground ? 1.05 : 1.15);
  return toHex(shadeFor(ink, under, wanted));
}

/** A filled control's ground, shaded just as far as its white or dark label needs. */
export function fillIn(mode: ColorMode, ground: ColorToken, label: ColorToken): string {
  const page = channelsOver(colorIn(mode, '$backgroundDefault'), white);
  const value = colorIn(mode, ground);
  const under = channelsOver(value, page);
  const ink = channelsOver(colorIn(mode, label), under);
  return contrast(ink, under) >= 4.5 ? value : toHex(shadeFor(under, ink, 4.55));
}

/** Whichever of the two text colours that stay the same in both modes reads better on a given ground. */
export function labelOn(ground: string): 'white' | 'blackish' {
  const under = channelsOver(ground, white);
  const dark = channelsOver(colorIn('light', 'blackish'), white);
  return contrast(white, under) >= 4.5 || contrast(white, under) > contrast(dark, under)
    ? 'white'
    : 'blackish';
}
