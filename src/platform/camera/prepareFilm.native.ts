/** Only the browser's video needs this. */
export const prepareFilm = () => () => undefined;
export const turnOn = () => () => undefined;
export const filmSize = () => undefined;
