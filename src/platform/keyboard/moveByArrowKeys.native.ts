/** On phones fingers choose. */
export const moveByArrowKeys = (): void => undefined;
