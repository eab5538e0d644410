/** Local copies and caches of private pictures. */
export const pictureCopies = {
  /** Whether a picture that was taken, chosen or cut is still to be had; a browser forgets it with the page. */
  isThere: (path: string): Promise<boolean> =>
    fetch(path).then(
      ({ ok }) => ok,
      () => false,
    ),
  /** Frees a picture that was taken, chosen or cut, once it is no longer needed. */
  async removeFile(path: string): Promise<void> {
    URL.revokeObjectURL(path);
  },
  /**
   * After a picture was deleted from the cloud: fetches it past the HTTP cache, so that the 404 replaces the cached
   * copy.
   */
  async forgetShown(address: string): Promise<void> {
    await fetch(address, { cache: 'reload', mode: 'no-cors' });
  },
};
