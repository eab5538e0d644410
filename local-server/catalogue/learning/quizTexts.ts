import type { Texts } from '../languages';

export interface QuizText {
  title: Texts;
  description: Texts;
  emoji: string;
  duration: string;
  /** The name of the quiz's picture among the drawn scenes. */
  picture: string;
  /** Whether the quiz belongs to a lesson of the guided program. */
  fromPrograms?: true;
  questions: readonly {
    question: Texts;
    answers: readonly Texts[];
    /** The index of the right answer; missing in a quiz without right answers. */
    right?: number;
    explanation?: Texts;
    emojis?: readonly string[];
  }[];
  /** The outcomes of a quiz without right answers: each answer counts for the outcome with the same index. */
  outcomes?: readonly { name: Texts; description: Texts; picture: string }[];
}

const yes: Texts = ['True', 'Verdadero', 'Stimmt'];
const no: Texts = ['False', 'Falso', 'Stimmt nicht'];

export const quizTexts: readonly QuizText[] = [
  {
    title: ['Sunscreen: true or false?', 'Protector solar: ¿verdadero o falso?', 'Sonnenschutz: Stimmt das?'],
    description: [
      'Five sentences that everybody has heard. Some are even right.',
      'Cinco frases que todo el mundo ha oído. Algunas hasta son ciertas.',
      'Fünf Sätze, die jeder schon gehört hat. Manche stimmen sogar.',
    ],
    emoji: '☀️',
    duration: '3 min',
    picture: 'sunscreen',
    questions: [
      {
        question: [
          'You don’t need sunscreen when it is cloudy.',
          'Con nubes no hace falta protector solar.',
          'Bei Wolken braucht man keinen Sonnenschutz.',
        ],
        answers: [yes, no],
        right: 1,
        explanation: [
          'Up to four fifths of the UV light comes through thin clouds. You feel cool and burn all the same.',
          'Hasta cuatro quintas partes de la luz UV atraviesan las nubes finas. No notas calor y te quemas igual.',
          'Bis zu vier Fünftel des UV-Lichts kommen durch dünne Wolken. Du spürst keine Hitze und verbrennst trotzdem.',
        ],
      },
      {
        question: [
          'SPF 50 holds back twice as many rays as SPF 25.',
          'Un SPF 50 frena el doble de rayos que un SPF 25.',
          'LSF 50 hält doppelt so viele Strahlen ab wie LSF 25.',
        ],
        answers: [yes, no],
        right: 1,
        explanation: [
          'SPF 25 holds back about 96 percent of UVB rays, SPF 50 about 98. But only half as many get through, 2 percent instead of 4, so it takes skin about twice as long to burn.',
          'Un SPF 25 frena cerca del 96 por ciento de los rayos UVB y un SPF 50, el 98. Eso sí, pasa solo la mitad, un 2 por ciento en vez de un 4, y la piel tarda más o menos el doble en quemarse.',
          'LSF 25 hält rund 96 Prozent der UVB-Strahlen ab, LSF 50 rund 98. Durch kommen aber nur halb so viele, 2 statt 4 Prozent: Bis zum Sonnenbrand dauert es etwa doppelt so lange.',
        ],
      },
      {
        question: [
          'Dark skin can get a sunburn too.',
          'La piel oscura también puede quemarse.',
          'Auch dunkle Haut kann einen Sonnenbrand bekommen.',
        ],
        answers: [yes, no],
        right: 0,
        explanation: [
          'It has more protection of its own, but not enough for a day at the beach, and dark spots last longer on it.',
          'Tiene más protección propia, pero no la suficiente para un día de playa, y en ella las manchas duran más.',
          'Sie hat mehr Eigenschutz, aber nicht genug für einen Tag am Strand, und dunkle Flecken halten auf ihr länger.',
        ],
      },
      {
        question: [
          'Two creams with SPF 15 make SPF 30.',
          'Dos cremas con SPF 15 suman SPF 30.',
          'Zwei Cremes mit LSF 15 ergeben LSF 30.',
        ],
        answers: [yes, no],
        right: 1,
        explanation: [
          'Factors don’t add up. You get roughly the higher of the two.',
          'Los factores no se suman. Obtienes más o menos el más alto de los dos.',
          'Die Faktoren addieren sich nicht. Du bekommst ungefähr den höheren von beiden.',
        ],
      },
      {
        question: [
          'Last summer’s open bottle may have lost its strength.',
          'El bote abierto del verano pasado puede haber perdido fuerza.',
          'Die offene Flasche vom letzten Sommer kann schwächer geworden sein.',
        ],
        answers: [yes, no],
        right: 0,
        explanation: [
          'Heat and air wear filters out. If it smells odd or has separated, throw it away; most last twelve months.',
          'El calor y el aire desgastan los filtros. Si huele raro o se ha separado, tíralo; casi todos duran doce meses.',
          'Hitze und Luft setzen den Filtern zu. Riecht sie seltsam oder hat sie sich getrennt, weg damit; die meisten halten zwölf Monate.',
        ],
      },
    ],
  },
  {
    title: ['Do you know your ingredients?', '¿Conoces tus ingredientes?', 'Kennst du deine Inhaltsstoffe?'],
    description: [
      'What is it for? Four names that are on half of all labels.',
      '¿Para qué sirve? Cuatro nombres que están en la mitad de las etiquetas.',
      'Wofür ist das gut? Vier Namen, die auf jedem zweiten Etikett stehen.',
    ],
    emoji: '🧪',
    duration: '2 min',
    picture: 'acids',
    questions: [
      {
        question: [
          'Salicylic acid is best at …',
          'El ácido salicílico sirve sobre todo para …',
          'Salicylsäure kann am besten …',
        ],
        answers: [
          ['clearing pores', 'limpiar los poros', 'Poren frei machen'],
          ['moisturizing dry skin', 'hidratar la piel seca', 'trockener Haut Feuchtigkeit geben'],
          ['blocking UV light', 'frenar la luz UV', 'UV-Licht abhalten'],
        ],
        right: 0,
        explanation: [
          'It dissolves in oil, so it gets into the pore, where blackheads form.',
          'Se disuelve en grasa, así que entra en el poro, donde se forman los puntos negros.',
          'Sie löst sich in Fett und kommt so in die Pore, wo Mitesser entstehen.',
        ],
      },
      {
        question: [
          'Which of these should you leave out when pregnant?',
          '¿Cuál hay que evitar en el embarazo?',
          'Was davon lässt man in der Schwangerschaft weg?',
        ],
        answers: [
          ['Azelaic acid', 'Ácido azelaico', 'Azelainsäure'],
          ['Retinol', 'Retinol', 'Retinol'],
          ['Hyaluronic acid', 'Ácido hialurónico', 'Hyaluronsäure'],
        ],
        right: 1,
        explanation: [
          'All forms of vitamin A are left out, to be on the safe side. Azelaic acid is fine in its place.',
          'Por precaución se evitan todas las formas de vitamina A. El ácido azelaico puede ocupar su lugar.',
          'Zur Sicherheit lässt man alle Formen von Vitamin A weg. Azelainsäure darf ihren Platz einnehmen.',
        ],
      },
      {
        question: [
          'Cetyl alcohol dries skin out.',
          'El alcohol cetílico reseca la piel.',
          'Cetylalkohol trocknet die Haut aus.',
        ],
        answers: [yes, no],
        right: 1,
        explanation: [
          'It is a soft wax from plant fat. The drying one is called "Alcohol Denat.".',
          'Es una cera blanda de grasa vegetal. El que reseca se llama "Alcohol Denat.".',
          'Das ist ein weiches Wachs aus Pflanzenfett. Der austrocknende heißt „Alcohol Denat.“.',
        ],
      },
      {
        question: [
          'Niacinamide is another name for …',
          'La niacinamida es otro nombre de …',
          'Niacinamid ist ein anderer Name für …',
        ],
        answers: [
          ['vitamin B3', 'la vitamina B3', 'Vitamin B3'],
          ['vitamin C', 'la vitamina C', 'Vitamin C'],
          ['a fruit acid', 'un ácido de frutas', 'eine Fruchtsäure'],
        ],
        right: 0,
        explanation: [
          'And it gets on with nearly everything else in your routine.',
          'Y se lleva bien con casi todo lo demás de tu rutina.',
          'Und es verträgt sich mit fast allem anderen in deiner Routine.',
        ],
      },
    ],
  },
  {
    title: [
      'What kind of bathroom person are you?',
      '¿Cómo eres delante del espejo?',
      'Was für ein Badezimmertyp bist du?',
    ],
    description: [
      'No right or wrong. At the end you know how much routine suits you.',
      'Sin aciertos ni errores. Al final sabrás cuánta rutina te conviene.',
      'Kein Richtig, kein Falsch. Am Ende weißt du, wie viel Routine zu dir passt.',
    ],
    emoji: '🛁',
    duration: '2 min',
    picture: 'bathroom',
    questions: [
      {
        question: [
          'It is 7:10 and you should leave at 7:15.',
          'Son las 7:10 y tendrías que salir a las 7:15.',
          'Es ist 7:10 Uhr, um 7:15 Uhr musst du los.',
        ],
        answers: [
          ['Water, sunscreen, door', 'Agua, protector, puerta', 'Wasser, Sonnenschutz, Tür'],
          [
            'I got up at six for this',
            'Me levanté a las seis para esto',
            'Dafür bin ich um sechs aufgestanden',
          ],
          [
            'I try the new serum anyway',
            'Pruebo el sérum nuevo igualmente',
            'Das neue Serum muss trotzdem drauf',
          ],
        ],
        emojis: ['🚪', '⏰', '🧪'],
      },
      {
        question: ['Your shelf holds …', 'En tu estante hay …', 'In deinem Regal steht …'],
        answers: [
          [
            'one tube, cut open at the end',
            'un tubo, abierto con tijeras al final',
            'eine Tube, am Ende aufgeschnitten',
          ],
          [
            'everything in the order of use',
            'todo en orden de uso',
            'alles in der Reihenfolge der Anwendung',
          ],
          [
            'eleven things, nine of them half full',
            'once cosas, nueve a medias',
            'elf Sachen, neun davon halb voll',
          ],
        ],
        emojis: ['✂️', '📏', '🎪'],
      },
      {
        question: [
          'A friend swears by a new mask.',
          'Una amiga está encantada con una mascarilla nueva.',
          'Eine Freundin schwört auf eine neue Maske.',
        ],
        answers: [
          ['Good for her', 'Me alegro por ella', 'Schön für sie'],
          [
            'I read the ingredient list first',
            'Primero leo la lista de ingredientes',
            'Erst lese ich die Inhaltsstoffliste',
          ],
          ['Already ordered', 'Ya la he pedido', 'Schon bestellt'],
        ],
        emojis: ['🤷', '🔎', '📦'],
      },
      {
        question: [
          'What do you want from your skin?',
          '¿Qué le pides a tu piel?',
          'Was willst du von deiner Haut?',
        ],
        answers: [
          ['That I can forget about it', 'Poder olvidarme de ella', 'Dass ich sie vergessen kann'],
          ['Slow, steady progress', 'Mejorar poco a poco', 'Langsam, aber stetig besser'],
          ['Surprises', 'Sorpresas', 'Überraschungen'],
        ],
        emojis: ['😌', '📈', '🎁'],
      },
    ],
    outcomes: [
      {
        picture: 'first-routine',
        name: ['The minimalist', 'Mente minimalista', 'Minimalist'],
        description: [
          'Three products, and not one more. Skin likes that: the fewer things you put on it, the fewer it can object to. Just never skimp on sunscreen.',
          'Tres productos y ni uno más. A la piel le gusta: cuantas menos cosas le pones, de menos puede quejarse. Eso sí, no ahorres en protector solar.',
          'Drei Produkte und keins mehr. Haut mag das: Je weniger darauf kommt, desto weniger kann sie übel nehmen. Nur am Sonnenschutz spar nie.',
        ],
      },
      {
        picture: 'labels',
        name: ['The planner', 'Mente planificadora', 'Planer'],
        description: [
          'You keep things up, and that is worth more than any ingredient. A routine with one or two actives on fixed days is made for you.',
          'Eres constante, y eso vale más que cualquier ingrediente. Una rutina con uno o dos activos en días fijos está hecha para ti.',
          'Du bleibst dran, und das ist mehr wert als jeder Wirkstoff. Eine Routine mit ein, zwei Wirkstoffen an festen Tagen ist wie gemacht für dich.',
        ],
      },
      {
        picture: 'acids',
        name: ['The explorer', 'Mente exploradora', 'Entdecker'],
        description: [
          'You love trying things. Do it one at a time, with two weeks in between, or your skin will never tell you which one it liked.',
          'Te encanta probar cosas. Hazlo de una en una, con dos semanas entre medias, o tu piel nunca te dirá cuál le gustó.',
          'Du probierst gern aus. Mach es nacheinander, mit zwei Wochen Abstand, sonst sagt dir deine Haut nie, was ihr gefallen hat.',
        ],
      },
    ],
  },
  {
    title: ['How does a pimple begin?', '¿Cómo empieza un grano?', 'Wie entsteht ein Pickel?'],
    description: [
      'Three questions about the first session.',
      'Tres preguntas sobre la primera sesión.',
      'Drei Fragen zur ersten Einheit.',
    ],
    emoji: '🔬',
    duration: '2 min',
    picture: 'acne',
    fromPrograms: true,
    questions: [
      {
        question: ['What comes first?', '¿Qué ocurre primero?', 'Was kommt zuerst?'],
        answers: [
          ['A clogged pore', 'Un poro obstruido', 'Eine verstopfte Pore'],
          ['Bacteria from dirty hands', 'Bacterias de manos sucias', 'Bakterien von schmutzigen Händen'],
          ['Chocolate', 'El chocolate', 'Schokolade'],
        ],
        right: 0,
        explanation: [
          'Dead cells and oil stick together. The bacteria were there all along and only then get busy.',
          'Las células muertas y la grasa se pegan. Las bacterias ya estaban ahí y solo entonces se ponen en marcha.',
          'Abgestorbene Zellen und Talg verkleben. Die Bakterien waren immer da und werden erst dann aktiv.',
        ],
      },
      {
        question: ['Washing more often helps.', 'Lavarse más a menudo ayuda.', 'Öfter waschen hilft.'],
        answers: [yes, no],
        right: 1,
        explanation: [
          'Twice a day is right. More irritates, and irritated skin gets more pimples.',
          'Dos veces al día es lo correcto. Más irrita, y la piel irritada tiene más granos.',
          'Zweimal am Tag ist richtig. Mehr reizt, und gereizte Haut bekommt mehr Pickel.',
        ],
      },
      {
        question: [
          'When do you see whether a treatment works?',
          '¿Cuándo se ve si un tratamiento funciona?',
          'Wann sieht man, ob eine Behandlung wirkt?',
        ],
        answers: [
          ['After three days', 'A los tres días', 'Nach drei Tagen'],
          ['After eight weeks', 'A las ocho semanas', 'Nach acht Wochen'],
          ['After a year', 'Al cabo de un año', 'Nach einem Jahr'],
        ],
        right: 1,
        explanation: [
          'Pimples that show today began weeks ago.',
          'Los granos que ves hoy empezaron hace semanas.',
          'Pickel, die du heute siehst, haben vor Wochen begonnen.',
        ],
      },
    ],
  },
  {
    title: ['One active at a time', 'Los activos, de uno en uno', 'Ein Wirkstoff nach dem anderen'],
    description: [
      'Do you remember what goes together?',
      '¿Recuerdas qué combina con qué?',
      'Weißt du noch, was zusammenpasst?',
    ],
    emoji: '🧩',
    duration: '2 min',
    picture: 'quiz',
    fromPrograms: true,
    questions: [
      {
        question: [
          'Retinol and glycolic acid on the same evening?',
          '¿Retinol y ácido glicólico la misma noche?',
          'Retinol und Glykolsäure am selben Abend?',
        ],
        answers: [
          ['A dream team', 'Un equipo perfecto', 'Ein Traumpaar'],
          ['Better on different evenings', 'Mejor en noches distintas', 'Besser an verschiedenen Abenden'],
        ],
        right: 1,
        explanation: [
          'Each is demanding by itself. Together they mostly irritate.',
          'Cada uno ya exige lo suyo. Juntos, sobre todo irritan.',
          'Jedes ist schon allein anspruchsvoll. Zusammen reizen sie vor allem.',
        ],
      },
      {
        question: [
          'What makes benzoyl peroxide special?',
          '¿Qué tiene de especial el peróxido de benzoilo?',
          'Was ist das Besondere an Benzoylperoxid?',
        ],
        answers: [
          [
            'Bacteria don’t grow resistant to it',
            'Las bacterias no se vuelven resistentes',
            'Bakterien werden nicht resistent dagegen',
          ],
          ['It smells of almonds', 'Huele a almendras', 'Es riecht nach Mandeln'],
        ],
        right: 0,
        explanation: [
          'Only your towels will hold a grudge: it bleaches them.',
          'Solo tus toallas te guardarán rencor: las destiñe.',
          'Nur deine Handtücher werden es dir übel nehmen: Es bleicht sie aus.',
        ],
      },
    ],
  },
];
