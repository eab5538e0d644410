import type { ColorToken } from '@/design-system/colors/colorTable';
import type { ContentPost, ContentReaction } from '@/server-access/endpoints/content';

/** The possible reactions to a post, in the order of the buttons; the server stores the type. */
export const reactionTypes = [
  { type: 'poop', emoji: '💩', color: '$backgroundDangerHeavy' },
  { type: 'hard', emoji: '🤷‍♀️', color: '$backgroundNeutralHeavy' },
  { type: 'emo', emoji: '😥', color: '$backgroundGeneralHeavy' },
  { type: 'idea', emoji: '💡', color: '$backgroundSuccessHeavy' },
  { type: 'love', emoji: '💖', color: '$backgroundPrimaryHeavy' },
] as const satisfies readonly { type: string; emoji: string; color: ColorToken }[];

export type ReactionType = (typeof reactionTypes)[number]['type'];

/**
 * Counts the reactions of other users. `reaction_counts` include the user's own reaction from when the post was
 * fetched, which is in `contentReactions`. Servers without counts put everybody's reactions there.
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

/** The shares of all reactions in per cent, the user's included, the most frequent first. */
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
