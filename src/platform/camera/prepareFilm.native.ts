/** Phones film in full detail by themselves, turn the camera off, and say how large a picture is. */
export const prepareFilm = () => () => undefined;
export const turnOn = () => () => undefined;
export const filmSize = () => undefined;
