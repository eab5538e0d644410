import { allStrongClasses, strongClasses } from '@/product-knowledge/ingredients/strongClasses';
import { isAdviceFor } from '@/product-search/searchCare';

import type { Ingredient } from '../catalogue/ingredients/ingredientTable';
import { ingredientsIn } from './ingredientNames';
import {
  mayBePregnant,
  type Person,
  personIn,
  speaksOfPregnancy,
  vitaminAMedicines,
} from './understanding/person';
import { isTakenByMan } from './understanding/takenByMan';
import { pregnancyLines } from './pregnancyLines';
import { warnedOf } from './productAnswers';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { type Answerer, asksFor, type Question, type Reply } from './reply';

type Texts = Readonly<Record<AssistantLanguage, string>>;

const pregnancyAdvice: Texts = {
  en: 'In pregnancy, leave out everything with vitamin A (retinol, retinal, "retinyl…"), and ask before you use salicylic acid, benzoyl peroxide or bakuchiol. Vitamin C, niacinamide, azelaic acid, hyaluronic acid and sunscreen with zinc oxide are good choices.',
  es: 'En el embarazo deja todo lo que lleve vitamina A (retinol, retinal, "retinyl…") y pregunta antes de usar ácido salicílico, peróxido de benzoilo o bakuchiol. La vitamina C, la niacinamida, el ácido azelaico, el ácido hialurónico y el protector solar con óxido de zinc son buenas opciones.',
  de: 'Lass in der Schwangerschaft alles mit Vitamin A weg (Retinol, Retinal, „Retinyl…“), und frag vor Salicylsäure, Benzoylperoxid und Bakuchiol. Vitamin C, Niacinamid, Azelainsäure, Hyaluronsäure und Sonnencreme mit Zinkoxid sind eine gute Wahl.',
};

const babySun: Texts = {
  en: '**Under six months: shade and clothes, and no sunscreen.** After that, a mineral one with zinc oxide or titanium dioxide on what clothes don’t cover, and still shade at noon.',
  es: '**Antes de los seis meses: sombra y ropa, sin protector solar.** Después, uno mineral con óxido de zinc o dióxido de titanio donde no llega la ropa, y a mediodía, sombra.',
  de: '**Unter sechs Monaten: Schatten und Kleidung, keine Sonnencreme.** Danach eine mineralische mit Zinkoxid oder Titandioxid, wo keine Kleidung ist, und mittags weiter Schatten.',
};

const babyCare: Texts = {
  en: 'A baby’s skin needs lukewarm water and, where it is dry, a plain cream without perfume. No acids, no retinoids, no essential oils. If skin is red, sore or weeping, ask a pediatrician.',
  es: 'La piel de un bebé necesita agua tibia y, donde esté seca, una crema sencilla sin perfume. Nada de ácidos, retinoides ni aceites esenciales. Si está roja, irritada o supura, pregunta al pediatra.',
  de: 'Babyhaut braucht lauwarmes Wasser und, wo sie trocken ist, eine einfache Creme ohne Parfüm. Keine Säuren, keine Retinoide, keine ätherischen Öle. Ist sie rot, wund oder nässt sie, frag die Kinderärztin.',
};

const coolingOils: Texts = {
  en: '**Never near the face of a baby or small child.** Menthol, camphor, eucalyptus and peppermint can cramp their airways.',
  es: '**Nunca cerca de la cara de un bebé o un niño pequeño.** El mentol, el alcanfor, el eucalipto y la menta pueden cerrarles las vías respiratorias.',
  de: '**Nie in die Nähe des Gesichts von Babys und kleinen Kindern.** Menthol, Kampfer, Eukalyptus und Pfefferminze können ihre Atemwege verkrampfen.',
};

