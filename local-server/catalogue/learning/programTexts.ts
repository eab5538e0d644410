import type { Texts } from '../languages';

export interface LessonText {
  title: Texts;
  description: Texts;
  /** The length of the lesson's video in seconds; a lesson without one is a text. */
  video?: number;
  kind?: 'faq' | 'cheatsheet';
  /** The index of the lesson's quiz in the quiz texts. */
  quiz?: number;
  /** Posts for further reading, with an id for each language. */
  reading?: { title: Texts; postIds: readonly [en: number, es: number, de: number] };
}

export interface SessionText {
  title: Texts;
  description: Texts;
  minutes: number;
  lessons: readonly LessonText[];
}

/** The two modules of the guided acne program. A null session is still being made. */
export const moduleTexts: readonly {
  name: Texts;
  subtitle: Texts;
  sessions: readonly (SessionText | null)[];
}[] = [
  {
    name: [
      'Acne Basics: Crafting Your Core Routine',
      'Acné, lo básico: tu rutina esencial',
      'Akne-Grundlagen: deine Basisroutine',
    ],
    subtitle: [
      'Laying the Foundation for Clear Skin',
      'La base de una piel limpia',
      'Das Fundament für klare Haut',
    ],
    sessions: [
      {
        title: ['Why skin breaks out', 'Por qué salen los granos', 'Warum Haut Pickel bekommt'],
        description: [
          'Before you change anything, see what happens in a pore. It makes every later decision easier.',
          'Antes de cambiar nada, mira qué pasa en un poro. Hará más fácil cada decisión posterior.',
          'Bevor du etwas änderst, schau dir an, was in einer Pore passiert. Danach fällt jede Entscheidung leichter.',
        ],
        minutes: 15,
        lessons: [
          {
            title: ['What a pimple is', 'Qué es un grano', 'Was ein Pickel ist'],
            description: [
              'A pore makes oil and sheds cells all day. When the two **stick together**, a plug forms; behind it bacteria find food and the skin sends its defenses. That is the red, sore part. None of it has anything to do with dirt.',
              'Un poro produce grasa y suelta células todo el día. Cuando ambas **se pegan**, se forma un tapón; detrás, las bacterias encuentran comida y la piel envía sus defensas. Esa es la parte roja y dolorosa. Nada de esto tiene que ver con la suciedad.',
              'Eine Pore bildet den ganzen Tag Talg und stößt Zellen ab. **Verkleben** sie, entsteht ein Pfropf; dahinter finden Bakterien Futter, und die Haut schickt ihre Abwehr. Das ist der rote, schmerzende Teil. Mit Schmutz hat nichts davon zu tun.',
            ],
            video: 312,
            quiz: 3,
            reading: {
              title: ['What really helps', 'Qué ayuda de verdad', 'Was wirklich hilft'],
              postIds: [6, 7, 8],
            },
          },
          {
            title: ['Hormones, food, stress', 'Hormonas, comida, estrés', 'Hormone, Essen, Stress'],
            description: [
              'Hormones turn up the oil; that is why it begins at school and comes back before a period. Sugar and milk make it worse for **some** people. Leave one of them out for six weeks and see; if nothing changes, enjoy your cake.',
              'Las hormonas aumentan la grasa; por eso empieza en el instituto y vuelve antes de la regla. El azúcar y la leche lo empeoran en **algunas** personas. Deja uno de ellos seis semanas y observa; si nada cambia, disfruta de tu pastel.',
              'Hormone drehen den Talg auf; darum beginnt es in der Schulzeit und kommt vor der Periode wieder. Zucker und Milch machen es bei **manchen** schlimmer. Lass eines davon sechs Wochen weg und schau; ändert sich nichts, genieß deinen Kuchen.',
            ],
            video: 268,
          },
        ],
      },
      {
        title: ['Clean, not stripped', 'Limpia, no reseca', 'Sauber, nicht ausgelaugt'],
        description: [
          'Washing is where most people do too much. Two minutes a day are enough.',
          'Al lavarse, la mayoría se pasa. Bastan dos minutos al día.',
          'Beim Waschen übertreiben die meisten. Zwei Minuten am Tag genügen.',
        ],
        minutes: 12,
        lessons: [
          {
            title: ['How to wash your face', 'Cómo lavarse la cara', 'Wie man sein Gesicht wäscht'],
            description: [
              'Lukewarm water, clean hands, half a minute in small circles, rinse, **pat** dry. If your skin feels tight afterwards, change the cleanser, not the number of times.',
              'Agua tibia, manos limpias, medio minuto en círculos pequeños, aclarar y secar **a toquecitos**. Si la piel queda tirante, cambia de limpiador, no de frecuencia.',
              'Lauwarmes Wasser, saubere Hände, eine halbe Minute in kleinen Kreisen, abspülen, trocken **tupfen**. Spannt die Haut danach, wechsle die Reinigung, nicht die Häufigkeit.',
            ],
            video: 205,
          },
          {
            title: [
              'Makeup and sunscreen off',
              'Fuera maquillaje y protector',
              'Make-up und Sonnencreme entfernen',
            ],
            description: [
              'Both dissolve in oil. In the evening use a cleansing oil or balm first, then your normal cleanser. An oil that **rinses off with water** doesn’t clog pores; one from the kitchen does.',
              'Ambos se disuelven en aceite. Por la noche usa primero un aceite o bálsamo limpiador y después tu limpiador habitual. Un aceite que **se aclara con agua** no obstruye los poros; el de la cocina sí.',
              'Beides löst sich in Öl. Nimm abends zuerst ein Reinigungsöl oder einen Balsam und dann deine normale Reinigung. Ein Öl, das sich **mit Wasser abspülen** lässt, verstopft keine Poren; eines aus der Küche schon.',
            ],
            video: 231,
          },
        ],
      },
      {
        title: ['Moisture and sun', 'Hidratación y sol', 'Feuchtigkeit und Sonne'],
        description: [
          'Oily skin needs both. Leave them out and the treatment will fail for the wrong reason.',
          'La piel grasa necesita ambas cosas. Si prescindes de ellas, el tratamiento fallará, y no por su culpa.',
          'Fettige Haut braucht beides. Lässt du es weg, scheitert die Behandlung aus dem falschen Grund.',
        ],
        minutes: 14,
        lessons: [
          {
            title: [
              'A cream that doesn’t clog',
              'Una crema que no obstruye',
              'Eine Creme, die nicht verstopft',
            ],
            description: [
              'Look for a gel or light lotion, and for glycerin, niacinamide or panthenol on the label. Coconut oil and isopropyl myristate are the **two names to avoid**. Velora marks them for you.',
              'Busca un gel o una loción ligera, con glicerina, niacinamida o pantenol en la etiqueta. El aceite de coco y el miristato de isopropilo son **los dos nombres que hay que evitar**. Velora te los marca.',
              'Such ein Gel oder eine leichte Lotion mit Glycerin, Niacinamid oder Panthenol auf dem Etikett. Kokosöl und Isopropylmyristat sind die **zwei Namen, die du meidest**. Velora markiert sie dir.',
            ],
            video: 244,
            reading: {
              title: ['Dry or just thirsty?', '¿Seca o solo sedienta?', 'Trocken oder nur durstig?'],
              postIds: [22, 23, 24],
            },
          },
          {
            title: [
              'Sunscreen for skin that shines',
              'Protector para piel que brilla',
              'Sonnenschutz für Haut, die glänzt',
            ],
            description: [
              'Dark marks after pimples fade in months, and every sunny day sets them back. A fluid or gel with a high factor feels like nothing. **Two fingers’ length**, every morning.',
              'Las marcas oscuras tardan meses en irse, y cada día de sol las retrasa. Un fluido o gel de factor alto no se nota. **La longitud de dos dedos**, cada mañana.',
              'Dunkle Flecken nach Pickeln verblassen in Monaten, und jeder Sonnentag wirft sie zurück. Ein Fluid oder Gel mit hohem Faktor spürt man kaum. **Zwei Fingerlängen**, jeden Morgen.',
            ],
            video: 219,
            quiz: 0,
          },
        ],
      },
      null,
      {
        title: ['Questions and answers', 'Preguntas y respuestas', 'Fragen und Antworten'],
        description: [
          'What others asked after their first month.',
          'Lo que otros preguntaron tras el primer mes.',
          'Was andere nach dem ersten Monat gefragt haben.',
        ],
        minutes: 5,
        lessons: [
          {
            title: ['Frequent questions', 'Preguntas frecuentes', 'Häufige Fragen'],
            description: [
              'Short answers to the questions that come up most.',
              'Respuestas breves a lo que más se pregunta.',
              'Kurze Antworten auf das, was am häufigsten gefragt wird.',
            ],
            kind: 'faq',
          },
        ],
      },
    ],
  },
  {
    name: [
      'Beyond Basics: Power Ingredients for Acne',
      'Más allá de lo básico: ingredientes potentes contra el acné',
      'Über die Grundlagen hinaus: starke Wirkstoffe gegen Akne',
    ],
    subtitle: [
      'Unlocking the Potential of Targeted Treatments',
      'Todo el potencial de los tratamientos específicos',
      'Was gezielte Behandlungen leisten',
    ],
    sessions: [
      {
        title: ['Meet the actives', 'Conoce los activos', 'Die Wirkstoffe kennenlernen'],
        description: [
          'Two ingredients with decades of studies behind them, and how to live with their moods.',
          'Dos ingredientes con décadas de estudios detrás, y cómo convivir con su carácter.',
          'Zwei Wirkstoffe mit jahrzehntelanger Forschung und wie man mit ihren Launen lebt.',
        ],
        minutes: 16,
        lessons: [
          {
            title: ['Salicylic acid', 'Ácido salicílico', 'Salicylsäure'],
            description: [
              'Gets into the pore and dissolves the plug. Begin with **two evenings a week**; after a month, every other evening if your skin stays calm. Best for blackheads and small bumps. In pregnancy, ask your doctor first.',
              'Entra en el poro y disuelve el tapón. Empieza con **dos noches por semana**; pasado un mes, una noche sí y otra no si la piel sigue tranquila. Lo mejor para puntos negros y bultitos. En el embarazo, pregunta antes a tu médico.',
              'Kommt in die Pore und löst den Pfropf. Beginn mit **zwei Abenden pro Woche**; nach einem Monat jeden zweiten Abend, wenn die Haut ruhig bleibt. Am besten gegen Mitesser und kleine Knötchen. In der Schwangerschaft frag vorher deinen Arzt.',
            ],
            video: 286,
          },
          {
            title: ['Benzoyl peroxide', 'Peróxido de benzoilo', 'Benzoylperoxid'],
            description: [
              'Kills the bacteria in red, sore pimples. **2.5 percent works as well as 10** and irritates less. Use white towels. In pregnancy, ask your doctor first.',
              'Elimina las bacterias de los granos rojos y dolorosos. **Un 2,5 por ciento funciona igual que un 10** e irrita menos. Usa toallas blancas. En el embarazo, pregunta antes a tu médico.',
              'Tötet die Bakterien in roten, schmerzenden Pickeln. **2,5 Prozent wirken so gut wie 10** und reizen weniger. Nimm weiße Handtücher. In der Schwangerschaft frag vorher deinen Arzt.',
            ],
            video: 254,
            quiz: 4,
          },
        ],
      },
      {
        title: ['Slow and steady', 'Despacio y con constancia', 'Langsam und stetig'],
        description: [
          'For marks, texture, and skin that has had enough of the strong stuff.',
          'Para marcas, textura y pieles hartas de lo fuerte.',
          'Für Flecken, Struktur und alle, die genug von scharfen Mitteln haben.',
        ],
        minutes: 15,
        lessons: [
          {
            title: ['Retinoids', 'Retinoides', 'Retinoide'],
            description: [
              'They keep cells from sticking, so that pores don’t clog in the first place. Expect it to get **a little worse for four weeks** and better from the eighth. Not in pregnancy.',
              'Evitan que las células se peguen, así los poros ni siquiera se obstruyen. Espera que **empeore un poco durante cuatro semanas** y mejore desde la octava. No en el embarazo.',
              'Sie verhindern, dass Zellen verkleben, sodass Poren gar nicht erst verstopfen. Rechne damit, dass es **vier Wochen lang etwas schlimmer** und ab der achten besser wird. Nicht in der Schwangerschaft.',
            ],
            video: 301,
            reading: {
              title: ['Retinol without regrets', 'Retinol sin arrepentimientos', 'Retinol ohne Reue'],
              postIds: [3, 4, 5],
            },
          },
          {
            title: ['Azelaic acid', 'Ácido azelaico', 'Azelainsäure'],
            description: [
              'Calms, unclogs and fades marks at once, and it is fine in pregnancy. It itches for two weeks; **then it stops**.',
              'Calma, desobstruye y atenúa las marcas a la vez, y se puede usar en el embarazo. Pica dos semanas; **luego para**.',
              'Beruhigt, befreit Poren und lässt Flecken verblassen, und sie ist in der Schwangerschaft erlaubt. Zwei Wochen lang juckt sie; **dann hört es auf**.',
            ],
            video: 237,
          },
        ],
      },
      {
        title: ['All on one page', 'Todo en una página', 'Alles auf einer Seite'],
        description: [
          'Print it, stick it on the mirror.',
          'Imprímelo y pégalo en el espejo.',
          'Ausdrucken, an den Spiegel kleben.',
        ],
        minutes: 4,
        lessons: [
          {
            title: ['The actives cheatsheet', 'Los activos de un vistazo', 'Der Wirkstoff-Spickzettel'],
            description: [
              'Which ingredient for what, how often, and what it doesn’t go with.',
              'Qué ingrediente para qué, con qué frecuencia y con qué no combina.',
              'Welcher Wirkstoff wofür, wie oft und womit er sich nicht verträgt.',
            ],
            kind: 'cheatsheet',
          },
        ],
      },
    ],
  },
];

