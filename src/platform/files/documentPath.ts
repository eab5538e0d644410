/** Against path traversal: names can come from records and links. */
export function documentPath(path: string): string {
  const names = path.split('/');
  if (names.some((name) => name === '' || name === '.' || name === '..' || name.includes('\\')))
    throw new Error(`"${path}" is no path of a document`);
  return path;
}
