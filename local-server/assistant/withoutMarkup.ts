/** The name of a product or brand, as a piece of an answer. Anybody may have sent it in, so it is no more than words. */
export const withoutMarkup = (name: unknown): string =>
  String(name ?? '')
    .replace(/[[\]*_]/g, '')
    .replace(/:+/g, ':')
    .replace(/\s+/g, ' ')
    .trim();
