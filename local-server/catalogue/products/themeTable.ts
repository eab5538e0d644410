/*
 * Holds the wording and the hero ingredients for ranges of products, one record for each purpose,
 * and finds a record by its key. The table is built once, when the module loads, with `words`
 * cutting comma-separated texts into lists; getTheme then hands out records from it. Sentences
 * come as three texts in the order English, Spanish, German, so a new or changed sentence needs
 * all three in that order. The optional fields `half` and `timesPerWeek` describe the advice in
 * `use` and have to change together with it.
 */
import type { Texts } from '../languages';

/** The purpose of a range of products, with its ingredients, names and descriptions. */
export interface Theme {
  /**
   * Identifies the theme for getTheme, so it has to be unique: with two equal keys, only the first
   * record would ever be found. The type is a plain string and not a union of the known keys,
   * which means that a misspelt key compiles and shows up only when getTheme throws. Renaming a
   * key means changing each place that asks for it by its text.
   */
  key: string;
  /**
   * Everyday names such as "Lava Clay", where the pools of the recipes have label names such as
   * "Moroccan Lava Clay". mixIngredients writes its heroes on the label unchanged, so these words
   * would appear there as they are if they were passed on directly. A hero doesn't tell which
   * theme it belongs to, because themes share them: Panthenol is in hydrate, barrier, calm, sun
   * and hair. A new name here should therefore be one that the code working with heroes can
   * recognise.
   */
  heroes: readonly string[];
  /** Adjectives for the benefit, used before the kind of product: "Clarifying Gel Cleanser". */
  adjectives: readonly string[];
  /** Names of ranges, for pharmacy brands. */
  lines: readonly string[];
  /** Names of ranges, for all other brands. */
  moods: readonly string[];
  /** Puns in product names, for brands with humour. */
  jokes: readonly string[];
  /** Whether the products are for sensitive skin, and so have no fragrance. */
  isUnscented?: true;
  /** The benefit of the products, in a sentence. */
  does: Texts;
  /**
   * The benefit for kinds of products that can't have the usual one, by sub-group or category: soap doesn't fade spots.
   */
  doesAs?: Readonly<Record<string, Texts>>;
  /** Usage advice for products that stay on the face, if they need any. */
  use?: Texts;
  /** The time of day that `use` speaks of; products for another time don't get this advice. */
  half?: 'am' | 'pm';
  /** How often `use` allows at most; products that may be used more often don't get this advice. */
  timesPerWeek?: number;
}

/**
 * Cuts at a comma followed by a space, so names may contain spaces but not that pair: "Chill Pill,
 * Keep Calm, Red Alert Off, No Drama" gives four jokes, while a joke with a comma of its own would
 * fall into two. Nothing is trimmed, so a second space after a comma would end up at the start of
 * the name. An empty text would give a list with one empty name and not an empty list. This
 * constant has to stay above the table, which calls it while the module loads.
 */
const words = (text: string) => text.split(', ');

/**
 * Optional fields are left out where they don't apply. `isUnscented` can only be true, so a
 * scented theme omits it, as all but barrier and calm do. Where `half` or `timesPerWeek` is given,
 * `use` is there too: "Evenings only, two or three times a week" goes with 'pm' and 3, the upper
 * end of the range. Advice without a time or a limit, such as that of hydrate, has neither. The
 * keys of `doesAs` are unchecked text like 'oral care' and have to match the sub-group or category
 * letter for letter, or the usual sentence has no replacement.
 */
