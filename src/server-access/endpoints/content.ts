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
  /** The buttons in the text, by the lines in whose places they stand. */
  btn_mapper?: Record<string, object> | null;
  /** The post's picture: the server's record of it, or only its address. */
  main_img?: { url?: string; formats?: { small?: { url: string } } | null } | string | null;
  main_category?: { title: string } | null;
  /** The user's own reactions to the post. */
  contentReactions?: ContentReaction[];
  /** How many users have reacted in each way, this user included. */
  reaction_counts?: Record<string, number> | null;
  /** The number of all reactions to the post. */
  saved_count?: number | null;
  /** Whether the post is read on the blog's page `slug`, and not as slides. */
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
    // Posts that the editors have put first are on the first page, however old they are.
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
    // In all languages, because saved posts may be in another one than the app's.
    locale: 'all',
  });

export const getSinglePost = (id: number | string): Answer<Single<ContentPost>> =>
  strapiClient.get(apiPath`app-contents/${id}`, { populate: ['main_img', 'contentReactions'] });

/** The ids of a post in its other languages, as far as an editor has linked the translations. */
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
