/** Phones return the focus by themselves. */
export const useFocusBack = (): void => undefined;
