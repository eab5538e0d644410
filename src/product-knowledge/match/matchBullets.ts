import type { Translate } from '../translate';

/** The reasons for a match score that are worth telling; concerns are keys. */
export interface MatchFindings {
  skinType?: string;
  sensitivity?: string;
  cons: { high: string[]; med: string[] };
  pros: { high: string[]; med: string[] };
}

/** A text key under `overallScore.`, alone or with its placeholder values. */
export type MatchBullet = string | [key: string, values: { concern: string }];

export const noFindings = (): MatchFindings => ({ cons: { high: [], med: [] }, pros: { high: [], med: [] } });

export function generateBullets(findings: MatchFindings, translate: Translate): MatchBullet[] {
  const about = (key: string, concerns: string[]) =>
    concerns.map((concern): MatchBullet => [key, { concern: translate(concern) }]);
  return [
    ...[findings.skinType, findings.sensitivity].filter((key) => key !== undefined),
    ...about('highlyNegFor_', findings.cons.high),
    ...about('negFor_', findings.cons.med),
    ...about('highlyPosFor_', findings.pros.high),
    ...about('posFor_', findings.pros.med),
  ];
}
