/** A fetch whose answer can be read while it arrives. */
export const streamingFetch: typeof fetch = (...request) => fetch(...request);
