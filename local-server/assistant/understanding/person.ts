import { knowledge } from './knowledge';
import { guessBy, highestIn } from './learn';
import { meaningsOf, wordsIn } from './meanings';
import { remembering } from './remembering';
import { asksFor, clausesOf, patternOf, type Question, runsOf, sentencesOf } from '../reply';

/** For whom something is asked: most products are made for adults who take no medicine and expect no child. */
export interface Person {
  isPregnant: boolean;
  /** A baby is up to three years old, a child up to fifteen, a teenager under twenty. */
  age?: 'baby' | 'child' | 'teenager';
  takesMedicine: boolean;
}

/** Medicines that are stopped at once in pregnancy, because they are made of vitamin A. */
export const vitaminAMedicines = `isotret*, on iso, taking iso, tomo iso, nehm iso, nehme iso,
  accutan*, acutane, roaccutan*, roacutan*, aknenormin, absorica, claravis, isdiben, dercutane, ciscutan, acitretin*,
  tretinoin*, retin a, adapalen*, epiduo, differin*, tazaroten*, trifaroten*, aklief`;

const medicines = `${vitaminAMedicines}, warfarin*, marcumar, phenprocoumon, sintrom, acenocumarol, heparin*, xarelto, eliquis, apixaban, rivaroxaban,
  spironolacton*, espironolactona, minocyclin*, minociclina, tetracyclin*, tetraciclina, doxiciclina, lymecyclin*, prednison*, prednisolon*, doxy, betnovat*, betamethason*, humira, dupixent, protopic, immunosuppress*, inmunosupresor*, immunsuppress*,
  radiotherap*, radioterapia, radiation therapy, radiation treatment, strahlentherapie, bestrahlung*, quimio, antibiotic*, antibiotik*, doxycyclin*, clindamycin*, cortison*, hydrocortison*,
  lithium, litio, sertralin*, fluoxetin*, escitalopram, carbamazepin*, lamotrigin*, testosteron*, steroid*, esteroide*, corticoid*, kortison*, methotrexat*, metotrexato, chemotherap*, chemo, quimioterapia, blood thinner*, anticoagulante*, blutverdunner*, antidepres*, medicine, medication*, medicamento*, medikament*`;

/** Who asks what a medicine is doesn't take it yet. */
const wondering = new RegExp(
  ` (?:what is|what does|que es|que hace|was ist|was macht)(?: (?:the|el|la|das))?${patternOf(medicines).source}`,
);

const whoIsMeant = guessBy(knowledge().people);

const expecting = '(?:pregnant|breastfeeding|nursing|embarazada|dando el pecho|schwanger|stillend)';

/** Finds "I'm not pregnant", but neither "not pregnant yet" nor "not pregnant, but trying" */
const denial = new RegExp(
  ` (?:not|neither|isn t|no estoy|no esta|ni|nicht|weder) ${expecting}(?: (?:or|nor|o|ni|oder|noch) ${expecting})?(?= )(?! (?:, )?(?:yet|but|anymore|any more|todavia|aun|pero|aber|sondern))`,
  'g',
);

/** "No kids", "ich habe keine Kinder" */
const childless =
  / (?:no|don t have(?: any)?|sin|no tengo|keine) (?:kids?|children|hij[oa]s?|ninyos|kind|kinder)(?= )(?! (?:, )?(?:yet|but|todavia|aun|pero|aber) )/g;

const wasExpecting = `was pregnant, were pregnant, was breastfeeding, breastfed, stopped breastfeeding,
  estuve embarazada, estaba embarazada, di el pecho, daba el pecho, deje de dar el pecho,
  war schwanger, schwanger war, war ich schwanger, gestillt, abgestillt`;
const longAgo =
  / (?:years ago|decades ago|hace (?:[^ ]+ ){0,2}anyos|vor (?:[^ ]+ ){0,2}jahren|(?:in|en) (?:19|20)\d\d)(?= )/;
const again = 'again, still, now pregnant, otra vez, de nuevo, wieder, immer noch';

/** Leaves out what is over, as in "I breastfed ten years ago". */
const withoutPast = (text: string) =>
  text
    .split(/(?= [.,] )/)
    .filter((clause) => {
      const said = { text: `${clause} ` };
      return !(asksFor(said, wasExpecting) && longAgo.test(said.text)) || asksFor({ text }, again);
    })
    .join('');

/** "I'm not on any medicine", "ich nehme keine Tabletten" */
const unmedicated =
  / (?:not|don t|dont|no|nicht|keine)(?: (?:on|taking|take|using|any|tomo|estoy|tomando|ningun|ninguna))* (?:medicines?|medication|meds|pills|tablets|medicamentos?|medicacion|pastillas|medikamente|tabletten)(?= )/g;

