/**
 * Does nothing on phones, where fingers scroll rows without help.
 */
export const dragRows = (): void => undefined;
