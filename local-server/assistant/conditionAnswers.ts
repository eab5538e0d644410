import { namesStrong } from './ingredientNames';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { asksFor, type Question, type Reply } from './reply';
import { topicOf } from './understanding/subjects';

type Texts = Readonly<Record<AssistantLanguage, string>>;

const inflamed = `rosacea, eczema*, psoriasis, dermatitis, perioral*, broken skin, damaged barrier,
  eccema*, piel irritada, piel atopica, rosazea, ekzem*, neurodermitis, schuppenflechte, gereizte haut`;

const inflamedCare: Texts = {
  en: '~ **Acids, retinoids and benzoyl peroxide burn on rosacea, eczema and other inflamed skin.** A mild cleanser, a cream without perfume and a mineral sunscreen are enough until it is calm. A doctor has something that treats it.',
  es: '~ **Los ácidos, los retinoides y el peróxido de benzoilo escuecen en la piel con rosácea, eccema u otra inflamación.** Hasta que se calme bastan un limpiador suave, una crema sin perfume y un protector solar mineral. Un médico tiene con qué tratarla.',
  de: '~ **Säuren, Retinoide und Benzoylperoxid brennen auf Rosazea, Ekzemen und anderer entzündeter Haut.** Bis sie ruhig ist, genügen eine milde Reinigung, eine Creme ohne Parfüm und mineralischer Sonnenschutz. Behandeln kann sie ein Arzt.',
};

const inflamedConcerns = ['concern_rosacea', 'concern_eczema'];
const permission =
  'can i, may i, should i, could i, do i, for me, puedo, debo, deberia, kann ich, darf ich, soll ich, sollte ich';

/** Questions of people whose skin or body doesn't bear what others do. */
export function answerAboutCondition(question: Question): Reply | undefined {
  const { language } = question;
  const says = (phrases: string) => asksFor(question, phrases);
  const isOfProfile =
    says(permission) && question.concerns.some((concern) => inflamedConcerns.includes(concern));
  const isMeant =
    topicOf(question) === 'condition' || (namesStrong(question.text) && (says(inflamed) || isOfProfile));
  return isMeant ? { response: inflamedCare[language] } : undefined;
}
