import { ingredientTable } from '../catalogue/ingredients/ingredientTable';
import { concernWords } from './concernWords';
import { alike, ingredientsIn, nameIn } from './ingredientNames';
import { withoutPrice } from './priceIn';
import { asksFor, asWords, patternOf } from './reply';
import type { AssistantLanguage } from './understanding/questionLanguage';

/** The tags of what many avoid, and how people call it. */
const tagged: Readonly<Record<string, string>> = {
  tag_parabens: 'paraben*',
  tag_silicone: 'silicon*, silikon*',
  tag_sls: 'sls, sulfat*, sulphate*',
  tag_fragrance:
    'perfume*, parfum*, fragrance*, fragancia*, scent*, duft*, essential oil*, aceites esenciales, atherische*',
  tag_allergen: 'allergen, allergens, allergene, alergenos',
  tag_gluten: 'gluten*',
  tag_aluminium: 'aluminium*, aluminum, aluminio',
  tag_microplastic: 'microplastic*, microplastico*, mikroplastik',
};

interface Origin {
  en: string;
  es: string;
  de: string;
  /** What people call the plant or animal, in all languages. */
  words: string;
  /** Parts of ingredient names that tell of the plant or animal. */
  names: readonly string[];
}

/** Plants and animals that some are allergic to, whatever is made of them. */
const origins: readonly Origin[] = `
soy | soja | Soja | soy*, soja* | soja, soy, soybean, lecithin, lysolecithin
nuts | frutos secos | Nüsse | nut, nuts, frutos secos, nueces, nuez, nuss* | juglans, corylus, macadamia, macadamiate, amygdalus, bertholletia, arachis
almonds | almendras | Mandeln | almond*, almendra*, mandel* | amygdalus
peanuts | cacahuetes | Erdnüsse | peanut*, cacahuete*, erdnuss* | arachis
wheat | trigo | Weizen | wheat, trigo, weizen* | triticum, wheat
milk | leche | Milch | milk, dairy, lactose, leche, lacteos, lactosa, milch*, laktose | lac, lactose
coconut | coco | Kokos | coconut*, coco, kokos* | cocos, coconut
shea | karité | Shea | shea*, karite | butyrospermum
wool wax | lanolina | Wollwachs | lanolin*, wool, wollwachs*, wollfett* | lanolin
beeswax | cera de abejas | Bienenwachs | beeswax, cera de abejas, bienenwachs | cera alba
`
  .trim()
  .split('\n')
  .map((row) => {
    const [en = '', es = '', de = '', words = '', names = ''] = row.split(' | ');
    return { en, es, de, words, names: names.split(', ') };
  });

/** What somebody refuses: "without alcohol", "alcohol-free" */
const refusal =
  / (?:without|free of|free from|with no|has no|that doesn t (?:have|contain)|no (?:lleven?|tengan?|contengan?)|sin|ohne) .*?(?= (?:with|for|con|para|mit|fur|because|porque|weil|soy (?:muy|una?|alergic[ao])|[.]|, (?:i|my|soy|tengo|mi|ich|meine)) |$)| (?!feel )\S+ free(?! of | from )(?= )/g;

const avoidable = [...Object.values(tagged), ...origins.map(({ words }) => words)].join(', ');

/** Whether a word after "no" names something to avoid: "no idea" and "no sun" refuse nothing. */
const isAvoidable = (word: string) =>
  asksFor({ text: ` ${word} ` }, avoidable) || ingredientsIn(` ${word} `).length > 0;

/** "No", "he hates", "no me gusta el": words before what somebody avoids */
const dislike =
  /(?<= )(?:hates?|can t stand|(?:don|doesn) t like|no (?:me|le) gustan?(?: el| la| los| las)?|(?:odi|no soport)[ao](?: el| la| los| las)?|hass(?:e|t)|mag keine?n?|no|keine?n?) ([^ ]+)(?= )/g;