/** "I hope I'm not pregnant" denies nothing. */
const doubt = `hope, hopefully, if, whether, think, know, sure, pray, maybe, probably, espero, ojala, si, se, segura, creo,
  quizas, hoffe, hoffentlich, ob, weiss, glaube, sicher, vielleicht, wahrscheinlich`;

const withoutDenial = (text: string) => (asksFor({ text }, doubt) ? text : text.replace(denial, ''));

/** Whether the text says that somebody isn't pregnant. */
export const deniesPregnancy = ({ text }: Pick<Question, 'text'>) => withoutDenial(text) !== text;

/** "He is 18 months", "8 Monate alt", but not "she is 18 weeks pregnant" */
const ageInMonths =
  / (?:is|s|tiene|ist) \d+ (?:months?|weeks?|meses|semanas|monate|wochen)(?= )(?! (?:pregnant|along|de embarazo|embarazada|schwanger))| \d+ (?:months?|weeks?|monate|wochen) (?:old|alt)(?= )/;

/** What a text tells of a person, whatever the profile says. */
export const personToldIn = remembering((said: string): Person => {
  const text = withoutPast(withoutDenial(said)).replace(childless, '').replace(unmedicated, '');
  const fragments = [...clausesOf(text), ...runsOf(text, 5)];
  const likelihoods = highestIn(sentencesOf(text), fragments, whoIsMeant);
  const isMeant = (one: string) => likelihoods.get(one)! > 0.4;
  const meanings = wordsIn(text).flatMap(meaningsOf);
  const isMonthsOld = ageInMonths.test(text) && meanings.includes('child');
  return {
    isPregnant: isMeant('pregnant') || meanings.includes('pregnant'),
    age: isMonthsOld || isMeant('baby') ? 'baby' : isMeant('child') ? 'child' : undefined,
    takesMedicine:
      asksFor({ text: text.replace(wondering, '') }, medicines) ||
      (isMeant('medicine') && !wondering.test(text)),
  };
});

/** The person whom a question and the profile tell of. */
export function personIn({ text, care }: Pick<Question, 'text' | 'care'>): Person {
  const told = personToldIn(text);
  const ageInProfile = care.isBelow15 ? 'child' : care.isTeenager ? 'teenager' : undefined;
  return { ...told, isPregnant: told.isPregnant || care.isPregnant, age: told.age ?? ageInProfile };
}

const signs = `period*, late, overdue, condom*, unprotected, protection, pill, pills, birth control, baby, kid, test,
  regla, retras*, condon*, preservativ*, proteccion, pildora*, anticoncept*, bebe, hijo, prueba,
  periode*, tage, uberfallig, kondom*, verhut*, pille, pillen, kind, stillen`;

/** A word of each list in a pair hints at a pregnancy: a late period, a contraceptive that failed, a positive test. */
const plainSigns = [
  [
    `period, periods, menses, regla, periodo, menstruacion, regel, periode, menstruation, blutung, meine tage, ihre tage`,
    `late, overdue, missed, missing, skipped, stopped, no, not, never, didn t, doesn t, hasn t, isn t, haven t,
    falta, retras*, sin, ausgeblieben, ausbleib*, bleibt aus, bleiben aus, uberfallig, spat, verspatet*, nicht, keine`,
  ],
  [
    'the pill, my pill, birth control, condom*, pildora*, condon*, preservativo*, pille, kondom*, verhutung',
    `forgot*, forget*, missed, skipped, broke*, ripped, slipped, burst, without,
    olvid*, salte, salto, rompio, roto, sin, vergess*, gerissen, geplatzt, abgerutscht, ohne`,
  ],
  [
    'test, tests, prueba, schwangerschaftstest',
    'positive, positivo, positiva, positiv, lines, rayas, striche',
  ],
] as const;

/** Whether a text speaks of a pregnancy or hints at one: a period is late, or a condom broke. */
export const hintsAtPregnancy = remembering((said: string): boolean => {
  const text = withoutPast(withoutDenial(said));
  return (
    personToldIn(text).isPregnant ||
    plainSigns.some((both) => both.every((words) => asksFor({ text }, words))) ||
    (asksFor({ text }, signs) &&
      [text, ...clausesOf(text), ...runsOf(text, 5)]
        .flatMap(whoIsMeant)
        .some(([one, likelihood]) => one === 'pregnant' && likelihood > 0.2))
  );
});

export const mayBePregnant = ({ text, care }: Question): boolean => care.isPregnant || hintsAtPregnancy(text);

/** Whether the question itself speaks of a pregnancy, whatever the profile says. */
export const speaksOfPregnancy = ({ text }: Question) => personToldIn(text).isPregnant;
