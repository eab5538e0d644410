import { type Brand, brandTable } from '../brandTable';
import { ingredientTable } from '../ingredients/ingredientTable';
import { seededRandom } from '../seededRandom';
import { careRangeTable, type CareRange } from './careRangeTable';
import { type CatalogueEntry, completeProduct } from './completeProduct';
import { priceOf } from './createProducts';
import { consistencyOf, describeProduct, isTextureOf } from './describeProduct';
import { getHero } from './heroTable';
import { nameProduct, startLine } from './nameProduct';
import { kindOf } from './productKindTable';
import { mixIngredients } from './recipes';
import { getTheme } from './themeTable';

const brandsPerRange = 4;

/** Creates care ranges: for each skin problem, the products of a whole routine by several makers. */
export function createCareRanges(firstId: number, taken: ReadonlyMap<string, Set<string>>): CatalogueEntry[] {
  const makers = brandTable.filter(({ specialty, style }) => specialty === 'skin' && style === 'actives');
  let id = firstId;
  return careRangeTable.flatMap((range, at) => {
    const random = seededRandom(`makers of care range ${at}`);
    const { countries } = range;
    const allowed = makers.filter(({ countryCode }) => !countries || countries.includes(countryCode));
    return random.some(allowed, brandsPerRange).flatMap((brand) =>
      range.products.map((product) => {
        id += 1;
        return createOne(id - 1, brand, range, product, taken.get(brand.name) ?? new Set());
      }),
    );
  });
}

/** Names for day creams against marks and wrinkles, which return without a high sun protection factor. */
const strongDayCreams = ['Day Cream SPF 50', 'Moisturizer SPF 50', 'Day Fluid SPF 50'];

/** Whether an ingredient suits problem skin: it is no frequent allergen, has no fragrance and doesn't clog pores. */
function isTolerated(name: string): boolean {
  const kinds = ingredientTable.get(name)?.kinds;
  return !kinds?.has('allergen') && !kinds?.has('comedogenic') && !kinds?.has('fragrance');
}

function createOne(
  id: number,
  brand: Brand,
  range: CareRange,
  { sub_group, consistency }: CareRange['products'][number],
  taken: Set<string>,
) {
  const random = seededRandom(`care ${brand.name} ${range.heroes.join()} ${sub_group}`);
  const kind = kindOf(sub_group)!;
  const theme = getTheme(range.theme);
  const heroes = range.heroes.map(getHero);
  const titles = sub_group === 'day cream spf' ? strongDayCreams : kind.titles;
  const title = random.pick(titles.filter((one) => isTextureOf(one, consistency)));
  const name = nameProduct(
    { brand, line: startLine(theme, brand, random), kind, title, heroes },
    taken,
    random,
  );
  taken.add(name);
  const actives = heroes.flatMap((hero) => hero.ingredients);
  const ingredients = mixIngredients(kind.recipe, actives, brand.style, random, theme.isUnscented).filter(
    (ingredient) => actives.includes(ingredient) || isTolerated(ingredient),
  );
  return completeProduct({
    id,
    brand,
    name,
    sub_group,
    consistency: consistency ?? consistencyOf(title, kind, random),
    ingredients,
    price: priceOf(kind, brand, random),
    size: random.pick(kind.sizes),
    descriptions: describeProduct(kind, heroes.slice(0, 2), theme, ingredients),
  });
}
