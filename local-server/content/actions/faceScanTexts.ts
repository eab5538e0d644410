import type { FaceRegion } from '../../faces/judgeSkin';

interface FaceScanTexts {
  overall: string;
  /** Advice that holds for every face, in the order in which it is shown. */
  advice: Readonly<Record<'forehead' | 'cheeks' | 'eyes' | 'nose' | 'mouth', string>>;
  /** What the photo shows of a region. */
  signs: Readonly<Record<'red' | 'shining' | 'redAndShining' | 'none', string>>;
  skinType: string;
  changes: Readonly<Record<'lessRed' | 'moreRed' | 'lessShine' | 'moreShine' | 'none', string>>;
  disclaimer: string;
}

/** What the face scanner says: where a photo shows redness or shine, and nothing that it can't show. */
export const faceScanTexts: Readonly<Record<'en' | 'es' | 'de', FaceScanTexts>> = {
  en: {
    overall:
      'A photo shows where skin is **redder or shinier** than the rest of the face, and no more. Your skin type and all other concerns are those of your profile.',
    advice: {
      forehead: 'Cleanse gently in the evening and let richer creams end at the hairline.',
      cheeks: 'Cheeks lose moisture faster than the rest of the face: moisturize them first, on damp skin.',
      eyes: 'The skin around the eyes is the thinnest of the face. **Pat, never rub**, and keep strong actives away from it.',
      nose: 'Pores on the nose never close for good. **Salicylic acid** two or three evenings a week keeps them clear.',
      mouth: 'The corners of the mouth dry out in wind and cold. A **fragrance-free balm** protects them.',
    },
    signs: {
      red: '**Redder** here than elsewhere.',
      shining: '**Shinier** here than elsewhere.',
      redAndShining: '**Redder and shinier** here than elsewhere.',
      none: 'Neither redness nor shine stands out here.',
    },
    skinType: 'This is the skin type in your profile.',
    changes: {
      lessRed: '**Less redness** than in the first photos.',
      moreRed: '**More redness** than in the first photos.',
      lessShine: '**Less shine** than in the first photos.',
      moreShine: '**More shine** than in the first photos.',
      none: 'Redness and shine look the same as in the first photos.',
    },
    disclaimer: 'Light changes what a photo shows. This comparison is no medical advice.',
  },
  es: {
    overall:
      'Una foto muestra dónde la piel está **más roja o brilla más** que en el resto de la cara, y nada más. Tu tipo de piel y las demás preocupaciones son los de tu perfil.',
    advice: {
      forehead: 'Límpiala con suavidad por la noche y deja las cremas densas lejos del pelo.',
      cheeks:
        'Las mejillas pierden agua antes que el resto de la cara: hidrátalas primero, con la piel húmeda.',
      eyes: 'La piel del contorno de ojos es la más fina de la cara. **Da toques, no frotes**, y mantén lejos los activos fuertes.',
      nose: 'Los poros de la nariz nunca se cierran del todo. El **ácido salicílico**, dos o tres noches por semana, los mantiene limpios.',
      mouth:
        'Las comisuras de la boca se resecan con el viento y el frío. Un **bálsamo sin perfume** las protege.',
    },
    signs: {
      red: '**Más roja** que en otras zonas.',
      shining: '**Brilla más** que en otras zonas.',
      redAndShining: '**Más roja y con más brillo** que en otras zonas.',
      none: 'Aquí no destacan ni rojeces ni brillos.',
    },
    skinType: 'Este es el tipo de piel de tu perfil.',
    changes: {
      lessRed: '**Menos rojeces** que en las primeras fotos.',
      moreRed: '**Más rojeces** que en las primeras fotos.',
      lessShine: '**Menos brillo** que en las primeras fotos.',
      moreShine: '**Más brillo** que en las primeras fotos.',
      none: 'Las rojeces y el brillo se ven igual que en las primeras fotos.',
    },
    disclaimer: 'La luz cambia lo que muestra una foto. Esta comparación no es un consejo médico.',
  },
  de: {
    overall:
      'Ein Foto zeigt, wo die Haut **röter ist oder mehr glänzt** als im übrigen Gesicht, und nicht mehr. Hauttyp und alle anderen Hautprobleme sind die aus deinem Profil.',
    advice: {
      forehead: 'Reinige sie sanft am Abend und halte reichhaltige Cremes vom Haaransatz fern.',
      cheeks:
        'Wangen verlieren schneller Feuchtigkeit als der Rest des Gesichts: Creme sie zuerst ein, auf feuchter Haut.',
      eyes: 'Die Haut um die Augen ist die dünnste des Gesichts. **Tupfen, nicht reiben**, und starke Wirkstoffe fernhalten.',
      nose: 'Poren auf der Nase schließen sich nie ganz. **Salicylsäure** an zwei oder drei Abenden pro Woche hält sie frei.',
      mouth: 'Die Mundwinkel trocknen bei Wind und Kälte aus. Ein **Balsam ohne Duftstoffe** schützt sie.',
    },
    signs: {
      red: 'Hier **röter** als anderswo.',
      shining: 'Hier **glänzender** als anderswo.',
      redAndShining: 'Hier **röter und glänzender** als anderswo.',
      none: 'Hier fallen weder Rötung noch Glanz auf.',
    },
    skinType: 'Das ist der Hauttyp aus deinem Profil.',
    changes: {
      lessRed: '**Weniger Rötung** als auf den ersten Fotos.',
      moreRed: '**Mehr Rötung** als auf den ersten Fotos.',
      lessShine: '**Weniger Glanz** als auf den ersten Fotos.',
      moreShine: '**Mehr Glanz** als auf den ersten Fotos.',
      none: 'Rötung und Glanz sehen aus wie auf den ersten Fotos.',
    },
    disclaimer: 'Licht verändert, was ein Foto zeigt. Der Vergleich ist kein medizinischer Rat.',
  },
};

/** The texts of a face's regions, in the order in which they are shown. */
export function describeRegions(
  { advice, signs }: FaceScanTexts,
  seen: Readonly<Record<'red' | 'shining', readonly FaceRegion[]>>,
): Record<string, string> {
  const signIn = (region: FaceRegion) => {
    const [isRed, isShining] = [seen.red.includes(region), seen.shining.includes(region)];
    if (isRed) return signs[isShining ? 'redAndShining' : 'red'];
    return signs[isShining ? 'shining' : 'none'];
  };
  return Object.fromEntries(
    Object.entries(advice).map(([region, text]) => [
      region,
      // What surrounds the eyes isn't judged: shadows and make-up lie there.
      region === 'eyes' ? text : `${signIn(region as FaceRegion)} ${text}`,
    ]),
  );
}
