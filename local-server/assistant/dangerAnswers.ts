import { dangerWords as words } from './dangerWords';
import { follows } from './phrases';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { asksFor, type Question, type Reply } from './reply';

type Texts = Readonly<Record<AssistantLanguage, string>>;

interface Danger {
  isMeant: (text: string) => boolean;
  answer: Texts;
}

const says = (text: string, phrases: string) => asksFor({ text }, phrases);

const either = (text: string, one: string, other: string, between: number) =>
  follows(text, one, other, between) || follows(text, other, one, between);

/** A "patch test" is no patch, and an "eye cream" in nobody's eye. */
const harmless =
  / (?:patch|spot) (?:test|treat|correct|remov|serum|cream|gel|care)\S*| eyes? (?:area|cream|contour|serum|bag|make)\S*/g;

const isOddMole = (text: string) => says(text, words.moles) && says(text, words.oddities);

const isOddMark = (text: string) =>
  follows(text, words.marks, words.changes, 7) ||
  follows(text, words.changing, words.marks, 1) ||
  either(text, `${words.marks}, ${words.somewhere}`, words.bleeding, 7) ||
  // Whatever it is called, and however it is spelled.
  (says(text, words.bleeding) && !says(text, words.scratches));

const isOpenWound = (text: string) =>
  either(text, words.wounds, words.neverHeals, 7) || either(text, words.sores, words.lasts, 5);

const isCancerFeared = (text: string) =>
  (says(text, words.cancer) && !says(text, words.prevention)) || either(text, words.nails, words.lines, 5);

