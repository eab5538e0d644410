import { EU_COUNTRIES } from '@/product-knowledge/countries';

import { type Brand, type BrandStyle, brandTable, isCrueltyFree } from './brandTable';
import { seededRandom } from './seededRandom';

const countryNames = new Intl.DisplayNames(['en'], { type: 'region' });

const producers = [
  'Corvane Group',
  'Haus Lindner',
  'Meridian Personal Care',
  'Sooyang',
  'Ostrea Beauty',
  'Tallwood Holding',
];

const linkToSite = (brand: Brand) => `/shops/brands/${brand.id}`;

export function createBrands(productsByBrand: ReadonlyMap<number, number>) {
  return brandTable.map((brand) => {
    const random = seededRandom(`brand ${brand.name}`);
    return {
      id: brand.id,
      brand: brand.name,
      logo_link: `/pictures/brands/${brand.id}.svg`,
      country: countryNames.of(brand.countryCode) ?? null,
      country_code: brand.countryCode,
      producer: random.chance(0.4) ? random.pick(producers) : null,
      cruelty_free: isCrueltyFree(brand) ? 'yes' : random.chance(0.5) ? 'no' : 'unknown',
      cruelty_free_certificates: isCrueltyFree(brand)
        ? random.some(['Leaping Bunny', 'PETA', 'Choose Cruelty Free'], random.whole(0, 2))
        : [],
      verified: hasProfile(brand),
      products: productsByBrand.get(brand.id) ?? 0,
      url: linkToSite(brand),
      instagram: linkToSite(brand),
    };
  });
}

/** Some brands tell about themselves; they get the badge. */
const hasProfile = (brand: Brand) => brand.id % 3 === 1;

interface BrandVoice {
  tagline: string;
  story: (brand: Brand, country: string) => string;
  leavesOut: readonly string[];
}

const voices: Readonly<Record<BrandStyle, BrandVoice>> = {
  pharmacy: {
    tagline: 'Fewer ingredients, more peace.',
    story: ({ name }, country) =>
      `${name} began behind the counter of a pharmacy in ${country}, with a customer who had tried everything. The first cream had eleven ingredients. Most of ours still fit on the back of a business card, and **each one has to say why it is there**.`,
    leavesOut: [
      'No perfume in anything that stays on the face',
      'No essential oils',
      'No promises that a cream can’t keep',
    ],
  },
  botanical: {
    tagline: 'What grows outside the door.',
    story: ({ name }, country) =>
      `The people of ${name} grew up between herb beds in ${country}. We press our own oils, we know the farmers by name, and we will also tell you **which plants only smell nice**. Nature isn’t gentle by itself; a good recipe is.`,
    leavesOut: ['No silicones', 'No petroleum products', 'No glitter, no plastic beads'],
  },
  actives: {
    tagline: 'Say what’s in it. Say how much.',
    story: ({ name }, country) =>
      `${name} is a small laboratory in ${country} that got tired of secret complexes. The name of every product is its recipe, **with the percentage on the front**. If a study shows that something doesn’t work, we stop making it.`,
    leavesOut: ['No perfume', 'No color', 'No "complex" without its contents'],
  },
  seoul: {
    tagline: 'Thin layers, long patience.',
    story: ({ name }, country) =>
      `In ${country}, care is something you do slowly. ${name} makes light layers that go on one after the other, most of them built around **one plant that grandmothers already used**.`,
    leavesOut: ['No drying alcohol', 'No sulfates', 'No mineral oil'],
  },
  tokyo: {
    tagline: 'Quiet things, done well.',
    story: ({ name }, country) =>
      `${name} has made the same lotion in ${country} since the beginning and improved it nineteen times. Nobody noticed, and **that was the idea**.`,
    leavesOut: ['No color', 'No strong scent'],
  },
  luxury: {
    tagline: 'An evening that belongs to you.',
    story: ({ name }, country) =>
      `A heavy lid, a scent that somebody worked on for a year: ${name} from ${country} believes that care should also be a pleasure. **You pay for the feeling as well as for the formula**, and we say so.`,
    leavesOut: ['No testing on animals', 'No hurry'],
  },
  everyday: {
    tagline: 'Good enough for every day.',
    story: ({ name }, country) =>
      `${name} stands in bathrooms all over ${country}. Our products cost little because **we spend nothing on famous faces**. They do one thing, and there is enough in the bottle for the whole family.`,
    leavesOut: ['No bottle under 75 ml', 'No celebrity'],
  },
  playful: {
    tagline: 'It’s only skin. Have fun.',
    story: ({ name }, country) =>
      `Three friends from ${country} started ${name} because every shelf looked like a hospital. **Serious inside, silly outside**: the recipes come from people with doctorates, the names don’t.`,
    leavesOut: ['No shame', 'No before-and-after pictures', 'No microplastic'],
  },
};

export function createBrandProfiles() {
  return brandTable.filter(hasProfile).map((brand) => {
    const { tagline, story, leavesOut } = voices[brand.style];
    const country = countryNames.of(brand.countryCode) ?? '';
    const origin = EU_COUNTRIES.includes(brand.countryCode)
      ? 'Made in the European Union'
      : `Made in ${country}`;
    return {
      id: brand.id,
      brand: brand.name,
      name: brand.name,
      db_brand: brand.id,
      tagline,
      cover_img: `/pictures/brands/${brand.id}/cover.svg`,
      sections: [
        {
          id: 1,
          title: 'Brand Story',
          paragraph: story(brand, country),
          img_url: `/pictures/brands/${brand.id}/cover.svg`,
        },
        {
          id: 2,
          title: 'What we leave out',
          bullets: leavesOut.map((text, at) => ({
            id: at + 1,
            type: 'simple',
            text: `**${text}**`,
            color: 'green',
          })),
        },
        { id: 3, title: origin, paragraph: 'Questions about an ingredient? Write to us; a person answers.' },
      ],
      mission: { bullet: [] },
      story: { bullet: [] },
    };
  });
}
