import { product_catalog_fields_tags, productDetailsFields } from '@/product-knowledge/productFields';

import { analyseIngredients } from '../../local-server/catalogue/analyseIngredients';
import { createContentService } from '../../local-server/content/contentService';
import { openTestContent } from '../../local-server/content/openTestContent';
import { createSearchIndexes } from '../../local-server/search/searchIndexes';
import { measure } from '../measure';

const productCount = 50_000;
const savedCount = 2000;

const label =
  'Aqua, Glycerin, Salicylic Acid, Niacinamide, Panthenol, Cetearyl Alcohol, Phenoxyethanol, Citric Acid';

function products() {
  const {
    ingredients: _,
    personal_score: __,
    ...analysis
  } = analyseIngredients(label, 'gel cleanser', 'gel');
  return Array.from({ length: productCount }, (__, index) => ({
    ...analysis,
    id: index + 1,
    name: `Cleanser ${index}`,
    brand: `Brand ${index % 100}`,
    price_euro: index % 60,
  }));
}

const savedProducts = {
  populate: {
    user_saved_products: {
      populate: {
        product_details: { fields: [...productDetailsFields, ...product_catalog_fields_tags] },
        product_scan: { fields: ['id', 'output', 'front_photo', 'name', 'brand'] },
        saved_lists: { fields: ['listName', 'createdAt'] },
      },
    },
  },
};

export async function bench() {
  const server = await openTestContent({ 'product-filters': products() });
  try {
    const user = await server.signIn('collector');
    const list = await user.post('user-saved-lists', { data: { listName: 'shelf' } });
    const saved = Array.from({ length: savedCount }, (_, index) => ({
      product_details: 1 + index * (productCount / savedCount),
      saved_lists: [list.body.data.id],
    }));
    await user.post('user-saved-products/bulk-create', { data: saved });

    const context = { dataDir: server.dataDir, now: Date.now, log: console.error };
    const start = () => createContentService(context, { search: createSearchIndexes() }).close?.();
    return [
      {
        what: `${savedCount} saved products with their details`,
        milliseconds: await measure(() => user.get('users/me', savedProducts)),
        atMost: 200,
      },
      {
        what: `content and search start with ${productCount} products`,
        milliseconds: await measure(start),
        atMost: 2000,
      },
    ];
  } finally {
    await server.close();
  }
}
