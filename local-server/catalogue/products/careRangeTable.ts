import { listed } from '../ingredients/ingredientTable';

/** A range of care products against one skin problem. */
export interface CareRange {
  theme: string;
  products: readonly { sub_group: string; consistency?: string }[];
  heroes: readonly string[];
  /** The countries in which the main ingredient needs no prescription; missing if that is so everywhere. */
  countries?: readonly string[];
}

/** Ingredients for dry skin, which tolerates an active better in a nourishing base. */
const comfort = 'Ceramide, Hyaluronic Acid, Squalane, Panthenol';
/** Ingredients for several skin problems at once, none of which irritates. */
const gentle = 'Azeloglycine, Zinc, Niacinamide, PHA, Gentle Vitamin C, Arbutin, Peptide, Chamomile';
const rich = 'cream cleanser, oil cleanser, day cream, face balm and butter';

const rows = `
clear | gel cleanser, moisturizing gel, day cream, oil cleanser: oil | Zinc, Green Tea, Azeloglycine, Kaolin, Chamomile, Licorice
clear | cream cleanser, oil cleanser: oil, moisturizing lotion, day cream | Zinc, Green Tea, Azeloglycine, Chamomile, ${comfort}
clear | sun protection | Azelaic Acid, Zinc, Green Tea, ${comfort}
clear | gel cleanser, moisturizing gel, treatment | Benzoyl Peroxide, Zinc, Tea Tree, Panthenol | US CA AU
clear | cream cleanser, moisturizing lotion, day cream | Benzoyl Peroxide, Zinc, Tea Tree, Chamomile, ${comfort} | US CA AU
clear | gel cleanser, serum, treatment | Salicylic Acid, Niacinamide, Zinc, Hyaluronic Acid
clear | cream cleanser, treatment: cream, serum: cream | Willow Bark, PHA, Honey, Zinc, Green Tea, Chamomile, Niacinamide, ${comfort}, Sea Buckthorn
clear | cream cleanser, treatment: cream, serum: cream | Niacinamide, ${comfort}, Sea Buckthorn, Willow Bark, Oat, Centella, LHA
calm | gel cleanser, cream cleanser, oil cleanser, moisturizing gel, day cream, serum, day cream spf, sun protection | Azeloglycine, Chamomile, Centella, Panthenol, Ceramide, Hyaluronic Acid
calm | day cream, serum, moisturizing lotion | Azeloglycine, Azelaic Acid, Niacinamide, Chamomile, ${comfort}
barrier | ${rich}, serum: cream | ${comfort}, Almond
barrier | day cream: cream, serum: cream | Niacinamide, ${comfort}, Zinc
eyes | gel cleanser, moisturizing gel, serum | Caffeine, Horse Chestnut, Niacinamide, Chamomile, Hyaluronic Acid
eyes | ${rich}, serum | Caffeine, Horse Chestnut, Niacinamide, Chamomile, ${comfort}
eyes | serum | Vitamin C, Caffeine, Horse Chestnut, Niacinamide, Hyaluronic Acid
eyes | serum | Vitamin C, Caffeine, Horse Chestnut, ${comfort}
spots | gel cleanser, cream cleanser, moisturizing gel, day cream spf, sun protection | Ethyl Vitamin C, Gentle Vitamin C, Arbutin, Peptide, Enzyme, Panthenol
spots | ${rich}, serum | Ethyl Vitamin C, Gentle Vitamin C, Arbutin, Peptide, Enzyme, ${comfort}
spots | serum | Vitamin C, Arbutin, Lactic Acid, Niacinamide, ${comfort}
spots | serum | Retinol, Arbutin, Ethyl Vitamin C, ${comfort}
firm | moisturizing gel, day cream, face balm and butter, serum, day cream spf | Peptide, Copper Peptide, ${comfort}
firm | serum | Vitamin C, Peptide, Coenzyme Q10, Niacinamide, ${comfort}
renew | serum, night cream | Retinoid, Centella, Oat, ${comfort}
smooth | moisturizing gel, day cream, day cream spf | Enzyme, Hyaluronic Acid, Panthenol
smooth | serum, peeling exfoliator | Lactic Acid, Mandelic Acid, Salicylic Acid, Hyaluronic Acid
smooth | serum: cream, treatment: cream | Lactic Acid, Mandelic Acid, Willow Bark, Zinc, ${comfort}, Sea Buckthorn
smooth | cream cleanser, serum: cream | PHA, Willow Bark, Niacinamide, ${comfort}, Sea Buckthorn
protect | serum, toner | Antioxidant, Grape, ${comfort}
calm | serum, serum: cream, treatment | ${gentle}, Willow Bark, Green Tea, Sea Buckthorn, ${comfort}
calm | gel cleanser, cream cleanser, oil cleanser, moisturizing gel, moisturizing lotion, day cream: cream | ${gentle}, Green Tea, Willow Bark, Licorice, ${comfort}
calm | gel cleanser, cream cleanser, oil cleanser, moisturizing gel, moisturizing lotion, day cream: cream | ${gentle}, Green Tea, Centella, Sulfur, ${comfort}
calm | cream cleanser, oil cleanser, face balm and butter, day cream: cream | ${gentle}, Willow Bark, Green Tea, Zinc Oxide, Sea Buckthorn, ${comfort}
calm | sun protection, day cream spf | ${gentle}, Willow Bark, Green Tea, Enzyme, ${comfort}
clear | gel cleanser, oil cleanser | Salicylic Acid, Zinc, Arbutin, Gentle Vitamin C, Enzyme, ${comfort}
renew | serum | Retinol, Peptide, Arbutin, Niacinamide, Azeloglycine, Zinc, Enzyme, ${comfort}
renew | serum | Glycolic Acid, Peptide, Arbutin, Niacinamide, Azeloglycine, Zinc, Enzyme, ${comfort}
clear | serum, serum: cream | Azelaic Acid, Niacinamide, Zinc, PHA, Arbutin, Gentle Vitamin C, Green Tea, ${comfort}
calm | sun protection, day cream spf | ${gentle}, Green Tea, ${comfort}
renew | serum, night cream | Retinyl Ester, Centella, Oat, ${comfort}
firm | serum | Peptide, Niacinamide, Gentle Vitamin C, PHA, Arbutin, Green Tea, Zinc, Hyaluronic Acid
protect | serum, serum: cream | Vitamin E, Green Tea, Niacinamide, ${comfort}
protect | serum | Vitamin E, Chamomile, Hyaluronic Acid, Panthenol
spots | serum, serum: cream | Kojic Acid, Niacinamide, Licorice, ${comfort}
spots | serum | Gentle Vitamin C, Niacinamide, Licorice, ${comfort}
smooth | serum, serum: cream | Glycolic Acid, Chamomile, ${comfort}
clear | serum: cream | Salicylic Acid, Chamomile, ${comfort}
renew | night cream, night cream: cream | Retinol, Chamomile, ${comfort}
clear | serum, serum: cream | Niacinamide, Willow Bark, Azeloglycine, Green Tea, Licorice, Chamomile, Hyaluronic Acid, Panthenol
clear | serum, serum: cream | Niacinamide, Willow Bark, Azeloglycine, Green Tea, ${comfort}
`;

export const careRangeTable: readonly CareRange[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [theme, products, heroes, countries] = row.split(' | ') as [string, string, string, string?];
    return {
      theme,
      products: listed(products).map((product) => {
        const [sub_group, consistency] = product.split(': ') as [string, string?];
        return { sub_group, consistency };
      }),
      heroes: listed(heroes),
      countries: countries?.split(' '),
    };
  });
