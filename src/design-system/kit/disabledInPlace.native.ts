/** Phones leave the focus where it is. */
export const disabledInPlace = (isOff = false) => ({ disabled: isOff });
