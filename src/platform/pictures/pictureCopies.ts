/** What the device keeps of pictures that are nobody else's business. */
export const pictureCopies = {
  /** Whether a picture that was taken, chosen or cut is still to be had; a browser forgets it with the page. */
  isThere: (path: string): Promise<boolean> =>
    fetch(path).then(
      ({ ok }) => ok,
      () => false,
    ),
  /** Of a picture that was taken, chosen or cut, once it is no longer needed. */
  async removeFile(path: string): Promise<void> {
    URL.revokeObjectURL(path);
  },
  /** After a picture was deleted from the cloud: the answer that it is gone takes the place of the kept copy. */
  async forgetShown(address: string): Promise<void> {
    await fetch(address, { cache: 'reload', mode: 'no-cors' });
  },
};
