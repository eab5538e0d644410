/** On phones the system hands the back button to the topmost modal itself. */
export const useBackButton = (_isOpen: boolean, _close: (() => void) | undefined): void => undefined;
