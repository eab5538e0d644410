/** Milliseconds that iOS takes to animate a screen in or out. */
export const timeToArrive = 700;
