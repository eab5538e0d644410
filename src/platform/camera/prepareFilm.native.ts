/** Only the browser's live picture starts too small and mirrored. */
export const prepareFilm = () => () => undefined;
export const turnOn = () => () => undefined;
export const filmSize = () => undefined;
