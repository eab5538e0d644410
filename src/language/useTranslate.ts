import { i18n } from './i18n';
import type { LanguageCode } from './languages';
import type { Translate } from './t';

/** `t` for components: they are shown again when the language or its texts change. */
export const useTranslate = (): Translate => i18n((state) => state.translate) as Translate;

/** The active interface language. */
export const useLanguage = (): LanguageCode => i18n((state) => state.language);
