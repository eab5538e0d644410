import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import {
  addContentReaction,
  getUserContentReactions,
  removeContentReaction,
  updateContentReaction,
  type ContentReaction,
} from '@/server-access/endpoints/content';
import { orGone } from '@/server-access/httpClient';
import { changeOf } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { postKey } from './postQueries';
import type { ReactionType } from './reactions';

/** The user's reactions, one per post at most. While a reaction is being removed, its `reactionText` is empty. */
const reactionsQuery = () =>
  queryOptions({
    queryKey: ['contentReactions'],
    queryFn: async () => (await getUserContentReactions()).data.saved_contents ?? [],
  });

export const useContentReactions = () => useQuery(reactionsQuery());

const nothing: ContentReaction[] = [];

/** Returns a function that looks up the user's reaction to a post, so that a list subscribes only once. */
export function useOwnReactions(): (postId: number) => string | undefined {
  const { data: reactions = nothing } = useContentReactions();
  return useMemo(() => {
    const byPost = new Map(reactions.map(({ postId, reactionText }) => [postId, reactionText]));
    return (postId) => byPost.get(postId) || undefined;
  }, [reactions]);
}

const reactionTo = (reactions: readonly ContentReaction[], postId: number) =>
  reactions.find((reaction) => reaction.postId === postId);

/** Sets or removes the user's reaction to a post. Quick presses are queued, and the last one counts. */
export const react = (postId: number, type: ReactionType | undefined) =>
  writeOptimistically(
    {
      async send(reactionText: ReactionType | undefined) {
        // Writes to one reaction are queued, so the cache has the id from the write before.
        const reactions = await queryClient.ensureQueryData(reactionsQuery());
        const { id = 0 } = reactionTo(reactions, postId) ?? {};
        if (!reactionText) {
          if (id > 0) await orGone(removeContentReaction(id));
          return { id };
        }
        const { data } = await (id > 0
          ? updateContentReaction(id, { reactionText })
          : addContentReaction({ post: postId, postId, reactionText }));
        return data.data;
      },
      changes: (reactionText = '' as never, answer) => [
        changeOf<ContentReaction[]>(reactionsQuery().queryKey, (reactions) => {
          const others = reactions.filter((reaction) => reaction.postId !== postId);
          if (!reactionText && answer) return others;
          const known = reactionTo(reactions, postId) ?? { id: -1, postId };
          return [...others, { ...known, ...answer, postId, reactionText }];
        }),
      ],
      // After a removal the post is fetched again, because the cached one still contains the reaction.
      refetch: () => (type ? [] : [postKey(postId)]),
      queue: () => `reaction to post ${postId}`,
    },
    type,
  );