export const themeTable: readonly Theme[] = [
  {
    key: 'clear',
    heroes: words('Salicylic Acid, Zinc, Tea Tree, Willow Bark, Azelaic Acid, Sulfur'),
    adjectives: words('Clarifying, Purifying, Clear Skin, Blemish Control, Balancing'),
    lines: words('Seboclar, Purisan, Aclarea, Dermaclin'),
    moods: words('Clear Tide, First Frost, Still Air'),
    jokes: words('Spot On, Bumps Away, Zit Happens, Clear the Air'),
    does: [
      'Keeps pores clear and calms pimples before they grow.',
      'Mantiene los poros limpios y calma los granitos antes de que crezcan.',
      'Hält Poren frei und beruhigt Pickel, bevor sie groß werden.',
    ],
    use: [
      'Start with two or three times a week.',
      'Empieza con dos o tres veces por semana.',
      'Am Anfang genügt es zwei- bis dreimal pro Woche.',
    ],
    timesPerWeek: 3,
  },
  {
    key: 'pores',
    heroes: words('Niacinamide, Witch Hazel, Green Tea, Kaolin, Charcoal, Lava Clay, Salicylic Acid'),
    adjectives: words('Pore Refining, Mattifying, Oil Control, Fresh, Balancing'),
    lines: words('Poralis, Matéa, Equiline'),
    moods: words('Cool Stone, Morning Slate, River Glass'),
    jokes: words('Pore Decisions, Shine On Hold, Matt Damper, Oil Be Fine'),
    does: [
      'Takes shine off the face and makes pores look smaller, without leaving skin tight.',
      'Quita los brillos y hace que los poros se vean más pequeños, sin dejar la piel tirante.',
      'Nimmt den Glanz und lässt Poren feiner aussehen, ohne dass die Haut spannt.',
    ],
  },
  {
    key: 'hydrate',
    heroes: words('Hyaluronic Acid, Birch Sap, Aloe, Sea Water, Panthenol, Cucumber, Squalane'),
    adjectives: words('Hydrating, Water, Moisture, Aqua, Quenching, Dewy'),
    lines: words('Hydrelan, Aquenta, Hydrovia, Aquasense'),
    moods: words('Quiet Water, Morning Dew, Soft Rain, Blue Hour'),
    jokes: words('Thirst Trap, Dew Me a Favor, Water You Waiting For, Plump It Up'),
    does: [
      'Gives thirsty skin the water it is missing.',
      'Hidrata la piel sedienta.',
      'Gibt durstiger Haut Feuchtigkeit.',
    ],
    doesAs: {
      cleanser: [
        'Cleans without leaving skin tight.',
        'Limpia sin dejar la piel tirante.',
        'Reinigt, ohne dass die Haut spannt.',
      ],
    },
    use: [
      'Works best on a damp face.',
      'Funciona mejor sobre el rostro húmedo.',
      'Wirkt am besten auf feuchter Haut.',
    ],
  },
  {
    key: 'barrier',
    heroes: words('Ceramide, Squalane, Panthenol, Oat'),
    adjectives: words('Barrier Repair, Restoring, Protective, Comforting, Replenishing'),
    lines: words('Lipidea, Barrisan, Ceralune, Dermabase'),
    moods: words('Wool Blanket, Winter Coat, Safe Harbor'),
    jokes: words('Wall of Calm, Handle with Care, Barrier Bestie'),
    isUnscented: true,
    does: [
      'Gives skin back the lipids it is short of, so that it stops stinging and flaking.',
      'Devuelve a la piel los lípidos que le faltan, para que deje de escocer y descamarse.',
      'Gibt der Haut die Lipide zurück, die ihr fehlen, damit sie nicht mehr brennt und sich nicht mehr schuppt.',
    ],
    doesAs: {
      cleanser: [
        'Cleans without taking away the lipids that skin needs.',
        'Limpia sin llevarse los lípidos que la piel necesita.',
        'Reinigt, ohne der Haut die Lipide zu nehmen, die sie braucht.',
      ],
    },
  },
  {
    key: 'calm',
    heroes: words('Centella, Heartleaf, Mugwort, Oat, Marigold, Chamomile, Licorice, Aloe, Panthenol'),
    adjectives: words('Soothing, Calming, Relief, Gentle, Comfort'),
    lines: words('Sensilia, Dermacalm, Apaisine, Placidea'),
    moods: words('Slow Garden, Soft Moss, Evening Calm'),
    jokes: words('Chill Pill, Keep Calm, Red Alert Off, No Drama'),
    isUnscented: true,
    does: [
      'For skin that turns red easily.',
      'Para la piel que enrojece con facilidad.',
      'Für Haut, die schnell rot wird.',
    ],
    doesAs: {
      'intimate hygiene': [
        'Cleans mildly, for the outside only.',
        'Limpia con suavidad, solo para uso externo.',
        'Reinigt mild, nur für außen.',
      ],
    },
  },
  {
    key: 'glow',
    heroes: words('Vitamin C, Ethyl Vitamin C, Rice, Galactomyces, Licorice, Niacinamide, Grape'),
    adjectives: words('Brightening, Radiance, Glow, Illuminating, Vitality'),
    lines: words('Lumivea, Clarté C, Radiance+, Eclatine'),
    moods: words('Golden Hour, Sunday Light, Amber Morning'),
    jokes: words('Glow Getter, Lit from Within, Bright Idea, C Is for Cheeky'),
    does: ['Wakes up a tired complexion.', 'Da luz al rostro apagado.', 'Macht müde Haut munter.'],
    use: [
      'For the morning, with sunscreen on top.',
      'Para la mañana, con protector solar encima.',
      'Morgens auftragen, mit Sonnenschutz darüber.',
    ],
    half: 'am',
  },
  {
    key: 'spots',
    heroes: words('Arbutin, Tranexamic Acid, Kojic Acid, Azelaic Acid, Niacinamide, Licorice'),
    adjectives: words('Dark Spot, Even Tone, Tone Correcting, Spot Fading'),
    lines: words('Melanex, Pigmenta, Uniskin'),
    moods: words('Clear Sky, Even Light'),
    jokes: words('Spot the Difference, Fade Out'),
    does: [
      'Fades dark spots over two to three months. Without daily sunscreen they come back.',
      'Atenúa las manchas en dos o tres meses. Sin protector solar diario, vuelven.',
      'Lässt dunkle Flecken in zwei bis drei Monaten verblassen. Ohne täglichen Sonnenschutz kommen sie wieder.',
    ],
    doesAs: {
      cleanser: [
        'Cleans gently and prepares skin for the care that fades dark spots.',
        'Limpia con suavidad y prepara la piel para el cuidado que atenúa las manchas.',
        'Reinigt sanft und bereitet die Haut auf die Pflege vor, die dunkle Flecken verblassen lässt.',
      ],
    },
  },
  {
    key: 'smooth',
    heroes: words('Glycolic Acid, Lactic Acid, Mandelic Acid, PHA, Papaya Enzyme'),
    adjectives: words('Resurfacing, Smoothing, Renewing, Exfoliating, Polishing'),
    lines: words('Renovate, Exfoline, Surfacea'),
    moods: words('New Page, Polished Shell'),
    jokes: words('Smooth Operator, Acid Jazz, Peel Good'),
    does: [
      'Loosens dead cells so that skin feels smooth again.',
      'Desprende las células muertas para que la piel vuelva a estar suave.',
      'Löst abgestorbene Zellen, damit die Haut wieder glatt wird.',
    ],
    use: [
      'Evenings only, two or three times a week.',
      'Solo por la noche, dos o tres veces por semana.',
      'Nur abends, zwei- bis dreimal pro Woche.',
    ],
    half: 'pm',
    timesPerWeek: 3,
  },
  {
    key: 'firm',
    heroes: words('Peptide, Copper Peptide, Collagen, Bakuchiol, Ginseng, Coenzyme Q10'),
    adjectives: words('Firming, Lifting, Plumping, Redensifying, Age Defense'),
    lines: words('Densivia, Fermesse, Liftéa, Tonique 50'),
    moods: words('Velvet Hour, Second Bloom, Midnight Silk'),
    jokes: words('Bounce Back, Firm Believer, Age Is a Number'),
    does: [
      'Supports the tissue that keeps skin firm.',
      'Cuida el tejido que mantiene la piel firme.',
      'Stärkt das Gewebe, das die Haut straff hält.',
    ],
    use: [
      'Expect small changes after three months, not miracles after three days.',
      'Espera pequeños cambios en tres meses, no milagros en tres días.',
      'Erwarte kleine Veränderungen nach drei Monaten, keine Wunder nach drei Tagen.',
    ],
  },
  {
    key: 'renew',
    heroes: words('Retinol, Retinal, Retinoid, Bakuchiol'),
    adjectives: words('Wrinkle Repair, Night Renewal, Line Smoothing'),
    lines: words('Retinéa, Noctalis, Rejuvia'),
    moods: words('Night Garden, After Midnight'),
    jokes: words('Wrinkle in Time, Night Shift'),
    does: [
      'Smooths lines little by little.',
      'Suaviza las líneas poco a poco.',
      'Glättet Linien nach und nach.',
    ],
    use: [
      'Start with a pea-sized amount twice a week, and wear sunscreen by day.',
      'Empieza dos veces por semana, con una cantidad del tamaño de un guisante, y usa protector solar de día.',
      'Mit einer erbsengroßen Menge zweimal pro Woche beginnen und tagsüber Sonnenschutz tragen.',
    ],
    half: 'pm',
    timesPerWeek: 3,
  },
  {
    key: 'protect',
    heroes: words('Green Tea, Grape, Pomegranate, Coenzyme Q10, Vitamin C, Ferment'),
    adjectives: words('Antioxidant, City Shield, Defense, Daily Protect'),
    lines: words('Oxyline, Urbanea, Defensil'),
    moods: words('Open Window, Clean Air'),
    jokes: words('Smog Off, Free Radical Free'),
    does: [
      'Guards skin against what sun and city air do to it day by day.',
      'Protege la piel de lo que el sol y el aire de la ciudad le hacen día a día.',
      'Schützt die Haut vor dem, was Sonne und Stadtluft ihr Tag für Tag antun.',
    ],
  },
  {
    key: 'nourish',
    heroes: words('Shea, Almond, Olive, Argan, Honey, Urea, Mango, Jojoba, Coconut, Sea Buckthorn'),
    adjectives: words('Nourishing, Rich, Intensive, Softening, Repairing'),
    lines: words('Nutrivea, Xerolan, Lipanea'),
    moods: words('Warm Milk, Honeyed Light, Fireside'),
    jokes: words('Butter Me Up, Soft Serve, Dry Spell Over'),
    does: [
      'Rich care for skin that feels rough and tight.',
      'Cuidado nutritivo para la piel áspera y tirante.',
      'Reichhaltige Pflege für Haut, die rau ist und spannt.',
    ],
  },
  {
    key: 'eyes',
    heroes: words('Caffeine, Peptide, Hyaluronic Acid, Cucumber'),
    adjectives: words('Awakening, Depuffing, Brightening, Smoothing'),
    lines: words('Regalis, Ocular, Optivea'),
    moods: words('Wide Awake, Clear Gaze'),
    jokes: words('Eye See You, Bag Check, Wakey Wakey'),
    does: [
      'Makes the eye area look rested.',
      'Da un aspecto descansado al contorno de ojos.',
      'Lässt die Augenpartie ausgeruht aussehen.',
    ],
    doesAs: {
      cleanser: [
        'Cleans gently, with tired eyes in mind.',
        'Limpia con suavidad, pensando en los ojos cansados.',
        'Reinigt sanft, mit Rücksicht auf müde Augen.',
      ],
    },
    use: [
      'Pat in an amount the size of a grain of rice with your ring finger.',
      'Aplica con el dedo anular, a toquecitos, una cantidad del tamaño de un grano de arroz.',
      'Eine reiskorngroße Menge mit dem Ringfinger einklopfen.',
    ],
  },
  {
    key: 'sun',
    heroes: words('Zinc Oxide, Green Tea, Panthenol, Niacinamide'),
    adjectives: words('Daily, Invisible, Ultra Light, Sensitive, Sport'),
    lines: words('Solaris, Héliane, Photolan'),
    moods: words('White Linen, Long Summer'),
    jokes: words('Made in the Shade, Sun of a Beach, No Burn Notice'),
    does: [
      'Apply generously every morning, and again every two hours in the sun.',
      'Aplica una buena cantidad cada mañana y, si estás al sol, repite cada dos horas.',
      'Jeden Morgen großzügig auftragen, in der Sonne alle zwei Stunden erneut.',
    ],
  },
  {
    key: 'fresh',
    heroes: words('Aloe, Mint, Cucumber, Lavender, Rose, Orange Blossom, Coconut, Almond, Olive'),
    adjectives: words('Fresh, Daily, Softening, Caring, Mild'),
    lines: words('Quotidia, Dermafresh, Naturéa'),
    moods: words('Linen Cupboard, Sea Breeze, Garden Path'),
    jokes: words('Good Clean Fun, Fresh Start, Soap Opera'),
    does: [
      'Does its job every day without a fuss.',
      'Cumple cada día, sin complicaciones.',
      'Für jeden Tag, ganz unkompliziert.',
    ],
    doesAs: {
      scrub: [
        'Polishes rough skin. Once a week is enough.',
        'Pule la piel áspera. Con una vez por semana basta.',
        'Glättet raue Haut. Einmal pro Woche genügt.',
      ],
      perfume: [
        'A scent that stays close to the skin.',
        'Un aroma que se queda cerca de la piel.',
        'Ein Duft, der nah an der Haut bleibt.',
      ],
      'oral care': [
        'For clean teeth and fresh breath.',
        'Para unos dientes limpios y un aliento fresco.',
        'Für saubere Zähne und frischen Atem.',
      ],
      sanitizer: [
        'For clean hands when there is no sink around.',
        'Para tener las manos limpias cuando no hay un lavabo cerca.',
        'Für saubere Hände, wenn kein Waschbecken in der Nähe ist.',
      ],
    },
  },
  {
    key: 'hair',
    heroes: words('Argan, Keratin, Biotin, Coconut, Aloe, Tea Tree, Panthenol'),
    adjectives: words('Repair, Volume, Smooth, Curl Defining, Color Care, Scalp Calming'),
    lines: words('Capilea, Follivit, Kératine+'),
    moods: words('Silk Ribbon, Wild Meadow'),
    jokes: words('Good Hair Day, Curl Power, Frizz Be Gone'),
    does: [
      'Makes hair easy to comb and is kind to the scalp.',
      'Deja el pelo fácil de peinar y respeta el cuero cabelludo.',
      'Macht das Haar leicht kämmbar und schont die Kopfhaut.',
    ],
  },
  {
    key: 'colour',
    heroes: words('Hyaluronic Acid, Jojoba, Squalane, Vitamin C'),
    adjectives: words('Second Skin, Soft Focus, Longwear, Sheer, Velvet'),
    lines: words('Teintéa, Chromaline'),
    moods: words('Rouge Atelier, Night Train'),
    jokes: words('Fake It, Face Value, Blush Hour'),
    does: ['Color that looks like you.', 'Un color que va contigo.', 'Farbe, die zu dir passt.'],
    doesAs: {
      'nail care': [
        'For nails that like to be seen.',
        'Para unas uñas que se dejan ver.',
        'Für Nägel, die sich sehen lassen können.',
      ],
    },
  },
];

/**
 * Looks a theme up by its key and treats an unknown key as a programming error, so callers get a
 * Theme and needn't test for undefined. getTheme('hair') returns the record that starts with
 * Argan, whereas getTheme('Hair') throws, because the comparison is exact and minds capitals. The
 * key of the colour theme has the British spelling, so 'color' throws as well.
 */
export function getTheme(key: string): Theme {
  // Goes through the table from the top and stops at the first match, so the order of the records
  // has no effect as long as their keys differ. With so few records a search is enough, and there
  // is no separate index that would have to be kept in step when a theme is added or renamed.
  const theme = themeTable.find((entry) => entry.key === key);
  // find gives undefined when nothing matches. Throwing here puts the wrong key in the message,
  // right where it was asked for; otherwise the mistake would surface later, when some code reads
  // `heroes` or `does` of undefined. The check also narrows the type for the line below.
  if (!theme) throw new Error(`No theme is called "${key}"`);
  // This is the record of the table itself, not a copy. Its lists are readonly, but fields such as
  // `key` and `does` aren't, so an assignment to one of them would change the theme for every
  // later caller. Code that needs a variation should spread the record into a new object first.
  return theme;
}