export const faqTexts: readonly { section: Texts; question: Texts; answer: Texts }[] = [
  {
    section: ['Getting started', 'Para empezar', 'Am Anfang'],
    question: [
      'My skin got worse. Should I stop?',
      'Mi piel ha empeorado. ¿Lo dejo?',
      'Meine Haut ist schlechter geworden. Soll ich aufhören?',
    ],
    answer: [
      'If there are more small pimples in the usual places: go on, it passes within six weeks. If it burns, swells or itches: stop, and go back to cleanser, cream and sunscreen.',
      'Si hay más granitos en los sitios de siempre: sigue, se pasa en seis semanas. Si arde, se hincha o pica: para y vuelve a limpiador, crema y protector.',
      'Mehr kleine Pickel an den üblichen Stellen: weitermachen, das vergeht in sechs Wochen. Brennt, schwillt oder juckt es: aufhören und zurück zu Reinigung, Creme und Sonnenschutz.',
    ],
  },
  {
    section: ['Getting started', 'Para empezar', 'Am Anfang'],
    question: [
      'Do I have to buy new products?',
      '¿Tengo que comprar productos nuevos?',
      'Muss ich neue Produkte kaufen?',
    ],
    answer: [
      'No. Scan what you have. Often two out of three can stay.',
      'No. Escanea lo que tienes. A menudo dos de tres pueden quedarse.',
      'Nein. Scanne, was du hast. Oft können zwei von dreien bleiben.',
    ],
  },
  {
    section: ['Treatment', 'Tratamiento', 'Behandlung'],
    question: ['Can I squeeze it?', '¿Puedo reventármelo?', 'Darf ich ihn ausdrücken?'],
    answer: [
      'Better not. If it has a white top and you can’t bear it: warm cloth, clean hands, one gentle try, then leave it alone.',
      'Mejor no. Si tiene punta blanca y no lo soportas: paño tibio, manos limpias, un intento suave y déjalo en paz.',
      'Lieber nicht. Hat er eine weiße Spitze und du hältst es nicht aus: warmes Tuch, saubere Hände, ein sanfter Versuch, dann in Ruhe lassen.',
    ],
  },
  {
    section: ['Treatment', 'Tratamiento', 'Behandlung'],
    question: [
      'When is it time for a doctor?',
      '¿Cuándo toca ir al médico?',
      'Wann ist es Zeit für den Arzt?',
    ],
    answer: [
      'When pimples leave scars, lie deep and hurt, or when three months of this program have changed nothing.',
      'Cuando dejan cicatrices, son profundos y duelen, o cuando tres meses de este programa no han cambiado nada.',
      'Wenn Pickel Narben hinterlassen, tief sitzen und schmerzen oder drei Monate Programm nichts geändert haben.',
    ],
  },
];

