import type { Translate } from '@/language/t';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { baseScoreMapper } from '@/product-details/baseScoreMapper';
import { ingredient_classes_common } from '@/product-knowledge/ingredients/ingredientClasses';
import { determinedCurrencyCode, priceConverter } from '@/product-knowledge/shopping/prices';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';
import { isObjection } from '@/product-knowledge/productWarning';
import { isPraise } from '@/product-knowledge/skin/lifestyleTags';
import { skin_concerns, skin_dimensions_DB_unique, skinTypes } from '@/product-knowledge/skin/skinModel';
import { classText } from '@/product-knowledge/words';

import type { ComparedItem } from './comparedItem';
import type { BestOrder } from './comparedValues';

/** The subject of a shorter comparison, which shows only the sections about it. */
export type ComparisonAspect = 'overall' | 'skinConcerns' | 'routineGoals' | 'lifestyle' | 'ingredients';

/** How a product does in a row without figures, such as "vegan". */
export type Verdict = 'good' | 'bad' | 'alert' | 'none';

export interface ComparedRow {
  label: string;
  /** The text or number in a product's cell. When it is undefined, the product can't be the best. */
  value?: (item: ComparedItem) => string | number | null | undefined;
  verdict?: (item: ComparedItem) => Verdict;
  best?: BestOrder;
  color?: (item: ComparedItem) => ColorToken | undefined;
}

export interface ComparedSection {
  title?: string;
  subtitle?: string;
  /** The shorter comparison that has this section too, if there is one. */
  aspect?: ComparisonAspect;
  rows: ComparedRow[];
  /** The text when there are no rows, because the user's profile has no concerns or goals. */
  empty?: string;
}

/** What a comparison considers of the user. */
export interface ComparingPerson {
  skinType: string | null | undefined;
  skinConcerns: readonly string[];
  mustHaveGoals: readonly GoalKey[];
  /** Null or undefined when the user was never asked about lifestyle choices. */
  lifestyleChoices: readonly string[] | null | undefined;
  blacklisted: readonly string[];
  whitelisted: readonly string[];
}

const tagOf = (item: ComparedItem, tag: string) =>
  (item as unknown as Readonly<Record<string, unknown>>)[tag];

const isListed = ({ ingredients_normalized }: ComparedItem) => Boolean(ingredients_normalized?.length);

function tagVerdict(item: ComparedItem, tag: string): Verdict {
  if (isPraise(tag)) return tagOf(item, tag) === true ? 'good' : 'none';
  if (tagOf(item, tag) === true) return 'bad';
  // Without an ingredient list nobody can say that a product is vegan.
  return isListed(item) ? 'good' : 'none';
}

const longest = (one: unknown, other: unknown) => String(other ?? '').length - String(one ?? '').length;

const has = (list: readonly string[] | null | undefined, names: readonly string[]) =>
  names.some((name) => list?.includes(name));

