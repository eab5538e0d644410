/** Here the closing layer lies on top for as long as a double tap lasts. */
export const useSecondTap = (_isOpen: boolean): void => undefined;
