/** Milliseconds in which an iOS sheet comes up, or gives way to the screen below it. */
export const timeToArrive = 700;
