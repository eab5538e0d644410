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

const pregnancy = `pregnan*, breastfeed*, breast feed*, breastfed, i m expecting, am expecting, expecting a baby, weeks along, months along, first trimester, second trimester, third trimester, my trimester, expecting a child, expecting mom*, expecting mum*, expecting mother*, baby on the way,
  having a baby, trying for a baby, trying to conceive, while nursing, i m nursing,
  embaraz*, lactancia, dar el pecho, doy el pecho, dando el pecho, amamant*, esperando un bebe, espero un bebe, esperando un hijo, buscando un bebe, busco un bebe,
  schwanger*, stillzeit, stillend*, ich stille, beim stillen, wahrend des stillens, stille ich, kinderwunsch, erwarte ein, baby unterwegs, werdende mutter, ssw, schwangerschaftswoche, im ersten monat, im zweiten monat, im dritten monat, im vierten monat, im funften monat, im sechsten monat,
  im siebten monat, im achten monat, im neunten monat, im 1 monat, im 2 monat, im 3 monat, im 4 monat, im 5 monat, im 6 monat, im 7 monat, im 8 monat, im 9 monat`;

const babies = `my baby, a baby, our baby, the baby, for baby, for babies, babies, baby s, newborn*, infant*, toddler*, month old, months old,
  mi bebe, un bebe, el bebe, bebes, para bebe, recien nacid*,
  mein baby, meinem baby, meines babys, ein baby, babys, saugling*, neugeboren*, kleinkind*, monate alt*`;

/** Who is pregnant or feeds a baby mostly asks for herself. */
const forBaby =
  'for my baby, for our baby, for my newborn, on my baby, para mi bebe, para el bebe, a mi bebe, fur mein baby, fur das baby, fur unser baby';

const children = `my kid, my kids, kids, a child, my child, children, my son, my daughter, my little, preteen*, tween*,
  mi hijo, mi hija, mis hijos, ninos, ninas, un nino, una nina, mi nino, mi nina,
  mein kind, meinem kind, kinder, kindern, mein sohn, meinem sohn, meine tochter, meiner tochter`;

const taken = `i take, i m taking, i am taking, i m on, i am on, i have, i had, i got, i get, i finished, i stopped, after, during, i use, i m using, i am using, prescribed, my doctor gave, my dermatologist gave, started, taking, takes, while on, on accutane, on roaccutan*, on isotretinoin*, on antibiotics,
  tomo, tome, estoy tomando, estoy con, uso, estoy usando, me han recetado, me receto, me ha recetado, toma, recibo, termine, he terminado, durante,
  ich nehme, ich mache, ich bekomme, bekomme ich, ich hatte, wahrend, nehme ich, ich benutze, ich verwende, nimmt, verschrieben, verschreibt`;

const medicines = `isotretinoin*, accutane, roaccutan*, roacutan*, aknenormin, warfarin*, marcumar, phenprocoumon, sintrom, acenocumarol, heparin*, xarelto, eliquis, apixaban, rivaroxaban,
  spironolacton*, espironolactona, minocyclin*, minociclina, tetracyclin*, tetraciclina, doxiciclina, lymecyclin*, immunosuppress*, inmunosupresor*, immunsuppress*,
  radiotherap*, radioterapia, radiation therapy, radiation treatment, strahlentherapie, bestrahlung*, quimio, tretinoin*, adapalen*, tazaroten*, antibiotic*, antibiotik*, doxycyclin*, clindamycin*, cortison*, hydrocortison*,
  steroid*, esteroide*, corticoid*, kortison*, methotrexat*, metotrexato, chemotherap*, chemo, quimioterapia, blood thinner*, anticoagulante*, blutverdunner*, medicine, medication*, medicamento*, medikament*`;

const adult = 16;

/** From four on, in each language. */
const numberWords = [
  'four five six seven eight nine ten eleven twelve thirteen fourteen fifteen',
  'cuatro cinco seis siete ocho nueve diez once doce trece catorce quince',
  'vier funf sechs sieben acht neun zehn elf zwolf dreizehn vierzehn funfzehn',
].map((words) => words.split(' '));

const inDigits = (text: string) =>
  numberWords.reduce(
    (digits, words) =>
      digits.replace(new RegExp(` (${words.join('|')})(?= |jahrig)`, 'g'), (_, word: string) => {
        return ` ${words.indexOf(word) + 4}`;
      }),
    text,
  );

/** What may follow an age: "I'm 13 and …", but not "my routine is 13 steps". */
const nextWords =
  'and but or so what which how can may is do should has wants uses years? y pero que puedo puede cual quiere usa anos und aber was welche\\S* darf kann hat mochte jahre';

const ages = [
  new RegExp(
    ` (?:i m|i am|is|am|aged?|turned|tengo|tiene|bin|ist|wird) (?:only |just |solo |erst )?(\\d{1,2})(?= $| (?:${nextWords.replaceAll(' ', '|')}) )`,
  ),
  / (\d{1,2}) ?(?:years? old|year olds?|yo|jahre alt|jahrig\S*) /,
  / (?:de|con|cumple|cumplo|mit) (\d{1,2}) (?:anos|jahren) /,
];

/** "I'm 13", "my son is nine", "tengo 12 años", "meine zwölfjährige Tochter", "a 14 year old". */
function yearsIn(text: string): number | undefined {
  const digits = inDigits(text);
  const age = ages.map((pattern) => pattern.exec(digits)).find(Boolean);
  return age ? Number(age[1]) : undefined;
}

export function personIn(question: Question): Person {
  const { text, preferences } = question;
  const years = yearsIn(text);
  const isGrown = years !== undefined && years >= adult;
  const isParent = speaksOfPregnancy(question);
  const isBaby = asksFor(question, isParent ? forBaby : babies) || (years !== undefined && years < 4);
  const isChild = (!isParent && asksFor(question, children)) || (years !== undefined && years < adult);
  return {
    isPregnant: isParent || (preferences?.includes('tag_pregnant') ?? false),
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

export function nameIn(language: AssistantLanguage, name: string): string {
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
