import { settings } from '@/platform/settings/settings';
import { webHost } from '@/platform/web-pages/webAddress';
import type { ContentCategory, ContentPost } from '@/server-access/endpoints/content';

const slideStart = '==slide_start==\n';

/** The pages of a story. What stands between two "::" of one line is for editors. */
export const slidesOf = (richtext: string | null | undefined): string[] =>
  (richtext ?? '')
    .split(slideStart)
    .filter((slide) => slide.length > 3)
    .map((slide) => slide.replace(/::.*?::/g, ''));

/** Where a web post is read; undefined for a story. */
export function webPostAddress(
  { new_version, slug }: Pick<ContentPost, 'new_version' | 'slug'>,
  language: string,
): string | undefined {
  if (!new_version || !slug) return undefined;
  const place = language === 'en' ? '' : `${language}/`;
  return `${settings.website}/${place}${slug}`;
}

/** Shown when no post is asked for, or none of the blog's own. */
const welcomePage = '/onboarding/welcome-to-velora/';

const schemeOf = (address: string) => address.split(':')[0]?.toLowerCase();

/** An address from a link may name any page of the world; inside the app only the blog opens. */
export const ownBlogPage = (address: string | undefined): string =>
  address &&
  webHost(address) === webHost(settings.website) &&
  ['https', schemeOf(settings.website)].includes(schemeOf(address))
    ? address
    : settings.website + welcomePage;

const timeOf = ({ updatedAt }: ContentPost) => (updatedAt ? Date.parse(updatedAt) : 0);

/** The posts of a category: first those that editors have put in order, then the newest. */
export const inEditorsOrder = (posts: readonly ContentPost[]): ContentPost[] =>
  posts
    .filter((post) => !post.interactive)
    .sort(
      (one, other) =>
        (one.contentOrder ?? Infinity) - (other.contentOrder ?? Infinity) || timeOf(other) - timeOf(one),
    );

export interface CategoryGroup {
  /** The key of its text. */
  key: string;
  /** The titles of its categories: posts name theirs by it. */
  categories: string[];
}

/** The categories of the content tab, those of one subgroup together, in the order in which they first come. */
export function groupCategories(categories: readonly ContentCategory[]): CategoryGroup[] {
  const groups = new Map<string, string[]>();
  for (const { title, section, extra } of categories) {
    if (section !== 'skincareContent') continue;
    const key = extra?.subgroup ?? section;
    groups.set(key, [...(groups.get(key) ?? []), title]);
  }
  return [...groups].map(([key, titles]) => ({ key, categories: titles }));
}

/** An id that came with a link or a notification: 12, "12" or "postid-12". */
export function idFrom(given: unknown): number | undefined {
  const [, digits] = /^(?:[a-z]+-)?(\d{1,15})$/i.exec(String(given)) ?? [];
  return Number(digits) || undefined;
}
