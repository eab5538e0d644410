import { strongClasses } from '@/product-knowledge/strongClasses';

import { ingredientsIn } from './ingredientAnswers';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { asksFor, type Question, type Reply } from './reply';

type Texts = Readonly<Record<AssistantLanguage, string>>;

/** No product of the catalog is searched by these. */
const diseases = 'psoriasis, dermatitis, perioral*';
const inflamed = `${diseases}, rosacea, eczema*, broken skin, damaged barrier,
  eccema*, piel irritada, piel atopica, rosazea, ekzem*, neurodermitis, schuppenflechte, gereizte haut, perioral*`;

const inflamedCare: Texts = {
  en: '~ **Acids, retinoids and benzoyl peroxide burn on rosacea, eczema and other inflamed skin.** A mild cleanser, a cream without perfume and a mineral sunscreen are enough until it is calm. A doctor has something that treats it.',
  es: '~ **Los ácidos, los retinoides y el peróxido de benzoilo queman la piel con rosácea, eccema u otra inflamación.** Hasta que se calme bastan un limpiador suave, una crema sin perfume y un protector solar mineral. Un médico tiene con qué tratarla.',
  de: '~ **Säuren, Retinoide und Benzoylperoxid brennen auf Rosazea, Ekzemen und anderer entzündeter Haut.** Bis sie ruhig ist, genügen eine milde Reinigung, eine Creme ohne Parfüm und mineralischer Sonnenschutz. Ein Arzt hat etwas, das sie behandelt.',
};

const aspirin: Texts = {
  en: '~ **Ask your doctor first.** Salicylic acid is a close relative of aspirin, and willow bark and wintergreen hold some of its kind. Lactic acid and azelaic acid are no relatives.',
  es: '~ **Pregunta antes a tu médico.** El ácido salicílico es pariente cercano de la aspirina, y la corteza de sauce y la gaulteria llevan algo parecido. El ácido láctico y el azelaico no son parientes.',
  de: '~ **Frag erst deinen Arzt.** Salicylsäure ist eng mit Aspirin verwandt, und Weidenrinde und Wintergrün enthalten Ähnliches. Milchsäure und Azelainsäure sind nicht verwandt.',
};

const allergy: Texts = {
  en: '**Read the whole list of ingredients each time, as recipes change.** Add what you react to under the ingredients to avoid, and the app marks it on every product. After a severe reaction, ask your doctor before you try anything new.',
  es: '**Lee cada vez la lista entera de ingredientes, porque las fórmulas cambian.** Añade lo que te da reacción a los ingredientes que evitas, y la aplicación lo marcará en cada producto. Si la reacción fue grave, pregunta a tu médico antes de probar nada nuevo.',
  de: '**Lies jedes Mal die ganze Liste der Inhaltsstoffe, denn Rezepte ändern sich.** Trag, worauf du reagierst, bei den gemiedenen Inhaltsstoffen ein, dann zeigt die App es bei jedem Produkt. Nach einer schweren Reaktion frag deinen Arzt, bevor du Neues probierst.',
};

const coldSore: Texts = {
  en: 'A cold sore is catching: don’t touch or share what was on it. A pharmacy has a cream that helps on the first day. See a doctor when it is near your eye, very large, or still there after ten days.',
  es: 'Un herpes labial se contagia: no lo toques ni compartas lo que lo ha tocado. En la farmacia hay una crema que ayuda el primer día. Ve al médico si está cerca del ojo, es muy grande o sigue ahí a los diez días.',
  de: 'Lippenherpes ist ansteckend: nicht berühren, und nichts teilen, was daran war. In der Apotheke gibt es eine Creme, die am ersten Tag hilft. Geh zum Arzt, wenn er nah am Auge oder sehr groß ist oder nach zehn Tagen noch da.',
};

const kitchen: Texts = {
  en: '**Please keep it off your skin.** Lemon, vinegar, baking soda, toothpaste and strong peels at home burn skin, and burns leave dark marks. A mild product made for it does more.',
  es: '**Mejor no te lo pongas en la piel.** El limón, el vinagre, el bicarbonato, la pasta de dientes y los peelings fuertes en casa queman, y las quemaduras dejan manchas. Un producto suave hecho para eso consigue más.',
  de: '**Bitte nicht auf die Haut.** Zitrone, Essig, Natron, Zahnpasta und starke Peelings zu Hause verätzen sie, und das hinterlässt dunkle Flecken. Ein mildes Produkt, das dafür gemacht ist, bringt mehr.',
};

const remedies = `lemon juice, lemon on, lemons, vinegar on, apple cider vinegar, baking soda, toothpaste on, toothpaste for, hydrogen peroxide, rubbing alcohol, bleach my, tca, phenol peel, dmso, garlic on,
  zumo de limon, jugo de limon, limon en, limon para, vinagre, bicarbonato, pasta de dientes en, pasta de dientes para, agua oxigenada, lejia, ajo en,
  zitronensaft, zitrone auf, zitrone gegen, apfelessig, essig auf, backpulver, natron, zahnpasta auf, zahnpasta gegen, wasserstoffperoxid, knoblauch auf`;

const inflamedConcerns = ['concern_rosacea', 'concern_eczema'];
const permission =
  'can i, may i, should i, could i, do i, for me, puedo, debo, deberia, kann ich, darf ich, soll ich, sollte ich';

const strong: readonly string[] = Object.values(strongClasses).flat();

/** Questions of people whose skin or body doesn't bear what others do. */
export function answerAboutCondition(question: Question): Reply | undefined {
  const language = languageOf(question.text);
  const classes = ingredientsIn(question.text, language).flatMap((ingredient) => ingredient.classes);
  const says = (phrases: string) => asksFor(question, phrases);
  const isStrong = classes.some((name) => strong.includes(name));
  const isOfProfile =
    says(permission) && question.concerns.some((concern) => inflamedConcerns.includes(concern));
  const answers: readonly (readonly [isMeant: boolean, answer: Texts])[] = [
    [says('allerg*, alergi*') && says('aspirin*'), aspirin],
    [says('allergic to, alergico a, alergica a, alergia a, allergisch gegen, allergisch auf'), allergy],
    [
      says('cold sore*, herpes, calentura en el labio, pupa en el labio, lippenherpes, fieberblaschen'),
      coldSore,
    ],
    [says(remedies), kitchen],
    [isStrong && (says(inflamed) || isOfProfile), inflamedCare],
    // In English, the catalog knows products for such skin.
    [says(language === 'en' ? diseases : inflamed), inflamedCare],
  ];
  const answer = answers.find(([isMeant]) => isMeant)?.[1];
  return answer && { response: answer[language] };
}
