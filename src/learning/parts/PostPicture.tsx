import type { ReactNode } from 'react';

import type { ContentPost } from '@/server-access/endpoints/content';

import { ownPicture, useStockPhoto } from '../postPictures';

interface PostPictureProps {
  post: ContentPost;
  /** Draws the picture at an address, or what stands for a missing one. */
  children: (address: string | null | undefined) => ReactNode;
}

/** The picture of a post: its own, else a photo that fits. */
export function PostPicture({ post, children }: PostPictureProps) {
  const own = ownPicture(post);
  return own === undefined ? <StockPhoto post={post}>{children}</StockPhoto> : children(own);
}

/** A component of its own, so that only posts without a picture run the query. */
const StockPhoto = ({ post, children }: PostPictureProps) => children(useStockPhoto(post));
