import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn, signInAsNewcomer, takeAccountTo } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey('a collection opens its products, and explore is where it was', async ({ page, server }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Search' }).click();
  await heading(page, 'Explore').waitFor();
  await checkAccessibility(page);

  await server.forgetRequests();
  await button(page, /^🇰🇷/).click();
  await button(page, /\d%/).first().waitFor();
  const [request] = await server.requests('/search/indexes/product-filter');
  assert.match(request!.body, /brand IN \[/);
  await button(page, 'Go back').click();

  await button(page, 'Edit lifestyle choices').click();
  await button(page, 'Lifestyle Choices').click();
  await page.getByText('Pregnancy-safe').click();
  await button(page, 'Save').click();
  await page.getByText(/^Your doctor, midwife or pharmacist .*Peel Pads/s).waitFor();
});

journey('a brand found by three letters tells of itself and its products', async ({ page, server }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Search' }).click();
  await button(page, 'See all brands').click();
  const brands = button(page, /🧴/);
  await brands.first().waitFor();
  await checkAccessibility(page);

  await chip(page, 'Korean').click();
  await button(page, /🇰🇷/).first().waitFor();
  await button(page, /🇫🇷/).first().waitFor({ state: 'detached' });
  // A typed text searches all brands; the filter stays chosen, and applies again once the text is cleared.
  const field = page.getByPlaceholder('Search for brands');
  await field.fill('mar');
  await button(page, /Marébrava/).waitFor();
  assert.equal(await chip(page, 'Korean').getAttribute('aria-pressed'), 'true');

  await button(page, /Marébrava/).click();
  await heading(page, 'Marébrava').last().waitFor();
  await checkAccessibility(page);
  await page.reload();
  await button(page, 'Full Brand Story').click();
  await heading(page, 'What we leave out').waitFor();
  await button(page, 'Close').click();

  await server.forgetRequests();
  await button(page, 'See all Products').click();
  await page.getByText('16 results').waitFor();
});

journey('a brand without a story, an unknown one and a silent server', async ({ page, server }) => {
  const open = (name: string) => page.goto(`/HomeStack/BrandProfile?item=${encodeURIComponent(name)}`);
  await signIn(page);
  await open(`"A&B" / 'C'`);
  await page.getByText("We couldn't find anything like this").waitFor();
  assert.equal(await page.getByText('A&B').count(), 0);

  await server.refuse({ path: '/api/brand-profiles', status: 500 });
  await open('Marébrava');
  await page.getByText('Portugal 🇵🇹').waitFor();
  assert.equal(await button(page, 'verified').count(), 0);

  await server.refuse({ path: '/search', drop: true });
  await page.goto('/HomeStack/BrandSearch');
  await page.getByText('Something went wrong, please try again').waitFor();
  await server.allowAll();
  await button(page, 'Try again').last().click();
  await button(page, /🧴/).first().waitFor();
});

journey('a tour shows once for each account, on every phone', async ({ page, openPhone }) => {
  await signInAsNewcomer(page, '/', true);
  await page.getByRole('tab', { name: 'Search' }).click();
  const tour = page.getByRole('dialog', { name: 'Get to know the app' });
  await tour.getByText('1/3', { exact: true }).waitFor();
  await checkAccessibility(page);
  await button(page, 'Page 2 of 3').click();
  await button(page, 'Page 3 of 3').click();
  const isKept = page.waitForResponse(/log-onboardings/);
  await tour.getByRole('button', { name: 'Close' }).last().click();
  await tour.waitFor({ state: 'detached' });
  await isKept;

  const other = await openPhone();
  await takeAccountTo(other, page);
  await other.goto('/HomeStack/HomeScreen/ExploreTab');
  await heading(other, 'Explore').waitFor();
  await other.waitForTimeout(1500);
  assert.equal(await other.getByRole('dialog').count(), 0);

  // A screen's own dialog waits for the tour: an iPhone shows one at a time.
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Compare products').click();
  await tour.waitFor();
  assert.equal(await page.getByRole('dialog').count(), 1);
  await tour.getByRole('button', { name: 'Close' }).last().click();
  await heading(page, 'How do you want to add a product?').waitFor();
});

journey('products found by name stand on the shelf, also after a restart', async ({ page, server }) => {
  await signInAsNewcomer(page);
  await page.goto('/HomeStack/OnboardingShelfScreen');
  await heading(page, 'Ingredient Scanner').waitFor();
  await checkAccessibility(page);
  const add = async (name: string) => {
    await button(page, 'Change mode').click();
    await button(page, 'Find products').click();
    await page.getByPlaceholder('Search').fill(name);
    await page.getByRole('dialog').getByRole('button', { name: /\d%/ }).first().click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await button(page, 'Go back').click();
  };
  // A product that the server refused can be added again.
  await server.refuse({ path: '/api/user-saved-products', method: 'POST', status: 500 });
  const refusal = page.waitForResponse((response) => response.status() === 500);
  await add('gel');
  await refusal;
  await page.getByText(/You have added/).waitFor({ state: 'detached' });
  await server.allowAll();
  for (const [place, name] of ['gel', 'toner', 'serum', 'cream', 'balm'].entries()) {
    await add(name);
    await page.getByText(`You have added ${place + 1}/10 products`).waitFor();
  }
  await page.getByRole('button', { name: 'Delete' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('You have added 4/10 products').waitFor();
  await page.waitForLoadState('networkidle');
  await page.reload();
  await page.getByText('You have added 4/10 products').waitFor();
  await checkAccessibility(page);
});
