import { blog_languages } from './languages';
import { useLanguage } from './useTranslate';

/** What stands before a page's path in the blog's address: "pt/", or nothing for the English pages. */
export function useBlogLanguage(): string {
  const language = useLanguage();
  return blog_languages.includes(language) ? `${language}/` : '';
}
