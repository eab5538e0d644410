import { ageList, isMildForYoung } from '@/product-knowledge/productWarning';
import { classesThatBurn, isIrritable, strongClasses } from '@/product-knowledge/ingredients/strongClasses';
import { all_sub_groups } from '@/product-knowledge/productCategories';
import type { PersonalSearch } from './personalSearches';

const quoted = (names: readonly string[]) => `[${names.map((name) => `"${name}"`).join(', ')}]`;

const washedOff = [
  'gel cleanser',
  'foam cleanser',
  'cream cleanser',
  'face wash',
  'oil cleanser',
  'cleansing bar',
  'cleansing wipes',
];

const mildForYoung = all_sub_groups.filter(isMildForYoung);

interface Mistake {
  /** Why the product is wrong, for the end of a message. */
  what: string;
  /** Whether the mistake matters to the person who searches; when absent, it matters to everybody. */
  concerns?: (search: PersonalSearch) => boolean;
  /** The search filter that finds the wrong products. */
  filter: (search: PersonalSearch) => string[];
}

/** Kinds of products that must stand on nobody's shelf, however well they suit the skin. */
export const mistakes: readonly Mistake[] = [
  {
    what: 'banned in the EU',
    // Collections that don't ask for a skin type show the whole catalogue, also banned products.
    concerns: ({ filter, skinType }) => filter?.some((one) => one.startsWith(skinType)) ?? false,
    filter: () => ['tag_eu_banned = true'],
  },
  {
    what: 'not in pregnancy',
    concerns: ({ care }) => care.isPregnant,
    filter: () => ['tag_pregnant = true'],
  },
  {
    what: 'not for this age',
    concerns: ({ care }) => care.isTeenager,
    filter: ({ care }) => [
      `ingredient_filter IN ${quoted(ageList(care))}`,
      `sub_group NOT IN ${quoted(mildForYoung)}`,
    ],
  },
  {
    what: 'too strong for this age',
    concerns: ({ care }) => care.isTeenager,
    filter: ({ care }) => [`ingredient_filter IN ${quoted(ageList(care, mildForYoung))}`],
  },
  {
    what: 'burns on such skin',
    concerns: ({ concerns }) => classesThatBurn(concerns).length > 0,
    filter: ({ concerns }) => [
      `ingredient_filter IN ${quoted(classesThatBurn(concerns))}`,
      `sub_group NOT IN ${quoted(washedOff)}`,
    ],
  },
  {
    what: 'perfumed',
    concerns: ({ concerns }) => isIrritable(concerns),
    filter: () => ['tag_fragrance = true'],
  },
  {
    what: 'breaks a choice of lifestyle',
    concerns: ({ care }) => !!care.lifestyleChoices?.length,
    filter: ({ care }) => [care.lifestyleChoices!.map((tag) => `${tag} = true`).join(' OR ')],
  },
  {
    what: 'holds an ingredient that this person avoids',
    concerns: ({ care }) => !!care.blacklisted?.length,
    filter: ({ care }) => [`ingredients_normalized IN ${quoted(care.blacklisted!)}`],
  },
  {
    what: 'too strong for every day',
    concerns: ({ schedule }) => schedule?.freq === 'daily',
    filter: () => [
      `ingredient_filter IN ${quoted(Object.values(strongClasses).flat())}`,
      `sub_group NOT IN ${quoted(washedOff)}`,
    ],
  },
  {
    what: 'sun protection in the evening',
    concerns: ({ schedule }) => schedule?.pm === true,
    filter: () => ['sub_group IN ["day cream spf", "sun protection"]'],
  },
];