/** The speakers of the lessons. */
export const speakerTexts: readonly {
  name: string;
  role: Texts;
  bio: Texts;
  skin_type: string;
  /** The name of the speaker's drawn portrait. */
  picture: string;
}[] = [
  {
    name: 'Dr. Lena Hartwig',
    role: ['Dermatologist', 'Dermatóloga', 'Hautärztin'],
    bio: [
      'Sees **thirty faces a day** and would rather give you one good habit than three creams.',
      'Ve **treinta caras al día** y prefiere darte una buena costumbre antes que tres cremas.',
      'Sieht **dreißig Gesichter am Tag** und gibt dir lieber eine gute Gewohnheit als drei Cremes.',
    ],
    skin_type: 'dry',
    picture: 'lena',
  },
  {
    name: 'Tomás Ibarra',
    role: ['Cosmetic chemist', 'Químico cosmético', 'Kosmetikchemiker'],
    bio: [
      'Has mixed more than **four hundred creams** and knows what each ingredient costs.',
      'Ha mezclado más de **cuatrocientas cremas** y sabe lo que cuesta cada ingrediente.',
      'Hat mehr als **vierhundert Cremes** gemischt und weiß, was jede Zutat kostet.',
    ],
    skin_type: 'oily',
    picture: 'tomas',
  },
];

