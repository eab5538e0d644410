/** On phones fingers scroll. */
export const scrollByKeys = (): void => undefined;
