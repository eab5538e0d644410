/**
 * The languages of the device's settings, the preferred one first. Separate from `deviceLocale`, which takes ten
 * times as long, because the start needs only these.
 */
export const preferredLanguages = (): readonly string[] => globalThis.navigator?.languages ?? [];
