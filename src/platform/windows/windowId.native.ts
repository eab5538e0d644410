/** A phone runs the app once. */
export const windowId = '';
