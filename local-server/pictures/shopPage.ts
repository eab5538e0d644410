/*
 * Builds small standalone HTML pages that stand in for a shop's or a brand's own site. Both
 * exported functions compose a picture and some text, then hand them with a title to one shared
 * page frame.
 */
import { escapeText } from './svg';

interface Offered {
  id: number;
  name: string;
  brand: string;
}

/** Where a shop's own page would open: the catalogue's shops are real names, its products are not. */
export function shopPage(product: Offered, shop: string): string {
  return page(
    `${product.brand} ${product.name}`,
    `<img src="/pictures/products/${product.id}/main.svg" alt=""><h1>${escapeText(product.name)}</h1><p>${escapeText(product.brand)}</p><p class="note">In a real installation, this link opens the product at <strong>${escapeText(shop)}</strong>. Here it ends, and nothing can be bought.</p>`,
  );
}

export function brandPage({ id, name }: { id: number; name: string }): string {
  // The name goes in raw as the title because the frame escapes it; escaping it here too would
  // show entities in the browser tab.
  return page(
    name,
    `<img src="/pictures/brands/${id}/cover.svg" alt=""><h1>${escapeText(name)}</h1><p class="note">This is where the brand’s own site would be. The brand is invented, and so is its site.</p>`,
  );
}

/**
 * Only the title is escaped here. The content is inserted as markup, so callers must escape the
 * texts they put into it.
 */
const page = (title: string, content: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${escapeText(title)}</title>
<style>body{margin:0;font:17px/1.5 system-ui,sans-serif;color:#2b2f2e;background:#f6f5f2}main{max-width:30rem;margin:0 auto;padding:1.5rem}img{display:block;width:100%;border-radius:1rem}h1{font-size:1.4rem;margin:1.2rem 0 0}p{margin:.3rem 0}.note{margin-top:1.2rem;padding:1rem;border-radius:.8rem;background:#fff}</style>
<main>${content}</main></html>`;
