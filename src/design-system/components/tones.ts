import type { ColorToken } from '../colors/colorTable';

interface Tone {
  ground: ColorToken;
  text: ColorToken;
  icon: ColorToken;
}

/** What the colours say, the same on every screen. */
export const tones = {
  /** Yours to press, or chosen. */
  primary: { ground: '$violet', text: '$textPrimary', icon: '$iconPrimary' },
  /** Done, or good for the user. */
  success: { ground: '$green', text: '$textSuccess', icon: '$iconSuccess' },
  /** Worth a look today. */
  warning: { ground: '$amber', text: '$textWarning', icon: '$textWarning' },
  /** Missing, or bad for the user. */
  danger: { ground: '$red', text: '$textDanger', icon: '$iconDangerLight' },
  /** Good to know. */
  general: { ground: '$lightBlue', text: '$textGeneral', icon: '$iconGeneral' },
  /** Not yet, or not known. */
  neutral: { ground: '$overlayNeutral', text: '$textNeutralHeavy', icon: '$iconNeutral' },
} as const satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;
