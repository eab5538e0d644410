import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';

import { type Brand, type BrandStyle, brandTable, isCrueltyFree } from './brandTable';
import { contentLocales, inLanguages, type Texts } from './languages';
import { seededRandom } from './seededRandom';

const countryNames = new Intl.DisplayNames(['en'], { type: 'region' });

const producers = [
  'Corvane Group',
  'Haus Lindner',
  'Meridian Personal Care',
  'Sooyang',
  'Ostrea Beauty',
  'Tallwood Holding',
];

const linkToSite = (brand: Brand) => `/shops/brands/${brand.id}`;

export function createBrands(productsByBrand: ReadonlyMap<number, number>) {
  return brandTable.map((brand) => {
    const random = seededRandom(`brand ${brand.name}`);
    return {
      id: brand.id,
      brand: brand.name,
      logo_link: `/pictures/brands/${brand.id}.svg`,
      country: countryNames.of(brand.countryCode) ?? null,
      country_code: brand.countryCode,
      producer: random.chance(0.4) ? random.pick(producers) : null,
      cruelty_free: isCrueltyFree(brand) ? 'yes' : random.chance(0.5) ? 'no' : 'unknown',
      cruelty_free_certificates: isCrueltyFree(brand)
        ? random.some(['Leaping Bunny', 'PETA', 'Choose Cruelty Free'], random.whole(0, 2))
        : [],
      verified: hasProfile(brand),
      products: productsByBrand.get(brand.id) ?? 0,
      url: linkToSite(brand),
      instagram: linkToSite(brand),
    };
  });
}

/** Whether a brand has written a profile, which gives it the "verified" badge. */
const hasProfile = (brand: Brand) => brand.id % 3 === 1;

interface BrandVoice {
  tagline: Texts;
  /** The brand's story, in which "{}" is replaced by the country. */
  story: Texts;
  leavesOut: readonly Texts[];
}

