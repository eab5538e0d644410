/** One page of a folder: its files, and the folders in it by name only. */
export function listFolder(paths: readonly string[], folder: string, query: URLSearchParams) {
  const entries = [
    ...new Set(
      paths.map((path) => {
        const end = path.indexOf('/', folder.length);
        return end < 0 ? path : path.slice(0, end + 1);
      }),
    ),
  ];
  const after = query.get('pageToken');
  // The page token is compared, not looked up: its entry may have been deleted since.
  const left = after ? entries.filter((entry) => entry > after) : entries;
  const page = left.slice(0, Number(query.get('maxResults')) || 1000);
  return {
    items: page.filter((entry) => !entry.endsWith('/')).map((name) => ({ name })),
    prefixes: page.filter((entry) => entry.endsWith('/')),
    nextPageToken: page.length < left.length ? page.at(-1) : undefined,
  };
}
