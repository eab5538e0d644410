import type { ColorToken } from './colorTable';

interface Tone {
  ground: ColorToken;
  text: ColorToken;
  icon: ColorToken;
}

/** Colours by their meaning, the same on every screen. */
export const tones = {
  /** The tone of what can be pressed, or is chosen. */
  primary: { ground: '$violet', text: '$textPrimary', icon: '$iconPrimary' },
  /** The tone of what is done, or good for the user. */
  success: { ground: '$green', text: '$textSuccess', icon: '$iconSuccess' },
  /** The tone of what is worth a look today. */
  warning: { ground: '$amber', text: '$textWarning', icon: '$textWarning' },
  /** The tone of what is missing, or bad for the user. */
  danger: { ground: '$red', text: '$textDanger', icon: '$iconDangerLight' },
  /** The tone of tips and explanations. */
  general: { ground: '$lightBlue', text: '$textGeneral', icon: '$iconGeneral' },
  /** The tone of what isn't due yet, or isn't known. */
  neutral: { ground: '$overlayNeutral', text: '$textNeutralHeavy', icon: '$iconNeutral' },
} as const satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;
