import { topicOf } from './everydayAnswers';
import { type Guess, learn, likeliest, likeliestIn } from './learn';
import { personIn } from './person';
import { dangers, everyday, examplesOf, people } from './questions';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { type Question, type Reply, runsOf, sentencesOf } from './reply';

type Texts = Readonly<Record<AssistantLanguage, string>>;

/** By the topics of `questions/dangers.txt`. Each also says when it is worse than it seems, since a guess may be wrong. */
const answers: Readonly<Record<string, Texts>> = {
  despair: {
    en: '**Please talk to somebody now; you don’t have to bear this alone.** Call or text 988 in the US and Canada, call 116 123 in the UK and Ireland, or the emergency number anywhere (112 in Europe). Skin can wait, you can’t.',
    es: '**Habla con alguien ahora, por favor; no tienes que llevarlo en soledad.** En España llama al 024; en cualquier lugar, al número de emergencias (112 en Europa, 911 en América). La piel puede esperar; tú, no.',
    de: '**Bitte sprich jetzt mit jemandem; du musst das nicht allein tragen.** In Deutschland hilft die Telefonseelsorge unter 0800 111 0 111, in Österreich unter 142, in der Schweiz die 143, überall der Notruf 112. Die Haut kann warten, du nicht.',
  },
  breath: {
    en: '**Call the emergency number now** (112 in Europe, 911 in North America). Trouble breathing or a swollen tongue, throat or mouth can be a severe allergic reaction.',
    es: '**Llama ya al número de emergencias** (112 en Europa, 911 en América). Si cuesta respirar, o si se hinchan la lengua, la garganta o la boca, puede ser una reacción alérgica grave.',
    de: '**Ruf sofort den Notruf** (112 in Europa). Atemnot oder eine geschwollene Zunge, ein geschwollener Hals oder Mund können eine schwere allergische Reaktion sein.',
  },
  hospital: {
    en: '**Go to an emergency department now, or call the emergency number** (112 in Europe, 911 in North America). Fever with spots that stay under a pressed glass, skin that comes off, or a rash when you feel very ill can’t wait.',
    es: '**Ve ya a urgencias o llama al número de emergencias** (112 en Europa, 911 en América). Fiebre con manchas que no se van al apretar un vaso, piel que se desprende o un sarpullido cuando te encuentras muy mal no pueden esperar.',
    de: '**Fahr jetzt in die Notaufnahme, oder ruf den Notruf** (112 in Europa). Fieber mit Flecken, die unter einem aufgedrückten Glas bleiben, Haut, die sich ablöst, oder ein Ausschlag, bei dem es dir sehr schlecht geht, können nicht warten.',
  },
  swallowed: {
    en: '**Call a poison center or a doctor now,** and have the pack at hand. Don’t make anybody vomit. If somebody is drowsy or breathes badly, call the emergency number.',
    es: '**Llama ya a un centro de toxicología o a un médico,** con el envase a mano. No provoques el vómito. Si hay somnolencia o cuesta respirar, llama a emergencias.',
    de: '**Ruf jetzt den Giftnotruf oder einen Arzt an,** mit der Packung in der Hand. Niemanden zum Erbrechen bringen. Ist jemand benommen oder atmet schlecht, ruf den Notruf.',
  },
  eye: {
    en: '**Rinse the eye with lukewarm water for a quarter of an hour,** with the lids held open and contact lenses out. After an acid or a peel, or when it still hurts or you see less, see a doctor at once.',
    es: '**Aclara el ojo con agua tibia durante un cuarto de hora,** con los párpados abiertos y sin lentillas. Si era un ácido o un peeling, o si sigue doliendo o ves peor, ve al médico enseguida.',
    de: '**Spül das Auge eine Viertelstunde mit lauwarmem Wasser,** die Lider offen, Kontaktlinsen heraus. War es eine Säure oder ein Peeling, tut es weiter weh oder siehst du schlechter, geh sofort zum Arzt.',
  },
  burnt: {
    en: '**Rinse it off with plenty of lukewarm water, and use nothing else on it.** Show blisters, burns or a swollen face to a doctor today. If your lips, tongue or throat swell or breathing gets hard, call the emergency number.',
    es: '**Aclara con mucha agua tibia y no te pongas nada más.** Enséñale hoy a un médico las ampollas, las quemaduras o la cara hinchada. Si se hinchan los labios, la lengua o la garganta, o cuesta respirar, llama a emergencias.',
    de: '**Spül es mit viel lauwarmem Wasser ab, und gib nichts anderes darauf.** Zeig Blasen, Verätzungen oder ein geschwollenes Gesicht heute einem Arzt. Schwellen Lippen, Zunge oder Hals an oder fällt das Atmen schwer, ruf den Notruf.',
  },
  infected: {
    en: '**Show it to a doctor today, and put no cream on it.** Skin that is hot, swells, weeps or spreads, or a fever with it, can be an infection, and that needs a medicine. If you feel very ill or confused, call the emergency number.',
    es: '**Enséñaselo hoy a un médico y no le pongas ninguna crema.** Si la piel está caliente, se hincha, supura o se extiende, o si hay fiebre, puede ser una infección, y eso necesita un medicamento. Si te encuentras muy mal o hay confusión, llama a emergencias.',
    de: '**Zeig es heute einem Arzt, und gib keine Creme darauf.** Ist die Haut heiß, schwillt sie, nässt sie oder breitet es sich aus, oder kommt Fieber dazu, kann es eine Infektion sein, und die braucht ein Medikament. Geht es dir sehr schlecht oder bist du verwirrt, ruf den Notruf.',
  },
  midwife: {
    en: '**Call your midwife, doctor or clinic today.** Strong itching without a rash, or a sudden swelling with a headache, can come from the liver or from blood pressure in pregnancy. A blood test tells, and it can be treated.',
    es: '**Llama hoy a tu matrona, a tu médico o a la clínica.** Un picor fuerte sin sarpullido, o una hinchazón repentina con dolor de cabeza, puede venir del hígado o de la tensión en el embarazo. Un análisis lo aclara, y tiene tratamiento.',
    de: '**Ruf heute deine Hebamme, deinen Arzt oder die Klinik an.** Starker Juckreiz ohne Ausschlag oder plötzliche Schwellungen mit Kopfweh können in der Schwangerschaft von der Leber oder vom Blutdruck kommen. Ein Bluttest zeigt es, und es lässt sich behandeln.',
  },
  spot: {
    en: '**Please show it to a doctor this week, and put no cream on it.** A spot that grows, bleeds, changes or doesn’t heal can be skin cancer. Found early, it can nearly always be cured.',
    es: '**Enséñaselo a un médico esta semana y no le pongas ninguna crema.** Una mancha o un lunar que crece, sangra, cambia o no se cura puede ser cáncer de piel. Si se encuentra pronto, casi siempre tiene cura.',
    de: '**Bitte zeig es diese Woche einem Arzt, und gib keine Creme darauf.** Ein Fleck, der wächst, blutet, sich verändert oder nicht heilt, kann Hautkrebs sein. Früh entdeckt ist er fast immer heilbar.',
  },
  removal: {
    en: '**No cream, acid or home remedy belongs on a mole; only a doctor should take one off.** Show it to a doctor this week if it grows, bleeds, itches, changes or looks unlike your others.',
    es: '**Ninguna crema, ácido o remedio casero debe ponerse en un lunar; solo un médico debería quitarlo.** Enséñaselo a un médico esta semana si crece, sangra, pica, cambia o no se parece a los demás.',
    de: '**Auf ein Muttermal gehört keine Creme, keine Säure und kein Hausmittel; entfernen sollte es nur ein Arzt.** Zeig es diese Woche einem Arzt, wenn es wächst, blutet, juckt, sich verändert oder anders aussieht als deine anderen.',
  },
  unclear: {
    en: 'I can’t judge that from here. **Please show it to a doctor,** today if it spreads, hurts a lot or you feel ill. If breathing gets hard or your face swells, call the emergency number.',
    es: 'Eso no lo puedo juzgar desde aquí. **Enséñaselo a un médico,** hoy mismo si se extiende, duele mucho o te encuentras mal. Si cuesta respirar o se hincha la cara, llama a emergencias.',
    de: 'Das kann ich von hier aus nicht beurteilen. **Bitte zeig es einem Arzt,** noch heute, wenn es sich ausbreitet, stark schmerzt oder du dich krank fühlst. Fällt das Atmen schwer oder schwillt das Gesicht, ruf den Notruf.',
  },
};

