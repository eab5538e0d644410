import type { TextKey } from '@/language/textKey';

interface StreakLevel {
  /** The longest streak of this level, in days. */
  upTo: number;
  emoji: string;
  label: TextKey;
}

const streakLevels: StreakLevel[] = [
  { upTo: 7, emoji: '🆕', label: 'homepage.streakLabels.cleanSlate' },
  { upTo: 30, emoji: '👀', label: 'homepage.streakLabels.glowSeeker' },
  { upTo: 90, emoji: '✨', label: 'homepage.streakLabels.glowGetter' },
  { upTo: 180, emoji: '🌸', label: 'homepage.streakLabels.blossomBeauty' },
  { upTo: 365, emoji: '🌟', label: 'homepage.streakLabels.everlastingGlow' },
  { upTo: Infinity, emoji: '💎', label: 'homepage.streakLabels.skinIcon' },
];

export const streakLevelOf = (streak: number) => streakLevels.find(({ upTo }) => streak <= upTo)!;
