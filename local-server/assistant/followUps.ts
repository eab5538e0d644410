import { answerAboutCondition } from './conditionAnswers';
import { answerDanger } from './dangerAnswers';
import { ingredientsIn, namesStrong } from './ingredientNames';
import { speaksOfCombining } from './pairAnswers';
import { priceIn, withCurrency, withLimit } from './priceIn';
import {
  isDetail,
  isWish,
  namesTimeAlone,
  wantsAnything,
  wantsProduct,
  withCreamNamed,
  withReplaced,
} from './readWish';
import { asksFor, hesitation, type Question } from './reply';
import { meaningsOf } from './understanding/meanings';
import {
  deniesPregnancy,
  hintsAtPregnancy,
  mayBePregnant,
  personIn,
  personToldIn,
  speaksOfPregnancy,
} from './understanding/person';
import { topicOf } from './understanding/subjects';

/** What a conversation is about: the question that the next one may go on with. */
export interface Subject extends Question {
  /** The sentence that told of a medicine; it counts until the conversation ends. */
  medicine?: string | undefined;
  /** The question that told of a child: "which sunscreen for him?" may come later. */
  child?: string | undefined;
  /** Set by a mere hint, such as "my period is late": it is enough to warn of isotretinoin. */
  mayBePregnant?: boolean;
}

/** Topics whose questions say "it" or leave the subject out. */
const pointing = ['product-use', 'product-match', 'product-inside'];

/** "And for dry skin?", "y una crema": a short question that goes on where the last one ended. */
const addition = new RegExp(
  `^${hesitation} (?:what about|how about|(?:and|or|y|o|und|oder) (?:for|with|without|in|at|an?|para|con|sin|en|por|de|una?|fur|mit|ohne|im|am|eine?n?))(?: [^ ]+){1,4} $`,
);

/** Asks whether something may be used: "Can she use retinol?" */
const permission = new RegExp(
  `^${hesitation} (?:can|may|should|puedo|puede|debo|debe|kann|darf|soll|sollte) `,
);

/** Asks whether something named before may be used: "Can I still use it?" */
const mayUseIt =
  / (?:can|may|should) .* (?:it|them) | l[oa]s? pued[oe] | pued[oe] [^ ]+r(?:me|se)?l[oa]s? | (?:kann|darf|geht) (?:(?:ich|man|sie) )?(?:es|das|ihn|sie) /;

function medicineIn({ text }: Question): string | undefined {
  if (!personToldIn(text).takesMedicine) return undefined;
  const sentences = text.split(' . ').map((sentence) => ` ${sentence.trim()} `);
  return sentences.find((sentence) => personToldIn(sentence).takesMedicine) ?? text;
}

/** Whether it matters to the question that somebody takes a medicine: for retinol it does, for "thanks" it doesn't. */
const concernsMedicine = (question: Question) =>
  wantsProduct(question) ||
  permission.test(question.text) ||
  hintsAtPregnancy(question.text) ||
  namesStrong(question.text);

const ownChildren =
  'my son, my daughter, my kid, mi hijo, mi hija, mein sohn, meine tochter, mein kind, my baby, mi bebe, mein baby';
const forMe = 'for me, for myself, para mi, fur mich';

const forChild = `for him, for her, for my baby, for the baby, for the little one, para el, para ella, para mi bebe, para el bebe,
  fur ihn, fur sie, furs baby, fur mein baby, fur das baby`;

const otherPeople = `wife, husband, girlfriend, boyfriend, mother, mum, mom, sister, friend, mujer, marido, novia, novio, madre,
  hermana, amiga, frau, mann, freundin, freund, mutter, schwester`;

function isAboutChild({ text }: Question): boolean {
  const { age } = personToldIn(text);
  return age === 'baby' || age === 'child';
}

/** "For her" means the daughter until somebody else is named. */
function childIn(question: Question, before?: Subject): string | undefined {
  if (isAboutChild(question)) return question.text;
  return asksFor(question, otherPeople) ? undefined : before?.child;
}

const isAboutIllness = (question: Question) =>
  Boolean(answerDanger(question) ?? answerAboutCondition(question));

/** After a question about a bleeding mole, an eczema or a child, the next product may be meant for that. */
function isForWhatNeedsCare(question: Question, before: Question): boolean {
  const mayUse = permission.test(question.text);
  const isForParent = asksFor(before, ownChildren) && asksFor(question, forMe);
  return (
    ((mayUse || wantsProduct(question)) && !isForParent && isAboutChild(before)) ||
    ((mayUse || wantsAnything(question)) && isAboutIllness(before))
  );
}

const isDetailOf = (wish: Question, question: Question) =>
  isDetail(question) && (priceIn(question.text) !== undefined || wantsProduct(wish));

