import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./routines'), {
  'ingredient-data-evaluations': [{ id: 1, ingredient: 'Retinol', interactions: [{ ingredient: 'AHA' }] }],
  'routine-templates': [{ id: 1, skin_type: 'oily' }],
  'extra-app-datas': [{ id: 1, type: 'routine_template_descriptions' }],
  'extra-app-texts': [
    { id: 1, app_data: 1, language: 'en', content: { calm: 'Calm' } },
    { id: 2, app_data: 1, language: 'es', content: { calm: 'Calma' } },
  ],
});

test('routines and their products', async () => {
  const { api, mine, user } = app;
  const routine = (await api.createRoutine({ ...mine, routineName: 'Mine', isDefault: true })).data.data;
  const added = (
    await api.addRoutineProduct({
      ...mine,
      routine: routine.id,
      routine_id: routine.id,
      product: 1,
      product_id: 1,
    })
  ).data.data;
  await api.bulkAddRoutineProducts([{ routine_id: routine.id, product_id: 2 }]);
  const scan = (await user.post('product-scan/paste', { ingredients_text: 'Aqua, Glycerin', name: 'Mine' }))
    .body;
  await api.addRoutineProduct({
    ...mine,
    routine: routine.id,
    is_scan: true,
    product_scan: scan.id as number,
  });
  await api.updateRoutine(routine.id, { product_order: [added.id] });
  expect((await api.updateRoutineProduct(added.id, { is_scan: false })).data).toBeTruthy();
  const whole = (await api.getUserRoutineById(routine.id)).data.data;
  expect(whole.product_order).toEqual([added.id]);
  expect(whole.routine_products?.map(({ product, product_scan }) => (product ?? product_scan)?.name)).toEqual(
    ['Gel & Co 1', 'Gel & Co 2', 'Mine'],
  );
  expect((await api.deleteRoutineProduct(added.id)).data).toBeTruthy();
  expect((await api.getUserRoutines()).data.user_routines).toHaveLength(1);
  await api.getUserRoutineMigrationProductsById(routine.id);
  await api.deleteRoutine(routine.id);
  await expect(api.getUserRoutineById(routine.id)).rejects.toMatchObject({ response: { status: 404 } });

  expect((await api.getRoutineTemplates()).data.data).toHaveLength(1);
  expect((await api.getRoutineTemplates({ skin_type: 'dry' })).data.data).toHaveLength(0);
  const descriptions = (await api.getRoutineTemplatesDescriptions('es')).data.data[0]?.language;
  expect(descriptions).toMatchObject([{ content: { calm: 'Calma' } }]);
  expect((await api.getRoutineIngredientsDetails()).data.data[0]?.interactions).toHaveLength(1);
  // A large shelf: nearly every product holds water, and each ingredient is only sent once.
  await api.evaluateRoutineIngredients(Array.from({ length: 20_000 }, () => ['Aqua', 'serum'] as const));
});
