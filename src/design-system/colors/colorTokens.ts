import { withAlpha } from './withAlpha';
import { palette } from './palette';

/** What a colour token stands for in the light mode, and in the dark one. */
type Colors = readonly [light: string, dark: string];

/** The tokens of the two colour schemes, which were agreed upon: new ones belong to `kitTokens`. */
const schemeTokens = {
  // Backgrounds
  $backgroundDefault: [palette.whitish, palette.blackish],
  $backgroundElevated: [palette.grey80, palette.grey1],
  $backgroundElevatedLight: [palette.bg, palette.grey10],
  $backgroundPrimaryHeavy: [palette.violet30, palette.violet50],
  $backgroundPrimaryMedium: [palette.violet70, palette.violet5],
  $backgroundPrimaryLight: [palette.violet80, palette.violet1],
  $backgroundSuccessHeavy: [palette.green30, palette.green50],
  $backgroundSuccessMedium: [palette.green70, palette.green5],
  $backgroundSuccessLight: [palette.green80, palette.green1],
  $backgroundWarningHeavy: [palette.amber30, palette.amber50],
  $backgroundWarningMedium: [palette.amber70, palette.amber5],
  $backgroundWarningLight: [palette.amber80, palette.amber1],

  // Texts
  $textPrimary: [palette.violet20, palette.violet50],
  $textSuccess: [palette.green30, palette.green40],
  $textWarning: [palette.amber30, palette.amber40],
  $textWhite: [palette.white, palette.whitish],

  // Icons
  $iconPrimary: [palette.violet30, palette.violet50],
  $iconPrimaryLight: [palette.violet50, palette.violet30],
  $iconSuccess: [palette.green30, palette.green60],
  $iconSuccessLight: [palette.green40, palette.green40],

  // Outlines
  $outlineSuccess: [palette.green30, palette.green40],

  // Layers through which the page below them is seen
  $transparent: ['transparent', 'transparent'],
  $overlayImage: [withAlpha(palette.whitish, 0.5), withAlpha(palette.grey1, 0.5)],
  $overlayBlack: [withAlpha(palette.blackish, 0.5), withAlpha(palette.blackish, 0.5)],
  $faderGeneral: [withAlpha(palette.blue80, 0.8), withAlpha(palette.blue1, 0.8)],

  // Tints, named after their colour: backgrounds of messages
  $green: [palette.green80, withAlpha(palette.green30, 0.2)],
  $lightBlue: [palette.lightBlue80, withAlpha(palette.lightBlue30, 0.15)],
  $yellow: [palette.amber80, withAlpha(palette.amber30, 0.15)],
  $amber: [palette.amber80, withAlpha(palette.amber30, 0.15)],
  $violet: [palette.violet80, withAlpha(palette.violet30, 0.15)],
  $red: [palette.error80, withAlpha(palette.error30, 0.25)],
  $red_darker: [palette.error70, withAlpha(palette.error40, 0.25)],

  // Neutral colours, named after their look in the light mode
  $bg: [palette.bg, palette.blackish],
  $input: [palette.input, palette.ash],
  $line: [palette.line, palette.placehold],
  $placehold: [palette.placehold, palette.line],
  $label: [palette.label, palette.input],
  $body: [palette.body, palette.bg],
  $black: [palette.blackish, palette.white],
  $blackish: [palette.blackish, palette.whitish],
  $white: [palette.white, palette.blackish],
  $whitish: [palette.whitish, palette.blackish],
} as const satisfies Record<`$${string}`, Colors>;

