/** The counters of the user's record, from the number of products on each list. */
export function transformProductCounts(counts: Record<string, number>) {
  const { compared = 0, reviewed = 0, ...lists } = counts;
  return {
    countSavedLists: Object.keys(lists).length,
    countSavedProducts: Object.values(lists).reduce((sum, count) => sum + count, 0),
    countCompared: compared,
    countReviews: reviewed,
    countShelf: lists.shelf ?? 0,
  };
}
