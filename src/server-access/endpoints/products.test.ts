import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./products'), {
  ingredients: [
    { id: 1, name: 'Glycerin' },
    { id: 2, name: 'Glycolic Acid' },
    { id: 3, name: 'Tea-tree Oil', synonym: 'Melaleuca Alternifolia Leaf Oil, Árbol Del Té' },
  ],
  'uv-filters-infos': Array.from({ length: 120 }, (_, index) => ({ id: index + 1, name: `Filter ${index}` })),
  'consistency-guides': [{ id: 1, name: 'Gel', locale: 'en', image: { url: '/gel.svg' } }],
  'country-lists': [
    { id: 1, iso: 'ES', name: 'Spain', locale: 'en' },
    { id: 2, iso: 'ES', name: 'España', locale: 'es' },
  ],
});

test('products, ingredients and countries', async () => {
  const { api, mine } = app;
  const short = (await api.getSingleProduct(1)).data.data;
  expect(short).toMatchObject({ id: 1, product_details: { ingredients: ['Aqua', 'Glycerin'] } });
  expect(short.name).toBeUndefined();
  expect((await api.getSingleProduct(1, true)).data.data).toMatchObject({ name: 'Gel & Co 1', oily: 0.9 });
  expect((await api.getProductAffiliates(1)).data.data.affiliates).toHaveLength(1);
  await expect(api.getSingleProduct('../users/me' as unknown as number)).rejects.toMatchObject({
    response: { status: 404 },
  });
  expect((await api.getSunscreenData()).data.data).toHaveLength(120);
  expect((await api.getConsistencyGuide('pt')).data.data[0]?.image).toBeTruthy();
  expect((await api.getAllCountries('es')).data.data.map(({ name }) => name)).toEqual(['España']);

  await api.addProductLog({ ...mine, product: 1, searchTerm: 'gel' });
  const history = (await api.getProductHistory(1)).data;
  expect(history.data[0]?.product?.name).toBe('Gel & Co 1');
  expect(history.meta.total).toBe(1);
  expect((await api.getClickedProductsCount()).data).toBe(1);
  await api.reportMistake({ originalData: {}, correction: { name: 'New' } });

  const namesFor = async (text: string) =>
    (await api.searchBoxIngredient(text)).data.data.map(({ name }) => name);
  expect(await namesFor('glyc')).toEqual(['Glycerin', 'Glycolic Acid']);
  expect(await namesFor('acid')).toEqual(['Glycolic Acid']);
  expect(await namesFor('árbol')).toEqual(['Tea-tree Oil']);
  expect((await api.getIngredientInfo('Glycerin')).data.data[0]?.name).toBe('Glycerin');
});
