import type { ColorToken } from '@/design-system/colors/colorTable';
import type { ContentPost } from '@/server-access/endpoints/content';

/** How a post can be felt about, in the order in which it is asked; the server stores the type. */
export const reactionTypes = [
  { type: 'poop', emoji: '💩', color: '$backgroundDangerHeavy' },
  { type: 'hard', emoji: '🤷‍♀️', color: '$backgroundNeutralHeavy' },
  { type: 'emo', emoji: '😥', color: '$backgroundGeneralHeavy' },
  { type: 'idea', emoji: '💡', color: '$backgroundSuccessHeavy' },
  { type: 'love', emoji: '💖', color: '$backgroundPrimaryHeavy' },
] as const satisfies readonly { type: string; emoji: string; color: ColorToken }[];

export type ReactionType = (typeof reactionTypes)[number]['type'];

/** How many others felt what. What the user felt when the post was read is among its counts, and counts elsewhere. */
export function processPostReactions({
  reaction_counts,
  contentReactions: own = [],
}: Pick<ContentPost, 'reaction_counts' | 'contentReactions'>): ReadonlyMap<string, number> {
  const others = new Map<string, number>();
  for (const [type, count] of Object.entries(reaction_counts ?? {})) {
    const left = count - own.filter(({ reactionText }) => reactionText === type).length;
    if (left > 0) others.set(type, left);
  }
  return others;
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
