import type { Ingredient } from '../catalogue/ingredients/ingredientTable';
import { nameIn } from './ingredientNames';
import type { AssistantLanguage } from './understanding/questionLanguage';

/** Advice by the field `pregnant` of an ingredient; `{}` is its name. */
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

/** What the ingredients of the question mean for somebody who expects or feeds a child. */
export function pregnancyLines(ingredients: readonly Ingredient[], language: AssistantLanguage): string[] {
  const kindOf = ({ facts: { pregnant = 0 } }: Ingredient) =>
    pregnant >= 3 ? 'avoid' : pregnant === 2 ? 'ask' : 'fine';
  return ingredients.map((ingredient) =>
    inPregnancy[kindOf(ingredient)][language].replace('{}', `**${nameIn(language, ingredient.name)}**`),
  );
}
