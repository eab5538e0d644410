import type { IngredientFamily } from './ingredientFacts';

const likeTeaTree = {
  opinion: 'For single pimples, diluted. Not for children, and not in pregnancy without asking first.',
  pregnant: 2,
  restrictions:
    'European experts advise it for adults only: up to a tenth of a percent in face creams and one percent in face washes.',
} as const;

/** Plant extracts, some of which are well studied. */
export const botanicalFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Soothing, Skin conditioning',
    about: 'calms irritated skin; few plants have been studied as well.',
    traits: 'Soothes_and_calms_skin Reduces_irritations_and_redness Good_for_sensitive_skin',
    quality: 2,
    names:
      'Avena Sativa Kernel Extract, Avena Sativa Kernel Flour, Calendula Officinalis Flower Extract, Portulaca Oleracea Extract, Malva Sylvestris Extract, Althaea Officinalis Root Extract, Houttuynia Cordata Extract, Artemisia Vulgaris Extract, Bambusa Vulgaris Extract, Tilia Cordata Flower Extract, Opuntia Ficus-indica Stem Extract, Cardiospermum Halicacabum Extract, Nelumbo Nucifera Flower Extract, Centaurea Cyanus Flower Water, Centaurea Cyanus Flower Extract, Aloe Barbadensis Leaf Water, Cucumis Sativus Fruit Water, Panthenyl Triacetate, Ophiopogon Japonicus Root Extract, Dioscorea Japonica Root Extract, Plantago Major Leaf Extract, Scutellaria Baicalensis Root Extract, Echium Plantagineum Seed Oil',
    members: {
      'Centella Asiatica': {
        classes: 'Centella Asiatica',
        quality: 3,
        active: true,
        synonyms: 'Centella Asiatica Extract, Cica, Gotu Kola, Centella Asiatica Leaf Extract',
        traits:
          'Soothes_and_calms_skin Reduces_irritations_and_redness Good_for_sensitive_skin Antioxidant Stimulates_collagen',
      },
      'Aloe Barbadensis Leaf Juice': {
        synonyms: 'Aloe Vera, Aloe Barbadensis Leaf Extract, Aloe Barbadensis Leaf Juice Powder',
        traits: 'Soothes_and_calms_skin Moisturizing Can_relieve_itchy_skin',
      },
      'Chamomilla Recutita Matricaria (chamomile) Flower Extract': {
        classes: 'Chamomilla Recutita Matricaria (chamomile) Flower Extract',
        allergen: 1,
        synonyms: 'Chamomilla Recutita Flower Extract, Chamomile Extract',
        traits: 'Soothes_and_calms_skin Plant_that_relieves_itchy_skin Antiinflammatory',
      },
      'Licorice Extract': {
        classes: 'Licorice Extract',
        quality: 3,
        active: true,
        synonyms: 'Glycyrrhiza Glabra Root Extract, Glycyrrhiza Glabra (licorice) Root Extract',
        traits: 'Soothes_and_calms_skin Controls_melanin Brightens_skin Reduces_irritations_and_redness',
      },
      'Cucumber (cucumis Sativus) Extract': {
        classes: 'Cucumber (cucumis Sativus) Extract',
        quality: 1,
        synonyms: 'Cucumis Sativus Fruit Extract, Cucumber Extract',
        traits: 'Soothes_and_calms_skin Moisturizing',
      },
      'Helichrysum Italicum Root Extract': { classes: 'Helichrysum Italicum Root Extract' },
      'Humulus Lupulus Cone Extract': { classes: 'Humulus Lupulus Cone Extract' },
      'Melissa Officinalis Leaf Extract': { classes: 'Melissa Officinalis Leaf Extract' },
      'Perilla Frutescens Sprout Extract': { classes: 'Perilla Frutescens Sprout Extract' },
    },
  },
  {
    functions: 'Antioxidant, Skin conditioning',
    about: 'is rich in polyphenols, which catch free radicals.',
    classes: 'Plant_high_in_Polyphenols',
    traits: 'Plant_high_in_Polyphenols Antioxidant',
    quality: 2,
    names:
      'Vitis Vinifera Fruit Extract, Punica Granatum Fruit Extract, Rosmarinus Officinalis Leaf Extract, Theobroma Cacao Extract, Olea Europaea Leaf Extract, Vaccinium Myrtillus Fruit Extract, Rubus Idaeus Fruit Extract, Euterpe Oleracea Fruit Extract, Coffea Arabica Seed Extract, Polygonum Cuspidatum Root Extract, Pinus Pinaster Bark Extract, Silybum Marianum Fruit Extract, Curcuma Longa Root Extract, Aspalathus Linearis Leaf Extract, Terminalia Ferdinandiana Fruit Extract, Morus Alba Leaf Extract, Emblica Officinalis Fruit Extract, Schisandra Chinensis Fruit Extract, Hibiscus Sabdariffa Flower Extract, Haematococcus Pluvialis Extract, Lycium Barbarum Fruit Extract, Rosa Canina Fruit Extract, Panax Ginseng Root Extract, Buddleja Davidii Leaf Extract',
    members: {
      'Camellia Sinensis (yellow Tea) Leaf Extract': {
        classes: 'Camellia Sinensis (yellow Tea) Leaf Extract, Plant_high_in_Polyphenols',
        quality: 3,
        active: true,
        synonyms: 'Camellia Sinensis Leaf Extract, Green Tea Extract, Green Tea',
        traits:
          'Plant_high_in_Polyphenols Antioxidant Soothes_and_calms_skin Antimicrobial_acne Regulates_Sebum_production',
      },
      'Camellia Sinensis Leaf Water': {},
    },
  },
  {
    functions: 'Astringent, Skin conditioning, Tonic',
    about: 'tightens the surface of skin for a while and makes pores look smaller.',
    traits: 'Astringent Improves_oily_skin Good_for_minimizing_pores',
    quality: 1,
    names:
      'Enantia Chlorantha Bark Extract, Sanguisorba Officinalis Root Extract, Rosa Damascena Flower Water, Krameria Triandra Root Extract, Equisetum Arvense Extract, Salvia Officinalis Leaf Extract, Arctium Lappa Root Extract, Epilobium Fleischeri Extract, Boswellia Serrata Extract',
    members: {
      'Hamamelis Virginiana (witch Hazel)': {
        classes: 'Hamamelis Virginiana (witch Hazel)',
        traits: 'Astringent Improves_oily_skin Good_for_minimizing_pores Can_worsen_dry_skin',
        allergen: 1,
        synonyms: 'Hamamelis Virginiana Leaf Water, Witch Hazel, Hamamelis Virginiana Water',
      },
    },
  },
  {
    functions: 'Skin conditioning',
    about: 'moisturizes lightly and makes a nice picture on the pack.',
    traits: 'Moisturizing',
    names:
      'Citrullus Lanatus Fruit Extract, Pyrus Malus Fruit Extract, Musa Sapientum Fruit Extract, Mangifera Indica Fruit Extract, Prunus Persica Fruit Extract, Cocos Nucifera Water, Betula Alba Juice, Acer Saccharum Extract, Saccharum Officinarum Extract, Laminaria Digitata Extract, Undaria Pinnatifida Extract, Chlorella Vulgaris Extract, Spirulina Platensis Extract, Fucus Vesiculosus Extract, Chondrus Crispus Extract, Caviar Extract, Camellia Japonica Flower Extract, Paeonia Lactiflora Root Extract, Lilium Candidum Bulb Extract, Jasminum Officinale Flower Extract, Magnolia Officinalis Bark Extract, Prunus Serrulata Flower Extract, Coix Lacryma-jobi Seed Extract, Oryza Sativa Extract, Hydrolyzed Rice Protein, Hydrolyzed Soy Protein, Hydrolyzed Oat Protein, Leontopodium Alpinum Flower Extract, Cynara Scolymus Leaf Extract, Daucus Carota Sativa Root Extract, Daucus Carota Sativa Extract, Solanum Lycopersicum Fruit Extract, Ginkgo Biloba Leaf Extract, Bellis Perennis Flower Extract, Moringa Oleifera Seed Extract, Tasmannia Lanceolata Fruit/leaf Extract, Oryza Sativa Bran Water, Oryza Sativa Germ Extract, Oryza Sativa Bran Extract, Macrocystis Pyrifera Extract, Cocos Nucifera Fruit Extract, Cocos Nucifera Fruit Juice, Malpighia Punicifolia Fruit Extract, Malpighia Emarginata Fruit Extract, Carica Papaya Fruit Extract, Ananas Sativus Fruit Extract, Hydrolyzed Myrtus Communis Leaf Extract, Lavandula Angustifolia Flower Extract, Hydrolyzed Yeast Protein, Yeast Extract, Saccharomyces Cerevisiae Extract, Algae Extract, Ascophyllum Nodosum Extract, Helianthus Annuus Seed Extract, Glycine Soja Seed Extract, Zingiber Officinale Root Extract, Hedera Helix Leaf Extract, Urtica Dioica Leaf Extract, Sambucus Nigra Flower Extract, Rosa Centifolia Flower Water, Rosa Centifolia Flower Extract, Prunus Mume Fruit Extract, Hibiscus Rosa-sinensis Flower Extract, Fragaria Ananassa Fruit Extract, Actinidia Chinensis Fruit Extract, Cucurbita Pepo Fruit Extract, Cucumis Melo Fruit Extract, Camellia Oleifera Leaf Extract, Crithmum Maritimum Extract, Chamomilla Recutita Flower Water, Citrus Aurantium Amara Flower Water, Citrus Unshiu Peel Extract, Citrus Aurantium Dulcis Fruit Extract',
    members: {
      Mel: {
        animal: 2,
        synonyms: 'Honey, Mel Extract, Honey Extract, Honig, Miel',
        traits: 'Moisturizing Humectant Antimicrobal',
        quality: 1,
      },
      'Propolis Extract': {
        animal: 2,
        allergen: 2,
        traits: 'Antimicrobal Soothes_and_calms_skin',
        quality: 1,
      },
      'Royal Jelly Extract': { animal: 2, allergen: 1 },
      Lactose: { animal: 2 },
      Lac: { animal: 2, synonyms: 'Milk', traits: 'Moisturizing' },
      'Hydrolyzed Wheat Protein': { kinds: 'gluten' },
      'Hordeum Vulgare Extract': { kinds: 'gluten' },
      'Secale Cereale Seed Extract': { kinds: 'gluten' },
    },
  },
  {
    functions: 'Antimicrobial, Skin conditioning, Perfuming',
    about: 'is an essential oil that keeps germs in check, and irritates when there is too much of it.',
    traits: 'Antimicrobial_acne Often_used_against_acne Can_worsen_rosacea',
    quality: 1,
    active: true,
    allergen: 2,
    kinds: 'fragrance',
    members: {
      'Tea-tree Oil': {
        classes: 'Tea-tree Oil',
        synonyms: 'Melaleuca Alternifolia Leaf Oil, Tea Tree Oil, Aceite De Árbol Del Té, Teebaumöl',
        ...likeTeaTree,
      },
      'Melaleuca Alternifolia': {
        classes: 'Melaleuca Alternifolia',
        synonyms: 'Melaleuca Alternifolia Extract, Melaleuca Alternifolia Leaf Extract',
        ...likeTeaTree,
      },
      'Eucalyptus Globulus Oil': {
        classes: 'Eucalyptus Globulus Oil',
        synonyms: 'Eucalyptus Globulus Leaf Oil',
      },
      'Eucalyptus Radiata Leaf/stem Oil': { classes: 'Eucalyptus Radiata Leaf/stem Oil' },
      'Salvia Lavandulifolia Leaf Oil': { classes: 'Salvia Lavandulifolia Leaf Oil', pregnant: 3 },
      'Styrax Benzoin Resin Oil': { classes: 'Styrax Benzoin Resin Oil' },
      'Tanacetum Annuum Flower Oil': {
        classes: 'Tanacetum Annuum Flower Oil',
        synonyms: 'Blue Tansy Oil',
        traits: 'Soothes_and_calms_skin Antiinflammatory',
      },
    },
  },
];
