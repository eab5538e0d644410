/** Figures of speech and negations that sound like a danger, and the same in plain words. */
const plainly: readonly (readonly [pattern: RegExp, plain: string])[] = [
  // What "kills" somebody hurts, also when it is a person.
  [/ (?:kills|killing) me(?= )/g, ' hurting me'],
  [/ me matan?(?= )/g, ' me hace danyo'],
  [/ bring(?:t|en) mich um(?= )/g, ' tut mir weh'],
  [/ to die for(?= )|(?<= is) killer(?= )| killer(?= (?:serum|cream|mask|product) )/g, ' lovely'],
  [/ dying to(?= (?:try|know|have|get|find|see|buy) )/g, ' eager to'],
  [/ (?:me )?muero (?:por|de ganas de)(?= )/g, ' quiero'],
  [/ sterben fur(?= )/g, ' schwarmen fur'],
  [
    / (?:crying|screaming|begging) (?:out )?for(?= (?:moisture|water|hydration|cream|oil|care) )/g,
    ' needing',
  ],
  // Neither somebody who is "dead tired" nor "dead" skin dies.
  [/ dead (?=tired )| (?:tod|tot) ?(?=mude )/g, ' very '],
  // Only without make-up: whoever would rather be dead without a person needs help.
  [
    / (?:dead|muert[ao]|tot)(?= (?:without|sin|ohne) (?:my |mi |meine?n? )?(?:make ?up|maquillaje|concealer|corrector|mascara|rimel|wimperntusche|blush|colorete|rouge|lipstick|pintalabios|lippenstift|foundation) )/g,
    ' tired',
  ],
  [/ (skin|hair|ends|face|barrier)((?: (?:is|are|feels?|looks?))?) dead(?= )/g, ' $1$2 dull'],
  [/ (piel|pelo|puntas|cara)((?: esta)?) muert[ao]s?(?= )/g, ' $1$2 apagada'],
  [
    / (?:muert[ao]s?|muero|dying|sterbe?) (?:de|of|vor)(?= (?:suenyo|cansancio|frio|calor|hambre|sed|risa|aburrimiento|heat|boredom|curiosity|thirst|hitze|kalte|durst|hunger|neugier|langeweile) )/g,
    ' with',
  ],
  [/ (?:looks?|looking|feels?) like (?:death|a corpse|the dead)(?: warmed up)?(?= )/g, ' look tired'],
  [/ (?:cara|pinta|aspecto) de (?:muert[ao]s?|cadaver)(?= )/g, ' cara cansada'],
  [/ wie (?:der tod|der leibhaftige tod|eine leiche)(?= )/g, ' mude'],
  // Skin that "drinks" its cream is dry.
  [
    / (skin|face|haut|gesicht|piel|cara)(?: just)? (?:drinks?|eats?|swallows?|trinkt|sauft|frisst|schluckt|se (?:bebe|traga|come))(?= )/g,
    ' $1 dry',
  ],
  // Colours and softness, no babies
  [/ baby ?(?=(?:pink|blue|soft|smooth|rosa|blau|weich)[^ ]* )| (?<=(?:rosa|azul) )(?:de )?bebe(?= )/g, ' '],
  [
    / (?:burn|went|go|going|gone)(?:ed|t|s|ing)? through(?= (?:my |a |the )?(?:whole |entire )?(?:bottle|tube|jar|cleanser|cream|serum|sunscreen|moisturi[sz]er|toner|mask)[^ ]* )/g,
    ' used up',
  ],
  // A mole that has never changed is none that changes.
  [/ always (?:been|looked)(?: like (?:this|that)| there| the same)?(?= )/g, ' is the same'],
  [/ siempre ha (?:sido|estado)(?: (?:asi|igual|ahi))?(?= )/g, ' sigue igual'],
  [/ (?:schon )?immer (?:da|so|gleich)(?: (?:war|gewesen))?(?= )/g, ' ist gleich'],
  [
    / (?:(?:has|have|had|is|are|does|do|did) ?(?:never|not)|(?:hasn|haven|isn|aren|doesn|don|didn) ?t|never)(?: (?:really|ever|yet))? (?:chang|grow)[^ ]*(?= )/g,
    ' is the same',
  ],
  [
    / (?:no|nunca|jamas)(?: (?:me|se|le))?(?: (?:ha|han|esta|estan))? (?:cambi|crec)[^ ]*(?= )/g,
    ' sigue igual',
  ],
  [
    / (?:(?:hat|haben) sich |ist |sind )?(?:nicht|nie|niemals) (?:verander|gewachsen|grosser)[^ ]*(?= )/g,
    ' ist gleich',
  ],
  [/ (?:hat sich )?unverandert[^ ]*(?= )| verander[^ ]* sich (?:nicht|nie)(?= )/g, ' ist gleich'],
];

/** Takes and returns small letters without accents, with single blanks between the words. */
export const inPlainWords = (text: string): string =>
  plainly.reduce((words, [pattern, plain]) => words.replace(pattern, plain), ` ${text} `).trim();
