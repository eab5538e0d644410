import { useCallback, type ReactNode } from 'react';

import { PagedList, type RowsReading } from '@/design-system/page/PagedList';
import { ContentSkeletonList } from '@/design-system/skeletons/lists';
import type { ContentPost } from '@/server-access/endpoints/content';

import { useOwnReactions } from '../reactionQueries';
import { useOpenPost } from '../useOpenPost';
import { ContentElement } from './ContentElement';

interface PostListProps {
  query: RowsReading<ContentPost>;
  /** Content above the posts, which scrolls with them. */
  header?: ReactNode;
}

/** A list of posts, with the user's reactions to those that they have read. */
export function PostList({ query, header }: PostListProps) {
  const openPost = useOpenPost();
  const reactionTo = useOwnReactions();
  const renderRow = useCallback(
    (post: ContentPost) => (
      <ContentElement item={post} reaction={reactionTo(post.id)} navToStory={openPost} />
    ),
    [reactionTo, openPost],
  );
  return (
    <PagedList
      query={query}
      renderRow={renderRow}
      skeleton={<ContentSkeletonList />}
      header={header}
      source="posts"
      keyboardShouldPersistTaps="handled"
    />
  );
}
