/** Milliseconds in which an iPhone brings a screen, or gives way to the one below it. */
export const timeToArrive = 700;
