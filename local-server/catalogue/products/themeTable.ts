import type { Texts } from '../languages';

/** What a line of products is for: its ingredients, its words, and one honest sentence in three languages. */
export interface Theme {
  key: string;
  heroes: readonly string[];
  /** Say what it does, before the kind of product: "Clarifying Gel Cleanser". */
  adjectives: readonly string[];
  /** Invented names of pharmacy lines. */
  lines: readonly string[];
  /** For brands that sell a mood. */
  moods: readonly string[];
  /** For brands that wink. */
  jokes: readonly string[];
  /** For skin that reacts to much: its products have no scent. */
  isUnscented?: true;
  /** What it does. */
  does: Texts;
  /** How to use what stays on the face, where that isn't the same for everything. */
  use?: Texts;
  /** When to use it; other products of the theme get no advice. */
  hour?: 'morning' | 'evening';
}

const words = (text: string) => text.split(', ');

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
      'Begin with a few times a week.',
      'Empieza con unas pocas veces por semana.',
      'Am Anfang reichen wenige Male pro Woche.',
    ],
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
    does: ['Gives thirsty skin water.', 'Da agua a la piel sedienta.', 'Gibt durstiger Haut Wasser.'],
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
    moods: words('Wool Blanket, Winter Coat, Safe Harbour'),
    jokes: words('Wall of Calm, Handle with Care, Barrier Bestie'),
    isUnscented: true,
    does: [
      'Gives skin back the lipids it is short of, so that it stops stinging and flaking.',
      'Devuelve a la piel los lípidos que le faltan, para que deje de escocer y descamarse.',
      'Gibt der Haut die Lipide zurück, die ihr fehlen, damit sie nicht mehr brennt und schuppt.',
    ],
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
  },
  {
    key: 'glow',
    heroes: words('Vitamin C, Ethyl Vitamin C, Rice, Galactomyces, Licorice, Niacinamide, Grape'),
    adjectives: words('Brightening, Radiance, Glow, Illuminating, Vitality'),
    lines: words('Lumivea, Clarté C, Radiance+, Eclatine'),
    moods: words('Golden Hour, Sunday Light, Amber Morning'),
    jokes: words('Glow Getter, Lit from Within, Bright Idea, C Is for Cheeky'),
    does: ['Wakes up a tired complexion.', 'Despierta el cutis apagado.', 'Macht einen müden Teint wach.'],
    use: [
      'For the morning, with sunscreen on top.',
      'Para la mañana, con protector solar encima.',
      'Für morgens, mit Sonnenschutz darüber.',
    ],
    hour: 'morning',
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
    hour: 'evening',
  },
  {
    key: 'firm',
    heroes: words('Peptide, Copper Peptide, Collagen, Bakuchiol, Ginseng, Coenzyme Q10'),
    adjectives: words('Firming, Lifting, Plumping, Redensifying, Age Defense'),
    lines: words('Densivia, Fermesse, Liftéa, Tonique 50'),
    moods: words('Velvet Hour, Second Bloom, Midnight Silk'),
    jokes: words('Bounce Back, Firm Believer, Age Is a Number'),
    does: [
      'Supports the tissue that keeps skin firm. Expect small changes after three months, not miracles after three days.',
      'Apoya el tejido que mantiene la piel firme. Espera pequeños cambios en tres meses, no milagros en tres días.',
      'Stärkt das Gewebe, das die Haut straff hält. Nach drei Monaten sieht man kleine Unterschiede, nach drei Tagen keine Wunder.',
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
      'Smooths lines while you sleep.',
      'Suaviza las líneas mientras duermes.',
      'Glättet Linien über Nacht.',
    ],
    use: [
      'Begin with a pea-sized amount twice a week, and wear sunscreen by day.',
      'Empieza con una cantidad como un guisante dos veces por semana y usa protector solar de día.',
      'Mit einer erbsengroßen Menge zweimal pro Woche beginnen und tagsüber Sonnenschutz tragen.',
    ],
    hour: 'evening',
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
      'A rich helping for skin that feels rough and tight.',
      'Una ración generosa para la piel áspera y tirante.',
      'Eine reichhaltige Portion für Haut, die rau ist und spannt.',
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
    use: [
      'Pat it in with the ring finger, an amount like a grain of rice.',
      'Aplícalo con toquecitos del dedo anular, una cantidad como un grano de arroz.',
      'Mit dem Ringfinger eine reiskorngroße Menge einklopfen.',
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
      'Two fingers’ length for face and neck, every morning, and again every two hours in the sun.',
      'La longitud de dos dedos para rostro y cuello, cada mañana, y otra vez cada dos horas al sol.',
      'Zwei Fingerlängen für Gesicht und Hals, jeden Morgen und in der Sonne alle zwei Stunden neu.',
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
      'Does its job every day and asks for no attention.',
      'Cumple su función cada día sin pedir atención.',
      'Tut jeden Tag seine Arbeit und macht kein Aufheben davon.',
    ],
  },
  {
    key: 'hair',
    heroes: words('Argan, Keratin, Biotin, Coconut, Aloe, Tea Tree, Panthenol'),
    adjectives: words('Repair, Volume, Smooth, Curl Defining, Color Care, Scalp Calming'),
    lines: words('Capilea, Follivit, Kératine+'),
    moods: words('Silk Ribbon, Wild Meadow'),
    jokes: words('Good Hair Day, Curl Power, Frizz Be Gone'),
    does: [
      'Leaves hair easy to comb and the scalp in peace.',
      'Deja el pelo fácil de peinar y el cuero cabelludo en paz.',
      'Macht Haar leicht kämmbar und lässt die Kopfhaut in Ruhe.',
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
  },
];

export function getTheme(key: string): Theme {
  const theme = themeTable.find((entry) => entry.key === key);
  if (!theme) throw new Error(`No theme is called "${key}"`);
  return theme;
}
