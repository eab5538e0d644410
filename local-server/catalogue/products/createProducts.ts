import { type Brand, brandTable } from '../brandTable';
import { ingredientTable } from '../ingredients/ingredientTable';
import { type SeededRandom, seededRandom } from '../seededRandom';
import { type CatalogueEntry, completeProduct, type ProductDraft } from './completeProduct';
import { shelfPrice } from './createOffers';
import { consistencyOf, describeProduct } from './describeProduct';
import { getHero, type Hero } from './heroTable';
import { nameProduct, type ProductLine, startLine } from './nameProduct';
import { type ProductKind, productKindTable } from './productKindTable';
import { mixIngredients } from './recipes';
import { getTheme } from './themeTable';

export function createProducts(firstId: number): CatalogueEntry[] {
  let id = firstId;
  return brandTable.flatMap((brand) => {
    const random = seededRandom(`range of ${brand.name}`);
    const taken = new Set<string>();
    const lines = new Map<string, ProductLine>();
    const count = random.whole(14, 25);
    return chooseKinds(brand, count, random).map((kind) => {
      const draft = draftProduct(id, brand, kind, lines, taken, random);
      taken.add(draft.name);
      id += 1;
      return completeProduct(draft);
    });
  });
}

/** Draws the kinds of products that a brand sells, weighted by its trade. */
function chooseKinds(brand: Brand, count: number, random: SeededRandom): ProductKind[] {
  const kinds = productKindTable.flatMap((kind) => {
    const share = kind.share[brand.specialty] ?? (brand.specialty === 'men' ? 0 : 0.12);
    return share > 0 ? [{ kind, share }] : [];
  });
  const total = kinds.reduce((sum, { share }) => sum + share, 0);
  return Array.from({ length: count }, () => {
    let left = random.next() * total;
    return (kinds.find(({ share }) => (left -= share) < 0) ?? kinds[0]!).kind;
  });
}

function draftProduct(
  id: number,
  brand: Brand,
  kind: ProductKind,
  lines: Map<string, ProductLine>,
  taken: ReadonlySet<string>,
  random: SeededRandom,
): ProductDraft {
  // A brand rather extends a range that it has than starts a new one.
  const known = kind.themes.filter((theme) => lines.has(theme));
  const themeKey = known.length > 0 && random.chance(0.6) ? random.pick(known) : random.pick(kind.themes);
  const line = lines.get(themeKey) ?? startLine(getTheme(themeKey), brand, random);
  lines.set(themeKey, line);

  const heroes = random
    .some(line.theme.heroes.map(getHero), random.chance(0.4) ? 2 : 1)
    .filter((hero) => suits(hero, kind));
  const chosen = heroes.length > 0 ? heroes : [getHero('Panthenol')];
  const title = random.pick(kind.titles);
  const size = random.pick(kind.sizes);
  const name = nameProduct({ brand, line, kind, title, heroes: chosen }, taken, random);
  const ingredients = mixIngredients(
    kind.recipe,
    chosen.flatMap((hero) => hero.ingredients),
    brand.style,
    random,
    line.theme.isUnscented,
  ).filter(
    (ingredient) => !name.includes('Sensitive') || !ingredientTable.get(ingredient)?.kinds.has('fragrance'),
  );
  return {
    id,
    brand,
    name,
    sub_group: kind.sub_group,
    consistency: consistencyOf(title, kind, random),
    ingredients,
    price: priceOf(kind, brand, random),
    size,
    descriptions: describeProduct(kind, chosen, line.theme, ingredients),
  };
}

export function priceOf(kind: ProductKind, brand: Brand, random: SeededRandom): number {
  const level = [0, 0.55, 1, 1.7, 2.8, 4.6][brand.priceLevel]!;
  return shelfPrice(kind.price * level * (0.8 + random.next() * 0.5));
}

const harshOnLips = new Set(['Tea Tree', 'Sulfur', 'Salicylic Acid', 'Mint']);
const grains = new Set(['Coffee', 'Apricot']);
const clays = new Set(['Kaolin', 'Charcoal', 'Lava Clay']);

/**
 * Whether an ingredient makes sense in a kind of product: no clay in a serum, and no retinol in a soap that is washed
 * off.
 */
function suits(hero: Hero, kind: ProductKind): boolean {
  if (grains.has(hero.name)) return kind.sub_group === 'scrub';
  if (clays.has(hero.name)) return /mask|clean|wash|scrub|soap/.test(kind.sub_group);
  if (harshOnLips.has(hero.name) && /lip|eye/.test(kind.sub_group)) return false;
  return !(/Retin/.test(hero.name) && /clean|wash|soap/.test(kind.sub_group));
}
