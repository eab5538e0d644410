/** A main ingredient that a product advertises, with its name on the front and on the label. */
export interface Hero {
  /** The ingredient's name in product names and English texts. */
  name: string;
  ingredients: readonly string[];
  /** The ingredient's name within a sentence, after "with", "con" and "mit". */
  en: string;
  es: string;
  de: string;
  /** The usual strengths of the ingredient, for brands that print them. */
  percents: readonly string[];
}

const rows = `
Salicylic Acid | Salicylic Acid | ácido salicílico | Salicylsäure | 0.5% 1% 2%
Niacinamide | Niacinamide | niacinamida | Niacinamid | 4% 5% 10%
Benzoyl Peroxide | Dibenzoyl Peroxide | peróxido de benzoilo | Benzoylperoxid | 2.5% 5%
LHA | Capryloyl Salicylic Acid | LHA | LHA | 0.3%
Azelaic Acid | Azelaic Acid | ácido azelaico | Azelainsäure | 10%
Zinc | Zinc Gluconate, Zinc Pca | zinc | Zink |
Tea Tree | Tea-tree Oil | árbol del té | Teebaum |
Sulfur | Sulfur | azufre | Schwefel | 5%
Willow Bark | Salix Alba Bark Extract | corteza de sauce | Weidenrinde |
Witch Hazel | Hamamelis Virginiana (witch Hazel) | hamamelis | Hamamelis |
Kaolin | Kaolin | caolín | Kaolin |
Charcoal | Charcoal Powder | carbón | Aktivkohle |
Lava Clay | Moroccan Lava Clay, Kaolin | arcilla de lava | Lavaerde |
Hyaluronic Acid | Sodium Hyaluronate, Hydrolyzed Hyaluronic Acid | ácido hialurónico | Hyaluronsäure | 1% 2%
Panthenol | Panthenol | pantenol | Panthenol | 5%
Ceramide | Ceramide Np, Ceramide Ap, Cholesterol | ceramidas | Ceramiden | | ceramides
Squalane | Squalane | escualano | Squalan |
Urea | Urea, Sodium Lactate | urea | Urea | 5% 10% 15%
Birch Sap | Betula Alba Juice | savia de abedul | Birkensaft |
Sea Water | Sea Water, Laminaria Digitata Extract | agua de mar | Meerwasser |
Rice | Oryza Sativa Extract, Saccharomyces/rice Ferment Filtrate | arroz | Reis |
Centella | Centella Asiatica, Madecassoside | centella | Centella |
Heartleaf | Houttuynia Cordata Extract | houttuynia | Houttuynia |
Mugwort | Artemisia Vulgaris Extract | artemisa | Beifuß |
Oat | Avena Sativa Kernel Extract, Colloidal Oatmeal | avena | Hafer |
Marigold | Calendula Officinalis Flower Extract | caléndula | Ringelblume |
Chamomile | Chamomilla Recutita Matricaria (chamomile) Flower Extract, Bisabolol | manzanilla | Kamille |
Licorice | Licorice Extract, Dipotassium Glycyrrhizate | regaliz | Süßholz |
Aloe | Aloe Barbadensis Leaf Juice | aloe vera | Aloe vera |
Cucumber | Cucumber (cucumis Sativus) Extract | pepino | Gurke |
Green Tea | Camellia Sinensis (yellow Tea) Leaf Extract | té verde | Grüntee |
Vitamin C | Ascorbic Acid, Ferulic Acid, Tocopherol | vitamina C | Vitamin C | 10% 15% 20%
Ethyl Vitamin C | 3-o-ethyl Ascorbic Acid | vitamina C estable | stabilem Vitamin C | 5% 10% | stable vitamin C
Gentle Vitamin C | Ascorbyl Glucoside, Magnesium Ascorbyl Phosphate | vitamina C suave | mildem Vitamin C | | gentle vitamin C
Vitamin E | Tocopherol | vitamina E | Vitamin E |
Antioxidant | Camellia Sinensis (yellow Tea) Leaf Extract, Ubiquinone, Tocopherol | antioxidantes | Antioxidantien | | antioxidants
Arbutin | Alpha-arbutin | arbutina | Arbutin | 2%
Tranexamic Acid | Tranexamic Acid, Niacinamide | ácido tranexámico | Tranexamsäure | 3% 5%
Kojic Acid | Kojic Acid | ácido kójico | Kojisäure | 1%
Glycolic Acid | Glycolic Acid | ácido glicólico | Glykolsäure | 5% 7% 10%
Lactic Acid | Lactic Acid | ácido láctico | Milchsäure | 5% 10%
Mandelic Acid | Mandelic Acid | ácido mandélico | Mandelsäure | 5% 10%
PHA | Gluconolactone, Lactobionic Acid | PHA | PHA | 5% 8%
Enzyme | Subtilisin, Protease | enzimas | Enzymen | | enzymes
Papaya Enzyme | Papain, Bromelain | enzima de papaya | Papaya-Enzym | | papaya enzyme
Retinol | Retinol, Tocopherol | retinol | Retinol | 0.1% 0.3%
Retinal | Retinal | retinal | Retinal | 0.05% 0.1%
Retinoid | Hydroxypinacolone Retinoate | retinoide | Retinoid | 1% 2%
Retinyl Ester | Retinyl Palmitate, Tocopherol | éster de retinol | Retinylester | | retinyl ester
Bakuchiol | Bakuchiol | bakuchiol | Bakuchiol | 0.5% 1%
Peptide | Palmitoyl Tripeptide-1, Palmitoyl Tetrapeptide-7, Acetyl Hexapeptide-8 | péptidos | Peptiden | | peptides
Copper Peptide | Copper Tripeptide-1, Palmitoyl Tripeptide-5 | péptidos de cobre | Kupferpeptiden | 1% | copper peptides
Collagen | Soluble Collagen, Hydrolyzed Collagen, Palmitoyl Pentapeptide-4 | colágeno | Kollagen |
Horse Chestnut | Escin | castaño de Indias | Rosskastanie |
Azeloglycine | Potassium Azeloyl Diglycinate | azeloglicina | Azeloglycin | 3% 5%
Caffeine | Caffeine | cafeína | Koffein | 3% 5%
Grape | Vitis Vinifera Fruit Extract, Resveratrol, Vitis Vinifera Seed Oil | uva | Traubenextrakt |
Pomegranate | Punica Granatum Fruit Extract, Ellagic Acid | granada | Granatapfel |
Coenzyme Q10 | Ubiquinone | coenzima Q10 | Coenzym Q10 |
Ginseng | Panax Ginseng Root Extract, Adenosine | ginseng | Ginseng |
Galactomyces | Galactomyces Ferment Filtrate | galactomyces | Galactomyces | 90% 95%
Ferment | Bifida Ferment Lysate, Lactobacillus Ferment | fermentos | Fermenten | | ferments
Snail Mucin | Snail Secretion Filtrate | baba de caracol | Schneckenschleim | 92% 96%
Propolis | Propolis Extract, Mel | própolis | Propolis |
Honey | Mel, Propolis Extract | miel | Honig |
Shea | Butyrospermum Parkii Butter | karité | Sheabutter |
Almond | Prunus Amygdalus Dulcis Oil | almendra | Mandel |
Olive | Olea Europaea Fruit Oil, Olea Europaea Leaf Extract | oliva | Olive |
Argan | Argania Spinosa Kernel Oil | argán | Argan |
Rosehip | Rosa Canina Fruit Oil | rosa mosqueta | Hagebutte |
Jojoba | Simmondsia Chinensis Seed Oil | jojoba | Jojoba |
Sea Buckthorn | Hippophae Rhamnoides Oil | espino amarillo | Sanddorn |
Prickly Pear | Opuntia Ficus-indica Seed Oil, Opuntia Ficus-indica Stem Extract | higo chumbo | Kaktusfeige |
Coconut | Cocos Nucifera Oil | coco | Kokos |
Mango | Mangifera Indica Seed Butter | mango | Mango |
Coffee | Coffea Arabica Seed Powder, Caffeine | café | Kaffee |
Apricot | Prunus Armeniaca Seed Powder, Prunus Armeniaca Kernel Oil | albaricoque | Aprikose |
Zinc Oxide | Zinc Oxide | óxido de zinc | Zinkoxid |
Lavender | Lavandula Angustifolia Oil | lavanda | Lavendel |
Rose | Rosa Damascena Flower Water, Rosa Damascena Flower Oil | rosa | Rose |
Orange Blossom | Citrus Aurantium Amara Flower Oil | azahar | Orangenblüte |
Mint | Mentha Piperita Oil, Menthol | menta | Minze |
Keratin | Hydrolyzed Keratin | queratina | Keratin |
Biotin | Biotin, Hydrolyzed Wheat Protein | biotina | Biotin |
`;

/** A name within a sentence, in lower case except for abbreviations: "retinol", but "PHA" and "vitamin C". */
const inSentence = (name: string) => name.replace(/\b[A-Z](?=[a-z])/g, (initial) => initial.toLowerCase());

export const heroTable: ReadonlyMap<string, Hero> = new Map(
  rows
    .trim()
    .split('\n')
    .map((row) => {
      const [name, ingredients, es, de, percents = '', en = inSentence(name)] = row
        .split('|')
        .map((cell) => cell.trim()) as [string, string, string, string, string?, string?];
      return [
        name,
        {
          name,
          ingredients: ingredients.split(', '),
          en,
          es,
          de,
          percents: percents.split(' ').filter(Boolean),
        },
      ];
    }),
);

export function getHero(name: string): Hero {
  const hero = heroTable.get(name);
  if (!hero) throw new Error(`No hero ingredient is called "${name}"`);
  return hero;
}
