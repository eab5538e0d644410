import { emptyProductSchedule } from '@/routine-core/store/routineProduct';

import { inStepOrder, isSameProduct, useRoutineTemplateStore } from './routineTemplateStore';

const store = useRoutineTemplateStore.getState;
const picks = () => store().products.map(({ id, step }) => `${step} ${id}`);
const pick = (id: number, step: string) =>
  store().addProductFromSearchbar({ id }, step, { ...emptyProductSchedule, pm: true }, []);

it('gives a step the product that was found for it, in the place of the one before', () => {
  for (const [index, step] of ['wash', 'serum', 'cream'].entries()) pick(index + 1, step);
  pick(20, 'serum');
  pick(20, 'serum');
  expect(picks()).toEqual(['wash 1', 'serum 20', 'cream 3']);
  expect(store().products[1]!.schedule!.pm).toBe(true);
  store().setProducts(null);
  expect(picks()).toEqual([]);
});

it('keeps sun care to the morning, whatever the step is for', () => {
  const evening = { ...emptyProductSchedule, pm: true };
  store().addProductFromSearchbar({ id: 5, sub_group: 'day cream spf' }, 'cream', evening, []);
  expect(store().products[0]!.schedule).toMatchObject({ am: true, pm: false });
  store().setProducts(null);
});

it('makes a routine in the order of the steps, whichever was filled first', () => {
  for (const [index, step] of ['cream', 'wash', 'serum'].entries()) pick(index + 1, step);
  const steps = ['wash', 'serum', 'cream'].map((name) => ({ name }));
  expect(inStepOrder(store().products, steps).map(({ step }) => step)).toEqual(['wash', 'serum', 'cream']);
  store().setProducts(null);
});

it('tells a scan from the product with the same number', () => {
  expect(isSameProduct({ id: 12 }, { id: 12, is_scan: false })).toBe(true);
  expect(isSameProduct({ id: 12 }, { id: 12, isScan: true })).toBe(false);
});