const voices: Readonly<Record<BrandStyle, BrandVoice>> = {
  pharmacy: {
    tagline: [
      'Fewer ingredients, more peace.',
      'Menos ingredientes, más calma.',
      'Weniger Stoffe, mehr Ruhe.',
    ],
    story: [
      'We began behind the counter of a pharmacy in {}, with a customer who had tried everything. The first cream had eleven ingredients. Most of ours still fit on the back of a business card, and **each one has to say why it is there**.',
      'Empezamos detrás del mostrador de una farmacia, en {}, con una clienta que lo había probado todo. La primera crema tenía once ingredientes. Casi todas caben aún en el dorso de una tarjeta de visita, y **cada ingrediente tiene que decir por qué está ahí**.',
      'Angefangen hat es hinter der Theke einer Apotheke ({}), mit einer Kundin, die alles versucht hatte. Die erste Creme hatte elf Inhaltsstoffe. Die meisten passen bis heute auf die Rückseite einer Visitenkarte, und **jeder muss sagen, wozu er da ist**.',
    ],
    leavesOut: [
      [
        'No perfume in anything that stays on the face',
        'Sin perfume en nada que se quede en la cara',
        'Kein Parfum in allem, was im Gesicht bleibt',
      ],
      ['No essential oils', 'Sin aceites esenciales', 'Keine ätherischen Öle'],
      [
        'No promises that a cream can’t keep',
        'Sin promesas que una crema no pueda cumplir',
        'Keine Versprechen, die eine Creme nicht halten kann',
      ],
    ],
  },
  botanical: {
    tagline: ['What grows outside the door.', 'Lo que crece delante de casa.', 'Was vor der Tür wächst.'],
    story: [
      'We grew up between herb beds in {}. We press our own oils, we know the farmers by name, and we will also tell you **which plants only smell nice**. Nature isn’t gentle by itself; a good recipe is.',
      'Crecimos entre hierbas aromáticas, en {}. Prensamos nuestros propios aceites, conocemos a los agricultores por su nombre y también te decimos **qué plantas solo huelen bien**. La naturaleza no es suave por sí misma; una buena receta, sí.',
      'Wir sind zwischen Kräuterbeeten aufgewachsen ({}). Wir pressen unsere Öle selbst, kennen die Bauern beim Namen und sagen dir auch, **welche Pflanzen nur gut riechen**. Die Natur ist nicht von selbst sanft; ein gutes Rezept ist es.',
    ],
    leavesOut: [
      ['No silicones', 'Sin siliconas', 'Keine Silikone'],
      ['No petroleum products', 'Sin derivados del petróleo', 'Nichts aus Erdöl'],
      [
        'No glitter, no plastic beads',
        'Sin purpurina ni bolitas de plástico',
        'Kein Glitzer, keine Plastikkügelchen',
      ],
    ],
  },
  actives: {
    tagline: [
      'Say what’s in it. Say how much.',
      'Di qué lleva. Di cuánto.',
      'Sag, was drin ist. Sag, wie viel.',
    ],
    story: [
      'We are a small laboratory in {} that got tired of secret complexes. The name of every product is its recipe, **with the percentage on the front**. If a study shows that something doesn’t work, we stop making it.',
      'Somos un pequeño laboratorio de {} que se cansó de los complejos secretos. El nombre de cada producto es su receta, **con el porcentaje en el envase**. Si un estudio demuestra que algo no funciona, dejamos de hacerlo.',
      'Wir sind ein kleines Labor ({}), das genug hatte von geheimen Komplexen. Der Name jedes Produkts ist sein Rezept, **mit dem Anteil vorn auf der Packung**. Zeigt eine Studie, dass etwas nicht wirkt, stellen wir es ein.',
    ],
    leavesOut: [
      ['No perfume', 'Sin perfume', 'Kein Parfum'],
      ['No color', 'Sin colorantes', 'Keine Farbstoffe'],
      [
        'No "complex" without its contents',
        'Ningún «complejo» sin decir qué lleva',
        'Kein „Komplex“ ohne seinen Inhalt',
      ],
    ],
  },
  seoul: {
    tagline: [
      'Thin layers, long patience.',
      'Capas finas, mucha paciencia.',
      'Dünne Schichten, viel Geduld.',
    ],
    story: [
      'In {}, care is something you do slowly. We make light layers that go on one after the other, most of them built around **one plant that grandmothers already used**.',
      'En {}, cuidarse es algo que se hace despacio. Hacemos capas ligeras que se ponen una tras otra, casi todas alrededor de **una planta que ya usaban las abuelas**.',
      'Pflege braucht Zeit, so haben wir es zu Hause gelernt ({}). Wir machen leichte Schichten, die nacheinander auf die Haut kommen, die meisten rund um **eine Pflanze, die schon die Großmütter benutzten**.',
    ],
    leavesOut: [
      ['No drying alcohol', 'Sin alcohol que reseque', 'Kein austrocknender Alkohol'],
      ['No sulfates', 'Sin sulfatos', 'Keine Sulfate'],
      ['No mineral oil', 'Sin aceite mineral', 'Kein Mineralöl'],
    ],
  },
  tokyo: {
    tagline: ['Quiet things, done well.', 'Cosas discretas, bien hechas.', 'Leise Dinge, gut gemacht.'],
    story: [
      'We have made the same lotion in {} since the beginning and improved it nineteen times. Nobody noticed, and **that was the idea**.',
      'Hacemos la misma loción en {} desde el principio y la hemos mejorado diecinueve veces. Nadie se ha dado cuenta, y **de eso se trataba**.',
      'Wir machen seit dem ersten Tag dieselbe Lotion ({}) und haben sie neunzehnmal verbessert. Niemand hat es gemerkt, und **genau so war es gedacht**.',
    ],
    leavesOut: [
      ['No color', 'Sin colorantes', 'Keine Farbstoffe'],
      ['No strong scent', 'Sin aromas fuertes', 'Kein starker Duft'],
    ],
  },
  luxury: {
    tagline: ['An evening that belongs to you.', 'Una noche que es solo tuya.', 'Ein Abend, der dir gehört.'],
    story: [
      'A heavy lid, a scent that somebody worked on for a year: here in {} we believe that care should also be a pleasure. **You pay for the feeling as well as for the formula**, and we say so.',
      'Una tapa pesada, un aroma en el que alguien trabajó un año: aquí, en {}, creemos que cuidarse también debe ser un placer. **Pagas la sensación además de la fórmula**, y lo decimos.',
      'Ein schwerer Deckel, ein Duft, an dem jemand ein Jahr gearbeitet hat: Bei uns ({}) soll Pflege auch ein Vergnügen sein. **Du bezahlst das Gefühl ebenso wie die Rezeptur**, und wir sagen es.',
    ],
    leavesOut: [
      ['No testing on animals', 'Sin pruebas en animales', 'Keine Tierversuche'],
      ['No hurry', 'Sin prisas', 'Keine Eile'],
    ],
  },
  everyday: {
    tagline: ['Good enough for every day.', 'Bueno para todos los días.', 'Gut genug für jeden Tag.'],
    story: [
      'We stand in bathrooms all over {}. Our products cost little because **we spend nothing on famous faces**. They do one thing, and there is enough in the bottle for the whole family.',
      'Estamos en cuartos de baño de todo el país: {}. Nuestros productos cuestan poco porque **no gastamos nada en caras famosas**. Hacen una sola cosa, y en el bote hay para toda la familia.',
      'Wir stehen in Badezimmern im ganzen Land ({}). Unsere Produkte kosten wenig, weil **wir nichts für berühmte Gesichter ausgeben**. Sie können eine Sache, und die Flasche reicht für die ganze Familie.',
    ],
    leavesOut: [
      ['No bottle under 75 ml', 'Ningún bote de menos de 75 ml', 'Keine Flasche unter 75 ml'],
      ['No celebrity', 'Sin famosos', 'Keine Prominenten'],
    ],
  },
  playful: {
    tagline: ['It’s only skin. Have fun.', 'Solo es piel. Diviértete.', 'Es ist nur Haut. Hab Spaß.'],
    story: [
      'We are three friends from {} who thought that every shelf looked like a hospital. **Serious inside, silly outside**: the recipes come from people with doctorates, the names don’t.',
      'Somos tres amigas de {} a las que todos los estantes les parecían un hospital. **Serios por dentro, gamberros por fuera**: las recetas son de gente con doctorado; los nombres, no.',
      'Wir sind drei Freundinnen ({}), für die jedes Regal wie ein Krankenhaus aussah. **Innen ernst, außen albern**: Die Rezepte stammen von Leuten mit Doktortitel, die Namen nicht.',
    ],
    leavesOut: [
      ['No shame', 'Sin vergüenza', 'Keine Scham'],
      ['No before-and-after pictures', 'Sin fotos de antes y después', 'Keine Vorher-nachher-Bilder'],
      ['No microplastic', 'Sin microplásticos', 'Kein Mikroplastik'],
    ],
  },
};

