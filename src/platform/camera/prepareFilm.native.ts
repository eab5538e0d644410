/** Phones film in full detail by themselves, and say how large a picture is. */
export const prepareFilm = () => () => undefined;
export const filmSize = () => undefined;
