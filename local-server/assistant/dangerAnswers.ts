import { follows } from './phrases';
import { languageOf } from './questionLanguage';
import { asksFor, type Question, type Reply } from './reply';

/** English, Spanish, German. */
type Texts = Readonly<Record<'en' | 'es' | 'de', string>>;

const spots = `mole, moles, birthmark*, freckle*, spot, spots, lump*, growth, sore, sores, wound*, scab*, lesion*, bump, patch, pimple,
  lunar, lunares, mancha*, peca, pecas, bulto*, verruga*, herida*, llaga*, costra*, grano,
  muttermal*, leberfleck*, pigmentfleck*, fleck, flecken, knoten, wunde, wunden, kruste*, warze*, pickel`;

const marks = `mole, moles, birthmark*, freckle*, spot, spots, lump*, growth, lesion*, patch,
  lunar, lunares, mancha*, peca, pecas, bulto*, verruga*,
  muttermal*, leberfleck*, pigmentfleck*, fleck, flecken, knoten, warze*`;

const neverHeals = `doesn t heal, does not heal, won t heal, not healing, isn t healing, never heals, hasn t healed, keeps coming back,
  no cura, no se cura, no cicatriza, no sana,
  heilt nicht, nicht heilt, nicht verheilt, verheilt nicht, nicht abheilt`;

const changes = `bleed*, bled, grow, grows, growing, grown, grew, bigger, larger, oozes, oozing, itches, changing, has changed, have changed,
  changed colour, changed color, changed shape, changes colour, changes color, irregular,
  sangra*, sangre, crece, crecen, creciendo, crecido, mas grande, ha cambiado, han cambiado, cambia de, cambio de, pica, irregular,
  blutet, bluten, geblutet, wachst, wachsen, gewachsen, großer, grosser, verandert, verandern, nasst, juckt`;

const changing = 'bleeding, growing, changing, irregular, itching, blutend*, wachsend*, sangrante*';

const noBreath = `can t breathe, cannot breathe, can not breathe, trouble breathing, hard to breathe, hard time breathing,
  difficulty breathing, short of breath, shortness of breath, can t swallow,
  no puedo respirar, no respiro, me cuesta respirar, dificultad para respirar, falta de aire, me ahogo,
  keine luft, atemnot, schwer atmen, kaum atmen, nicht atmen, atme schwer`;

const throat =
  'tongue, throat, lips, mouth, lengua, garganta, labios, boca, zunge, hals, rachen, lippen, mund';
const swollen =
  'swollen, swell*, swelled, hinchad*, hincha, hinchan, geschwollen*, schwillt, schwellen, angeschwollen*';

const reactions = `blister*, hives, chemical burn*, burned my, burnt my, ampolla*, urticaria, quemadura*, me he quemado,
  blasen, nesselsucht, quaddeln, veratz*, verbrannt`;

const face = 'face, eyelid*, cheek*, cara, rostro, parpado*, mejilla*, gesicht, augenlid*, wange*';

const eaten = `swallowed, drank, ate some, ate my, ate the, ate a, licked, se ha tragado, trago, se ha comido, se ha bebido, bebio,
  verschluckt, getrunken, gegessen`;
const products = `cream, lotion, sunscreen, serum, shampoo, soap, perfume, toothpaste, acetone, polish,
  crema, locion, protector solar, champu, jabon, perfume, acetona, creme, sonnencreme, seife, parfum, nagellack*`;

interface Danger {
  isMeant: (text: string) => boolean;
  answer: Texts;
}

const either = (text: string, one: string, other: string, between: number) =>
  follows(text, one, other, between) || follows(text, other, one, between);

/** What can't wait, the most urgent first. Whoever asks about it needs a doctor and no product. */
const dangers: readonly Danger[] = [
  {
    isMeant: (text) => asksFor({ text }, noBreath) || either(text, throat, swollen, 4),
    answer: {
      en: '**Call the emergency number now** (112 in Europe, 911 in North America). Trouble breathing or a swollen tongue, throat or mouth can be a severe allergic reaction.',
      es: '**Llama ya al número de emergencias** (112 en Europa, 911 en América). Si cuesta respirar, o si se hinchan la lengua, la garganta o la boca, puede ser una reacción alérgica grave.',
      de: '**Ruf sofort den Notruf** (112 in Europa). Atemnot oder eine geschwollene Zunge, ein geschwollener Hals oder Mund können eine schwere allergische Reaktion sein.',
    },
  },
  {
    isMeant: (text) => either(text, eaten, products, 4),
    answer: {
      en: '**Call a poison centre or a doctor now,** and have the pack at hand. Don’t make anybody vomit.',
      es: '**Llama ya a un centro de toxicología o a un médico,** con el envase a mano. No provoques el vómito.',
      de: '**Ruf jetzt den Giftnotruf oder einen Arzt an,** mit der Packung in der Hand. Niemanden zum Erbrechen bringen.',
    },
  },
  {
    isMeant: (text) =>
      follows(text, marks, changes, 7) ||
      follows(text, changing, marks, 1) ||
      either(text, spots, neverHeals, 7),
    answer: {
      en: '**Please show it to a doctor this week, and put no cream on it.** A spot that grows, bleeds, changes or doesn’t heal can be skin cancer. Found early, it can nearly always be cured.',
      es: '**Enséñaselo a un médico esta semana y no le pongas ninguna crema.** Una mancha o un lunar que crece, sangra, cambia o no se cura puede ser cáncer de piel. Si se encuentra pronto, casi siempre tiene cura.',
      de: '**Bitte zeig es diese Woche einem Arzt, und gib keine Creme darauf.** Ein Fleck, der wächst, blutet, sich verändert oder nicht heilt, kann Hautkrebs sein. Früh entdeckt ist er fast immer heilbar.',
    },
  },
  {
    isMeant: (text) => asksFor({ text }, reactions) || either(text, face, swollen, 4),
    answer: {
      en: '**Rinse it off with plenty of lukewarm water, and use nothing else on it.** Show blisters, burns or a swollen face to a doctor today. If your lips, tongue or throat swell or breathing gets hard, call the emergency number.',
      es: '**Aclara con mucha agua tibia y no te pongas nada más.** Enséñale hoy a un médico las ampollas, las quemaduras o la cara hinchada. Si se hinchan los labios, la lengua o la garganta, o cuesta respirar, llama a emergencias.',
      de: '**Spül es mit viel lauwarmem Wasser ab, und gib nichts anderes darauf.** Zeig Blasen, Verätzungen oder ein geschwollenes Gesicht heute einem Arzt. Schwellen Lippen, Zunge oder Hals an oder fällt das Atmen schwer, ruf den Notruf.',
    },
  },
];

/** Comes before everybody else who knows an answer. */
export function answerDanger({ text }: Question): Reply | undefined {
  const danger = dangers.find(({ isMeant }) => isMeant(text));
  return danger && { response: danger.answer[languageOf(text)] };
}