/** Writes refusals alike: "parfümfreie" becomes "parfum free", and "no lanolin" becomes "without lanolin". */
const inPlainForm = (text: string) =>
  text
    .replace(/(?<= [a-z]{3,})frei(?:e[mnrs]?)?(?= )/g, ' free')
    .replace(dislike, (said, word: string) => (isAvoidable(word) ? `without ${word}` : said));

/** The words of a question that refuse something, "without soy"; empty if it refuses nothing. */
export const refusalIn = (text: string): string => (inPlainForm(text).match(refusal) ?? []).join('');

export const withoutRefusal = (text: string): string => inPlainForm(text).replace(refusal, ' ');

/** "Oil-free" refuses all oils, "without almond oil" only that one. */
const oil: Origin = {
  en: 'oil',
  es: 'aceite',
  de: 'Öl',
  words: 'oil, oils, aceite, aceites, ol, ole',
  names: ['oil', 'paraffinum liquidum'],
};

/** Much is made of palm oil whose name doesn't tell, so nothing may be promised to be free of it. */
const palmOil = / (?:palm oil|aceite de palma|palmol[^ ]*)(?= )/g;

const madeOf = ({ names }: Origin) =>
  [...ingredientTable.keys()].filter((name) => asksFor({ text: asWords(name) }, names.join(', ')));

/** "almond oil", "aceite de almendras": all of it is avoided. */
const productOf = ({ words }: Origin) =>
  new RegExp(
    `(?: (?:aceite|manteca|proteina) de)?${patternOf(words).source}(?: (?:oil|butter|protein))?`,
    'g',
  );

/** Separates refused things: "without soy and nickel" names two. */
const separator = / (?:,|and|or|nor|y|e|o|u|ni|und|oder|noch|sowie) /;

/** What may follow an "and" without being refused: "without perfume and cheap" */
const wanted = `not, that, actually, also, rather, sorry, please, thanks, such, similar, stuff, etc, cheap*, vegan*, light*, rich, mild,
  gentle, good, organic, que, mejor, gracias, barat*, ligera, suave, natural*, nicht, lieber, bitte, danke, gunstig*, billig*,
  leicht*, milde*`;

/** Whether the words between two separators name something that isn't in the guide, such as nickel. */
const isUnknownThing = (words: string) =>
  /^(?: (?:any|added|without|free of|free from|sin|ohne))* [^ \d·]{3,}(?: [^ \d·]{3,})? $/.test(words) &&
  !asksFor({ text: words }, `${wanted}, ${oil.words}`) &&
  ingredientsIn(words).length === 0;

/** What somebody wants to do without, by tags of the catalogue and by ingredients. */
export function refusedIn(text: string) {
  const refused = `${refusalIn(text)} `.replace(palmOil, ' palm');
  const isRefused = (words: string) => asksFor({ text: refused }, words);
  const tags = Object.keys(tagged).filter((tag) => isRefused(tagged[tag]!));
  const avoided = origins.filter(({ words }) => isRefused(words));
  const rest = [...tags.map((tag) => patternOf(tagged[tag]!)), ...avoided.map(productOf)].reduce(
    (left, understood) => left.replace(understood, ' ·'),
    refused,
  );
  const named = ingredientsIn(rest);
  if (named.length === 0 && asksFor({ text: rest }, oil.words)) avoided.push(oil);
  const isUnderstood = tags.length + avoided.length + named.length > 0;
  const things = withoutPrice(rest).split(separator);
  return {
    tags,
    isUnderstood,
    /** Something is refused that has no known name, such as nickel. "Without wrinkles" refuses no ingredient. */
    isUnknown:
      refused !== ' ' &&
      !isRefused(Object.values(concernWords).join(', ')) &&
      (!isUnderstood || things.some((words) => isUnknownThing(` ${words.trim()} `))),
    /** The names of all refused things, for the answer. */
    namesIn: (language: AssistantLanguage) => [
      ...avoided.map((origin) => origin[language]),
      ...named.map(({ name }) => nameIn(language, name)),
    ],
    ingredients: [...new Set([...avoided.flatMap(madeOf), ...named.flatMap(alike)])],
  };
}
