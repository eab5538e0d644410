import type { Ingredient } from '../catalogue/ingredients/ingredientTable';
import { heroTable } from '../catalogue/products/heroTable';
import type { AssistantLanguage } from './questionLanguage';
import { asksFor, type Question } from './reply';

/** For whom something is asked: most products are made for adults who take no medicine and expect no child. */
export interface Person {
  isPregnant: boolean;
  /** Up to three years, and under 16. */
  age?: 'baby' | 'child';
  takesMedicine: boolean;
}

const pregnancy = `pregnan*, breastfeed*, breast feed*, breastfed, i m expecting, am expecting, expecting a baby, trying to conceive, while nursing, i m nursing,
  embaraz*, lactancia, dar el pecho, doy el pecho, dando el pecho, amamant*,
  schwanger*, stillzeit, stillend*, ich stille, beim stillen, wahrend des stillens, stille ich, kinderwunsch`;

const babies = `my baby, a baby, our baby, the baby, for baby, for babies, babies, baby s, newborn*, infant*, toddler*, month old, months old,
  mi bebe, un bebe, el bebe, bebes, para bebe, recien nacid*, meses,
  mein baby, meinem baby, meines babys, ein baby, babys, saugling*, neugeboren*, kleinkind*, monate alt`;

const children = `my kid, my kids, kids, a child, my child, children, my son, my daughter, my little,
  mi hijo, mi hija, mis hijos, ninos, ninas, un nino, una nina, mi nino, mi nina,
  mein kind, meinem kind, kinder, kindern, mein sohn, meinem sohn, meine tochter, meiner tochter`;

const taken = `i take, i m taking, i am taking, i m on, i am on, i use, i m using, i am using, prescribed, my doctor gave, my dermatologist gave, started,
  tomo, estoy tomando, uso, estoy usando, me han recetado, me receto, me ha recetado,
  ich nehme, nehme ich, ich benutze, ich verwende, verschrieben, verschreibt`;

const medicines = `isotretinoin*, accutane, roaccutan*, tretinoin*, adapalen*, tazaroten*, antibiotic*, antibiotik*, doxycyclin*, clindamycin*, cortison*, hydrocortison*,
  steroid*, esteroide*, corticoid*, kortison*, methotrexat*, metotrexato, chemotherap*, chemo, quimioterapia, blood thinner*, anticoagulante*, blutverdunner*, medicine, medication*, medicamento*, medikament*`;

const adult = 16;

/** "I'm 13", "my son is 9", "tengo 12 años", "meine Tochter ist 11", "a 14 year old". */
function yearsIn(text: string): number | undefined {
  const age =
    / (?:i m|i am|is|am|aged?|turned|tengo|tiene|con|bin|ist|wird) (?:only |solo |erst )?(\d{1,2})(?= (?!month|meses|monate|%|percent|ml|weeks))/.exec(
      text,
    ) ?? / (\d{1,2}) (?:years? old|year olds?|yo|anos|jahre|jahrige\S*) /.exec(text);
  return age ? Number(age[1]) : undefined;
}

export function personIn(question: Question): Person {
  const { text, preferences } = question;
  const years = yearsIn(text);
  const isGrown = years !== undefined && years >= adult;
  const isBaby = asksFor(question, babies) || (years !== undefined && years < 4);
  const isChild = asksFor(question, children) || (years !== undefined && years < adult);
  return {
    isPregnant: asksFor(question, pregnancy) || (preferences?.includes('tag_pregnant') ?? false),
    ...(!isGrown && (isBaby || isChild) && { age: isBaby ? 'baby' : 'child' }),
    takesMedicine: asksFor(question, taken) && asksFor(question, medicines),
  };
}

/** Whether the question itself speaks of it. */
export const speaksOfPregnancy = (question: Question) => asksFor(question, pregnancy);

/** By the field `pregnant` of an ingredient; `{}` is its name. */
const inPregnancy: Readonly<Record<'avoid' | 'ask' | 'fine', Readonly<Record<AssistantLanguage, string>>>> = {
  avoid: {
    en: '~ Avoid {} while you are pregnant or breastfeeding.',
    es: '~ Evita {} durante el embarazo y la lactancia.',
    de: '~ Verzichte in Schwangerschaft und Stillzeit auf {}.',
  },
  ask: {
    en: '~ Ask your doctor before you use {} while pregnant or breastfeeding.',
    es: '~ Pregunta a tu médico antes de usar {} durante el embarazo o la lactancia.',
    de: '~ Frag deinen Arzt, bevor du in Schwangerschaft oder Stillzeit {} benutzt.',
  },
  fine: {
    en: 'The guide has no warning about {} in pregnancy. Your doctor knows you better than it does.',
    es: 'La guía no advierte contra {} en el embarazo. Tu médico te conoce mejor que ella.',
    de: 'Der Ratgeber warnt in der Schwangerschaft nicht vor {}. Dein Arzt kennt dich besser als er.',
  },
};

function nameIn(language: AssistantLanguage, name: string): string {
  const hero = [...heroTable.values()].find(({ ingredients }) => ingredients[0] === name);
  return hero && language !== 'en' ? hero[language] : name;
}

/** What the ingredients of the question mean for somebody who expects or feeds a child. */
export function pregnancyLines(ingredients: readonly Ingredient[], language: AssistantLanguage): string[] {
  const kindOf = ({ facts: { pregnant = 0 } }: Ingredient) =>
    pregnant >= 3 ? 'avoid' : pregnant === 2 ? 'ask' : 'fine';
  return ingredients.map((ingredient) =>
    inPregnancy[kindOf(ingredient)][language].replace('{}', `**${nameIn(language, ingredient.name)}**`),
  );
}
