import { getShape } from '../collections/shape';
import { findRecords } from '../query/readRecords';
import { everything, plainRecords, type RecordQuery } from '../query/recordQuery';
import type { Action, Actions } from './action';

const mostPosts = 10;

export const learningActions: Actions = {
  'GET app-contents/topContent': topContent('en'),
  'GET app-contents/topContentEs': topContent('es'),
  'GET app-contents/topContentDe': topContent('de'),
};

/** The posts that most people reacted to, as a plain list. */
function topContent(locale: string): Action {
  const query: RecordQuery = {
    ...plainRecords,
    onlyPublished: true,
    locale,
    sort: [['saved_count', 'DESC']],
    page: { ...everything, limit: mostPosts },
    populate: new Map([
      ['main_img', plainRecords],
      ['main_category', plainRecords],
      ['contentReactions', plainRecords],
    ]),
  };
  return ({ store, viewer }) => findRecords(store, getShape('app-contents'), query, viewer).records;
}
