import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';
import { regionStoreMapper } from '@/product-knowledge/shopping/shops';

import type { Brand } from '../brandTable';
import type { SeededRandom } from '../seededRandom';

export interface Offer {
  region: string;
  store_group: string;
  price: number;
  currency: string;
  amount: string;
  affiliate_link: string;
}

/** Shops that sell a single brand, and therefore none of the invented ones. */
const singleBrandShops =
  /^(La Roche-Posay|Lanc[oô]me|L'Oreal Paris|Antipodes|Aveda.*|Clinique.*|Estee Lauder|Olay|bareMinerals|Nars Cosmetics|Glytone|Benefit Cosmetics|e\.l\.f\. cosmetics|SkinCeuticals|Elemis|PerriconeMD|Paula's Choice|Avant Skincare|ESPA Skincare|AHAVA|Shiseido|Murad.*|Burt's Bees|Fresh|StriVectin|Biossance|IT Cosmetics|Revolution Beauty|Cover FX|DERMAdoctor|Nuxe|Yves Saint Laurent Beauty|Biotherm|Clarins|Kiehl.*|Weleda|Babor|No7 Beauty|The Body Shop.*|Ameliorate|Mio Skincare|Pai Skincare|111Skin|Aurelia London|Ciaté|KORRES|Tolpa|ISDIN|Allies of Skin|Bodylab|dermoi|Clairenature|ULTRA-GREEN)$/;

const currencies: Readonly<Record<string, string>> = {
  AE: 'AED',
  AU: 'AUD',
  BR: 'BRL',
  CA: 'CAD',
  CH: 'CHF',
  CN: 'CNY',
  CZ: 'CZK',
  DK: 'DKK',
  GB: 'GBP',
  HK: 'HKD',
  HU: 'HUF',
  IL: 'ILS',
  IN: 'INR',
  INT: 'USD',
  JP: 'JPY',
  KR: 'KRW',
  NO: 'NOK',
  PL: 'PLN',
  RO: 'RON',
  SE: 'SEK',
  SG: 'SGD',
  TH: 'THB',
  TW: 'TWD',
  UA: 'UAH',
  US: 'USD',
};

const regions = Object.keys(regionStoreMapper);

/** Creates a product's offers, mostly in the brand's own country and by shops that deliver everywhere. */
export function createOffers(
  product: { id: number; price: number; size: string },
  brand: Brand,
  random: SeededRandom,
): Offer[] {
  const home = regions.includes(brand.countryCode) ? [brand.countryCode] : [];
  const abroad = random.some(regions, random.whole(4, 4 + 2 * brand.priceLevel));
  const markets = new Set([...home, 'INT', ...(random.chance(0.6) ? ['EU'] : []), ...abroad]);
  return [...markets].flatMap((region) => {
    const all = regionStoreMapper[region]!;
    const open = all.filter((shop) => !singleBrandShops.test(shop));
    const shops = open.length > 0 ? open : all;
    return random.some(shops, random.whole(1, Math.min(3, shops.length))).map((shop) => {
      const currency = currencies[region] ?? 'EUR';
      const price = shelfPrice(product.price * (0.88 + random.next() * 0.3) * (exchangeRates[currency] ?? 1));
      return {
        region,
        store_group: shop,
        price,
        currency,
        amount: product.size,
        affiliate_link: `/shops/${product.id}/${encodeURIComponent(shop)}`,
      };
    });
  });
}

/** Rounds a price as shops do: 12.37 to 12.49, and 22015.20 to 21990. */
export function shelfPrice(price: number): number {
  if (price >= 1000) return Math.round(price / 100) * 100 - 10;
  if (price >= 200) return Math.round(price / 10) * 10 - 1;
  const steps = [0.29, 0.49, 0.79, 0.95, 0.99];
  const whole = Math.floor(price);
  const step = steps.find((cents) => whole + cents >= price) ?? 0.99;
  return Math.round((whole + step) * 100) / 100;
}

/** The lowest price of all offers, in euros. */
export function lowestPrice(offers: readonly Offer[]): number | null {
  const prices = offers.map(({ price, currency }) => price / (exchangeRates[currency] ?? 1));
  return prices.length > 0 ? Math.round(Math.min(...prices) * 100) / 100 : null;
}