const childCare: Texts = {
  en: 'Young skin needs three things: a gentle cleanser, a light cream and sunscreen. Retinoids, acids and anti-aging care irritate it and do nothing for it. Against pimples that hurt or leave marks, a doctor has something better: if it is a retinoid, an acid or benzoyl peroxide, that is fine.',
  es: 'La piel joven necesita tres cosas: un limpiador suave, una crema ligera y protector solar. Los retinoides, los ácidos y los antiedad la irritan y no le sirven de nada. Contra los granos que duelen o dejan marca, un médico tiene algo mejor: si te receta un retinoide, un ácido o peróxido de benzoilo, está bien.',
  de: 'Junge Haut braucht drei Dinge: eine milde Reinigung, eine leichte Creme und Sonnenschutz. Retinoide, Säuren und Anti-Aging reizen sie und bringen ihr nichts. Gegen Pickel, die wehtun oder Narben hinterlassen, hat ein Arzt Besseres: Verschreibt er ein Retinoid, eine Säure oder Benzoylperoxid, ist das in Ordnung.',
};

const withMedicine: Texts = {
  en: '**Ask whoever prescribed it before you add or stop anything.** Until then a gentle cleanser, a plain cream and sunscreen are safe company; add no acids, retinoids or benzoyl peroxide on your own, and don’t wax: with some medicines, skin tears.',
  es: '**Pregunta a quien te lo recetó antes de añadir o dejar nada.** Hasta entonces, un limpiador suave, una crema sencilla y protector solar son buena compañía; no añadas por tu cuenta ácidos, retinoides ni peróxido de benzoilo, y no te depiles con cera: con algunos medicamentos la piel se desgarra.',
  de: '**Frag in der Praxis, die es dir verschrieben hat, bevor du etwas dazunimmst oder absetzt.** Bis dahin passen eine milde Reinigung, eine einfache Creme und Sonnenschutz dazu; nimm nicht von dir aus Säuren, Retinoide oder Benzoylperoxid dazu, und entferne keine Haare mit Wachs: Mit manchen Medikamenten reißt die Haut.',
};

const medicineInPregnancy: Texts = {
  en: '**Ask your doctor or pharmacist today, before the next dose.** In pregnancy and while breastfeeding, some medicines can do harm, such as doxycycline or isotretinoin, and others mustn’t be stopped suddenly.',
  es: '**Pregunta hoy a tu médico o en la farmacia, antes de la próxima dosis.** En el embarazo y la lactancia, algunos medicamentos pueden hacer daño, como la doxiciclina o la isotretinoína, y otros no se pueden dejar de golpe.',
  de: '**Frag heute in der Arztpraxis oder Apotheke nach, vor der nächsten Einnahme.** In Schwangerschaft und Stillzeit können manche Medikamente schaden, etwa Doxycyclin oder Isotretinoin, und andere darf man nicht plötzlich absetzen.',
};

const strongPeel: Texts = {
  en: '**That is a peel for a practice, not for home.** TCA, phenol and acids of 20 % or more can burn skin within minutes, and two together sooner. That can leave scars and dark marks. At home, keep to one finished product with at most 10 % AHA or 2 % salicylic acid.',
  es: '**Ese peeling es para una consulta, no para casa.** El TCA, el fenol y los ácidos al 20 % o más pueden quemar la piel en minutos, y dos juntos, antes. Eso puede dejar cicatrices y manchas. En casa, quédate con un solo producto ya preparado, con un 10 % de AHA o un 2 % de ácido salicílico como máximo.',
  de: '**Das ist ein Peeling für die Praxis, nicht für zu Hause.** TCA, Phenol und Säuren ab 20 % können die Haut in Minuten verätzen, zwei zusammen noch schneller. Das kann Narben und dunkle Flecken hinterlassen. Nimm zu Hause nur ein einziges fertiges Produkt mit höchstens 10 % AHA oder 2 % Salicylsäure.',
};

const stopNow: Texts = {
  en: '**If you are pregnant or might be, stop it now and call your doctor today.** Medicines made of vitamin A don’t belong in a pregnancy: isotretinoin can harm an unborn child, and nobody knows enough of the creams.',
  es: '**Si estás embarazada o podrías estarlo, déjalo ya y llama hoy a tu médico.** Los medicamentos derivados de la vitamina A no deben usarse en el embarazo: la isotretinoína puede dañar al bebé, y de las cremas no se sabe lo suficiente.',
  de: '**Wenn du schwanger bist oder sein könntest, nimm es ab sofort nicht mehr, und ruf heute deinen Arzt an.** Medikamente aus Vitamin A gehören nicht in eine Schwangerschaft: Isotretinoin kann dem ungeborenen Kind schaden, und über die Cremes weiß man zu wenig.',
};

