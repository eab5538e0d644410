import { answerAboutCondition } from './conditionAnswers';
import { answerDanger } from './dangerAnswers';
import { ingredientsIn } from './ingredientNames';
import { speaksOfCombining } from './pairAnswers';
import { isWish, wantsAnything, withReplaced } from './readWish';
import type { Question } from './reply';
import { personIn } from './understanding/person';
import { topicOf } from './understanding/subjects';

/** Topics that say "it" or leave the subject out. */
const pointing = ['product-use', 'product-match', 'product-inside'];

/** "And for dry skin?", "y una crema": a short question that goes on where the last one ended. */
const addition =
  /^ (?:(?:ok|okay|vale) )?(?:what about|how about|(?:and|or|y|o|und|oder) (?:for|with|without|in|at|an?|para|con|sin|en|por|una?|fur|mit|ohne|im|am|eine?n?))(?: [^ ]+){1,4} $/;

/** "Can she use retinol?" */
const permission =
  /^ (?:(?:ok|okay|vale|and|but|y|pero|und|aber) )*(?:can|may|should|puedo|puede|debo|debe|kann|darf|soll|sollte) /;

/** Whatever is wanted next may be for the bleeding mole, the eczema, the child or beside the medicine. */
function needsCare(question: Question): boolean {
  const { age, takesMedicine } = personIn(question);
  const isYoung = age === 'baby' || age === 'child';
  return takesMedicine || isYoung || Boolean(answerDanger(question) ?? answerAboutCondition(question));
}

function isFollowUp(question: Question, before: Question): boolean {
  // "It" is the product that the chat was opened for.
  if (question.product) return false;
  const [named] = ingredientsIn(question.text);
  // "Can I use it with niacinamide?" names one of two.
  if (named) return speaksOfCombining(question) && !isWish(question) && ingredientsIn(before.text).length > 0;
  return addition.test(question.text) || pointing.includes(topicOf(question) ?? '');
}

/**
 * A question as its conversation means it, and the subject that the next one may leave out. `before` is the subject so
 * far.
 */
export function inConversation(
  asked: Question,
  before?: Question,
): { question: Question; subject: Question } {
  if (!before) return { question: asked, subject: asked };
  const isPregnant = asked.care.isPregnant || personIn(before).isPregnant;
  const question = { ...asked, care: { ...asked.care, isPregnant } };
  const subject = { ...before, language: question.language, care: question.care };

  const isDelicate = needsCare(before);
  const wantsForIt = isDelicate && (wantsAnything(question) || permission.test(question.text));
  if (wantsForIt || isFollowUp(question, before)) {
    // Whole, and as a sentence of its own, what needs care can't be drowned out.
    const [earlier, mark] = isDelicate ? [before.text, '.'] : [withReplaced(before.text, question.text), ','];
    return {
      question: { ...question, text: ` ${earlier.trim()} ${mark} ${question.text.trim()} ` },
      subject,
    };
  }
  // After "thanks", one may still come back to it.
  return { question, subject: topicOf(question) === 'nothing' ? subject : question };
}
