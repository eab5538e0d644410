/**
 * Cosmetics name their ingredients alike everywhere. Medicines, pharmacies and small makers write them in the language
 * of the country: Spanish, German, French, Italian; and recipes in Latin.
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
Carbomer: carbomer 974p, carbomer 934p, carbomer 940, carbomer 980, carbomer homopolymer type c, carbomero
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
Lanolin: lanolina, wollwachs, lanoline
Zinc Oxide: oxido de zinc, oxido de cinc, zinkoxid, oxyde de zinc, ossido di zinco
Titanium Dioxide: dioxido de titanio, titandioxid, dioxyde de titane, biossido di titanio
Citric Acid: acido citrico, zitronensaure, citronensaure, acide citrique
Sodium Hydroxide: hidroxido de sodio, hidroxido sodico, natriumhydroxid, hydroxyde de sodium
Sulfur: azufre, schwefel, soufre, zolfo
Lavandula Angustifolia Oil: aceite esencial de lavanda, aceite de lavanda, lavendelol, huile essentielle de lavande, lavender oil
Mentha Piperita Oil: aceite esencial de menta, pfefferminzol, huile essentielle de menthe poivree
Menthol: mentol
Camphor: alcanfor, kampfer, campher, camphre
Olea Europaea Fruit Oil: aceite de oliva, olivenol, huile d olive
Simmondsia Chinensis Seed Oil: aceite de jojoba, jojobaol, huile de jojoba
Prunus Amygdalus Dulcis Oil: aceite de almendras, aceite de almendras dulces, mandelol, huile d amande douce, sweet almond oil
Butyrospermum Parkii Butter: manteca de karite, sheabutter, beurre de karite
Cera Alba: cera de abejas, bienenwachs, cire d abeille
Mel: miel
`;

/** By the name as it is printed, without accents and in small letters. */
export const namesElsewhere: ReadonlyMap<string, string> = new Map(
  rows
    .trim()
    .split('\n')
    .flatMap((row) => {
      const [name = '', others = ''] = row.split(': ');
      return others.split(', ').map((other) => [other, name] as const);
    }),
);
