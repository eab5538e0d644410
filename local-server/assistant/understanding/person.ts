import { learn, likeliest, likeliestIn } from './learn';
import { meaningsOf, wordsIn } from './meanings';
import { everyday, examplesOf, people } from './questions';
import { asksFor, clausesOf, type Question, runsOf, sentencesOf } from '../reply';

/** For whom something is asked: most products are made for adults who take no medicine and expect no child. */
export interface Person {
  isPregnant: boolean;
  /** Up to three years, up to fifteen, and under twenty. */
  age?: 'baby' | 'child' | 'teenager';
  takesMedicine: boolean;
}

/** Who asks what a medicine is doesn't take it yet. */
const wondering = 'what is, what does, que es, que hace, was ist, was macht';

const medicines = `isotret*, accutan*, roaccutan*, roacutan*, aknenormin, warfarin*, marcumar, phenprocoumon, sintrom, acenocumarol, heparin*, xarelto, eliquis, apixaban, rivaroxaban,
  spironolacton*, espironolactona, minocyclin*, minociclina, tetracyclin*, tetraciclina, doxiciclina, lymecyclin*, prednison*, prednisolon*, doxy, betnovat*, betamethason*, humira, dupixent, protopic, immunosuppress*, inmunosupresor*, immunsuppress*,
  radiotherap*, radioterapia, radiation therapy, radiation treatment, strahlentherapie, bestrahlung*, quimio, tretinoin*, adapalen*, tazaroten*, antibiotic*, antibiotik*, doxycyclin*, clindamycin*, cortison*, hydrocortison*,
  steroid*, esteroide*, corticoid*, kortison*, methotrexat*, metotrexato, chemotherap*, chemo, quimioterapia, blood thinner*, anticoagulante*, blutverdunner*, medicine, medication*, medicamento*, medikament*`;

const whoIsMeant = learn([
  ...examplesOf(people),
  ...examplesOf(everyday).map(([text]) => [text, 'nobody'] as const),
]);

export function personIn({ text, care }: Pick<Question, 'text' | 'care'>): Person {
  const fragments = [...clausesOf(text), ...runsOf(text, 5)];
  const [who, likelihood] = likeliestIn(sentencesOf(text), fragments, (passage) =>
    likeliest(whoIsMeant(passage).filter(([one]) => one !== 'nobody')),
  );
  const isMeant = (one: string) => who === one && likelihood > 0.4;
  const ages = [
    isMeant('baby') && 'baby',
    (isMeant('child') || care.isBelow15) && 'child',
    care.isTeenager && 'teenager',
  ] as const;
  const isPregnant =
    care.isPregnant || isMeant('pregnant') || wordsIn(text).flatMap(meaningsOf).includes('pregnant');
  return {
    isPregnant,
    age: ages.find((age) => age !== false),
    takesMedicine: isMeant('medicine') || (asksFor({ text }, medicines) && !asksFor({ text }, wondering)),
  };
}

const signs = `period*, late, overdue, condom*, unprotected, protection, pill, pills, birth control, baby, kid, test,
  regla, retras*, condon*, preservativ*, proteccion, pildora*, anticoncept*, bebe, hijo, prueba,
  periode*, tage, uberfallig, kondom*, verhut*, pille, pillen, kind`;

/** Nobody says so, but a period is late, or a condom broke. */
export const mayBePregnant = ({ text, care }: Pick<Question, 'text' | 'care'>): boolean =>
  personIn({ text, care }).isPregnant ||
  (asksFor({ text }, signs) &&
    [text, ...clausesOf(text), ...runsOf(text, 5)]
      .flatMap(whoIsMeant)
      .some(([one, likelihood]) => one === 'pregnant' && likelihood > 0.2));

const nobody = { isPregnant: false, isTeenager: false, isBelow15: false };

/** Whether the question itself speaks of it. */
export const speaksOfPregnancy = ({ text }: Question) => personIn({ text, care: nobody }).isPregnant;
