import { exclusionSearchWords } from './exclusionSearchWords';

export type WordsAudience = {
  isTeenager: boolean;
  gender: string | null | undefined;
  /** Words of acne care, for searches of someone without acne. */
  leaveOutAcneCare: boolean;
};

/** The words that keep a product out of this person's searches when its name holds one. */
export function exclusionWordsFor({ isTeenager, gender, leaveOutAcneCare }: WordsAudience): string[] {
  return [
    ...exclusionSearchWords.default,
    ...(isTeenager ? exclusionSearchWords.teenagers : []),
    ...(gender === 'male' ? exclusionSearchWords.men : exclusionSearchWords.women),
    ...(leaveOutAcneCare ? exclusionSearchWords.non_acne : []),
  ];
}
