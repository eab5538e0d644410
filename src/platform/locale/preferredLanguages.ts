/**
 * All languages of the device's settings, the preferred one first. The start asks for them: the rest of
 * `deviceLocale` takes the browser ten times as long.
 */
export const preferredLanguages = (): readonly string[] => globalThis.navigator?.languages ?? [];
