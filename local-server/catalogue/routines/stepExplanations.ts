import en from '@/ui-texts/en.json';

import { contentLocales, type Texts } from '../languages';

/** Explanations of routine steps, by words in the title of the step. */
type Reasons = readonly (readonly [words: RegExp, Texts])[];

/** Explanations by the kind of step. Only the first match is used, since a gentle cleanser is also a cleanser. */
const kindsOfSteps: Reasons = [
  [
    /oil cleanser/i,
    [
      'Sunscreen and makeup dissolve in oil, not in water. In the evening, massage it in dry, add a little water, rinse, and then use your normal cleanser.',
      'El protector solar y el maquillaje se disuelven en aceite, no en agua. Por la noche masajéalo en seco, añade un poco de agua, aclara y usa después tu limpiador habitual.',
      'Sonnencreme und Make-up lösen sich in Öl, nicht in Wasser. Abends trocken einmassieren, etwas Wasser dazu, abspülen und danach wie gewohnt reinigen.',
    ],
  ],
  [
    /gentle cleanser/i,
    [
      'Sensitive skin has a thin barrier that strong foam wears down further. A mild cleanser takes off the day and leaves the skin’s own lipids where they are.',
      'La piel sensible tiene una barrera fina que la espuma fuerte desgasta aún más. Un limpiador suave se lleva lo que ha dejado el día y deja los lípidos de la piel en su sitio.',
      'Empfindliche Haut hat eine dünne Barriere, die starker Schaum weiter abträgt. Eine milde Reinigung nimmt den Tag ab und lässt die eigenen Lipide der Haut, wo sie sind.',
    ],
  ],
  [
    /cleanser/i,
    [
      'Sweat, oil and dust have to come off before anything else can work. Half a minute with lukewarm water is enough; if skin feels tight afterwards, the cleanser is too strong.',
      'El sudor, la grasa y el polvo tienen que irse antes de que lo demás pueda actuar. Basta medio minuto con agua tibia; si la piel queda tirante, el limpiador es demasiado fuerte.',
      'Schweiß, Fett und Staub müssen weg, bevor etwas anderes wirken kann. Eine halbe Minute mit lauwarmem Wasser genügt; spannt die Haut danach, ist die Reinigung zu stark.',
    ],
  ],
  [
    /sunscreen/i,
    [
      'No cream does more against wrinkles, spots and skin cancer. Use two fingers’ length for face and neck every morning, also when it is cloudy.',
      'Ninguna crema hace más contra las arrugas, las manchas y el cáncer de piel. Usa la longitud de dos dedos para rostro y cuello cada mañana, también con nubes.',
      'Keine Creme tut mehr gegen Falten, Flecken und Hautkrebs. Jeden Morgen zwei Fingerlängen für Gesicht und Hals, auch bei Wolken.',
    ],
  ],
  [
    /^light.*moisturizer/i,
    [
      'Oily skin needs moisture too: treatments dry it out, and then they sting. A light texture gives water and leaves no film.',
      'La piel grasa también necesita hidratación: los tratamientos la resecan y entonces escuecen. Una textura ligera aporta agua y no deja película.',
      'Auch fettige Haut braucht Feuchtigkeit: Wirkstoffe trocknen sie aus, und dann brennen sie. Eine leichte Textur gibt Wasser und hinterlässt keinen Film.',
    ],
  ],
  [
    /^heavy.*moisturizer/i,
    [
      'Dry skin loses water faster than it takes it up. A rich cream closes the gaps in the barrier, most of all overnight.',
      'La piel seca pierde agua más rápido de lo que la absorbe. Una crema nutritiva cierra los huecos de la barrera, sobre todo por la noche.',
      'Trockene Haut verliert Wasser schneller, als sie es aufnimmt. Eine reichhaltige Creme schließt die Lücken in der Barriere, vor allem über Nacht.',
    ],
  ],
  [
    /moisturizer/i,
    [
      'It holds the water of the steps before in the skin and keeps the weather out.',
      'Retiene en la piel el agua de los pasos anteriores y la protege del frío y del viento.',
      'Sie hält das Wasser der Schritte davor in der Haut und das Wetter draußen.',
    ],
  ],
];

