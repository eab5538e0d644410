import en from '@/ui-texts/en.json';
import es from '@/ui-texts/es.json';

import { contentLocales, type Texts } from './languages';

const countryCodes =
  'AD AE AF AG AI AL AM AO AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BW BY BZ CA CC CD CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG ER ES ET FI FJ FK FM FO FR GA GB GD GE GF GG GH GI GL GM GN GP GQ GR GT GU GW GY HK HN HR HT HU ID IE IL IM IN IO IQ IR IS IT JE JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC SD SE SG SH SI SJ SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TG TH TJ TK TL TM TN TO TR TT TV TW TZ UA UG US UY UZ VA VC VE VG VI VN VU WF WS YE YT ZA ZM ZW'.split(
    ' ',
  );

/** Textures by their category, with examples. The first of each category also represents it. */
const textures: readonly { category: string; name: Texts; examples: Texts; picture: string }[] = [
  {
    category: 'spray',
    name: ['Spray', 'Spray', 'Spray'],
    examples: [
      'Sun spray, body mist, hair spray',
      'Spray solar, bruma corporal, laca',
      'Sonnenspray, Körperspray, Haarspray',
    ],
    picture: 'spray',
  },
  {
    category: 'spray',
    name: ['Mist', 'Bruma', 'Sprühnebel'],
    examples: ['Face mist, toner mist', 'Bruma facial, tónico en bruma', 'Gesichtsspray, Toner zum Sprühen'],
    picture: 'mist',
  },
  {
    category: 'foam',
    name: ['Foam', 'Espuma', 'Schaum'],
    examples: [
      'Cleansing foam, shaving foam',
      'Espuma limpiadora, espuma de afeitar',
      'Reinigungsschaum, Rasierschaum',
    ],
    picture: 'foam',
  },
  {
    category: 'liquid',
    name: ['Liquid', 'Líquido', 'Flüssig'],
    examples: [
      'Toner, serum, micellar water',
      'Tónico, sérum, agua micelar',
      'Gesichtswasser, Serum, Mizellenwasser',
    ],
    picture: 'liquid',
  },
  {
    category: 'liquid',
    name: ['Lotion', 'Loción', 'Lotion'],
    examples: [
      'Body lotion, cleansing milk',
      'Loción corporal, leche limpiadora',
      'Körperlotion, Reinigungsmilch',
    ],
    picture: 'lotion',
  },
  {
    category: 'gel',
    name: ['Gel', 'Gel', 'Gel'],
    examples: [
      'Gel cleanser, water gel, shower gel',
      'Gel limpiador, gel hidratante, gel de ducha',
      'Waschgel, Feuchtigkeitsgel, Duschgel',
    ],
    picture: 'gel',
  },
  {
    category: 'cream',
    name: ['Cream', 'Crema', 'Creme'],
    examples: [
      'Day cream, hand cream, sunscreen',
      'Crema de día, crema de manos, protector solar',
      'Tagescreme, Handcreme, Sonnencreme',
    ],
    picture: 'cream',
  },
  {
    category: 'heavy cream',
    name: ['Heavy cream', 'Crema espesa', 'Reichhaltige Creme'],
    examples: [
      'Night cream, body butter, face balm',
      'Crema de noche, manteca corporal, bálsamo facial',
      'Nachtcreme, Körperbutter, Gesichtsbalsam',
    ],
    picture: 'heavy-cream',
  },
  {
    category: 'oil',
    name: ['Oil', 'Aceite', 'Öl'],
    examples: [
      'Face oil, cleansing oil, bath oil',
      'Aceite facial, aceite limpiador, aceite de baño',
      'Gesichtsöl, Reinigungsöl, Badeöl',
    ],
    picture: 'oil',
  },
  {
    category: 'solid',
    name: ['Solid', 'Sólido', 'Fest'],
    examples: [
      'Soap, stick, balm in a tin',
      'Jabón, barra, bálsamo en lata',
      'Seife, Stift, Balsam in der Dose',
    ],
    picture: 'bar',
  },
  {
    category: 'other',
    name: ['Other', 'Otro', 'Anderes'],
    examples: [
      'Sheet mask, powder, wipes',
      'Mascarilla de tela, polvo, toallitas',
      'Tuchmaske, Puder, Tücher',
    ],
    picture: 'sheet',
  },
];

const globalMessages: readonly { title: Texts; message: Texts }[] = [
  {
    title: ['Your own Velora', 'Tu propia Velora', 'Deine eigene Velora'],
    message: [
      'Everything here runs on this computer. **Nothing you write leaves it.** The products and brands are invented, the ingredients are real.',
      'Todo lo que ves funciona en este ordenador. **Nada de lo que escribes sale de él.** Los productos y las marcas son inventados; los ingredientes, reales.',
      'Alles hier läuft auf diesem Computer. **Nichts, was du schreibst, verlässt ihn.** Produkte und Marken sind erfunden, die Inhaltsstoffe echt.',
    ],
  },
];

/** One record for each text and language, with consecutive ids. */
const perLanguage = <Entry, Made extends object>(
  entries: readonly Entry[],
  make: (entry: Entry, at: number) => Made,
) =>
  entries.flatMap((entry, place) =>
    contentLocales.map((locale, at) => ({
      id: place * contentLocales.length + at + 1,
      locale,
      ...make(entry, at),
    })),
  );

export function createVocabularies(brands: readonly NamedBrand[]) {
  const countryNames = contentLocales.map((locale) => new Intl.DisplayNames([locale], { type: 'region' }));
  return {
    'consistency-guides': perLanguage(textures, ({ category, name, examples, picture }, at) => {
      const url = `/pictures/textures/${picture}.svg`;
      const isMain = textures.find((texture) => texture.category === category)?.picture === picture;
      return {
        category,
        name: name[at],
        examples: examples[at],
        main: isMain,
        image: { formats: { thumbnail: { url } } },
      };
    }),
    'country-lists': perLanguage(countryCodes, (iso, at) => ({
      iso,
      name: countryNames[at]!.of(iso),
      flagPng: `/pictures/flags/${iso.toLowerCase()}.svg`,
    })),
    'global-messages': perLanguage(globalMessages, ({ title, message }, at) => ({
      title: title[at],
      message: message[at],
    })),
    notifications: [en, es].map((texts, at) => ({
      id: at + 1,
      campaign_name: `onboarding_${contentLocales[at]}`,
      locale: contentLocales[at],
      notificationBody: Object.values(texts.onboardingNotificationsText),
    })),
    'user-tags': userTags(brands),
    'skin-journey-templates': [
      {
        id: 1,
        title: 'Skin journey',
        description: 'The diary of the first program.',
        locale: 'en',
        level: null,
        image: null,
        blocks: [],
        events: [],
        bullets: [],
      },
    ],
  };
}

interface NamedBrand {
  id: number;
  brand: string;
}

const tags = ['kelvra_2023', 'kelvra_part_1', 'kelvra_part_2', 'newsletter', 'beta'];

/** The tags that the app can give users. To follow a brand, there must be one for it. */
const userTags = (brands: readonly NamedBrand[]) => [
  ...tags.map((tag, at) => ({ id: at + 1, tag })),
  ...brands.map(({ id, brand }) => ({
    id: tags.length + id,
    tag: `follow_${brand.toLowerCase().replace(/[^a-z0-9]/g, '_')}`,
  })),
];