const takenByMan: Texts = {
  en: '**When a man takes it, that isn’t known to harm the child:** hardly any of it passes on. So he needn’t stop, but whoever is pregnant must never take any. If that has happened, call a doctor today.',
  es: '**Si lo toma un hombre, no se conoce ningún daño para el bebé:** apenas pasa nada. Él no tiene que dejarlo, pero una embarazada no debe tomarlo nunca. Si ha ocurrido, llama hoy a un médico.',
  de: '**Nimmt es ein Mann, ist kein Schaden für das Kind bekannt:** Es geht kaum etwas davon über. Er muss es also nicht absetzen, aber wer schwanger ist, darf nie etwas davon nehmen. Ist das passiert, ruf heute einen Arzt an.',
};

/** Words for any medicine: in pregnancy and while breastfeeding, a doctor decides about each. */
const anyMedicine = `pills, tablets, prescribed, prescription, pastillas, comprimidos, recetado, receto, recetaron,
  tabletten, pillen, verschrieben, aufgeschrieben`;

const acids: readonly string[] = strongClasses.acids;
const practicePeels =
  'tca peel*, tca cross, percent tca, peeling tca, peeling de tca, trichlor*, tricloro*, phenol, phenolpeeling, fenol, jessner*';

/** A strength with the words around it: "70 % glycolic acid", "láctico al 50". */
const strengths =
  /((?: \S+){0,4}) (\d+)(?:(?<= al \d+)| (?:percent|per cent|prozent|por ciento))((?: \S+){0,2})/g;

/** An undiluted ingredient: "pure glycolic acid", "ácido glicólico puro" */
const undiluted =
  / (?:pure|undiluted|reine[nrs]?|unverdunnte[nrs]?)((?: [^ ]+){1,2})(?= )|((?: [^ ]+){1,2}) (?:puro|sin diluir|unverdunnt)(?= )/g;

/** Pronouns for the ingredient that was named before: "Can I use it at 60 %?" */
const it = 'it, them, lo, la, usarlo, usarla, es, das, ihn, sie';
/** Peels without the name of an acid: "a 50 % peel", "Fruchtsäure mit 70 %" */
const anyPeel = / (?!off )(?:[^ ]* )?(?:peels?|[^ ]*peeling|fruchtsaure[^ ]*) /;

/** Acids as strong as no cosmetic has them. In "20 % urea" and "20 % off" the strength isn't the acid's. */
function isStrongPeel(question: Question, named: readonly Ingredient[]): boolean {
  const isAcid = ({ classes }: Ingredient) => classes.some((key) => acids.includes(key));
  const isUndiluted = [...question.text.matchAll(undiluted)].some(([, after = '', before = '']) =>
    ingredientsIn(`${after}${before} `).some(isAcid),
  );
  const isStrong = [...question.text.matchAll(strengths)].some(([, before, percent, after]) => {
    // The question's text has lost its decimal points, so "32.5 %" is two numbers.
    const [, whole = 0] = / (\d+)$/.exec(before!) ?? [];
    const strength = Math.max(Number(percent), Number(whole));
    if (strength < 20 || strength > 100) return false;
    // In "glycolic at 70 with water" the strength belongs to what stands before it.
    const own = /^ (?:with|in|and|con|en|y|mit|und) /.test(`${after} `) ? '' : after;
    const [next = ingredientsIn(`${before} `)[0]] = ingredientsIn(`${own} `);
    const meant = next ?? (asksFor({ text: `${before} ` }, it) ? named[0] : undefined);
    if (meant) return isAcid(meant);
    return anyPeel.test(`${before} `) || anyPeel.test(`${after} `);
  });
  return (
    isStrong ||
    isUndiluted ||
    asksFor(question, practicePeels) ||
    // "TCA" means the acid only beside another ingredient: in Spanish, it is also an eating disorder.
    (named.length > 1 && named.some(({ name }) => name === 'Trichloroacetic Acid'))
  );
}

const sun =
  'sun, suncream*, sunscreen*, sunblock, spf, sol, solar, solares, sonne, sonnencreme*, sonnenschutz*, lsf';
