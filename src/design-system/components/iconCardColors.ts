import type { ColorToken } from '../colors/colorTable';

export interface IconCardColors {
  card: ColorToken;
  icon: ColorToken;
  text: ColorToken;
}

/**
 * The strong cards lay their icon on a breath of its colour, the light ones on the full colour. The grounds of the
 * light ones are the same by day as `$background…Light`, and lighter than the page in the dark, where those are holes.
 */
export const iconCardColors = {
  strong: {
    primary: { card: '$backgroundPrimaryHeavy', icon: '$backgroundPrimaryMedium', text: '$white' },
    success: { card: '$backgroundSuccessHeavy', icon: '$backgroundSuccessMedium', text: '$white' },
    general: { card: '$backgroundGeneralHeavy', icon: '$backgroundGeneralLight', text: '$white' },
    warning: { card: '$backgroundWarningHeavy', icon: '$backgroundWarningMedium', text: '$white' },
    error: { card: '$backgroundDangerHeavy', icon: '$backgroundDangerLight', text: '$white' },
  },
  light: {
    primary: { card: '$violet', icon: '$backgroundPrimaryHeavy', text: '$textPrimary' },
    success: { card: '$green', icon: '$backgroundSuccessHeavy', text: '$textSuccess' },
    general: { card: '$lightBlue', icon: '$backgroundGeneralHeavy', text: '$textGeneral' },
    warning: { card: '$amber', icon: '$backgroundWarningHeavy', text: '$textWarning' },
    error: { card: '$red', icon: '$backgroundDangerHeavy', text: '$textDanger' },
  },
} satisfies Record<string, Record<string, IconCardColors>>;
