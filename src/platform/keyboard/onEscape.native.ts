/** On phones the system's back button or gesture does this. */
export const onEscape = (_listener: () => void) => (): void => undefined;
