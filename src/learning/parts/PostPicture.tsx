import type { ReactNode } from 'react';

import type { ContentPost } from '@/server-access/endpoints/content';

import { ownPicture, useStockPhoto } from '../postPictures';

interface PostPictureProps {
  post: ContentPost;
  /** Renders the picture, or a placeholder if the address is missing. */
  children: (address: string | null | undefined) => ReactNode;
}

/** A post's own picture, or a stock photo that fits. */
export function PostPicture({ post, children }: PostPictureProps) {
  const own = ownPicture(post);
  return own === undefined ? <StockPhoto post={post}>{children}</StockPhoto> : children(own);
}

/** The stock photo is a component of its own, so that only posts without a picture run the query. */
const StockPhoto = ({ post, children }: PostPictureProps) => children(useStockPhoto(post));
