import type { SearchIndexes } from '../search/searchIndexes';
import { answerFromPostsWithCare, answerPregnancy, answerWithCare } from './careAnswers';
import { answerAboutCondition } from './conditionAnswers';
import { answerDanger } from './dangerAnswers';
import { answerAboutIngredients } from './ingredientAnswers';
import { answerAboutPair } from './pairAnswers';
import { answerAboutProduct } from './productAnswers';
import { languageOf, type AssistantLanguage } from './questionLanguage';
import { asksFor, type Answerer, type Question, type Reply } from './reply';
import { createSearchAnswers } from './searchAnswers';

const examples = [
  'What does niacinamide do?',
  'Which cream suits dry skin?',
  'How much sunscreen do I need?',
];

const unknown: Readonly<Record<AssistantLanguage, Reply>> = {
  en: {
    response:
      "I don't know that. I can tell you about ingredients, products in our catalog, and what our posts say; for an illness of the skin, please ask a doctor.",
    suggestions: examples,
  },
  es: {
    response:
      'Eso no lo sé. Puedo hablarte de ingredientes, de productos del catálogo y de lo que cuentan nuestros artículos; si tu piel está enferma, pregunta a un médico.',
    suggestions: ['¿Cuánto protector solar necesito?', '¿Cómo empiezo con el retinol?'],
  },
  de: {
    response:
      'Das weiß ich nicht. Ich kann dir von Inhaltsstoffen, Produkten des Katalogs und unseren Artikeln erzählen; mit einer kranken Haut geh bitte zum Arzt.',
    suggestions: ['Wie viel Sonnencreme brauche ich?', 'Wie fange ich mit Retinol an?'],
  },
};

function answerPoliteness(question: Question): Reply | undefined {
  if (question.text.split(' ').length > 6) return undefined;
  if (asksFor(question, 'thanks, thank you')) return { response: 'You are welcome.' };
  if (!asksFor(question, 'hi, hello, hey, good morning, good evening')) return undefined;
  return { response: 'Hello! What would you like to know about your skin?', suggestions: examples };
}

/** Answers from what the app knows, and says so when that isn't enough. */
export function createAnswers(search: SearchIndexes): (question: Question) => Reply {
  const fields: readonly Answerer[] = [
    answerPoliteness,
    createSearchAnswers(search),
    answerAboutPair,
    answerAboutIngredients,
    answerPregnancy,
    answerAboutProduct,
    answerFromPostsWithCare,
  ];
  return (question) => {
    // The ingredient guide and the product answers are in English alone.
    const inOrder =
      languageOf(question.text) === 'en' ? fields : [answerAboutPair, answerFromPostsWithCare, ...fields];
    // Whoever needs a doctor gets no product and no post.
    for (const answer of [answerDanger, answerWithCare, answerAboutCondition, ...inOrder]) {
      const reply = answer(question);
      if (reply) return reply;
    }
    return unknown[languageOf(question.text)];
  };
}
