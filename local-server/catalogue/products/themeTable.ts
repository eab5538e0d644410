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
  en: string;
  es: string;
  de: string;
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
    en: 'Keeps pores clear and calms pimples before they grow. Begin with a few times a week.',
    es: 'Mantiene los poros limpios y calma los granitos antes de que crezcan. Empieza con unas pocas veces por semana.',
    de: 'Hält Poren frei und beruhigt Pickel, bevor sie groß werden. Am Anfang reichen wenige Male pro Woche.',
  },
  {
    key: 'pores',
    heroes: words('Niacinamide, Witch Hazel, Green Tea, Kaolin, Charcoal, Lava Clay, Salicylic Acid'),
    adjectives: words('Pore Refining, Mattifying, Oil Control, Fresh, Balancing'),
    lines: words('Poralis, Matéa, Equiline'),
    moods: words('Cool Stone, Morning Slate, River Glass'),
    jokes: words('Pore Decisions, Shine On Hold, Matt Damper, Oil Be Fine'),
    en: 'Takes shine off the face and makes pores look smaller, without leaving skin tight.',
    es: 'Quita los brillos y hace que los poros se vean más pequeños, sin dejar la piel tirante.',
    de: 'Nimmt den Glanz und lässt Poren feiner aussehen, ohne dass die Haut spannt.',
  },
  {
    key: 'hydrate',
    heroes: words('Hyaluronic Acid, Birch Sap, Aloe, Sea Water, Panthenol, Cucumber, Squalane'),
    adjectives: words('Hydrating, Water, Moisture, Aqua, Quenching, Dewy'),
    lines: words('Hydrelan, Aquenta, Hydrovia, Aquasense'),
    moods: words('Quiet Water, Morning Dew, Soft Rain, Blue Hour'),
    jokes: words('Thirst Trap, Dew Me a Favour, Water You Waiting For, Plump It Up'),
    en: 'Fills skin with water and keeps it there for the day. Works best on a damp face.',
    es: 'Llena la piel de agua y la retiene todo el día. Funciona mejor sobre el rostro húmedo.',
    de: 'Versorgt die Haut mit Wasser und hält es den Tag über fest. Wirkt am besten auf feuchter Haut.',
  },
  {
    key: 'barrier',
    heroes: words('Ceramide, Squalane, Panthenol, Oat'),
    adjectives: words('Barrier Repair, Restoring, Protective, Comforting, Replenishing'),
    lines: words('Lipidea, Barrisan, Ceralune, Dermabase'),
    moods: words('Wool Blanket, Winter Coat, Safe Harbour'),
    jokes: words('Wall of Calm, Handle with Care, Barrier Bestie'),
    en: 'Gives skin back the lipids it is short of, so that it stops stinging and flaking.',
    es: 'Devuelve a la piel los lípidos que le faltan, para que deje de escocer y descamarse.',
    de: 'Gibt der Haut die Lipide zurück, die ihr fehlen, damit sie nicht mehr brennt und schuppt.',
  },
  {
    key: 'calm',
    heroes: words('Centella, Heartleaf, Mugwort, Oat, Marigold, Chamomile, Licorice, Aloe, Panthenol'),
    adjectives: words('Soothing, Calming, Relief, Gentle, Comfort'),
    lines: words('Sensilia, Dermacalm, Apaisine, Placidea'),
    moods: words('Slow Garden, Soft Moss, Evening Calm'),
    jokes: words('Chill Pill, Keep Calm, Red Alert Off, No Drama'),
    en: 'For skin that turns red easily. Short list, no surprises.',
    es: 'Para la piel que enrojece con facilidad. Lista corta, sin sorpresas.',
    de: 'Für Haut, die schnell rot wird. Kurze Liste, keine Überraschungen.',
  },
  {
    key: 'glow',
    heroes: words('Vitamin C, Ethyl Vitamin C, Rice, Galactomyces, Licorice, Niacinamide, Grape'),
    adjectives: words('Brightening, Radiance, Glow, Illuminating, Vitality'),
    lines: words('Lumivea, Clarté C, Radiance+, Eclatine'),
    moods: words('Golden Hour, Sunday Light, Amber Morning'),
    jokes: words('Glow Getter, Lit from Within, Bright Idea, C Is for Cheeky'),
    en: 'Wakes up a tired complexion. Use it in the morning with sunscreen on top.',
    es: 'Despierta el cutis apagado. Úsalo por la mañana con protector solar encima.',
    de: 'Macht einen müden Teint wach. Morgens verwenden, mit Sonnenschutz darüber.',
  },
  {
    key: 'spots',
    heroes: words('Arbutin, Tranexamic Acid, Kojic Acid, Azelaic Acid, Niacinamide, Licorice'),
    adjectives: words('Dark Spot, Even Tone, Tone Correcting, Spot Fading'),
    lines: words('Melanex, Pigmenta, Uniskin'),
    moods: words('Clear Sky, Even Light'),
    jokes: words('Spot the Difference, Fade Out'),
    en: 'Fades dark spots over two to three months. Without daily sunscreen they come back.',
    es: 'Atenúa las manchas en dos o tres meses. Sin protector solar diario, vuelven.',
    de: 'Lässt dunkle Flecken in zwei bis drei Monaten verblassen. Ohne täglichen Sonnenschutz kommen sie wieder.',
  },
  {
    key: 'smooth',
    heroes: words('Glycolic Acid, Lactic Acid, Mandelic Acid, PHA, Papaya Enzyme'),
    adjectives: words('Resurfacing, Smoothing, Renewing, Exfoliating, Polishing'),
    lines: words('Renovate, Exfoline, Surfacea'),
    moods: words('New Page, Polished Shell'),
    jokes: words('Smooth Operator, Acid Jazz, Peel Good'),
    en: 'Loosens dead cells so that skin feels smooth again. Evenings only, two or three times a week.',
    es: 'Desprende las células muertas para que la piel vuelva a estar suave. Solo por la noche, dos o tres veces por semana.',
    de: 'Löst abgestorbene Zellen, damit die Haut wieder glatt wird. Nur abends, zwei- bis dreimal pro Woche.',
  },
  {
    key: 'firm',
    heroes: words('Peptide, Copper Peptide, Collagen, Bakuchiol, Ginseng, Coenzyme Q10'),
    adjectives: words('Firming, Lifting, Plumping, Redensifying, Age Defence'),
    lines: words('Densivia, Fermesse, Liftéa, Tonique 50'),
    moods: words('Velvet Hour, Second Bloom, Midnight Silk'),
    jokes: words('Bounce Back, Firm Believer, Age Is a Number'),
    en: 'Supports the tissue that keeps skin firm. Expect small changes after three months, not miracles after three days.',
    es: 'Apoya el tejido que mantiene la piel firme. Espera pequeños cambios en tres meses, no milagros en tres días.',
    de: 'Stärkt das Gewebe, das die Haut straff hält. Nach drei Monaten sieht man kleine Unterschiede, nach drei Tagen keine Wunder.',
  },
  {
    key: 'renew',
    heroes: words('Retinol, Retinal, Retinoid, Bakuchiol'),
    adjectives: words('Wrinkle Repair, Night Renewal, Line Smoothing'),
    lines: words('Retinéa, Noctalis, Rejuvia'),
    moods: words('Night Garden, After Midnight'),
    jokes: words('Wrinkle in Time, Night Shift'),
    en: 'Smooths lines while you sleep. Begin with a pea-sized amount twice a week, and wear sunscreen by day.',
    es: 'Suaviza las líneas mientras duermes. Empieza con una cantidad como un guisante dos veces por semana y usa protector solar de día.',
    de: 'Glättet Linien über Nacht. Mit einer erbsengroßen Menge zweimal pro Woche beginnen und tagsüber Sonnenschutz tragen.',
  },
  {
    key: 'protect',
    heroes: words('Green Tea, Grape, Pomegranate, Coenzyme Q10, Vitamin C, Ferment'),
    adjectives: words('Antioxidant, City Shield, Defence, Daily Protect'),
    lines: words('Oxyline, Urbanea, Defensil'),
    moods: words('Open Window, Clean Air'),
    jokes: words('Smog Off, Free Radical Free'),
    en: 'Guards skin against what sun and city air do to it day by day.',
    es: 'Protege la piel de lo que el sol y el aire de la ciudad le hacen día a día.',
    de: 'Schützt die Haut vor dem, was Sonne und Stadtluft ihr Tag für Tag antun.',
  },
  {
    key: 'nourish',
    heroes: words('Shea, Almond, Olive, Argan, Honey, Urea, Mango, Jojoba, Coconut, Sea Buckthorn'),
    adjectives: words('Nourishing, Rich, Intensive, Softening, Repairing'),
    lines: words('Nutrivea, Xerolan, Lipanea'),
    moods: words('Warm Milk, Honeyed Light, Fireside'),
    jokes: words('Butter Me Up, Soft Serve, Dry Spell Over'),
    en: 'A rich helping for skin that feels rough and tight.',
    es: 'Una ración generosa para la piel áspera y tirante.',
    de: 'Eine reichhaltige Portion für Haut, die rau ist und spannt.',
  },
  {
    key: 'eyes',
    heroes: words('Caffeine, Peptide, Hyaluronic Acid, Cucumber'),
    adjectives: words('Awakening, Depuffing, Brightening, Smoothing'),
    lines: words('Regalis, Ocular, Optivea'),
    moods: words('Wide Awake, Clear Gaze'),
    jokes: words('Eye See You, Bag Check, Wakey Wakey'),
    en: 'Makes the eye area look rested. Pat it in with the ring finger, a grain of rice is enough.',
    es: 'Da un aspecto descansado al contorno de ojos. Aplícalo con toquecitos del dedo anular; basta un grano de arroz.',
    de: 'Lässt die Augenpartie ausgeruht aussehen. Mit dem Ringfinger einklopfen, ein Reiskorn genügt.',
  },
  {
    key: 'sun',
    heroes: words('Zinc Oxide, Green Tea, Panthenol, Niacinamide'),
    adjectives: words('Daily, Invisible, Ultra Light, Sensitive, Sport'),
    lines: words('Solaris, Héliane, Photolan'),
    moods: words('White Linen, Long Summer'),
    jokes: words('Made in the Shade, Sun of a Beach, No Burn Notice'),
    en: 'Two fingers’ length for face and neck, every morning, and again every two hours in the sun.',
    es: 'La longitud de dos dedos para rostro y cuello, cada mañana, y otra vez cada dos horas al sol.',
    de: 'Zwei Fingerlängen für Gesicht und Hals, jeden Morgen und in der Sonne alle zwei Stunden neu.',
  },
  {
    key: 'fresh',
    heroes: words('Aloe, Mint, Cucumber, Lavender, Rose, Orange Blossom, Coconut, Almond, Olive'),
    adjectives: words('Fresh, Daily, Softening, Caring, Mild'),
    lines: words('Quotidia, Dermafresh, Naturéa'),
    moods: words('Linen Cupboard, Sea Breeze, Garden Path'),
    jokes: words('Good Clean Fun, Fresh Start, Soap Opera'),
    en: 'Does its job every day and asks for no attention.',
    es: 'Cumple su función cada día sin pedir atención.',
    de: 'Tut jeden Tag seine Arbeit und macht kein Aufheben davon.',
  },
  {
    key: 'hair',
    heroes: words('Argan, Keratin, Biotin, Coconut, Aloe, Tea Tree, Panthenol'),
    adjectives: words('Repair, Volume, Smooth, Curl Defining, Colour Care, Scalp Calming'),
    lines: words('Capilea, Follivit, Kératine+'),
    moods: words('Silk Ribbon, Wild Meadow'),
    jokes: words('Good Hair Day, Curl Power, Frizz Be Gone'),
    en: 'Leaves hair easy to comb and the scalp in peace.',
    es: 'Deja el pelo fácil de peinar y el cuero cabelludo en paz.',
    de: 'Macht Haar leicht kämmbar und lässt die Kopfhaut in Ruhe.',
  },
  {
    key: 'colour',
    heroes: words('Hyaluronic Acid, Jojoba, Squalane, Vitamin C'),
    adjectives: words('Second Skin, Soft Focus, Longwear, Sheer, Velvet'),
    lines: words('Teintéa, Chromaline'),
    moods: words('Rouge Atelier, Night Train'),
    jokes: words('Fake It, Face Value, Blush Hour'),
    en: 'Evens out what you want evened out and leaves the rest of your face visible.',
    es: 'Unifica lo que quieres unificar y deja ver el resto de tu rostro.',
    de: 'Gleicht aus, was du ausgleichen willst, und lässt den Rest deines Gesichts sehen.',
  },
];

export function getTheme(key: string): Theme {
  const theme = themeTable.find((entry) => entry.key === key);
  if (!theme) throw new Error(`No theme is called "${key}"`);
  return theme;
}
