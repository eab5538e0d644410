import type { FaceRegion, SkinSigns } from '../../faces/judgeSkin';

interface FaceScanTexts {
  /** Names of findings, such as "Redness"; the regions of the face follow them. */
  found: Readonly<Record<'red' | 'shining' | 'none', string>>;
  regions: Readonly<Record<FaceRegion, string>>;
  /** What a scan can tell at all; `part` is for photos of a part of the face. */
  overall: Readonly<Record<'face' | 'part', string>>;
  otherConcerns: string;
  /** Where the skin type comes from. */
  skinType: Readonly<Record<'profile' | 'guess', string>>;
  /** Advice that holds for every face, in the order in which it is shown. */
  advice: Readonly<Record<'forehead' | 'cheeks' | 'eyes' | 'nose' | 'mouth', string>>;
  /** What the photo shows of a region. */
  signs: Readonly<Record<'red' | 'shining' | 'redAndShining' | 'none', string>>;
  changes: Readonly<
    Record<'lessRed' | 'moreRed' | 'lessShine' | 'moreShine' | 'none' | 'notComparable', string>
  >;
  disclaimer: Readonly<Record<'light' | 'strangers', string>>;
}

/** What the face scanner says: where a photo shows redness or shine, and nothing that it can't show. */
export const faceScanTexts: Readonly<Record<'en' | 'es' | 'de', FaceScanTexts>> = {
  en: {
    found: {
      red: 'Redness',
      shining: 'Shine',
      none: 'No part of your face is redder or shinier than the rest.',
    },
    regions: { forehead: 'forehead', cheeks: 'cheeks', nose: 'nose', mouth: 'around the mouth' },
    overall: {
      face: 'The scan looks for redness and shine alone, not for spots, pores or lines.',
      part: 'This photo shows **only a part of your face**. Redness and shine stand out against the rest: a photo from the front tells more.',
    },
    otherConcerns: 'All other concerns are those of your profile.',
    skinType: {
      profile: 'Your skin type is the one in your profile.',
      guess:
        'Your skin type is **a guess** from where your skin shines in this photo. The skin quiz tells it better.',
    },
    advice: {
      forehead: 'Cleanse gently in the evening and let richer creams end at the hairline.',
      cheeks: 'Cheeks lose moisture faster than the rest of the face: moisturize them first, on damp skin.',
      eyes: 'The skin around the eyes is the thinnest of the face. **Pat, never rub**, and keep strong actives away from it.',
      nose: 'Pores on the nose never close for good. A gentle cleanser in the evening is enough.',
      mouth: 'The corners of the mouth dry out in wind and cold. A **fragrance-free balm** protects them.',
    },
    signs: {
      red: '**Redder** here than elsewhere.',
      shining: '**Shinier** here than elsewhere.',
      redAndShining: '**Redder and shinier** here than elsewhere.',
      none: 'Neither redder nor shinier here than elsewhere.',
    },
    changes: {
      lessRed: '**Less redness** than in the first photos.',
      moreRed: '**More redness** than in the first photos.',
      lessShine: '**Less shine** than in the first photos.',
      moreShine: '**More shine** than in the first photos.',
      none: 'Redness and shine look the same as in the first photos.',
      notComparable: 'These photos show different parts of the face, so there is nothing to compare.',
    },
    disclaimer: {
      light: 'Light changes what a photo shows. This comparison is not medical advice.',
      strangers:
        'These photos may show **two different people**: then the comparison says nothing about your skin.',
    },
  },
  es: {
    found: {
      red: 'Rojeces',
      shining: 'Brillos',
      none: 'Ninguna zona de tu cara está más roja ni brilla más que el resto.',
    },
    regions: { forehead: 'frente', cheeks: 'mejillas', nose: 'nariz', mouth: 'contorno de la boca' },
    overall: {
      face: 'El escaneo solo busca rojeces y brillos, no granos, poros ni líneas.',
      part: 'Esta foto muestra **solo una parte de tu cara**. Las rojeces y los brillos destacan frente al resto: una foto de frente dice más.',
    },
    otherConcerns: 'Las demás preocupaciones son las de tu perfil.',
    skinType: {
      profile: 'Tu tipo de piel es el de tu perfil.',
      guess:
        'Tu tipo de piel es **una suposición** a partir de dónde brilla tu piel en esta foto. El cuestionario de piel lo sabe mejor.',
    },
    advice: {
      forehead: 'Límpiala con suavidad por la noche y deja las cremas densas lejos del pelo.',
      cheeks:
        'Las mejillas pierden agua antes que el resto de la cara: hidrátalas primero, con la piel húmeda.',
      eyes: 'La piel del contorno de ojos es la más fina de la cara. **Da toques, no frotes**, y mantén lejos los activos fuertes.',
      nose: 'Los poros de la nariz nunca se cierran del todo. Basta con un limpiador suave por la noche.',
      mouth:
        'Las comisuras de la boca se resecan con el viento y el frío. Un **bálsamo sin perfume** las protege.',
    },
    signs: {
      red: '**Más roja** que en otras zonas.',
      shining: '**Brilla más** que en otras zonas.',
      redAndShining: '**Más roja y con más brillo** que en otras zonas.',
      none: 'Ni más roja ni con más brillo que en otras zonas.',
    },
    changes: {
      lessRed: '**Menos rojeces** que en las primeras fotos.',
      moreRed: '**Más rojeces** que en las primeras fotos.',
      lessShine: '**Menos brillo** que en las primeras fotos.',
      moreShine: '**Más brillo** que en las primeras fotos.',
      none: 'Las rojeces y el brillo se ven igual que en las primeras fotos.',
      notComparable: 'Estas fotos muestran partes distintas de la cara, así que no hay nada que comparar.',
    },
    disclaimer: {
      light: 'La luz cambia lo que muestra una foto. Esta comparación no es un consejo médico.',
      strangers:
        'Puede que estas fotos muestren a **dos personas distintas**: entonces la comparación no dice nada de tu piel.',
    },
  },
  de: {
    found: {
      red: 'Rötung',
      shining: 'Glanz',
      none: 'Kein Teil deines Gesichts ist röter oder glänzt mehr als der Rest.',
    },
    regions: { forehead: 'Stirn', cheeks: 'Wangen', nose: 'Nase', mouth: 'um den Mund' },
    overall: {
      face: 'Der Scan achtet nur auf Rötung und Glanz, nicht auf Pickel, Poren oder Linien.',
      part: 'Dieses Foto zeigt **nur einen Teil deines Gesichts**. Rötung und Glanz fallen im Vergleich mit dem Rest auf: Ein Foto von vorn sagt mehr.',
    },
    otherConcerns: 'Alle anderen Hautanliegen sind die aus deinem Profil.',
    skinType: {
      profile: 'Dein Hauttyp ist der aus deinem Profil.',
      guess:
        'Dein Hauttyp ist **geschätzt**, danach, wo deine Haut auf diesem Foto glänzt. Das Hautquiz weiß es besser.',
    },
    advice: {
      forehead: 'Reinige sie sanft am Abend und halte reichhaltige Cremes vom Haaransatz fern.',
      cheeks:
        'Wangen verlieren schneller Feuchtigkeit als der Rest des Gesichts: Creme sie zuerst ein, auf feuchter Haut.',
      eyes: 'Die Haut um die Augen ist die dünnste des Gesichts. **Tupfen, nicht reiben**, und starke Wirkstoffe fernhalten.',
      nose: 'Poren auf der Nase schließen sich nie ganz. Eine milde Reinigung am Abend genügt.',
      mouth: 'Die Mundwinkel trocknen bei Wind und Kälte aus. Ein **Balsam ohne Duftstoffe** schützt sie.',
    },
    signs: {
      red: 'Hier **röter** als anderswo.',
      shining: 'Hier **glänzender** als anderswo.',
      redAndShining: 'Hier **röter und glänzender** als anderswo.',
      none: 'Hier weder röter noch glänzender als anderswo.',
    },
    changes: {
      lessRed: '**Weniger Rötung** als auf den ersten Fotos.',
      moreRed: '**Mehr Rötung** als auf den ersten Fotos.',
      lessShine: '**Weniger Glanz** als auf den ersten Fotos.',
      moreShine: '**Mehr Glanz** als auf den ersten Fotos.',
      none: 'Rötung und Glanz sehen aus wie auf den ersten Fotos.',
      notComparable:
        'Diese Fotos zeigen verschiedene Teile des Gesichts, es gibt also nichts zu vergleichen.',
    },
    disclaimer: {
      light: 'Licht verändert, was ein Foto zeigt. Der Vergleich ist kein medizinischer Rat.',
      strangers:
        'Diese Fotos zeigen vielleicht **zwei verschiedene Menschen**: Dann sagt der Vergleich nichts über deine Haut.',
    },
  },
};

