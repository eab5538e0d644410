/*
 * Reads the language tags through expo-localization, in the order it lists them.
 */
import { getLocales } from 'expo-localization';

export const preferredLanguages = (): readonly string[] => getLocales().map(({ languageTag }) => languageTag);
