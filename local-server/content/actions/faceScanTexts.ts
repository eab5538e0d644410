/**
 * What the face scanner's stand-in says. It can't look at a photo and doesn't pretend to: it repeats the user's
 * profile and adds advice that holds for every face.
 */
export const faceScanTexts = {
  en: {
    overall:
      "**This server can't look at photos.** It runs on one machine without an analysis service, so the result repeats your own skin profile.",
    regions: {
      forehead:
        'The forehead often shines first. **Cleanse gently** in the evening and let richer creams end at the hairline.',
      cheeks:
        'Cheeks lose moisture faster than the rest of the face. **Moisturize them first**, on skin that is still damp.',
      eyes: 'The skin around the eyes is the thinnest of the face. **Pat, never rub**, and keep strong actives away from it.',
      nose: 'Pores on the nose are easy to see and never close for good. **Salicylic acid** two or three evenings a week keeps them clear.',
      mouth: 'The corners of the mouth dry out in wind and cold. A **fragrance-free balm** protects them.',
    },
    skinType: 'This is the skin type in your profile.',
    comparison: {
      overall_change:
        'Your profile decides what is compared: concerns that you added or removed since the first scan show as changes.',
      disclaimer: "This server can't look at photos. The comparison is no medical advice.",
    },
  },
  es: {
    overall:
      '**Este servidor no puede ver fotos.** Funciona en un solo equipo sin servicio de análisis, así que el resultado repite tu propio perfil de piel.',
    regions: {
      forehead:
        'La frente suele brillar primero. **Límpiala con suavidad** por la noche y deja las cremas densas lejos del pelo.',
      cheeks:
        'Las mejillas pierden agua antes que el resto de la cara. **Hidrátalas primero**, con la piel aún húmeda.',
      eyes: 'La piel del contorno de ojos es la más fina de la cara. **Da toques, no frotes**, y mantén lejos los activos fuertes.',
      nose: 'Los poros de la nariz se ven mucho y nunca se cierran del todo. El **ácido salicílico**, dos o tres noches por semana, los mantiene limpios.',
      mouth:
        'Las comisuras de la boca se resecan con el viento y el frío. Un **bálsamo sin perfume** las protege.',
    },
    skinType: 'Este es el tipo de piel de tu perfil.',
    comparison: {
      overall_change:
        'Tu perfil decide qué se compara: las preocupaciones añadidas o quitadas desde el primer escaneo aparecen como cambios.',
      disclaimer: 'Este servidor no puede ver fotos. La comparación no es un consejo médico.',
    },
  },
  de: {
    overall:
      '**Dieser Server kann keine Fotos ansehen.** Er läuft auf einem einzelnen Rechner ohne Analysedienst, deshalb wiederholt das Ergebnis dein eigenes Hautprofil.',
    regions: {
      forehead:
        'Die Stirn glänzt oft zuerst. **Reinige sie sanft** am Abend und halte reichhaltige Cremes vom Haaransatz fern.',
      cheeks:
        'Wangen verlieren schneller Feuchtigkeit als der Rest des Gesichts. **Creme sie zuerst ein**, solange die Haut noch feucht ist.',
      eyes: 'Die Haut um die Augen ist die dünnste des Gesichts. **Tupfen, nicht reiben**, und starke Wirkstoffe fernhalten.',
      nose: 'Poren auf der Nase sieht man leicht, und sie schließen sich nie ganz. **Salicylsäure** an zwei oder drei Abenden pro Woche hält sie frei.',
      mouth: 'Die Mundwinkel trocknen bei Wind und Kälte aus. Ein **Balsam ohne Duftstoffe** schützt sie.',
    },
    skinType: 'Das ist der Hauttyp aus deinem Profil.',
    comparison: {
      overall_change:
        'Verglichen wird dein Profil: Hautprobleme, die seit dem ersten Scan dazukamen oder wegfielen, erscheinen als Veränderung.',
      disclaimer: 'Dieser Server kann keine Fotos ansehen. Der Vergleich ist kein medizinischer Rat.',
    },
  },
} as const;
