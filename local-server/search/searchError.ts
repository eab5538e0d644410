/** An error in the words of the search protocol; `code` is what its clients tell errors apart by. */
export class SearchError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export const invalidFilter = (message: string) => new SearchError(400, 'invalid_search_filter', message);
