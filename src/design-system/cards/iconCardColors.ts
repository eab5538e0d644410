import type { ColorToken } from '../colors/colorTable';

export interface IconCardColors {
  card: ColorToken;
  icon: ColorToken;
  text: ColorToken;
}

/**
 * Strong cards have a transparent tile of the icon colour, light ones a full one. The light cards avoid
 * `$background…Light`, which looks the same by day, but is darker than the page in the dark mode.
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
