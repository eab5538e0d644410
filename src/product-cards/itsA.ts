import type { Translate } from '@/language/t';

/** The words before a score: "It's a 79%", but "It's an 81%". Only the English article depends on the number. */
export function itsA(score: number, t: Translate): string {
  const words = t('overallScore.its');
  return /^(?:8|1[18]$)/.test(String(score)) ? words.replace(/ a $/, ' an ') : words;
}
