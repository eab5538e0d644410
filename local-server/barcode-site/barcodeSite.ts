import { lastImportedId } from '../content/contentStore';
import { escapeHtml, htmlPage } from '../frame/htmlPage';
import { HttpError, type Service } from '../frame/service';
import type { SearchIndexes } from '../search/searchIndexes';

interface Found {
  id: number;
  name?: string | null;
  brand?: string | null;
  sub_group?: string | null;
  image_list_link?: string | null;
}

/** Stands in for a public site that knows the barcodes of products: this one knows those of the catalogue. */
export function createBarcodeSite(search: SearchIndexes): Service['handle'] {
  return async ({ method, path, query }) => {
    if (method !== 'GET' && method !== 'HEAD') throw new HttpError(405, 'The site can only be read');
    const typed = new URLSearchParams(query).get('q');
    const wanted = typed ?? decodeURIComponent(path.split('/')[2] ?? '').replaceAll('-', ' ');
    const { hits } = search['product-filter'].search({
      text: wanted,
      filter: `id <= ${lastImportedId}`,
      sort: [],
      offset: 0,
      limit: wanted.trim() ? 20 : 0,
      fields: ['id', 'name', 'brand', 'sub_group', 'image_list_link'],
    });
    const results = (hits as unknown as Found[])
      .flatMap((found) => {
        const barcode = search.ean.document(found.id)?.ean;
        return barcode ? resultOf(found, String(barcode)) : [];
      })
      .join('');
    return htmlPage(
      'Find a barcode',
      `<style>${style}</style>
      <form action="/barcode-site"><label>Product <input name="q" type="search" value="${escapeHtml(wanted)}"></label>
      <button class="main">Search</button></form>
      ${results ? `<ul id="product-search-results">${results}</ul>` : '<p>No product has these words. Try fewer of them.</p>'}
      <script>${script}</script>`,
    );
  };
}

/** Barcodes are kept with 14 digits; packs show one less. */
const resultOf = ({ name, brand, sub_group, image_list_link }: Found, barcode: string) => `<li tabindex="0">
  <div class="product-search-item-img"><img src="${textOf(image_list_link)}" alt=""></div>
  <div class="product-search-item-text"><p>${textOf(name)}</p><p>Barcode: ${barcode.slice(1)}</p><p>Category: ${textOf(sub_group)}</p><p>Brand: ${textOf(brand)}</p></div></li>`;

/** Empty for a missing value: not every product has a brand, a kind and a picture. */
const textOf = (value: string | null | undefined) => escapeHtml(value ?? '');

const style = `
  #product-search-results { list-style: none; padding: 0; }
  #product-search-results li { display: flex; gap: 1rem; padding: .75rem 0; border-top: 1px solid #8884; cursor: pointer; }
  .product-search-item-img { flex: none; width: 5rem; }
  .product-search-item-text p { margin: 0; }
  .product-search-item-text p:first-child { font-weight: 600; }
`;

/** Cross-origin frames can't be read from outside, so the page posts the chosen barcode to its parent. */
const script = `
  const results = document.getElementById('product-search-results');
  const choose = ({ target }) => {
    const item = target.closest('li');
    if (!item || parent === window) return;
    const lines = [...item.querySelector('.product-search-item-text').children].map((line) => line.textContent);
    const content = {
      image: item.querySelector('img').src,
      name: lines[0],
      barcode: lines[1].replace('Barcode: ', ''),
      brand: lines.at(-1).replace('Brand: ', ''),
    };
    parent.postMessage(JSON.stringify({ type: 'productClick', content }), '*');
  };
  results?.addEventListener('click', choose);
  results?.addEventListener('keydown', (event) => { if (event.key === 'Enter') choose(event); });
`;