/** All sections of a comparison, the most helpful for a choice first. */
export function comparisonSections(
  items: readonly ComparedItem[],
  person: ComparingPerson,
  t: Translate,
): ComparedSection[] {
  const { skinType, skinConcerns, mustHaveGoals, lifestyleChoices, blacklisted, whitelisted } = person;
  const category = (name: string | null | undefined) =>
    name ? t(`categories.${name}`, { count: 1, defaultValue: name }) : undefined;
  const score = (name: string): ComparedRow => ({
    label: t(name),
    value: ({ scores }) => scores[name],
    best: 'desc',
  });
  const price = ({ price_euro_affiliates, price_euro }: ComparedItem) =>
    priceConverter(price_euro_affiliates ?? price_euro) ?? undefined;
  const priceRow: ComparedRow = {
    label: `${t('price_euro')} (${determinedCurrencyCode()})`,
    value: price,
    best: 'asc',
  };
  const isAcneProne = skin_dimensions_DB_unique.dimension_acne_proneness.some((concern) =>
    skinConcerns.includes(concern),
  );
  const lifestyleConflicts = (item: ComparedItem) => {
    if (!lifestyleChoices) return '?';
    const { length } = lifestyleChoices.filter((choice) => tagVerdict(item, choice) === 'bad');
    return length > 0 || isListed(item) ? length : undefined;
  };
  const contains = (name: string, verdict: Verdict): ComparedRow => ({
    label: name,
    verdict: ({ ingredients_normalized }) => (has(ingredients_normalized, [name]) ? verdict : 'none'),
  });
  const actives = Object.entries(ingredient_classes_common).filter(([, names]) =>
    items.some(({ ingredient_filter }) => has(ingredient_filter, names)),
  );

  return [
    {
      rows: [
        { label: t('super_group'), value: ({ super_group }) => category(super_group) },
        { label: t('sub_group'), value: ({ sub_group }) => category(sub_group) },
        ...(items.some((item) => price(item) !== undefined) ? [priceRow] : []),
        {
          label: t('compareScreen.noI'),
          value: ({ ingredients_normalized }) => ingredients_normalized?.length ?? 0,
        },
      ],
    },
    {
      title: t('compareScreen.summary'),
      aspect: 'overall',
      rows: [
        { label: t('skinType'), value: ({ scores }) => scores[skinType ?? ''], best: 'desc' },
        {
          label: t('overall'),
          // A product with a warning shows no score: a high one would contradict the warning.
          value: ({ overall, warning }) => (warning && !isObjection(warning) ? undefined : overall?.score),
          best: 'desc',
          // A product with a warning has no colour: green would praise what the user avoids.
          color: ({ overall, warning }) => (warning ? undefined : (overall?.new_color ?? '$textDisabled')),
        },
        score('efficiency'),
        {
          label: t('base_score'),
          value: ({ base_score }) => baseScoreMapper[base_score ?? -1] ?? baseScoreMapper[-1],
          best: longest,
        },
      ],
    },
    ...(isAcneProne
      ? [
          {
            subtitle: t('compareScreen.isPoreClogging'),
            aspect: 'overall' as const,
            rows: [
              {
                label: t('tag_comedogenic'),
                verdict: (item: ComparedItem) => tagVerdict(item, 'tag_comedogenic'),
              } satisfies ComparedRow,
            ],
          },
        ]
      : []),
    {
      subtitle: t('compareScreen.overview'),
      rows: [
        {
          label: t('compareScreen.addressedConcerns'),
          value: ({ metConcerns }) => metConcerns.length,
          best: 'desc',
        },
        {
          label: t('compareScreen.addressedGoals'),
          value: ({ goals }) => mustHaveGoals.filter((goal) => goals.includes(goal)).length,
          best: 'desc',
        },
        {
          label: t('compareScreen.lifestyleConflicts'),
          value: lifestyleConflicts,
          best: 'asc',
          color: () => '$textDanger',
        },
      ],
    },
    {
      title: t('compareScreen.skinConcerns'),
      subtitle: t('compareScreen.skinConcernsSub'),
      aspect: 'skinConcerns',
      empty: t('noSkinConcerns'),
      rows: skinConcerns.map((concern) => ({
        label: t(concern),
        verdict: ({ metConcerns }) => (metConcerns.includes(concern) ? 'good' : 'none'),
      })),
    },
    {
      title: t('compareScreen.routineGoals'),
      subtitle: t('compareScreen.routineGoalsSub'),
      aspect: 'routineGoals',
      empty: t('noRoutineGoals'),
      rows: mustHaveGoals.map((goal) => ({
        label: t(skinGoals[goal].goal_short),
        verdict: ({ goals }) => (goals.includes(goal) ? 'good' : 'none'),
      })),
    },
    {
      title: t('lifestyleChoices'),
      aspect: 'lifestyle',
      rows: (lifestyleChoices ?? []).map((choice) => ({
        label: t(choice),
        verdict: (item) => tagVerdict(item, choice),
      })),
    },
    {
      title: t('blacklisted'),
      aspect: 'ingredients',
      rows: blacklisted.map((name) => contains(name, 'alert')),
    },
    {
      title: t('whitelisted'),
      aspect: 'ingredients',
      rows: whitelisted.map((name) => contains(name, 'good')),
    },
    {
      title: t('compareScreen.popularActives'),
      aspect: 'ingredients',
      rows: actives.map(([name, names]) => ({
        label: t(classText + name),
        verdict: ({ ingredient_filter }) => (has(ingredient_filter, names) ? 'good' : 'none'),
      })),
    },
    {
      title: t('compareScreen.top10Ingredients'),
      aspect: 'ingredients',
      rows: Array.from({ length: 10 }, (_, place) => ({
        label: t('compareScreen.ingredient_n', { n: place + 1 }),
        value: ({ ingredients_normalized }) => ingredients_normalized?.[place],
      })),
    },
    { title: t('compareScreen.skinTypes'), rows: skinTypes.map(score) },
    {
      title: t('compareScreen.skinConcernsAll'),
      subtitle: t('compareScreen.skinConcernsAllSub'),
      rows: [...skin_concerns].sort().map(score),
    },
  ];
}
