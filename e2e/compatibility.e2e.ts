import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Saves a serum with retinol, which clashes with the acids of the peel pads on the demo account's shelf. */
async function saveRetinol(page: Page) {
  await signIn(page, { address: '/ExploreStack/ProductDetails?item=52' });
  await button(page, 'Actions').click();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  const lists = page.getByRole('dialog', { name: 'Edit product lists' });
  await lists.getByRole('checkbox', { name: /^Shelf/ }).click();
  await lists.getByRole('button', { name: 'Save' }).click();
  await lists.waitFor({ state: 'detached' });
}

journey('a list opens as a table whose cells say why products clash', async ({ page, server }) => {
  await saveRetinol(page);
  await server.refuse({ path: '/api/ingredient-data-evaluations', status: 500 });
  await page.goto('/ProductListsStack/List?listName=shelf');
  await button(page, 'Compatibility check').click();
  // While the check fails, the products aren't shown as compatible.
  await page.getByText('Something went wrong').waitFor();
  await server.allowAll();
  await button(page, 'Try again').click();
  const table = page.getByRole('table', { name: 'Compatibility Check' });
  await table.waitFor();
  await checkAccessibility(page);
  await table.hover();
  await page.mouse.wheel(0, 2000);
  await button(page, /Peel Pads × Retinol .*−[1-9]/).click();
  await page.getByText('Lactic Acid', { exact: true }).waitFor();
  await checkAccessibility(page);
  await button(page, 'Close').click();
  await table.waitFor();
  // A reload loses the compared products, so the list that they are from opens instead.
  await page.reload();
  await button(page, 'Compatibility check').waitFor();
});

journey('products that clash on the same evenings show as a pair', async ({ page, server }) => {
  await saveRetinol(page);
  await page.goto('/RoutinesStack/RoutineBuilderStack');
  await button(page, 'Add Product').click();
  await button(page, /^Shelf/).click();
  await button(page, /Retinol/).click();
  await button(page, 'Smart Schedule').click();
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();
  await button(page, 'Frequency: ').click();
  await page.getByRole('radio', { name: 'Daily' }).click();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await button(page, 'Compatibility').click();
  await page.getByText('Retinol × Lactic Acid').waitFor();
  await checkAccessibility(page);
  await server.refuse({ path: '/api/user-routines', method: 'GET', status: 500 });
  await page.reload();
  await button(page, 'Try again').waitFor();
  await server.allowAll();
  await button(page, 'Try again').click();
  await page.getByText('Retinol × Lactic Acid').waitFor();
});
