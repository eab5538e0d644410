import type { AssistantLanguage } from './questionLanguage';

/** What the ingredient guide says of the ingredients that people ask about most, in its other languages. */
const rows = `
Retinol, Retinal | **El retinol** acelera la renovación de la piel y la formación de colágeno como ningún otro ingrediente cosmético. Empieza con una cantidad como un guisante dos noches por semana y usa protector solar cada día. | **Retinol** beschleunigt die Erneuerung der Haut und die Bildung von Kollagen wie kein anderer kosmetischer Stoff. Beginn mit einer erbsengroßen Menge an zwei Abenden pro Woche, und nimm jeden Tag Sonnenschutz.
Niacinamide | **La niacinamida** refuerza la barrera de la piel, unifica el tono y calma la producción de grasa. Casi nunca irrita. | **Niacinamid** stärkt die Barriere der Haut, macht den Ton gleichmäßiger und beruhigt die Talgproduktion. Es reizt fast nie.
Hyaluronic Acid, Sodium Hyaluronate | **El ácido hialurónico** retiene muchas veces su peso en agua y rellena la superficie de la piel. Póntelo sobre la piel húmeda, con una crema encima. | **Hyaluronsäure** bindet ein Vielfaches seines Gewichts an Wasser und polstert die Oberfläche der Haut auf. Gib sie auf feuchte Haut und eine Creme darüber.
Ascorbic Acid | **La vitamina C** atrapa radicales libres, aclara las manchas y ayuda a formar colágeno. Por la mañana, debajo del protector solar. | **Vitamin C** fängt freie Radikale, hellt dunkle Flecken auf und hilft beim Aufbau von Kollagen. Morgens, unter der Sonnencreme.
Salicylic Acid | **El ácido salicílico** se disuelve en la grasa, entra en el poro y suelta lo que lo tapona. Lo primero contra los puntos negros; empieza con dos noches por semana. | **Salicylsäure** löst sich in Fett, dringt in die Pore und lockert, was sie verstopft. Das Erste gegen Mitesser; beginn mit zwei Abenden pro Woche.
Glycolic Acid | **El ácido glicólico** suelta las células muertas de la superficie, y asoma piel más fresca. Por la noche, no a diario, y con protector solar al día siguiente. | **Glykolsäure** löst abgestorbene Zellen von der Oberfläche, und frischere Haut kommt zum Vorschein. Abends, nicht jeden Tag, und am nächsten Morgen Sonnenschutz.
Lactic Acid | **El ácido láctico** exfolia la superficie y a la vez retiene agua. Por la noche, no a diario, y con protector solar al día siguiente. | **Milchsäure** peelt die Oberfläche und bindet zugleich Wasser. Abends, nicht jeden Tag, und am nächsten Morgen Sonnenschutz.
Azelaic Acid | **El ácido azelaico** calma los granos inflamados, aclara las marcas que dejan y ayuda contra la rojez de la rosácea. | **Azelainsäure** beruhigt entzündete Pickel, hellt ihre Male auf und hilft gegen die Röte der Rosazea.
Ceramide Np | **Las ceramidas** son las grasas que mantienen unidas las células de la piel, como el cemento los ladrillos. Son lo que le falta a una barrera dañada. | **Ceramide** sind die Fette, die Hautzellen zusammenhalten wie Mörtel die Ziegel. Sie sind das, was einer geschädigten Barriere fehlt.
Panthenol | **El pantenol** retiene agua, calma la piel y ayuda a cerrar pequeñas heridas. Casi nadie reacciona a él. | **Panthenol** bindet Wasser, beruhigt und hilft kleinen Verletzungen, sich zu schließen. Fast niemand reagiert darauf.
Glycerin | **La glicerina** lleva agua a las capas superiores de la piel y la retiene. Es uno de los hidratantes mejor estudiados y más baratos. | **Glycerin** zieht Wasser in die oberen Hautschichten und hält es dort. Es gehört zu den am besten untersuchten und günstigsten Feuchtigkeitsspendern.
Urea | **La urea** hidrata como pocos hasta un diez por ciento; por encima, además ablanda la piel gruesa y áspera. Puede escocer en los rasguños. | **Urea** spendet bis zehn Prozent Feuchtigkeit wie wenig anderes; darüber macht sie auch dicke, raue Haut weich. Auf Kratzern kann sie brennen.
Squalane | **El escualano** es una grasa ligera y estable, gemela de una que fabrica la propia piel. Se absorbe sin brillo y va bien a casi todas. | **Squalan** ist ein leichtes, haltbares Fett, der Zwilling eines hauteigenen. Es zieht ohne Glanz ein und passt zu fast jeder Haut.
Palmitoyl Tripeptide-1, Copper Tripeptide-1 | **Los péptidos** son cadenas cortas de aminoácidos que animan a la piel a renovar su tejido de sostén. Son suaves; los estudios son pequeños. | **Peptide** sind kurze Ketten von Aminosäuren, die die Haut anregen, ihr Stützgewebe zu erneuern. Sie sind sanft; die Studien sind klein.
Bakuchiol | **El bakuchiol** viene de una planta y reafirma la piel de forma parecida al retinol, pero sin irritarla. Nadie lo ha estudiado en el embarazo. | **Bakuchiol** kommt aus einer Pflanze und strafft ähnlich wie Retinol, ohne die Haut wund zu machen. In der Schwangerschaft hat es niemand untersucht.
Centella Asiatica | **La centella** calma la piel irritada; pocas plantas están tan bien estudiadas. | **Centella** beruhigt gereizte Haut; wenige Pflanzen sind so gut untersucht.
Zinc Oxide | **El óxido de zinc** protege del sol como un polvo fino que apenas entra en la piel. Es la opción más suave; a cambio, deja algo de blanco. | **Zinkoxid** schützt als feines Pulver vor der Sonne und dringt kaum in die Haut ein. Die mildeste Wahl; der Preis ist ein weißer Schimmer.
Dibenzoyl Peroxide | **El peróxido de benzoilo** mata las bacterias que inflaman los granos. Es fuerte y fiable, reseca la piel y destiñe las toallas. | **Benzoylperoxid** tötet die Bakterien, die Pickel entzünden. Es ist stark und verlässlich, trocknet die Haut aus und bleicht Handtücher.
Caffeine | **La cafeína** estrecha unas horas los vasos bajo los ojos, y la zona parece menos hinchada. | **Koffein** verengt für ein paar Stunden die Gefäße unter den Augen, und sie wirken weniger geschwollen.
Tranexamic Acid | **El ácido tranexámico** frena la formación de pigmento, y las manchas se aclaran en unos meses. La paciencia y el protector solar hacen la mitad del trabajo. | **Tranexamsäure** bremst die Bildung von Pigment, und dunkle Flecken verblassen in einigen Monaten. Geduld und Sonnenschutz machen die halbe Arbeit.
Alpha-arbutin | **La arbutina** frena la formación de pigmento, y las manchas se aclaran en unos meses. La paciencia y el protector solar hacen la mitad del trabajo. | **Arbutin** bremst die Bildung von Pigment, und dunkle Flecken verblassen in einigen Monaten. Geduld und Sonnenschutz machen die halbe Arbeit.
Kojic Acid | **El ácido kójico** frena la formación de pigmento, y las manchas se aclaran en unos meses. La paciencia y el protector solar hacen la mitad del trabajo. | **Kojisäure** bremst die Bildung von Pigment, und dunkle Flecken verblassen in einigen Monaten. Geduld und Sonnenschutz machen die halbe Arbeit.
Tocopherol | **La vitamina E** protege las grasas de la piel, y las del tarro, para que no se enrancien. | **Vitamin E** schützt die Fette der Haut, und die im Tiegel, davor, ranzig zu werden.
Gluconolactone | **La gluconolactona (PHA)** exfolia con tanta suavidad que la piel sensible la tolera, y a la vez atrae agua. | **Gluconolacton (PHA)** peelt so sanft, dass empfindliche Haut es verträgt, und zieht dabei Wasser an.
Soluble Collagen | **El colágeno** se queda sobre la piel como una capa húmeda y la alisa durante el día; no entra en ella. | **Kollagen** liegt wie eine feuchte Schicht auf der Haut und glättet sie für den Tag; hinein gelangt es nicht.
Dimethicone | **La silicona** forma una película transpirable que alisa las líneas durante el día. Es inofensiva y se va al lavar. | **Silikon** bildet einen atmenden Film, der feine Linien für den Tag glättet. Es ist harmlos und geht beim Waschen ab.
Petrolatum | **La vaselina** se queda sobre la piel como una capa fina que el agua apenas atraviesa. Lo primero para la piel agrietada; a la piel grasa le pesa. | **Vaseline** liegt wie eine dünne Schicht auf der Haut, durch die Wasser kaum entweicht. Das Erste bei rissiger Haut; fettiger ist es zu schwer.
Snail Secretion Filtrate | **La baba de caracol** se queda sobre la piel como una segunda piel húmeda y la alisa durante el día. | **Schneckenschleim** liegt wie eine zweite, feuchte Haut auf dem Gesicht und glättet es für den Tag.
`;

const sentences = new Map(
  rows
    .trim()
    .split('\n')
    .flatMap((row) => {
      const [names = '', es = '', de = ''] = row.split(' | ');
      return names.split(', ').map((name) => [name, { es, de }] as const);
    }),
);

export const translatedGuide = (name: string, language: Exclude<AssistantLanguage, 'en'>) =>
  sentences.get(name)?.[language];
