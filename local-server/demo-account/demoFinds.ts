/** Products that no catalogue knew, photographed at home. */
export interface DemoFind {
  /** The product's id, which is also the seed for drawing its pack. */
  id: number;
  name: string;
  brand: string;
  sub_group: string;
  consistency: string;
  daysAgo: number;
  ingredients: string;
}

export const scannedFinds: readonly DemoFind[] = [
  {
    id: 11,
    name: 'Bálsamo de caléndula',
    brand: 'Herbolario del Carmen',
    sub_group: 'face balm and butter',
    consistency: 'balm',
    daysAgo: 64,
    ingredients:
      'Helianthus Annuus Seed Oil, Cera Alba, Butyrospermum Parkii Butter, Calendula Officinalis Flower Extract, Tocopherol, Lavandula Angustifolia Oil, Linalool',
  },
  {
    id: 12,
    name: 'After Shave Gel',
    brand: 'Barbería Ruzafa',
    sub_group: 'moisturizing gel',
    consistency: 'gel',
    daysAgo: 46,
    ingredients:
      'Aqua, Alcohol Denat., Glycerin, Aloe Barbadensis Leaf Juice, Hamamelis Virginiana (Witch Hazel), Panthenol, Carbomer, Sodium Hydroxide, Parfum, Limonene, Phenoxyethanol',
  },
  {
    id: 13,
    name: 'Sérum de noche',
    brand: 'Farmacia Colón',
    sub_group: 'serum',
    consistency: 'liquid',
    daysAgo: 11,
    ingredients:
      'Aqua, Niacinamide, Glycerin, Azelaic Acid, Panthenol, Sodium Hyaluronate, Xanthan Gum, Citric Acid, Phenoxyethanol, Ethylhexylglycerin',
  },
];

/** Products that the demo user has submitted to the catalogue; the team has only looked at the older one. */
export const submittedFinds: Readonly<Record<'refused' | 'waiting', DemoFind>> = {
  refused: {
    id: 14,
    name: 'Jabón de la abuela',
    brand: 'Mercado Central',
    sub_group: 'cleansing bar',
    consistency: 'bar',
    daysAgo: 52,
    ingredients: 'Secreto de familia',
  },
  waiting: {
    id: 15,
    name: 'Bruma de azahar',
    brand: 'Huerta Norte',
    sub_group: 'toner',
    consistency: 'mist',
    daysAgo: 1,
    ingredients: 'Citrus Aurantium Amara Flower Water, Glycerin, Sodium Benzoate, Citric Acid',
  },
};
