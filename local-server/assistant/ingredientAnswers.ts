import type { Ingredient } from '../catalogue/ingredients/ingredientTable';
import { textIn } from '../catalogue/ingredients/ingredientTexts';
import { ingredientUse } from '../catalogue/ingredients/ingredientUse';
import { contentLocales } from '../catalogue/languages';
import { usageTexts } from './appTexts';
import { ingredientsIn, nameIn } from './ingredientNames';
import { personIn } from './understanding/person';
import { pregnancyLines } from './pregnancyLines';
import type { AssistantLanguage } from './understanding/questionLanguage';
import type { Question, Reply } from './reply';

const placeOf = (language: AssistantLanguage) => contentLocales.indexOf(language);

/** Says what an ingredient does: "**Retinol** speeds up the renewal of skin." */
export function aboutIngredient({ name, facts }: Ingredient, language: AssistantLanguage): string {
  const [first = '', ...rest] = nameIn(language, name);
  return `**${first.toUpperCase()}${rest.join('')}** ${textIn(placeOf(language), facts.about)}`;
}

/** How often and when to use an ingredient, by its class; for a medicine, that is up to a doctor. */
export function adviceOn({ classes, facts }: Ingredient, language: AssistantLanguage): string[] {
  const use = facts.isMedicine ? undefined : classes.map((key) => ingredientUse[key]).find(Boolean);
  const { frequency, am_comment, application } = usageTexts[language];
  const minutes = use?.waiting_time_minutes;
  return [
    use?.usage_frequency && frequency[use.usage_frequency as keyof typeof frequency],
    use?.am_comment && am_comment[use.am_comment as keyof typeof am_comment],
    minutes && application.wait_min_other.replace('{{n}}', String(minutes)),
  ]
    .filter(Boolean)
    .map((advice) => `- ${advice}`);
}

const furtherQuestions: Readonly<Record<AssistantLanguage, (name: string) => readonly string[]>> = {
  en: (name) => [`Which serum has ${name}?`, `Can I combine ${name} with retinol?`],
  es: (name) => [`¿Qué sérum lleva ${name}?`, `¿Puedo combinar ${name} con retinol?`],
  de: (name) => [`Welches Serum enthält ${name}?`, `Kann ich ${name} mit Retinol kombinieren?`],
};

const source: Readonly<Record<AssistantLanguage, string>> = {
  en: 'From the ingredient guide.',
  es: 'De la guía de ingredientes.',
  de: 'Aus dem Ratgeber für Inhaltsstoffe.',
};

export function answerAboutIngredients(question: Question): Reply | undefined {
  const { language } = question;
  const [ingredient] = ingredientsIn(question.text);
  if (!ingredient) return undefined;
  const { name, facts, quality } = ingredient;
  const { isPregnant } = personIn(question);
  const place = placeOf(language);
  const lines = [
    ...(isPregnant ? pregnancyLines([ingredient], language) : []),
    aboutIngredient(ingredient, language),
    textIn(place, facts.opinion),
    ...adviceOn(ingredient, language),
    textIn(place, facts.restrictions),
  ];
  // After a warning about an ingredient, no products with it are suggested.
  const isWarnedOf = (isPregnant && (facts.pregnant ?? 0) >= 2) || quality < 0;
  return {
    response: lines.filter(Boolean).join('\n'),
    thinking: source[language],
    suggestions: furtherQuestions[language](nameIn(language, name)).slice(0, name === 'Retinol' ? 1 : 2),
    ...(!isWarnedOf && { filters: { include_ingredients: [name] } }),
  };
}
