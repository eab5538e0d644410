import { brandTable } from '../catalogue/brandTable';
import { contentLocales } from '../catalogue/languages';
import { readBlogPost } from '../catalogue/learning/createPosts';
import { escapeHtml, htmlPage } from '../frame/htmlPage';
import { HttpError, type ServerAnswer, type Service } from '../frame/service';
import type { SearchIndexes } from '../search/searchIndexes';

/** Stands in for the web sites that the app links to: its own, and those of shops and brands. */
export function createWebsiteService(search: SearchIndexes): Service {
  return {
    name: 'websites',
    async handle({ path, method, query }) {
      const [, site, ...names] = path.split('/');
      if ((site !== 'site' && site !== 'shops') || (method !== 'GET' && method !== 'HEAD')) return undefined;
      const [first = '', second = ''] = names.map(decodeURIComponent);
      const isAboutQuestions = first === 'blog' && new URLSearchParams(query).get('keywords') === 'faq';
      if (site === 'site' && isAboutQuestions) return blogPage(second, 'faq') ?? blogPage('faq', '');
      if (site === 'site') return blogPage(first, second) ?? legalPages.get(first) ?? ownPage;
      const page =
        first === 'brands'
          ? brandPage(second)
          : shopPage(search['product-filter'].document(Number(first)), second);
      if (!page) throw new HttpError(404, 'There is no such page');
      return page;
    },
  };
}

/** The front page, and the pages behind shared links. */
const ownPage = htmlPage(
  'Velora',
  `<p>Know your skin better.</p>
  <p><a href="/" target="_top">Open the app</a></p>`,
);

const legalPage = (title: string) =>
  htmlPage(title, '<p>In a real installation, whoever runs Velora puts this text here.</p>');

const legalPages = new Map([
  ['privacy', legalPage('Privacy policy')],
  ['terms', legalPage('Terms & Conditions')],
]);

/** A post of the blog: "/site/slug" in English, "/site/es/slug" in the other languages. */
function blogPage(first: string, second: string): ServerAnswer | undefined {
  const isTranslated = contentLocales.some((locale) => locale === first);
  const post = isTranslated ? readBlogPost(second, first) : readBlogPost(first, 'en');
  if (!post) return undefined;
  const text = [post.preview, ...post.lines]
    .map((line) => {
      const [, mark = '', rest = ''] = /^(## |- )?(.*)$/.exec(line)!;
      const words = escapeHtml(rest).replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>');
      const tag = { '## ': 'h2', '- ': 'li' }[mark] ?? 'p';
      return `<${tag}>${words}</${tag}>`;
    })
    .join('')
    .replace(/(<li>.*?<\/li>)+/g, '<ul>$&</ul>');
  return htmlPage(post.title, `<img src="/pictures/scenes/scores.svg" alt="">${text}`);
}

/** A shop's page for a product. The shops have real names, but their products are invented. */
function shopPage(product: Record<string, unknown> | undefined, shop: string): ServerAnswer | undefined {
  if (!product) return undefined;
  return htmlPage(
    `${product.brand} ${product.name}`,
    `<img src="/pictures/products/${product.id}/main.svg" alt="">
    <p>In a real installation, this link opens the product at <strong>${escapeHtml(shop)}</strong>.
    Here it ends, and nothing can be bought.</p>`,
  );
}

function brandPage(id: string): ServerAnswer | undefined {
  const brand = brandTable.find((entry) => String(entry.id) === id);
  if (!brand) return undefined;
  return htmlPage(
    brand.name,
    `<img src="/pictures/brands/${id}/cover.svg" alt="">
    <p>This is where the brand’s own site would be. The brand is invented, and so is its site.</p>`,
  );
}
