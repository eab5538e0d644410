import type { Page } from '@playwright/test';

import { fling } from './fling';
import { benchOnSlowPhone } from './slowPhone';

async function flingProducts(page: Page): Promise<number> {
  const longest = await fling(page);
  await page.getByText(/ 2000$/).waitFor();
  return longest;
}

export const bench = () => benchOnSlowPhone('2,000 products fly past', '2,000 products', flingProducts);
