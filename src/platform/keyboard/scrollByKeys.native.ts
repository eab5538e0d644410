/** Phones have no keys that scroll. */
export const scrollByKeys = (): void => undefined;
