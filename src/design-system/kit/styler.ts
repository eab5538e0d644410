import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { fillIn, inkIn, type TextSetting } from '../colors/readable';
import { colorIn, type ColorMode, type ColorToken } from '../colors/colorTable';
import { livePaint } from '../colors/livePaint';

/** Colour functions for styles, whose values follow the colour mode. */
export interface Paints {
  color: (token: ColorToken) => string;
  /** Colour of a text, kept readable where it stands. */
  ink: (token: ColorToken, setting?: TextSetting) => string;
  /** Background of a filled control, shaded as far as its label's colour needs. */
  fill: (ground: ColorToken, label: ColorToken) => string;
}

const paintsOf = (mode: ColorMode): Paints => ({
  color: (token) => livePaint(token, (now) => colorIn(now, token), mode),
  ink: (token, setting = {}) => {
    const name = `ink-${token}-${setting.ground ?? ''}${setting.isLarge ? '-large' : ''}`;
    return livePaint(name, (now) => inkIn(now, token, setting), mode);
  },
  fill: (ground, label) => livePaint(`fill-${ground}-${label}`, (now) => fillIn(now, ground, label), mode),
});

const paints: Record<ColorMode, Paints> = { light: paintsOf('light'), dark: paintsOf('dark') };

export const paintsIn = (mode: ColorMode) => paints[mode];

/**
 * Makes the function that takes the token props out of a component's props and answers their style. Each
 * combination of tokens is worked out once per mode: a list of a thousand rows shares a handful of styles.
 */
export function createStyler<Tokens extends object, Style extends ViewStyle | TextStyle>(
  names: Record<keyof Tokens, true>,
  build: (tokens: Tokens, paints: Paints) => Style,
) {
  const styles: Record<ColorMode, Map<string, Style>> = { light: new Map(), dark: new Map() };

  return function styleOf<Props extends Tokens>(
    props: Props,
    mode: ColorMode,
  ): [Style, Omit<Props, keyof Tokens>] {
    const rest: Record<string, unknown> = {};
    let key = '';
    for (const name in props) {
      const value = props[name];
      if (!(name in names)) rest[name] = value;
      else if (value !== undefined && value !== false) key += `${name}=${String(value)};`;
    }
    let style = styles[mode].get(key);
    if (!style) {
      style = StyleSheet.create({ style: build(props, paints[mode]) }).style as Style;
      styles[mode].set(key, style);
    }
    return [style, rest as Omit<Props, keyof Tokens>];
  };
}

/** A style without its undefined entries, which would override those of the styles before it. */
export function withoutGaps<Style extends object>(style: Style): Style {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)) as Style;
}
