import type { ReactNode, Ref } from 'react';
import {
  Text as NativeText,
  type StyleProp,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import { asTitle } from '@/language/asTitle';
import { textScale } from '@/platform/device/textScale';
import { storage } from '@/platform/storage/storage';

import { useStyleMode } from '../colors/livePaint';
import type { ColorToken } from '../colors/colorTable';
import { getAndroidFontFamily } from '../tokens/fontFaces';
import { typographyOf, type TextType } from '../tokens/typographies';
import { boxTokenNames, buildBoxStyle, type BoxTokens } from './boxTokens';
import { FittedText, WholeWords } from './FittedText';
import { createStyler, withoutGaps, type Paints } from './styler';
import { textSize } from './textSize';

type Placement = Omit<BoxTokens, 'left' | 'right' | 'center' | 'row'>;

interface TextTokens extends Placement {
  type?: TextType;
  color?: ColorToken;
  /** The ground the text stands on, where that isn't the page: its colour is kept readable there. */
  on?: ColorToken;
  center?: boolean;
  right?: boolean;
  italic?: boolean;
  underline?: boolean;
  capitalize?: boolean;
  lowercase?: boolean;
  uppercase?: boolean;
  lineHeight?: number;
  fontWeight?: number | string;
}

export interface TextProps extends TextTokens, Omit<NativeTextProps, keyof TextTokens> {
  /** Shrinks to fit its width, down to three quarters of its size. */
  scale?: boolean;
  scaleFont?: boolean;
  /** For a text in a box of fixed height: when texts are enlarged, it gets no more lines. */
  keepsLines?: boolean;
  /** Parts of the text to highlight, whatever their letter case; the text must be a plain string. */
  highlight?: string | readonly string[];
  highlightStyle?: StyleProp<TextStyle>;
  /** Says that this is a heading, of this rank, to a screen reader. */
  heading?: 1 | 2 | 3 | 4;
  ref?: Ref<NativeText>;
}

type Modifiers = Pick<
  TextTokens,
  'italic' | 'capitalize' | 'lowercase' | 'uppercase' | 'right' | 'selfCenter' | 'lineHeight' | 'fontWeight'
>;

function buildModifierStyle(text: Modifiers): TextStyle {
  return withoutGaps({
    fontFamily: text.italic ? 'Lato-Italic' : getAndroidFontFamily(text.fontWeight),
    lineHeight: text.lineHeight && textSize(text.lineHeight),
    alignSelf: text.selfCenter ? 'center' : undefined,
    textAlign: text.right ? 'right' : undefined,
    textTransform: text.capitalize
      ? 'capitalize'
      : text.lowercase
        ? 'lowercase'
        : text.uppercase
          ? 'uppercase'
          : undefined,
  });
}

function buildTextStyle(text: TextTokens, paints: Paints): TextStyle {
  const { color: presetColor, fontFamily, fontSize, lineHeight } = typographyOf(text.type ?? 'default');
  const isLarge = (fontSize ?? 0) >= 24;
  return {
    ...buildBoxStyle({ ...text, left: false, right: false, center: false }, paints),
    ...withoutGaps<TextStyle>({
      // With `carries` the background is adapted to the text's colour, not the colour to the background.
      color: text.carries
        ? paints.color(text.carries)
        : paints.ink(text.color ?? presetColor ?? '$textDefault', { ground: text.on ?? text.bg, isLarge }),
      fontFamily,
      fontSize: fontSize && textSize(fontSize),
      lineHeight: lineHeight && textSize(lineHeight),
      textAlign: text.center ? 'center' : undefined,
      textDecorationLine: text.underline ? 'underline' : undefined,
    }),
    ...buildModifierStyle(text),
  };
}

const modifierNames: Record<keyof Modifiers, true> = {
  italic: true,
  capitalize: true,
  lowercase: true,
  uppercase: true,
  right: true,
  selfCenter: true,
  lineHeight: true,
  fontWeight: true,
};
const modifierStyle = createStyler<Modifiers, TextStyle>(modifierNames, buildModifierStyle);

const { row: _row, left: _left, ...placementNames } = boxTokenNames;

const textStyle = createStyler<TextTokens, TextStyle>(
  { ...placementNames, ...modifierNames, type: true, color: true, on: true, center: true, underline: true },
  buildTextStyle,
);

const highlightedStyle = createStyler<object, TextStyle>({}, (_none, { ink }) => ({
  color: ink('$textPrimary'),
  fontFamily: 'Outfit-Regular',
}));

const language = () => storage.getString('app.language');
/** German nouns keep their capitals. */
const keepsCapitals = () => language() === 'de';
/** Only English headings begin every word with a capital. */
const capitalizesWords = () => (language() ?? 'en') === 'en';

/** Larger words fill their lines less well, so the limit grows a little faster than the text. */
const enlargedLines = (lines: number) => Math.max(lines, Math.ceil((lines + 2) * textScale()) - 2);

export function Text({
  style,
  scale,
  scaleFont,
  keepsLines,
  highlight,
  highlightStyle,
  heading,
  children,
  ...props
}: TextProps) {
  const mode = useStyleMode();
  const preset = typographyOf(props.type ?? 'default');
  const cased = props.lowercase && keepsCapitals() ? { ...props, lowercase: false } : { ...props };
  let words = children;
  if (props.capitalize && typeof children === 'string' && !capitalizesWords()) {
    cased.capitalize = false;
    words = asTitle(children);
  }
  const [tokens, rest] = textStyle(cased, mode);
  const isFitted = Boolean(scale || scaleFont || preset.minimumFontScale);
  const { numberOfLines = isFitted ? 1 : undefined } = rest;
  const isLimited = isFitted || keepsLines || rest.allowFontScaling === false;
  const shown = {
    ...(heading && { role: 'heading' as const, 'aria-level': heading }),
    ...rest,
    numberOfLines: numberOfLines && !isLimited ? enlargedLines(numberOfLines) : numberOfLines,
    // Modifiers such as `uppercase` override the caller's style.
    style: style ? [tokens, style, modifierStyle(cased, mode)[0]] : tokens,
    children:
      highlight && typeof words === 'string'
        ? highlighted(words, highlight, [highlightedStyle({}, mode)[0], highlightStyle])
        : words,
  };
  // Where room is short, an enlarged text may shrink to the size that it has without enlargement.
  const smallest = (scale || scaleFont ? 0.75 : (preset.minimumFontScale ?? 1)) / Math.max(1, textScale());
  if (isFitted) return <FittedText {...shown} smallest={smallest} />;
  return smallest < 1 ? <WholeWords {...shown} smallest={smallest} /> : <NativeText {...shown} />;
}

function highlighted(text: string, runs: string | readonly string[], style: StyleProp<TextStyle>): ReactNode {
  const wanted = [runs]
    .flat()
    .filter(Boolean)
    .map((run) => run.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  if (!wanted.length) return text;
  return text.split(new RegExp(`(${wanted.join('|')})`, 'gi')).map((part, index) =>
    index % 2 ? (
      <NativeText key={index} style={style}>
        {part}
      </NativeText>
    ) : (
      part
    ),
  );
}