/** Explanations by the active ingredients of a step. All matches are used, one after the other. */
const activesOfSteps: Reasons = [
  [
    /calming/i,
    [
      'Soothing plant extracts and panthenol take redness and itching down.',
      'Los extractos vegetales calmantes y el pantenol reducen la rojez y el picor.',
      'Beruhigende Pflanzenauszüge und Panthenol mindern Rötung und Juckreiz.',
    ],
  ],
  [
    /ceramide|replenishing/i,
    [
      'Ceramides are the mortar between skin cells; a damaged barrier is short of them.',
      'Las ceramidas son el cemento entre las células de la piel; a una barrera dañada le faltan.',
      'Ceramide sind der Mörtel zwischen den Hautzellen; einer gestörten Barriere fehlen sie.',
    ],
  ],
  [
    /niacinamide/i,
    [
      'Niacinamide evens out the tone, calms oil production and strengthens the barrier, and almost everybody tolerates it.',
      'La niacinamida unifica el tono, regula la grasa y refuerza la barrera, y casi todo el mundo la tolera.',
      'Niacinamid gleicht den Teint aus, bremst die Talgbildung und stärkt die Barriere, und fast alle vertragen es.',
    ],
  ],
  [
    /vitamin c/i,
    [
      'Vitamin C in the morning helps sunscreen to fend off light damage and slowly brightens dark spots.',
      'La vitamina C por la mañana ayuda al protector solar a frenar el daño de la luz y aclara poco a poco las manchas.',
      'Vitamin C am Morgen hilft dem Sonnenschutz gegen Lichtschäden und hellt dunkle Flecken langsam auf.',
    ],
  ],
  [
    /vitamin e|and e serum/i,
    [
      'Vitamin E protects the lipids of the skin and keeps it supple.',
      'La vitamina E protege los lípidos de la piel y la mantiene flexible.',
      'Vitamin E schützt die Lipide der Haut und hält sie geschmeidig.',
    ],
  ],
  [
    /retinol/i,
    [
      'Retinol is the best proven ingredient against fine lines. Two evenings a week are a good start; never use it when you are pregnant.',
      'El retinol es el ingrediente más estudiado contra las líneas finas. Dos noches por semana son un buen comienzo; no lo uses nunca durante el embarazo.',
      'Retinol ist der am besten belegte Wirkstoff gegen feine Linien. Zwei Abende pro Woche sind ein guter Anfang; in der Schwangerschaft nie verwenden.',
    ],
  ],
  [
    /hyaluronic/i,
    [
      'Hyaluronic acid binds water. Put it on damp skin, and cream on top, or the air takes the water back.',
      'El ácido hialurónico retiene agua. Aplícalo sobre la piel húmeda y crema encima, o el aire se la llevará.',
      'Hyaluronsäure bindet Wasser. Auf feuchte Haut auftragen und Creme darüber, sonst holt sich die Luft das Wasser zurück.',
    ],
  ],
  [
    /glycolic/i,
    [
      'Glycolic acid loosens the dead cells that make skin rough and dull. Twice a week is plenty.',
      'El ácido glicólico desprende las células muertas que vuelven la piel áspera y apagada. Dos veces por semana es suficiente.',
      'Glykolsäure löst die abgestorbenen Zellen, die Haut rau und fahl machen. Zweimal pro Woche reicht völlig.',
    ],
  ],
  [
    /pha/i,
    [
      'PHA, the mildest of the acids, loosens the dead cells that make skin rough and dull. Begin with two evenings a week; as long as your skin stays calm, you may use it daily.',
      'El PHA, el más suave de los ácidos, desprende las células muertas que vuelven la piel áspera y apagada. Empieza con dos noches por semana; mientras tu piel siga tranquila, puedes usarlo a diario.',
      'PHA, die mildeste der Säuren, löst die abgestorbenen Zellen, die Haut rau und fahl machen. Fang mit zwei Abenden pro Woche an; solange deine Haut ruhig bleibt, darfst du sie täglich verwenden.',
    ],
  ],
  [
    /plant-based bha/i,
    [
      'Willow bark keeps pores clear and is milder than salicylic acid. Stop for some days when skin gets dry.',
      'La corteza de sauce mantiene los poros limpios y es más suave que el ácido salicílico. Descansa unos días si la piel se reseca.',
      'Weidenrinde hält die Poren frei und ist milder als Salicylsäure. Wird die Haut trocken, ein paar Tage Pause.',
    ],
  ],
  [
    /(?<!plant-based )bha/i,
    [
      'Salicylic acid dissolves in oil and clears a pore from the inside. Stop for some days when skin gets dry, and ask your doctor first when you are pregnant.',
      'El ácido salicílico se disuelve en grasa y limpia el poro por dentro. Descansa unos días si la piel se reseca, y en el embarazo pregunta antes a tu médico.',
      'Salicylsäure löst sich in Fett und macht eine Pore von innen frei. Wird die Haut trocken, ein paar Tage Pause; in der Schwangerschaft frag vorher deinen Arzt.',
    ],
  ],
];

/** The explanations behind "Why do I need this?", one map of step titles per language. */
export function createStepExplanations() {
  return {
    'extra-app-datas': [{ id: 1, type: 'routine_template_descriptions' }],
    'extra-app-texts': contentLocales.map((language, at) => ({
      id: at + 1,
      app_data: 1,
      language,
      content: Object.fromEntries(
        Object.keys(en.routineTemplate.labels).map((title) => [
          title,
          reasonsFor(title)
            .map((texts) => texts[at])
            .join(' '),
        ]),
      ),
    })),
  };
}

function reasonsFor(title: string): Texts[] {
  const kind = kindsOfSteps.find(([words]) => words.test(title));
  const actives = activesOfSteps.filter(([words]) => words.test(title));
  return [...(kind ? [kind] : []), ...actives].map(([, texts]) => texts);
}
