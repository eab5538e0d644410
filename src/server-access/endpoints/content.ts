import { determineLocale } from '../determineLocale';
import { newestFirst } from '../newestFirst';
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
  locale?: string;
  preview?: string | null;
  emoji?: string | null;
  /** The post's body, its slides divided by a marker line. */
  richtext?: string | null;
  /** What the buttons of the text do, by their lines. */
  btn_mapper?: Record<string, object> | null;
  /** An address where it was handed on by itself. */
  main_img?: { url?: string; formats?: { small?: { url: string } } | null } | string | null;
  main_category?: { title: string } | null;
  /** The user's own. */
  contentReactions?: ContentReaction[];
  /** How many users felt what, the user included. */
  reaction_counts?: Record<string, number> | null;
  /** All of them together. */
  saved_count?: number | null;
  /** Read on the blog's page `slug`, not as slides. */
  new_version?: boolean | null;
  slug?: string | null;
  contentOrder?: number | null;
  interactive?: boolean | null;
}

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
    sort: newestFirst,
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
    populate: { contentReactions: true, main_img: true },
    pagination: { page, pageSize },
    publicationState,
    // What editors have put first is on the first page, however old it is.
    sort: ['contentOrder:ASC', ...newestFirst],
    locale: determineLocale(language),
  });

export interface ContentCategory extends Stored {
  title: string;
  section: string;
  extra?: { subgroup?: string } | null;
}

export const getAllContentCategories = (language: string): Answer<Collection<ContentCategory>> =>
  strapiClient.get('content-categories', {
    publicationState: 'live',
    locale: determineLocale(language),
    sort: ['updatedAt:DESC'],
    pagination: { limit: -1 },
  });

/** Each content language has an address of its own: topContent, topContentEs, topContentDe. */
export const getTopAppContent = (language: string): Answer<ContentPost[]> => {
  const locale = determineLocale(language);
  const suffix = locale === 'en' ? '' : locale.slice(0, 1).toUpperCase() + locale.slice(1);
  return strapiClient.get(`app-contents/topContent${suffix}`);
};

export const getContentByIds = (ids: number[]): Answer<Collection<ContentPost>> =>
  strapiClient.get('app-contents', {
    filters: { id: { $in: ids } },
    populate: { contentReactions: true, main_img: true },
    publicationState,
    // Each language has posts of its own, and these were saved in any of them.
    locale: 'all',
  });

export const getSinglePost = (id: number | string): Answer<Single<ContentPost>> =>
  strapiClient.get(apiPath`app-contents/${id}`, { populate: ['main_img', 'contentReactions'] });

/** Each language has posts of its own; an editor has tied those that say the same. */
export const getPostTranslations = (
  id: number,
): Answer<Single<Stored & { localizations?: (Stored & { locale: string })[] }>> =>
  strapiClient.get(apiPath`app-contents/${id}`, {
    fields: ['id'],
    populate: { localizations: { fields: ['locale'] } },
  });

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
