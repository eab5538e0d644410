import type { Page } from '@playwright/test';

/** From the tabs to the product search. */
export async function openSearch(page: Page) {
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Find product or brand' }).click();
}
