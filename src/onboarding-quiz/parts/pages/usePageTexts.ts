import { useTranslate } from '@/language/useTranslate';
import { useUserName } from '@/account/userHooks';

interface PageTexts {
  title: string;
  subtitle: string;
  emoji: string;
  response: string;
  response_empty: string;
  /** The options. */
  data: string[];
  /** Their pictures. */
  uris: string[];
}

/** All texts of a page, which speaks to the user by name. */
export function usePageTexts(page: 'name' | 'age' | 'gender' | 'discovery'): PageTexts {
  const t = useTranslate();
  return t<PageTexts>(`onboarding.${page}`, { returnObjects: true, name: useUserName() });
}
