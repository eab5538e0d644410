import { useTranslate } from '@/language/useTranslate';
import { withoutName } from '@/language/withoutName';
import { useUserName } from '@/account/userHooks';

interface PageTexts {
  title: string;
  subtitle: string;
  emoji: string;
  /** The app's reply to the answer, on pages that have one. */
  response?: string;
  response_empty: string;
  /** The labels of the options. */
  data: string[];
  /** The addresses of the options' pictures. */
  uris: string[];
}

/** All texts of a page, with the user's name where it is known. */
export function usePageTexts(page: 'name' | 'age' | 'gender' | 'discovery'): PageTexts {
  const t = useTranslate();
  const name = useUserName();
  const texts = t<PageTexts>(`onboarding.${page}`, { returnObjects: true, name });
  if (name) return texts;
  const { title, response } = texts;
  return { ...texts, title: withoutName(title), response: response && withoutName(response) };
}
