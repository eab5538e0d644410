import { formatEAN } from '@/language/texts';
import { settings } from '@/platform/settings/settings';
import { checkDigit } from '@/product-knowledge/checkDigit';
import { calculateProductSimilarity, type NamedProduct } from '@/product-scanning/productSimilarity';

/** A text as a part of a web address: "Crème Royale" becomes "creme-royale". */
export const normalizeForUrl = (text: string | null | undefined, separator = '-'): string =>
  (text ?? '')
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^A-Za-z0-9-]/g, separator)
    .replace(/-+/g, separator)
    .toLowerCase()
    .trim();

/** The page of the barcode site that lists products of this brand and name. */
export function barcodePage({ brand, name }: NamedProduct): string {
  const path = [normalizeForUrl(brand), normalizeForUrl(name)].filter(Boolean).join('-');
  return `${settings.barcodeSite}/${path}`;
}

/** UPC-E, the short codes of American packs, as the UPC-A to which their check digit belongs. */
function expanded(digits: string): string {
  const [, system = '', two = '', third = '', fourth = '', fifth = '', last = '', check = ''] =
    /^([01])(..)(.)(.)(.)(.)(.)$/.exec(digits) ?? [];
  if (last <= '2') return `${system}${two}${last}0000${third}${fourth}${fifth}${check}`;
  if (last === '3') return `${system}${two}${third}00000${fourth}${fifth}${check}`;
  if (last === '4') return `${system}${two}${third}${fourth}00000${fifth}${check}`;
  return `${system}${two}${third}${fourth}${fifth}0000${last}${check}`;
}

const isWhole = (digits: string) => checkDigit(digits.slice(0, -1)) === Number(digits.at(-1));

/** The 14 digits of a barcode; undefined for other texts, and when the check digit is wrong. */
export function readBarcode(text: unknown): string | undefined {
  const digits = String(text ?? '').replace(/\s/g, '');
  if (!/^\d{8,14}$/.test(digits)) return undefined;
  const isRight = isWhole(digits) || (/^[01]\d{7}$/.test(digits) && isWhole(expanded(digits)));
  return isRight ? formatEAN(digits) : undefined;
}

export interface FoundBarcode {
  ean: string;
  photoFront?: string;
  /** Whether this is probably the product that was searched for. */
  isMatch: boolean;
}

const leastSimilarity = 0.7;

/**
 * Reads which product was pressed on the page of the barcode site. The page isn't trusted, so its message is
 * checked.
 */
export function readProductClick(message: string, wanted: NamedProduct): FoundBarcode | undefined {
  const { type, content } = parse(message);
  const ean = readBarcode(content?.barcode);
  if (type !== 'productClick' || !content || !ean) return undefined;
  const plain = (text: unknown) => normalizeForUrl(typeof text === 'string' ? text : '', ' ');
  const brand = plain(content.brand);
  const found = { brand, name: plain(content.name).replace(brand, '') };
  const known = { brand: plain(wanted.brand), name: plain(wanted.name) };
  return {
    ean,
    ...(typeof content.image === 'string' &&
      /^https?:\/\//.test(content.image) && { photoFront: content.image }),
    isMatch: calculateProductSimilarity(known, found) > leastSimilarity,
  };
}

interface PageMessage {
  type?: unknown;
  content?: Partial<Record<'barcode' | 'brand' | 'name' | 'image', unknown>>;
}

function parse(message: string): PageMessage {
  try {
    const parsed: unknown = JSON.parse(message);
    return typeof parsed === 'object' && parsed !== null ? parsed : {};
  } catch {
    return {};
  }
}

/** Runs in the site's page on phones, and tells the app which product is pressed. */
export const productClickScript = `
  document.getElementById('product-search-results')?.addEventListener('click', ({ target }) => {
    const item = target.closest('li');
    if (!item) return;
    const lines = item.querySelector('.product-search-item-text')?.children ?? [];
    const textOf = (line, ...prefixes) =>
      prefixes.reduce((text, prefix) => text.replace(prefix, ''), line?.textContent ?? '');
    const content = {
      image: item.querySelector('.product-search-item-img img')?.src ?? '',
      name: textOf(lines[0]),
      barcode: textOf(lines[1], 'Barcode: '),
      brand: textOf(lines[lines.length - 1], 'Brand: ', 'Manufacturer: '),
    };
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'productClick', content }));
  });
  true;
`;
