/** Phones scale texts to the user's wish by themselves. */
export const textSize = (points: number) => points;
