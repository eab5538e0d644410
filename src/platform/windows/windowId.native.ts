/** Empty, because a phone runs the app only once: there are no windows to tell apart. */
export const windowId = '';
