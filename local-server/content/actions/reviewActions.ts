import { readRow, type ContentStore, type RecordData } from '../contentStore';
import { recordOf } from '../query/given';
import { sql } from '../query/sql';
import type { Actions } from './action';

/** Statements that reviewers rate from 0, "strongly disagree", to 4; a summary has the share of those who agree. */
const agreements = ['valueForMoney', 'buyAgain', 'improvedSkin', 'underMakeup', 'shine', 'absorption'];
/** Questions with a choice of answers, stored by their positions; a summary counts how often each was chosen. */
const choices = [
  'whyStop',
  'feelingSkin',
  'texture',
  'cleanserDetails',
  'moisturizingEffect',
  'cleanserDetailsMakeup1',
  'cleanserDetailsMakeup2',
  'sunscreenInfo1',
  'sunscreenInfo2',
  'sunscreenInfo3',
];

export const reviewActions: Actions = {
  'GET product-reviews/accumulate-reviews': ({ store, argument }) => accumulate(store, Number(argument)),
  'POST product-reviews/get-accumulated-reviews': ({ store, body }) =>
    accumulate(store, Number(recordOf(body).product_id)),
};

/** Summaries of a product's reviews: one of all reviewers, and one of each skin type among them. */
function accumulate(store: ContentStore, productId: number) {
  const rows = store.rows('product-reviews', sql(`WHERE t.data ->> 'product' = ?`, productId || 0));
  const reviews = rows.map(readRow);
  return ['overall', 'combination', 'oily', 'normal', 'dry'].flatMap((skinType) => {
    const group =
      skinType === 'overall' ? reviews : reviews.filter((review) => review.userSkinType === skinType);
    return group.length > 0 ? [summarise(skinType, group)] : [];
  });
}

function summarise(skinType: string, reviews: readonly RecordData[]): RecordData {
  const answersTo = (question: string) =>
    reviews.map((review) => review[question]).filter((answer) => typeof answer === 'number');
  const ratings = answersTo('overall');
  // The number of votes that the average is based on: a review may be sent without a rating.
  const summary: RecordData = { skinType, reviewCount: ratings.length, overall: average(ratings) };
  for (const question of agreements) {
    summary[question] = average(answersTo(question).map((answer) => (answer >= 3 ? 1 : 0)));
  }
  for (const question of choices) {
    const counts: Record<string, number> = {};
    for (const answer of answersTo(question)) counts[answer] = (counts[answer] ?? 0) + 1;
    summary[question] = counts;
  }
  return summary;
}

/** The mean; undefined without numbers, so that the JSON lacks the field. */
function average(numbers: readonly number[]): number | undefined {
  return numbers.length > 0 ? numbers.reduce((sum, number) => sum + number, 0) / numbers.length : undefined;
}
