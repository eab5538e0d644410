import type { Ingredient } from '../catalogue/ingredients/ingredientTable';
import { heroTable } from '../catalogue/products/heroTable';
import { learn, likeliest, likeliestIn } from './learn';
import { meaningsOf, wordsIn } from './meanings';
import { everyday, examplesOf, people } from './questions';
import type { AssistantLanguage } from './questionLanguage';
import { asksFor, clausesOf, type Question, runsOf, sentencesOf } from './reply';

/** For whom something is asked: most products are made for adults who take no medicine and expect no child. */
export interface Person {
  isPregnant: boolean;
  /** Up to three years, and under 16. */
  age?: 'baby' | 'child';
  takesMedicine: boolean;
}

/** Who asks what a medicine is doesn't take it yet. */
const wondering = 'what is, what does, que es, que hace, was ist, was macht';

const medicines = `isotretinoin*, accutane, roaccutan*, roacutan*, aknenormin, warfarin*, marcumar, phenprocoumon, sintrom, acenocumarol, heparin*, xarelto, eliquis, apixaban, rivaroxaban,
  spironolacton*, espironolactona, minocyclin*, minociclina, tetracyclin*, tetraciclina, doxiciclina, lymecyclin*, immunosuppress*, inmunosupresor*, immunsuppress*,
  radiotherap*, radioterapia, radiation therapy, radiation treatment, strahlentherapie, bestrahlung*, quimio, tretinoin*, adapalen*, tazaroten*, antibiotic*, antibiotik*, doxycyclin*, clindamycin*, cortison*, hydrocortison*,
  steroid*, esteroide*, corticoid*, kortison*, methotrexat*, metotrexato, chemotherap*, chemo, quimioterapia, blood thinner*, anticoagulante*, blutverdunner*, medicine, medication*, medicamento*, medikament*`;

const whoIsMeant = learn([
  ...examplesOf(people),
  ...examplesOf(everyday).map(([text]) => [text, 'nobody'] as const),
]);

export function personIn(question: Question): Person {
  const { text, preferences } = question;
  const fragments = [...clausesOf(text), ...runsOf(text, 5)];
  const [who, likelihood] = likeliestIn(sentencesOf(text), fragments, (passage) =>
    likeliest(whoIsMeant(passage).filter(([one]) => one !== 'nobody')),
  );
  const isMeant = (one: string) => who === one && likelihood > 0.2;
  return {
    isPregnant:
      isMeant('pregnant') ||
      wordsIn(text).flatMap(meaningsOf).includes('pregnant') ||
      (preferences?.includes('tag_pregnant') ?? false),
    ...(isMeant('baby') && { age: 'baby' }),
    ...(isMeant('child') && { age: 'child' }),
    takesMedicine: asksFor(question, medicines) && !asksFor(question, wondering),
  };
}

/** Whether the question itself speaks of it. */
export const speaksOfPregnancy = ({ text }: Question) =>
  personIn({ text, skinType: '', concerns: [] }).isPregnant;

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