interface LogPhaseText {
  day: number;
  prompt: Texts;
  /** The screen on which the task is done; a day without one has only a kind word. */
  place?: readonly [stack: string, screen: string];
}

/** The tasks of the practice, the weeks after the lessons. */
export const logPhaseTexts: readonly LogPhaseText[] = [
  {
    day: 1,
    place: ['RoutinesStack', 'TakeFacePhotoScreen'],
    prompt: [
      'Take a photo in daylight, without a smile.',
      'Hazte una foto con luz de día, sin sonreír.',
      'Mach ein Foto bei Tageslicht, ohne zu lächeln.',
    ],
  },
  {
    day: 2,
    place: ['RoutinesStack', 'TodayScreen'],
    prompt: [
      'Wash your face the new way, morning and evening.',
      'Lávate la cara de la nueva forma, mañana y noche.',
      'Wasch dein Gesicht auf die neue Art, morgens und abends.',
    ],
  },
  {
    day: 4,
    place: ['HomeStack', 'SkinRatingSelectScreen'],
    prompt: [
      'How does your skin feel an hour after washing?',
      '¿Cómo sientes la piel una hora después de lavarla?',
      'Wie fühlt sich deine Haut eine Stunde nach dem Waschen an?',
    ],
  },
  {
    day: 7,
    prompt: [
      'One week. You kept it up, and that was the hard part.',
      'Una semana. Has sido constante, y eso era lo difícil.',
      'Eine Woche. Du bist drangeblieben, und das war das Schwere.',
    ],
  },
  {
    day: 14,
    place: ['RoutinesStack', 'ComparePhotosScreen'],
    prompt: [
      'Compare today’s photo with the first one.',
      'Compara la foto de hoy con la primera.',
      'Vergleich das heutige Foto mit dem ersten.',
    ],
  },
];

