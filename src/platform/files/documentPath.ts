/** Names can come from records and links; none of them may lead out of the app's own folder. */
export function documentPath(path: string): string {
  const names = path.split('/');
  if (names.some((name) => name === '' || name === '.' || name === '..' || name.includes('\\')))
    throw new Error(`"${path}" is no path of a document`);
  return path;
}