/** What surrounds the eyes isn't judged: shadows and make-up lie there. */
const isJudged = (region: string): region is FaceRegion => region !== 'eyes';

/** The texts of a face's regions, in the order in which they are shown. A region that no photo shows has none. */
function ofRegions(
  { advice }: FaceScanTexts,
  seen: readonly FaceRegion[],
  describe: (region: FaceRegion, advice: string) => string,
): Record<string, string> {
  return Object.fromEntries(
    Object.entries(advice)
      .filter(([region]) => !isJudged(region) || seen.includes(region))
      .map(([region, text]) => [region, isJudged(region) ? describe(region, text) : text]),
  );
}

/** Lists the findings with their regions: "**Redness**: cheeks, nose. **Shine**: forehead." */
export function describeFindings({ found, regions }: FaceScanTexts, signs: SkinSigns): string {
  const findings = (['red', 'shining'] as const).flatMap((sign) => {
    const places = signs[sign].map((region) => regions[region]).join(', ');
    return places ? `**${found[sign]}**: ${places}.` : [];
  });
  return findings.join(' ') || found.none;
}

export const describeRegions = (texts: FaceScanTexts, { seen, red, shining }: SkinSigns) =>
  ofRegions(texts, seen, (region, advice) => {
    const [isRed, isShining] = [red.includes(region), shining.includes(region)];
    const sign = isRed ? (isShining ? 'redAndShining' : 'red') : isShining ? 'shining' : 'none';
    return `${texts.signs[sign]} ${advice}`;
  });

/** Compares the skin in earlier and later photos: as a whole, and in each region that both show. */
export function describeChanges(texts: FaceScanTexts, before: SkinSigns, now: SkinSigns) {
  const seen = now.seen.filter((region) => before.seen.includes(region));
  const changesIn = (regions: readonly FaceRegion[]) => {
    const more = (sign: 'red' | 'shining') => {
      const count = (signs: SkinSigns) => regions.filter((region) => signs[sign].includes(region)).length;
      return Math.sign(count(now) - count(before));
    };
    const red = ({ '-1': 'lessRed', '1': 'moreRed' } as const)[more('red')];
    const shine = ({ '-1': 'lessShine', '1': 'moreShine' } as const)[more('shining')];
    const changes = [red, shine].filter((change) => change !== undefined);
    return (changes.length > 0 ? changes : (['none'] as const))
      .map((change) => texts.changes[change])
      .join(' ');
  };
  return {
    overall_change: seen.length > 0 ? changesIn(seen) : texts.changes.notComparable,
    regions: ofRegions(texts, seen, (region) => changesIn([region])),
  };
}
