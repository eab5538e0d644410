import { getShape } from '../collections/shape';
import { findRecords } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import type { Action, Actions } from './action';

const mostPosts = 10;

export const learningActions: Actions = {
  'GET app-contents/topContent': topContent('en'),
  'GET app-contents/topContentEs': topContent('es'),
  'GET app-contents/topContentDe': topContent('de'),
};

/** The posts that most people reacted to, as a plain list. */
function topContent(locale: string): Action {
  const query = {
    ...plainRecords,
    onlyPublished: true,
    locale,
    populate: new Map([
      ['main_img', plainRecords],
      ['main_category', plainRecords],
      ['contentReactions', plainRecords],
    ]),
  };
  return ({ store, viewer }) => {
    const posts = findRecords(store, getShape('app-contents'), query, viewer).records;
    return posts
      .map((post) => ({ ...post, saved_count: (post.contentReactions as unknown[]).length }))
      .sort((one, other) => other.saved_count - one.saved_count)
      .slice(0, mostPosts);
  };
}
