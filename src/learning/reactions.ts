import type { ColorToken } from '@/design-system/colors/colorTable';

/** How a post can be felt about, in the order in which it is asked; the server stores the type. */
export const reactionTypes = [
  { type: 'poop', emoji: '💩', color: '$backgroundDangerHeavy' },
  { type: 'hard', emoji: '🤷‍♀️', color: '$backgroundNeutralHeavy' },
  { type: 'emo', emoji: '😥', color: '$backgroundGeneralHeavy' },
  { type: 'idea', emoji: '💡', color: '$backgroundSuccessHeavy' },
  { type: 'love', emoji: '💖', color: '$backgroundPrimaryHeavy' },
] as const satisfies readonly { type: string; emoji: string; color: ColorToken }[];

export type ReactionType = (typeof reactionTypes)[number]['type'];

interface Reaction {
  id: number;
  reactionText?: string | null;
}

/** How many others felt what. The user's own reactions are among those of a post, and count elsewhere. */
export function processPostReactions(
  reactions: readonly Reaction[],
  own: readonly Reaction[],
): ReadonlyMap<string, number> {
  const mine = new Set(own.map(({ id }) => id));
  const counts = new Map<string, number>();
  for (const { id, reactionText: type } of reactions)
    if (type && !mine.has(id)) counts.set(type, (counts.get(type) ?? 0) + 1);
  return counts;
}

/** What everybody felt, the user included, in per cent; the most frequent first. */
export function reactionShares(others: ReadonlyMap<string, number>, own: string) {
  const rows = reactionTypes.map((look) => ({
    ...look,
    count: (others.get(look.type) ?? 0) + (look.type === own ? 1 : 0),
  }));
  const total = rows.reduce((sum, { count }) => sum + count, 0) || 1;
  return rows
    .sort((one, other) => other.count - one.count)
    .map((row) => ({ ...row, share: Math.round((row.count / total) * 100) }));
}
