const good = 0.59;
const poor = 0.12;

export type ScoreColor = 'green' | 'yellow' | 'red';

/** The colour name of a raw score (0 to 1, not a percent). */
export const getColorsPerScore = (score: number): ScoreColor =>
  score > good ? 'green' : score < poor ? 'red' : 'yellow';

const tokens = {
  heavy: {
    green: '$backgroundSuccessHeavy',
    yellow: '$backgroundWarningHeavy',
    red: '$backgroundDangerHeavy',
  },
  light: {
    green: '$green',
    yellow: '$amber',
    red: '$red',
  },
} as const;

/** The colour token of a raw score. */
export function getNewColorsPerScore(score: number | null | undefined, variant: 'heavy' | 'light' = 'heavy') {
  if (typeof score !== 'number' || Number.isNaN(score)) return '$textNeutral';
  return tokens[variant][getColorsPerScore(score)];
}

/** Takes the colour and not the score: a rounded percentage could fall on the other side of a threshold. */
export const lightScoreColor = (color: ScoreColor) => tokens.light[color];

/** The text token to write on a light score colour. */
export const textOverlayColor = {
  $green: '$textSuccess',
  $amber: '$textDanger',
  $red: '$textDanger',
  $textNeutral: '$backgroundDefaultLight',
} as const;
