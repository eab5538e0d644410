/**
 * Names of ingredients in other languages. Cosmetics use the same names everywhere, but medicines, pharmacies and small
 * makers write Spanish, German, French, Italian or Latin, and so do users who list what they avoid.
 */
const rows = `
Water: agua purificada, agua destilada, gereinigtes wasser, eau purifiee, acqua depurata
Glyceryl Stearate: glyceryl monostearate, glycerol monostearate, monoestearato de glicerilo
Hydroxyethylcellulose: hydroxyethyl cellulose, hidroxietilcelulosa
Methylparaben: methyl parahydroxybenzoate, parahidroxibenzoato de metilo, methyl 4 hydroxybenzoat
Propylparaben: propyl parahydroxybenzoate, parahidroxibenzoato de propilo, propyl 4 hydroxybenzoat
Tretinoin: tretinoini, tretinoinum
Salicylic Acid: acidi salicylici, acidum salicylicum, acido salicilico, salicylsaure, acide salicylique
Glycolic Acid: acido glicolico, glykolsaure, acide glycolique
Lactic Acid: acido lactico, milchsaure, acide lactique, acido lattico
Mandelic Acid: acido mandelico, mandelsaure, acide mandelique
Trichloroacetic Acid: acido tricloroacetico, trichloressigsaure, acide trichloroacetique
Phenol: fenol, fenolo
Hydrogen Peroxide: peroxido de hidrogeno, agua oxigenada, wasserstoffperoxid, peroxyde d hydrogene, perossido di idrogeno
Azelaic Acid: acido azelaico, azelainsaure, acide azelaique
Ascorbic Acid: acido ascorbico, ascorbinsaure, acide ascorbique, vitamina c, vitamine c
Kojic Acid: acido kojico, kojisaure, acide kojique
Tranexamic Acid: acido tranexamico, tranexamsaure, acide tranexamique
Hyaluronic Acid: acido hialuronico, hyaluronsaure, acide hyaluronique, acido ialuronico
Sodium Hyaluronate: hialuronato de sodio, hialuronato sodico, natriumhyaluronat, hyaluronate de sodium
Dibenzoyl Peroxide: peroxido de benzoilo, peroxido de benzoilo hidratado, benzoylperoxid, peroxyde de benzoyle, perossido di benzoile
Retinol: vitamina a, vitamine a, retinolo
Retinal: retinaldehido, retinaldehyd, retinaldeide
Retinyl Palmitate: palmitato de retinol, palmitato de retinilo, retinolpalmitat, palmitate de retinyle
Retinyl Acetate: acetato de retinol, acetato de retinilo, retinolacetat, acetate de retinyle
Niacinamide: niacinamida, nicotinamida, niacinamid, nicotinamid, nicotinamide, niacinammide
Adapalene: adapaleno, adapalen
Dimethicone: dimethylpolysiloxane, methylpolysiloxane
Carbomer: carboxyvinyl polymer, carbomer 974p, carbomer 934p, carbomer 940, carbomer 980, carbomer homopolymer type c, carbomero
Disodium Edta: edetato de disodio, edetate disodium, edetato disodico, natriumedetat
Sodium Lactate: lactato de sodio, natriumlactat, lactate de sodium
Hydroquinone: hydrochinoni, hydrochinonum, hidroquinona, hydrochinon, idrochinone
Hydrocortisone: hydrocortisoni, hydrocortisonum, hidrocortisona, acetato de hidrocortisona, hydrocortison, idrocortisone
Clobetasol Propionate: propionato de clobetasol, clobetasolpropionat, propionate de clobetasol
Betamethasone: betametasona, valerato de betametasona, dipropionato de betametasona, betamethason, betamethasonvalerat, betametasone
Mometasone Furoate: furoato de mometasona, mometasonfuroat
Mercury: mercurio, quecksilber, mercure, cloruro de mercurio, yoduro de mercurio
Petrolatum: vaselina, vaselina blanca, vaselina filante, weißes vaselin, vaselin, vaselina bianca
Paraffinum Liquidum: light mineral oil, parafina liquida, dickflussiges paraffin, dunnflussiges paraffin, paraffine liquide, paraffina liquida, aceite mineral
Macadamia Integrifolia Seed Oil: macadamia integrifolia nut oil
Phenoxyethanol: fenoxietanol, fenossietanolo
Stearic Acid: acido estearico, stearinsaure, acide stearique, acido stearico
Stearyl Alcohol: alcohol estearilico, stearylalkohol, alcool stearylique
Cetyl Alcohol: alcohol cetilico, cetylalkohol, alcool cetylique
Cetearyl Alcohol: cetostearyl alcohol, alcohol cetoestearilico, cetylstearylalkohol, alcool cetostearylique
Alcohol Denat.: sd alcohol 40, sd alcohol 40 b, ethyl alcohol, etanol, alcohol etilico, ethanol, alcool
Isopropyl Alcohol: alcohol isopropilico, isopropanol, alcool isopropylique
Propylene Glycol: propilenglicol, propylenglycol, propylene glycol
Urea: harnstoff, uree
Lanolin: lanolina, wollwachs, lanoline, wool fat, wool wax, adeps lanae, wollfett, grasa de lana
Zinc Oxide: oxido de zinc, oxido de cinc, zinkoxid, oxyde de zinc, ossido di zinco
Titanium Dioxide: dioxido de titanio, titandioxid, dioxyde de titane, biossido di titanio
Citric Acid: acido citrico, zitronensaure, citronensaure, acide citrique
Sodium Hydroxide: hidroxido de sodio, hidroxido sodico, natriumhydroxid, hydroxyde de sodium
Sulfur: azufre, schwefel, soufre, zolfo
Lavandula Angustifolia Oil: aceite esencial de lavanda, aceite de lavanda, lavendelol, huile essentielle de lavande
Mentha Piperita Oil: aceite esencial de menta, pfefferminzol, huile essentielle de menthe poivree
Menthol: mentol
Camphor: alcanfor, kampfer, campher, camphre
Olea Europaea Fruit Oil: aceite de oliva, olivenol, huile d olive
Simmondsia Chinensis Seed Oil: aceite de jojoba, jojobaol, huile de jojoba
Prunus Amygdalus Dulcis Oil: aceite de almendras, aceite de almendras dulces, mandelol, huile d amande douce, sweet almond oil, almond oil, olio di mandorle dolci
Butyrospermum Parkii Butter: manteca de karite, sheabutter, beurre de karite
Cera Alba: cera de abejas, bienenwachs, cire d abeille
Lanolin Alcohol: lanolin alcohols, wool alcohols, wool wax alcohols, wollwachsalkohole, alcoholes de lana, alcools de lanoline
Colophonium: colophony, rosin, kolophonium, colofonia, colophane
Myroxylon Pereirae Oil/extract: peru balsam, perubalsam, balsamo del peru, baume du perou, myroxylon balsamum pereirae balsam extract, myroxylon balsamum pereirae balsam oil
Propolis Extract: propolis, propolis cera, propoleo, propoli
Cinnamal: cinnamaldehyde, cinnamic aldehyde, zimtaldehyd, cinamaldehido
Benzyl Alcohol: alcohol bencilico, benzylalkohol, alcool benzylique, alcool benzilico
Arachis Hypogaea Oil: aceite de cacahuete, erdnussol, huile d arachide
Corylus Avellana Seed Oil: hazelnut oil, corylus avellana oil, aceite de avellana, haselnussol, huile de noisette
Juglans Regia Shell Powder: walnut shell powder, cascara de nuez, walnussschalen
Macadamia Ternifolia Seed Oil: macadamia nut oil, aceite de macadamia, macadamiaol
Sesamum Indicum Seed Oil: sesame oil, aceite de sesamo, huile de sesame
Glycine Soja Oil: soybean oil, soy oil, aceite de soja, sojaol, huile de soja
Triticum Vulgare Germ Oil: wheat germ oil, aceite de germen de trigo, weizenkeimol, huile de germe de ble
Hydrolyzed Wheat Protein: wheat protein, proteina de trigo, weizenprotein
Persea Gratissima Oil: avocado oil, aceite de aguacate, avocadool, huile d avocat
Helianthus Annuus Seed Oil: sunflower oil, aceite de girasol, sonnenblumenol, huile de tournesol
Ricinus Communis Seed Oil: castor oil, aceite de ricino, rizinusol, huile de ricin
Cocos Nucifera Oil: aceite de coco, kokosol, huile de coco
Copernicia Cerifera Cera: carnauba wax, copernicia cerifera wax, cera de carnauba, carnaubawachs
Euphorbia Cerifera Cera: candelilla wax, candelilla cera, euphorbia cerifera wax, cera de candelilla, candelillawachs
Chamomilla Recutita Matricaria (chamomile) Flower Extract: extracto de manzanilla, kamillenextrakt, extrait de camomille
Tea-tree Oil: aceite de arbol de te, huile d arbre a the, huile essentielle d arbre a the
Ubiquinone: coenzyme q10, coenzima q10, coenzym q10
Potassium Sorbate: sorbato de potasio, kaliumsorbat, sorbate de potassium
Mel: miel
`;

/** Names in other languages, in lower case and without accents, by the name in the catalogue. */
export const namesElsewhere: ReadonlyMap<string, readonly string[]> = new Map(
  rows
    .trim()
    .split('\n')
    .map((row) => {
      const [name = '', others = ''] = row.split(': ');
      return [name, others.split(', ')];
    }),
);
