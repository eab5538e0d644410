import { determineLocale } from '../determineLocale';
import { publicationState } from '../publicationState';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

export interface ContentReaction extends Stored {
  post?: number;
  postId: number;
  reactionText: string;
}

export interface ContentPost extends Stored {
  title: string;
  preview?: string | null;
  emoji?: string | null;
  /** The post's body, its slides divided by a marker line. */
  richtext?: string | null;
  btn_mapper?: Record<string, unknown> | null;
  main_img?: { url?: string; formats?: { small?: { url: string } } | null } | null;
  main_category?: { title: string } | null;
  contentReactions?: ContentReaction[];
  saved_count?: number | null;
  /** Read on the blog's page `slug`, not as slides. */
  new_version?: boolean | null;
  slug?: string | null;
  contentOrder?: number | null;
  interactive?: boolean | null;
}

const pictureAndReactions = { contentReactions: true, main_img: true };

export const searchContentByKeyword = (
  text: string,
  language: string,
  page = 1,
  pageSize = 25,
): Answer<Collection<ContentPost>> =>
  strapiClient.get('app-contents', {
    filters: { $or: [{ title: { $containsi: text } }, { preview: { $containsi: text } }] },
    populate: {
      contentReactions: true,
      main_img: { fields: ['formats'] },
      main_category: { fields: ['title'] },
    },
    pagination: { page, pageSize },
    publicationState,
    sort: ['updatedAt:DESC'],
    locale: determineLocale(language),
  });

export const getContentByCategory = (
  titles: string | string[],
  language: string,
  page = 1,
  pageSize = 25,
): Answer<Collection<ContentPost>> =>
  strapiClient.get('app-contents', {
    filters: { main_category: { title: { $in: [titles].flat() } } },
    populate: pictureAndReactions,
    pagination: { page, pageSize },
    publicationState,
    locale: determineLocale(language),
  });

export interface ContentCategory extends Stored {
  title: string;
  [field: string]: unknown;
}

export const getAllContentCategories = (language: string): Answer<Collection<ContentCategory>> =>
  strapiClient.get('content-categories', {
    publicationState: 'live',
    locale: determineLocale(language),
    sort: ['updatedAt:DESC'],
    pagination: { limit: -1 },
  });

/** Each content language has an address of its own: topContent, topContentEs, topContentDe. */
export const getTopAppContent = (language: string): Answer<unknown> => {
  const locale = determineLocale(language);
  const suffix = locale === 'en' ? '' : locale.slice(0, 1).toUpperCase() + locale.slice(1);
  return strapiClient.get(`app-contents/topContent${suffix}`);
};

export const getContentByIds = (ids: number[]): Answer<Collection<ContentPost>> =>
  strapiClient.get('app-contents', {
    filters: { id: { $in: ids } },
    populate: pictureAndReactions,
    publicationState,
  });

export const getSinglePost = (id: number | string): Answer<Single<ContentPost>> =>
  strapiClient.get(apiPath`app-contents/${id}`, { populate: ['main_img', 'contentReactions'] });

export const getUserContentReactions = (): Answer<{ id: number; saved_contents?: ContentReaction[] }> =>
  strapiClient.get('users/me', { populate: 'saved_contents' });

type ReactionFields = Partial<ContentReaction>;

export const addContentReaction = (reaction: ReactionFields): Answer<Single<ContentReaction>> =>
  strapiClient.post('user-saved-contents', { data: reaction });

export const updateContentReaction = (
  id: number,
  reaction: ReactionFields,
): Answer<Single<ContentReaction>> =>
  strapiClient.put(apiPath`user-saved-contents/${id}`, { data: reaction });

export const removeContentReaction = (id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`user-saved-contents/${id}`);

export const addContentLog = (log: { post: number; action: 'open' }): Answer<unknown> =>
  strapiClient.post('log-content-reads', { data: log });