const titles = (text: string): Texts[] =>
  text
    .trim()
    .split('\n')
    .map((line) => line.split(' | ') as unknown as Texts);

export const courseTexts: readonly { id: number; name: Texts; subtitle: Texts; lessons: readonly Texts[] }[] =
  [
    {
      id: 11,
      name: ['Skincare from the start', 'Cuidado de la piel desde cero', 'Hautpflege von Anfang an'],
      subtitle: [
        'Sixteen short lessons, no question too simple',
        'Dieciséis lecciones breves, ninguna pregunta es demasiado simple',
        'Sechzehn kurze Lektionen, keine Frage ist zu einfach',
      ],
      lessons: titles(`
What skin does all day | Qué hace la piel todo el día | Was Haut den ganzen Tag tut
Find out your skin type | Descubre tu tipo de piel | Finde deinen Hauttyp heraus
Three products are enough | Con tres productos basta | Drei Produkte genügen
Choosing a cleanser | Elegir un limpiador | Eine Reinigung aussuchen
Washing without harm | Lavarse sin hacer daño | Waschen ohne Schaden
Choosing a cream | Elegir una crema | Eine Creme aussuchen
What goes on first? | ¿Qué va primero? | Was kommt zuerst?
Sunscreen, part one: how much | Protector solar, primera parte: cuánto | Sonnenschutz, Teil eins: wie viel
Sunscreen, part two: which one | Protector solar, segunda parte: cuál | Sonnenschutz, Teil zwei: welcher
Reading a label | Leer una etiqueta | Ein Etikett lesen
Words that sell | Palabras que venden | Wörter, die verkaufen
Your first active ingredient | Tu primer ingrediente activo | Dein erster Wirkstoff
When skin protests | Cuando la piel protesta | Wenn die Haut protestiert
Lips, neck and hands | Labios, cuello y manos | Lippen, Hals und Hände
Traveling with three tubes | Viajar con tres tubos | Mit drei Tuben verreisen
How to go on from here | Cómo seguir a partir de aquí | Wie es jetzt weitergeht`),
    },
    {
      id: 12,
      name: ['Living with acne', 'Vivir con acné', 'Leben mit Akne'],
      subtitle: [
        'For mild acne and frayed nerves',
        'Para el acné leve y para quien ya no puede más',
        'Für leichte Akne und strapazierte Nerven',
      ],
      lessons: titles(`
It is not your fault | No es culpa tuya | Du bist nicht schuld
Blackheads and whiteheads | Puntos negros y puntos blancos | Mitesser, offen und geschlossen
Red and sore | Rojos y dolorosos | Rot und schmerzhaft
Deep nodules | Nódulos profundos | Tiefe Knoten
What hormones do | Qué hacen las hormonas | Was Hormone tun
Food: what we really know | La comida: lo que se sabe de verdad | Essen: der ehrliche Stand
Stress and sleep | Estrés y sueño | Stress und Schlaf
A routine for the morning | Una rutina para la mañana | Eine Routine für den Morgen
A routine for the evening | Una rutina para la noche | Eine Routine für den Abend
Salicylic acid | Ácido salicílico | Salicylsäure
Benzoyl peroxide | Peróxido de benzoilo | Benzoylperoxid
Azelaic acid | Ácido azelaico | Azelainsäure
Retinoids | Retinoides | Retinoide
Niacinamide and zinc | Niacinamida y zinc | Niacinamid und Zink
What not to combine | Qué no combinar | Was man nicht kombiniert
Moisturizing oily skin | Hidratar la piel grasa | Fettige Haut eincremen
Sunscreen that doesn’t clog | Protector que no obstruye | Sonnenschutz, der nicht verstopft
Makeup over pimples | Maquillaje sobre los granos | Make-up über Pickeln
Shaving with acne | Afeitarse con acné | Rasieren mit Akne
Pimples on back and chest | Granos en la espalda y el pecho | Pickel auf Rücken und Brust
Under the mask and the helmet | Bajo la mascarilla y el casco | Unter Maske und Helm
Dark marks | Marcas oscuras | Dunkle Flecken
Scars: what can be done | Cicatrices: qué se puede hacer | Narben: was man tun kann
At the doctor’s | En el médico | Beim Arzt
When a photo ruins your day | Cuando una foto te arruina el día | Wenn ein Foto dir den Tag verdirbt
Keeping it up | Ser constante | Dranbleiben`),
    },
  ];