/** The other tokens that components use. */
const kitTokens = {
  // Backgrounds
  $backgroundDefaultLight: [palette.white, '#2C3C48'],
  $backgroundNeutral: [palette.grey70, '#374753'],
  $backgroundNeutralHeavy: [palette.grey20, palette.grey50],
  $backgroundNeutralMedium: [palette.grey60, '#3A4954'],
  $backgroundNeutralLight: [palette.grey80, '#283742'],
  $backgroundNeutralIdle: [palette.grey40, palette.grey20],
  $backgroundGeneral: [palette.blue70, '#234F78'],
  $backgroundGeneralHeavy: ['#0F62E6', '#8CB4EA'],
  $backgroundGeneralMedium: [palette.blue70, '#234F78'],
  $backgroundGeneralLight: [palette.blue80, '#1D4263'],
  $backgroundDangerHeavy: [palette.red10, palette.red40],
  $backgroundDangerLight: [palette.red80, '#4A1D1C'],
  $backgroundMajorHeavy: [palette.orange30, palette.orange40],
  $backgroundMajorLight: [palette.orange80, palette.orange1],
  $backgroundDisabled: [palette.grey50, palette.grey20],
  $backgroundInverted: [palette.grey10, palette.grey80],
  $backgroundDark: [palette.grey10, palette.grey10],
  $backgroundDarkElevated: [palette.grey10, palette.grey1],
  $backgroundDarkActive: [palette.grey20, palette.grey20],

  // Texts
  $textDefault: [palette.grey10, palette.grey60],
  $textDefaultLight: [palette.white, palette.grey1],
  $textNeutral: ['#59636D', '#AEB4B9'],
  $textNeutralHeavy: [palette.grey20, palette.grey50],
  $textNeutralLight: ['#68727C', '#929BA3'],
  $textGeneral: ['#0F62E6', palette.blue50],
  $textDanger: [palette.red5, palette.red60],
  $textDangerLight: [palette.red10, palette.red40],
  $textMajor: [palette.orange5, palette.orange60],
  $textDisabled: [palette.grey50, palette.grey20],
  $textDarkBlue: [palette.darkBlue10, palette.darkBlue70],

  // Icons
  $iconDefault: [palette.grey10, palette.grey60],
  $iconDefaultLight: [palette.white, palette.grey10],
  $iconNeutral: [palette.grey20, palette.grey50],
  $iconGeneral: ['#0F62E6', palette.blue50],
  $iconGeneralLight: [palette.blue50, '#0F62E6'],
  $iconDanger: [palette.red5, palette.red60],
  $iconDangerLight: [palette.red10, palette.red40],
  $iconMajor: [palette.orange30, palette.orange40],
  $iconDisabled: [palette.grey50, palette.grey20],

  // Outlines
  $outlineDefault: [palette.grey60, palette.grey5],
  $outlineNeutral: [palette.grey50, palette.grey20],
  $outlineNeutralHeavy: [palette.grey10, palette.grey40],
  $outlinePrimary: ['#5A48F5', '#B2ABFF'],
  $outlinePrimaryMedium: [palette.blue70, palette.blue5],
  $outlineGeneral: ['#0F62E6', palette.blue50],
  $outlineWarning: [palette.yellow30, palette.yellow40],
  $outlineDanger: [palette.red10, palette.red40],
  $outlineDisabled: [palette.grey60, palette.grey5],
  $outlineInverted: [palette.white, palette.grey10],

  // Layers through which the page below them is seen
  $overlayCard: ['rgba(255, 255, 255, 0.55)', 'rgba(255, 255, 255, 0.04)'],
  $overlayNeutral: ['rgba(77, 89, 99, 0.08)', 'rgba(255, 255, 255, 0.07)'],
} as const satisfies Record<`$${string}`, Colors>;

export type SchemeToken = keyof typeof schemeTokens;
export type KitToken = keyof typeof kitTokens;

function colorsIn<Token extends string>(tokens: Record<Token, Colors>, mode: 0 | 1) {
  const values = Object.entries<Colors>(tokens).map(([token, colors]) => [token, colors[mode]]);
  return Object.fromEntries(values) as Record<Token, string>;
}

export const lightColorScheme = colorsIn(schemeTokens, 0);
export const darkColorScheme = colorsIn(schemeTokens, 1);
export const lightKitColors = colorsIn(kitTokens, 0);
export const darkKitColors = colorsIn(kitTokens, 1);
