import { useTranslate } from '@/language/useTranslate';
import { withoutName } from '@/language/withoutName';
import { useUserName } from '@/account/userHooks';

interface PageTexts {
  title: string;
  subtitle: string;
  emoji: string;
  /** Where the page has something to say to an answer. */
  response?: string;
  response_empty: string;
  /** The options. */
  data: string[];
  /** Their pictures. */
  uris: string[];
}

/** All texts of a page, which speaks to the user by name where one is known. */
export function usePageTexts(page: 'name' | 'age' | 'gender' | 'discovery'): PageTexts {
  const t = useTranslate();
  const name = useUserName();
  const texts = t<PageTexts>(`onboarding.${page}`, { returnObjects: true, name });
  if (name) return texts;
  const { title, response } = texts;
  return { ...texts, title: withoutName(title), response: response && withoutName(response) };
}
