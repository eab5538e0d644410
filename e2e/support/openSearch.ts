import type { Page } from '@playwright/test';

/** Opens the product search through the tab bar. */
export async function openSearch(page: Page) {
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Find product or brand' }).click();
}
