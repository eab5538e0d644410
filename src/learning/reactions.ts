import type { ColorToken } from '@/design-system/colors/colorTable';
import type { ContentPost, ContentReaction } from '@/server-access/endpoints/content';

/** How a post can be felt about, in the order in which it is asked; the server stores the type. */
export const reactionTypes = [
  { type: 'poop', emoji: '💩', color: '$backgroundDangerHeavy' },
  { type: 'hard', emoji: '🤷‍♀️', color: '$backgroundNeutralHeavy' },
  { type: 'emo', emoji: '😥', color: '$backgroundGeneralHeavy' },
  { type: 'idea', emoji: '💡', color: '$backgroundSuccessHeavy' },
  { type: 'love', emoji: '💖', color: '$backgroundPrimaryHeavy' },
] as const satisfies readonly { type: string; emoji: string; color: ColorToken }[];

export type ReactionType = (typeof reactionTypes)[number]['type'];

/**
 * How many others felt what. The counts of a post include what the user felt when it was read, and its
 * `contentReactions` are the user's own. A server that doesn't count sends everybody's instead.
 */
export function processPostReactions(
  { reaction_counts, contentReactions = [] }: Pick<ContentPost, 'reaction_counts' | 'contentReactions'>,
  own: readonly Pick<ContentReaction, 'id'>[],
): ReadonlyMap<string, number> {
  const mine = new Set(own.map(({ id }) => id));
  const others = new Map(Object.entries(reaction_counts ?? {}));
  for (const { id, reactionText: type } of contentReactions) {
    const change = reaction_counts ? -1 : mine.has(id) ? 0 : 1;
    if (type) others.set(type, (others.get(type) ?? 0) + change);
  }
  return new Map([...others].filter(([, count]) => count > 0));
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