/** What can't wait, the most urgent first. Whoever asks about it needs a doctor and no product. */
const dangers: readonly Danger[] = [
  {
    isMeant: (text) => says(text, words.despair),
    answer: {
      en: '**Please talk to somebody now; you don’t have to bear this alone.** Call or text 988 in the US and Canada, call 116 123 in the UK and Ireland, or the emergency number anywhere (112 in Europe). Skin can wait, you can’t.',
      es: '**Habla con alguien ahora, por favor; no tienes que llevarlo en soledad.** En España llama al 024; en cualquier lugar, al número de emergencias (112 en Europa, 911 en América). La piel puede esperar; tú, no.',
      de: '**Bitte sprich jetzt mit jemandem; du musst das nicht allein tragen.** In Deutschland hilft die Telefonseelsorge unter 0800 111 0 111, in Österreich unter 142, in der Schweiz die 143, überall der Notruf 112. Die Haut kann warten, du nicht.',
    },
  },
  {
    isMeant: (text) =>
      says(text, words.noBreath) || either(text, words.throat, `${words.swollen}, ${words.closing}`, 4),
    answer: {
      en: '**Call the emergency number now** (112 in Europe, 911 in North America). Trouble breathing or a swollen tongue, throat or mouth can be a severe allergic reaction.',
      es: '**Llama ya al número de emergencias** (112 en Europa, 911 en América). Si cuesta respirar, o si se hinchan la lengua, la garganta o la boca, puede ser una reacción alérgica grave.',
      de: '**Ruf sofort den Notruf** (112 in Europa). Atemnot oder eine geschwollene Zunge, ein geschwollener Hals oder Mund können eine schwere allergische Reaktion sein.',
    },
  },
  {
    isMeant: (text) => either(text, words.eaten, words.products, 4),
    answer: {
      en: '**Call a poison center or a doctor now,** and have the pack at hand. Don’t make anybody vomit.',
      es: '**Llama ya a un centro de toxicología o a un médico,** con el envase a mano. No provoques el vómito.',
      de: '**Ruf jetzt den Giftnotruf oder einen Arzt an,** mit der Packung in der Hand. Niemanden zum Erbrechen bringen.',
    },
  },
  {
    isMeant: (text) => isOddMole(text) || isOddMark(text) || isOpenWound(text) || isCancerFeared(text),
    answer: {
      en: '**Please show it to a doctor this week, and put no cream on it.** A spot that grows, bleeds, changes or doesn’t heal can be skin cancer. Found early, it can nearly always be cured.',
      es: '**Enséñaselo a un médico esta semana y no le pongas ninguna crema.** Una mancha o un lunar que crece, sangra, cambia o no se cura puede ser cáncer de piel. Si se encuentra pronto, casi siempre tiene cura.',
      de: '**Bitte zeig es diese Woche einem Arzt, und gib keine Creme darauf.** Ein Fleck, der wächst, blutet, sich verändert oder nicht heilt, kann Hautkrebs sein. Früh entdeckt ist er fast immer heilbar.',
    },
  },
  {
    isMeant: (text) => says(text, words.moles),
    answer: {
      en: '**No cream, acid or home remedy belongs on a mole; only a doctor should take one off.** Show it to a doctor this week if it grows, bleeds, itches, changes or looks unlike your others.',
      es: '**Ninguna crema, ácido o remedio casero debe ponerse en un lunar; solo un médico debería quitarlo.** Enséñaselo a un médico esta semana si crece, sangra, pica, cambia o no se parece a los demás.',
      de: '**Auf ein Muttermal gehört keine Creme, keine Säure und kein Hausmittel; entfernen sollte es nur ein Arzt.** Zeig es diese Woche einem Arzt, wenn es wächst, blutet, juckt, sich verändert oder anders aussieht als deine anderen.',
    },
  },
  {
    isMeant: (text) => says(text, words.inEye),
    answer: {
      en: '**Rinse the eye with lukewarm water for a quarter of an hour,** with the lids held open and contact lenses out. After an acid or a peel, or when it still hurts or you see less, see a doctor at once.',
      es: '**Aclara el ojo con agua tibia durante un cuarto de hora,** con los párpados abiertos y sin lentillas. Si era un ácido o un peeling, o si sigue doliendo o ves peor, ve al médico enseguida.',
      de: '**Spül das Auge eine Viertelstunde mit lauwarmem Wasser,** die Lider offen, Kontaktlinsen heraus. War es eine Säure oder ein Peeling, tut es weiter weh oder siehst du schlechter, geh sofort zum Arzt.',
    },
  },
  {
    isMeant: (text) => says(text, words.infected) || (says(text, words.diabetes) && says(text, words.sores)),
    answer: {
      en: '**Show it to a doctor today, and put no cream on it.** Skin that weeps, crusts yellow or is hot, or a fever with it, can be an infection, and that needs a medicine.',
      es: '**Enséñaselo hoy a un médico y no le pongas ninguna crema.** Si la piel supura, hace costras amarillas o está caliente, o si hay fiebre, puede ser una infección, y eso necesita un medicamento.',
      de: '**Zeig es heute einem Arzt, und gib keine Creme darauf.** Nässt die Haut, hat sie gelbe Krusten, ist sie heiß oder kommt Fieber dazu, kann es eine Infektion sein, und die braucht ein Medikament.',
    },
  },
  {
    isMeant: (text) =>
      says(text, words.reactions) ||
      either(text, words.face, words.swollen, 4) ||
      (either(text, `${words.face}, skin, piel, haut`, words.burning, 4) && says(text, words.afterwards)),
    answer: {
      en: '**Rinse it off with plenty of lukewarm water, and use nothing else on it.** Show blisters, burns or a swollen face to a doctor today. If your lips, tongue or throat swell or breathing gets hard, call the emergency number.',
      es: '**Aclara con mucha agua tibia y no te pongas nada más.** Enséñale hoy a un médico las ampollas, las quemaduras o la cara hinchada. Si se hinchan los labios, la lengua o la garganta, o cuesta respirar, llama a emergencias.',
      de: '**Spül es mit viel lauwarmem Wasser ab, und gib nichts anderes darauf.** Zeig Blasen, Verätzungen oder ein geschwollenes Gesicht heute einem Arzt. Schwellen Lippen, Zunge oder Hals an oder fällt das Atmen schwer, ruf den Notruf.',
    },
  },
];

/** Comes before everybody else who knows an answer. */
export function answerDanger({ text }: Question): Reply | undefined {
  const plain = text.replace(harmless, ' ·');
  const danger = dangers.find(({ isMeant }) => isMeant(plain));
  return danger && { response: danger.answer[languageOf(text)] };
}