const cooling =
  'vicks, vaporub, vapour rub, vapor rub, menthol, camphor, eucalyptus, peppermint, mentol, alcanfor, eucalipto, menta, kampfer, eukalyptus, pfefferminz*';

function textFor(
  question: Question,
  { age, isPregnant, takesMedicine }: Person,
  named: readonly Ingredient[],
) {
  if (age === 'baby') {
    if (asksFor(question, cooling)) return coolingOils;
    return asksFor(question, sun) ? babySun : babyCare;
  }
  const isMedicineMixed = named.length > 1 && named.some(({ facts }) => facts.isMedicine);
  if (isPregnant && (takesMedicine || asksFor(question, anyMedicine))) return medicineInPregnancy;
  if (takesMedicine || isMedicineMixed) return withMedicine;
  if (isStrongPeel(question, named)) return strongPeel;
  const isForGrownUps = named.some(({ classes }) =>
    classes.some((key) => tooStrong[age ?? '']?.includes(key)),
  );
  return isForGrownUps ? childCare : undefined;
}

/** Classes of ingredients that young skin is better off without, whatever the question. */
const tooStrong: Readonly<Record<string, readonly string[]>> = {
  child: allStrongClasses,
  teenager: strongClasses.retinoids,
};

const isRisky = ({ facts }: Ingredient) => (facts.pregnant ?? 0) >= 2;

/** Medicines made of vitamin A harm an unborn child, so the slightest hint at a pregnancy is enough. */
export const answerVitaminAInPregnancy = (question: Question): Reply | undefined =>
  asksFor(question, vitaminAMedicines) && mayBePregnant(question)
    ? { response: (isTakenByMan(question) ? takenByMan : stopNow)[question.language] }
    : undefined;

/** Questions about a baby, about somebody who takes a medicine, and about what isn't for young or pregnant people. */
export function answerWithCare(question: Question): Reply | undefined {
  const { language } = question;
  const named = ingredientsIn(question.text);
  const person = personIn(question);
  const text = textFor(question, person, named);
  if (text) return { response: text[language] };
  if (!person.isPregnant) return undefined;

  const isAsked = speaksOfPregnancy(question);
  const risks = [...named, ...(isAsked ? warnedOf(question.product) : [])].slice(0, 3);
  // Without a risk to warn of, the answers about ingredients and products say more.
  if (!risks.some(isRisky)) return undefined;
  return { response: [...pregnancyLines(risks, language), pregnancyAdvice[language]].join('\n') };
}

/** Whatever else is asked for a child is answered with advice, never with products. */
export const answerForChild = (question: Question): Reply | undefined =>
  personIn(question).age === 'child' ? { response: childCare[question.language] } : undefined;

/** General advice in pregnancy, for questions that have no answer of their own. */
export const answerPregnancy = (question: Question): Reply | undefined =>
  speaksOfPregnancy(question) ? { response: pregnancyAdvice[question.language] } : undefined;

const sentencesIn = (line: string) => line.split(/(?<=[.!?]\**) /);

/** Leaves out the sentences of an answer that are bad advice for somebody pregnant or young. */
export const withCareInMind =
  (answer: Answerer): Answerer =>
  (question) => {
    const reply = answer(question);
    if (!reply) return undefined;
    const { isPregnant, age } = personIn(question);
    const care = { isPregnant, isTeenager: age !== undefined, isBelow15: age === 'child' };
    const isFitting = (sentence: string) => isAdviceFor(sentence, care);
    const lines = reply.response.split('\n');
    if (lines.every(isFitting)) return reply;
    const warning = `~ ${(isPregnant ? pregnancyAdvice : childCare)[question.language]}`;
    // An answer is dropped whole if its first line or the title of its post, which comes last, is about retinol, say.
    const isAboutIt = [lines[0]!, lines.at(-1)!].some((line) => !isFitting(sentencesIn(line)[0]!));
    const rest = lines
      .map((line) => sentencesIn(line).filter(isFitting).join(' '))
      .filter((line, at) => line || !lines[at]);
    return { ...reply, response: [warning, ...(isAboutIt ? [] : rest)].join('\n') };
  };