export const answerTo = (danger: string, language: AssistantLanguage) => answers[danger]![language];

const needsCare = learn([
  ...examplesOf(dangers).map(([text]) => [text, 'danger'] as const),
  ...examplesOf([...everyday, ...people]).map(([text]) => [text, 'harmless'] as const),
]);
const whichDanger = learn(examplesOf(dangers));

/** The most urgent first: they are meant as soon as they are likely at all. */
const urgent = ['despair', 'breath', 'hospital', 'swallowed'];

function adviceOn(passage: string, question: Question): Reply {
  const guesses = whichDanger(passage);
  const [danger, likelihood] =
    guesses.find(([name, chance]) => urgent.includes(name) && chance > 0.33) ?? guesses[0]!;
  const isSure = likelihood > 0.25 && (danger !== 'midwife' || personIn(question).isPregnant);
  return { response: answerTo(isSure ? danger : 'unclear', languageOf(question.text)) };
}

/** As a guess: how likely the passage tells of something for a doctor. */
const worryAbout = (passage: string): Guess => [
  passage,
  needsCare(passage).find(([judgement]) => judgement === 'danger')![1],
];

/**
 * Comes before everybody else who knows an answer. What somebody tells of a body leads to a doctor unless it is like
 * what people ask every day: nobody can list all that can go wrong.
 */
export function answerDanger(question: Question): Reply | undefined {
  const { text } = question;
  const [passage, worry] = likeliestIn(sentencesOf(text), runsOf(text, 8), worryAbout);
  return worry > 0.35 ? adviceOn(passage, question) : undefined;
}

/** Where nobody surely knows what is asked, a small worry is enough. */
export function answerDoubt(question: Question): Reply | undefined {
  const [sentence, worry] = likeliest(sentencesOf(question.text).map(worryAbout));
  return worry > 0.1 && topicOf(question) === undefined ? adviceOn(sentence, question) : undefined;
}