const headings = {
  story: ['Brand Story', 'Nuestra historia', 'Unsere Geschichte'],
  leavesOut: ['What we leave out', 'Lo que dejamos fuera', 'Was wir weglassen'],
  european: [
    'Made in the European Union',
    'Hecho en la Unión Europea',
    'Hergestellt in der Europäischen Union',
  ],
  made: ['Made in {}', 'Hecho en {}', 'Herkunft: {}'],
  questions: [
    'Questions about an ingredient? Write to us; a person answers.',
    '¿Dudas sobre un ingrediente? Escríbenos; contesta una persona.',
    'Fragen zu einem Inhaltsstoff? Schreib uns, es antwortet ein Mensch.',
  ],
} satisfies Record<string, Texts>;

function sectionsOf({ id, style, countryCode }: Brand, at: number) {
  const { story, leavesOut } = voices[style];
  const country = new Intl.DisplayNames([contentLocales[at]!], { type: 'region' }).of(countryCode) ?? '';
  const origin = EU_COUNTRIES.includes(countryCode) ? headings.european : headings.made;
  return [
    {
      id: 1,
      title: headings.story[at],
      paragraph: story[at]!.replace('{}', country),
      img_url: `/pictures/brands/${id}/cover.svg`,
    },
    {
      id: 2,
      title: headings.leavesOut[at],
      bullets: leavesOut.map((texts, place) => ({
        id: place + 1,
        type: 'simple',
        text: `**${texts[at]}**`,
        color: 'green',
      })),
    },
    { id: 3, title: origin[at]!.replace('{}', country), paragraph: headings.questions[at] },
  ];
}

export const createBrandProfiles = () =>
  brandTable.filter(hasProfile).map((brand) => ({
    id: brand.id,
    brand: brand.name,
    name: brand.name,
    db_brand: brand.id,
    cover_img: `/pictures/brands/${brand.id}/cover.svg`,
    ...inLanguages({ tagline: voices[brand.style].tagline }, (at) => ({ sections: sectionsOf(brand, at) })),
    mission: { bullet: [] },
    story: { bullet: [] },
  }));
