/** Phones film in full detail by themselves. */
export function prepareFilm(): void {}
