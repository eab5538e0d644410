import type { SearchIndexes } from '../search/searchIndexes';
import {
  answerForChild,
  answerPregnancy,
  answerVitaminAInPregnancy,
  answerWithCare,
  withCareInMind,
} from './careAnswers';
import { answerAboutCondition } from './conditionAnswers';
import { answerDanger } from './dangerAnswers';
import { answerEveryday, answerNearest } from './everydayAnswers';
import { answerAboutIngredients } from './ingredientAnswers';
import { answerAboutPair } from './pairAnswers';
import { answerAboutProduct, answerWhatItHolds } from './productAnswers';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { isExactWish, readWish } from './readWish';
import { asksFor, type Answerer, type Question, type Reply } from './reply';
import { createSearchAnswers } from './searchAnswers';
import { nearestTopic, topicOf } from './understanding/subjects';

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
    suggestions: [
      '¿Qué hace la niacinamida?',
      '¿Qué crema va bien para la piel seca?',
      '¿Cuánto protector solar necesito?',
    ],
  },
  de: {
    response:
      'Das weiß ich nicht. Ich kann dir von Inhaltsstoffen, Produkten des Katalogs und unseren Artikeln erzählen; mit einer kranken Haut geh bitte zum Arzt.',
    suggestions: [
      'Was macht Niacinamid?',
      'Welche Creme passt zu trockener Haut?',
      'Wie viel Sonnencreme brauche ich?',
    ],
  },
};

const courtesies = [
  {
    greetings: 'hi, hello*, hey*, good morning, good evening',
    hello: 'Hello! What would you like to know about your skin?',
    thanks: 'thanks, thank you, thx, thnx, ty, tysm, cheers',
    welcome: 'You are welcome.',
    suggestions: examples,
  },
  {
    greetings: 'hola*, buenos dias, buenas',
    hello: '¡Hola! ¿Qué te gustaría saber de tu piel?',
    thanks: 'gracias, grax',
    welcome: '¡De nada!',
    suggestions: unknown.es.suggestions,
  },
  {
    greetings: 'hallo*, guten morgen, guten tag, guten abend, servus, moin',
    hello: 'Hallo! Was möchtest du über deine Haut wissen?',
    thanks: 'danke, vielen dank, dankeschon, merci',
    welcome: 'Gern geschehen.',
    suggestions: unknown.de.suggestions,
  },
];

function answerPoliteness(question: Question): Reply | undefined {
  // "Hi, which toner?" is more than a greeting.
  const isMore = question.text.trim().split(' ').length > 6 || (topicOf(question) ?? 'nothing') !== 'nothing';
  if (isMore) return undefined;
  for (const { greetings, hello, thanks, welcome, suggestions } of courtesies) {
    if (asksFor(question, thanks)) return { response: welcome };
    if (asksFor(question, greetings)) return { response: hello, suggestions };
  }
  return undefined;
}

/** Answers from what the app knows, and says so when that isn't enough. */
export function createAnswers(search: SearchIndexes): (question: Question) => Reply {
  const answerWish = createSearchAnswers(search);
  const fields: readonly Answerer[] = [
    // Whoever needs a doctor gets no product and no post.
    answerVitaminAInPregnancy,
    answerDanger,
    answerWithCare,
    answerAboutCondition,
    answerPoliteness,
    answerWhatItHolds,
    (question) => (isExactWish(question) ? answerWish(question) : undefined),
    withCareInMind(answerEveryday),
    // Sunscreen is the one product that is suggested to children, too.
    (question) => (readWish(question).kind?.en === 'sunscreen' ? answerWish(question) : undefined),
    answerForChild,
    answerWish,
    answerAboutPair,
    answerAboutIngredients,
    answerPregnancy,
    answerAboutProduct,
    (question) =>
      nearestTopic(question) === 'search' ? answerWish({ ...question, isMeantAsWish: true }) : undefined,
    withCareInMind(answerNearest),
  ];
  return (question) => {
    for (const answer of fields) {
      const reply = answer(question);
      if (reply) return reply;
    }
    return unknown[question.language];
  };
}
