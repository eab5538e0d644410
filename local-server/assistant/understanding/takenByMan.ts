import { asksFor, patternOf, type Question } from '../reply';
import { vitaminAMedicines } from './person';

const people = {
  man: `husband, boyfriend, a man, a guy, male, marido, esposo, novio, hombre, mi chico,
    mein mann, ein mann, ehemann, mein freund`,
  partner: 'wife, girlfriend, fiancee, mujer, esposa, novia, meine frau, ehefrau, meine freundin',
  asker: 'i, im, me, yo, tomo, estoy, uso, ich, nehme, nehm, mir',
  others: 'she, her, we, us, both, ella, ambos, tomamos, sie, wir, beide',
};

const expecting = 'pregnan*, expecting, period, embaraz*, regla, schwanger*, periode';

const saysMan = `i m a man, i am a man, i m a guy, i am a guy, i m male, i am male, soy hombre, soy un hombre, soy chico,
  soy un chico, ich bin ein mann, bin ein mann, ich bin mannlich`;

/** The last person who is named before a word is whom it tells of: "my wife is pregnant, and I take isotretinoin". */
function subjectOf(words: string, text: string): string | undefined {
  const [said] = text.matchAll(patternOf(words));
  const before = `${text.slice(0, said?.index)} `;
  const named = Object.entries(people).map(([who, names]) => {
    const at = [...before.matchAll(patternOf(names))].at(-1)?.index ?? -1;
    return { who, at };
  });
  const last = named.reduce((one, other) => (other.at > one.at ? other : one));
  return last.at < 0 ? undefined : last.who;
}

/** Somebody is pregnant, and a man takes the medicine. */
export function isTakenByMan({ text }: Pick<Question, 'text'>): boolean {
  const taker = subjectOf(vitaminAMedicines, text);
  const isAskerMan = asksFor({ text }, saysMan) || subjectOf(expecting, text) === 'partner';
  return taker === 'man' || (taker === 'asker' && isAskerMan);
}
