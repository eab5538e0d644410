import { settings } from '@/platform/settings/settings';
import { webHost } from '@/platform/web-pages/webAddress';
import type { ContentCategory, ContentPost } from '@/server-access/endpoints/content';

const slideStart = '==slide_start==\n';

/** Splits a story into slides, and removes editors' notes, which stand between two "::". */
export const slidesOf = (richtext: string | null | undefined): string[] =>
  (richtext ?? '')
    .split(slideStart)
    .filter((slide) => slide.length > 3)
    .map((slide) => slide.replace(/::.*?::/g, ''));

/** The address of a post on the blog; undefined for a story, which is read in the app. */
export function webPostAddress(
  { new_version, slug }: Pick<ContentPost, 'new_version' | 'slug'>,
  language: string,
): string | undefined {
  if (!new_version || !slug) return undefined;
  const place = language === 'en' ? '' : `${language}/`;
  return `${settings.website}/${place}${slug}`;
}

/** The page of the blog to open if a link names none, or a page of another site. */
const welcomePage = '/onboarding/welcome-to-velora/';

const schemeOf = (address: string) => address.split(':')[0]?.toLowerCase();

/** The blog page to open for a link. Links can name any site, but inside the app only the blog opens. */
export const ownBlogPage = (address: string | undefined): string =>
  address &&
  webHost(address) === webHost(settings.website) &&
  ['https', schemeOf(settings.website)].includes(schemeOf(address))
    ? address
    : settings.website + welcomePage;

const timeOf = ({ updatedAt }: ContentPost) => (updatedAt ? Date.parse(updatedAt) : 0);

/** Sorts posts by the order that editors gave them, then by date, the newest first. */
export const inEditorsOrder = (posts: readonly ContentPost[]): ContentPost[] =>
  posts
    .filter((post) => !post.interactive)
    .sort(
      (one, other) =>
        (one.contentOrder ?? Infinity) - (other.contentOrder ?? Infinity) || timeOf(other) - timeOf(one),
    );

export interface CategoryGroup {
  /** The end of the text key for the group's title. */
  key: string;
  /** The titles of the group's categories, by which posts refer to them. */
  categories: string[];
}

/** Groups the categories of the content tab by subgroup, in the order in which the subgroups first appear. */
export function groupCategories(categories: readonly ContentCategory[]): CategoryGroup[] {
  const groups = new Map<string, string[]>();
  for (const { title, section, extra } of categories) {
    if (section !== 'skincareContent') continue;
    const key = extra?.subgroup ?? section;
    groups.set(key, [...(groups.get(key) ?? []), title]);
  }
  return [...groups].map(([key, titles]) => ({ key, categories: titles }));
}

/** Reads an id from a link or a notification, such as 12, "12" or "postid-12". */
export function idFrom(given: unknown): number | undefined {
  const [, digits] = /^(?:[a-z]+-)?(\d{1,15})$/i.exec(String(given)) ?? [];
  return Number(digits) || undefined;
}
