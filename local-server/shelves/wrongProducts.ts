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
  /** Completes "…, but ". */
  what: string;
  /** Whom it would hurt; everybody when absent. */
  concerns?: (search: PersonalSearch) => boolean;
  /** Finds the products that must not be there, in the language of the search. */
  filter: (search: PersonalSearch) => string[];
}

/** What must stand on nobody's shelf, however well it suits the skin. */
export const mistakes: readonly Mistake[] = [
  {
    what: 'banned in the EU',
    // Some collections show the catalogue as it is.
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