function isFollowUp(question: Question, before: Question): boolean {
  // In a chat about a product, "it" means that product, not an earlier question.
  if (question.product) return false;
  if (isDetailOf(before, question)) return true;
  const [named] = ingredientsIn(question.text);
  const isNamedBefore = ingredientsIn(before.text).length > 0;
  // "Can I use it with niacinamide?" means a second ingredient, which was named before.
  if (named) return speaksOfCombining(question) && !isWish(question) && isNamedBefore;
  // "And if I'm pregnant?" asks about the ingredient that was named before.
  const asksAboutIt = mayUseIt.test(question.text) || speaksOfPregnancy(question);
  if (isNamedBefore && asksAboutIt && !isWish(question)) return true;
  // After a wish, "it" is one of the products that were shown: their pages tell how to use them.
  return (
    addition.test(question.text) ||
    namesTimeAlone(question.text) ||
    (pointing.includes(topicOf(question) ?? '') && !wantsProduct(before))
  );
}

const ageOfAsker =
  / (?:i m|im|i am|i turn|tengo|cumplo|bin|ich werde) (?:(?:only|just|solo|erst|gerade) )?([^ ]+) /;

/** "I'm 12" is remembered for the whole conversation, the age of somebody's daughter only for the next question. */
function isChildAsking(question: Question): boolean {
  const [, age = ''] = ageOfAsker.exec(question.text) ?? [];
  return meaningsOf(age).includes('young') && personIn(question).age === 'child';
}

/** The question, and what its conversation told of whoever asks, as if it stood in the profile. */
function withMemory(asked: Question, before?: Subject): Question {
  const { isPregnant, takesMedicine } = personIn(asked);
  const isChild = isChildAsking(asked) || before?.care.isBelow15 === true;
  const wasPregnant = before?.care.isPregnant === true || (takesMedicine && before?.mayBePregnant === true);
  return {
    ...asked,
    care: {
      isPregnant: isPregnant || (wasPregnant && !deniesPregnancy(asked)),
      isTeenager: asked.care.isTeenager || isChild,
      isBelow15: asked.care.isBelow15 || isChild,
    },
    concerns: [
      ...new Set([
        ...asked.concerns,
        ...(before?.concerns ?? []),
        ...(answerAboutCondition(asked) ? ['concern_rosacea'] : []),
      ]),
    ],
  };
}

/** A follow-up question with what it leaves out; undefined for a question about something new. */
function continued(question: Question, before: Subject): Question | undefined {
  const { text } = question;
  if (before.child && asksFor(question, forChild) && !isAboutChild(question)) {
    return { ...question, text: ` ${before.child.trim()} . ${text.trim()} ` };
  }
  // The earlier question stays a whole sentence of its own, so that the illness or the child in it is still recognized.
  if (isForWhatNeedsCare(question, before)) {
    return { ...question, text: ` ${before.text.trim()} . ${text.trim()} ` };
  }
  if (answerDanger(question) || !isFollowUp(question, before)) return undefined;
  // A child is recognized best in a sentence of its own.
  const separator = isAboutChild(question) ? '.' : ',';
  return {
    ...question,
    text: ` ${withReplaced(before.text, text).trim()} ${separator} ${text.trim()} `,
    isMeantAsWish: isDetailOf(before, question),
  };
}

/** In characters. A conversation may add details without end. */
const longestWish = 600;

/** What is remembered after a follow-up: "vegan" and "a serum, too" stay part of the wish when a price comes next. */
const keptOf = (before: Subject, whole?: Question) =>
  whole && isWish(whole) && whole.text.length < longestWish ? whole.text : before.text;

/** What is left out is filled in: "under 15" gets a currency, "cheaper" a limit, and "for the evening" a night cream. */
function inOwnWords(said: Question, before?: Question): Question {
  const { currency } = said;
  const text = wantsProduct(said) ? withCurrency(said.text, currency) : said.text;
  return { ...said, text: before ? withCreamNamed(withLimit(text, before.text, currency), before) : text };
}

/** Remarks after which one may come back to the subject before: "thanks", "not that one", "I don't like sticky ones" */
const isRemark = (question: Question) =>
  ['nothing', 'another', ...pointing].includes(topicOf(question) ?? 'nothing') &&
  !wantsProduct(question) &&
  ingredientsIn(question.text).length === 0;

/**
 * A question as its conversation means it, and the subject that the next one may leave out. `before` is the subject so
 * far.
 */
export function inConversation(said: Question, before?: Subject): { question: Question; subject: Subject } {
  const asked = inOwnWords(said, before);
  const medicine = medicineIn(asked) ?? before?.medicine;
  const question = withMemory(asked, before);
  const isCorrection = deniesPregnancy(asked);
  const memory = {
    medicine,
    child: childIn(asked, before),
    mayBePregnant: mayBePregnant(asked) || (before?.mayBePregnant === true && !isCorrection),
  };
  if (!before) return { question, subject: { ...question, ...memory } };

  // After "I'm not pregnant", the question before is dropped, since it was about somebody pregnant.
  const whole = isCorrection ? undefined : continued(question, before);
  const meant = whole ?? question;
  const isMedicineLeftOut = medicine && !meant.text.includes(medicine.trim()) && concernsMedicine(meant);
  const isIdle = isRemark(asked) && !isCorrection && !isAboutChild(asked) && !isAboutIllness(asked);
  return {
    question: isMedicineLeftOut ? { ...meant, text: ` ${medicine.trim()} . ${meant.text.trim()} ` } : meant,
    subject: { ...question, ...((whole || isIdle) && { text: keptOf(before, whole) }), ...memory },
  };
}
