import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { openSearch } from './support/openSearch';
import type { ServerProcess } from './support/serverProcess';
import { signIn } from './support/signIn';

interface Product {
  id: number;
  name: string;
  brand: string;
}

const addressOf = (id: number | string) => `/ExploreStack/ProductDetails?item=${id}`;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const matchBox = (page: Page) => button(page, /It's an? \d+% match/);

/** Finds the product of a category that has the most reviews. */
async function findProduct({ address }: ServerProcess, category: string): Promise<Product> {
  const answer = await fetch(`${address}/search/indexes/product-filter/search`, {
    method: 'POST',
    headers: { authorization: 'Bearer local-search-key', 'content-type': 'application/json' },
    body: JSON.stringify({
      filter: [`sub_group = "${category}"`],
      sort: ['number_of_reviews:desc'],
      limit: 1,
    }),
  });
  return ((await answer.json()) as { hits: [Product] }).hits[0];
}

/** All text on the product's page, once its cards have loaded. */
async function readProduct(page: Page): Promise<string> {
  await button(page, /user rating/).waitFor();
  await button(page, 'Ingredient Quality Breakdown').waitFor();
  await button(page, /\d\s*supported routine goal/).waitFor();
  const card = page.getByRole('heading', { name: 'Skin Compatibility' });
  return card.locator('xpath=ancestor::*[@tabindex="0"][1]').innerText();
}

/** The positions of all headings and buttons, to detect layout shifts. */
const places = (page: Page) =>
  page.locator('h2, [role=heading], button').evaluateAll((elements) =>
    elements
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .map((element) => {
        const { x, y, height } = element.getBoundingClientRect();
        // Numbers that load late, and the plural "s" that depends on them, aren't layout shifts.
        return `${element.textContent?.replace(/[\d–]+|s$/g, '')} ${x} ${y} ${height}`;
      }),
  );

journey('a product says the same wherever it is opened from', async ({ page, server }) => {
  const { id, name, brand } = await findProduct(server, 'gel cleanser');
  await signIn(page);
  await openSearch(page);
  await page.getByPlaceholder('Search by a product or a brand').fill(`${brand} ${name}`);
  await page.getByText(name, { exact: true }).click();
  const fromSearch = await readProduct(page);
  assert.ok(fromSearch.includes(name) && /It's an? \d+% match/.test(fromSearch), fromSearch);
  await checkAccessibility(page);

  const freshWindow = await page.context().newPage();
  for (const address of [page.url(), addressOf(id)]) {
    await freshWindow.goto(address);
    assert.equal(await readProduct(freshWindow), fromSearch);
  }
  // An open sheet isn't part of the address: after a reload, the product's page is shown.
  await button(freshWindow, 'Ingredient Quality Breakdown').click();
  await freshWindow.getByRole('heading', { name: 'Ingredient details' }).first().waitFor();
  await freshWindow.reload();
  assert.equal(await readProduct(freshWindow), fromSearch);
  await button(freshWindow, 'Go back').click();
  await freshWindow.getByRole('tab', { name: 'Home' }).waitFor();
});

journey('what the list knew stands at once, and neither it nor the list moves', async ({ page, server }) => {
  await signIn(page);
  await openSearch(page);
  const rows = button(page, /\d%/);
  await rows.first().waitFor();
  const top = await rows.first().innerText();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1500);
  await page.getByText(top, { exact: true }).waitFor({ state: 'detached' });
  await page.waitForTimeout(300);
  // The list recycles its rows, so their order in the DOM isn't the order on the screen.
  const inSight = await rows.evaluateAll((elements) =>
    elements.findIndex((element) => element.getBoundingClientRect().y > 200),
  );
  const row = rows.nth(inSight);
  const before = await row.boundingBox();

  await server.refuse({ path: '/api/product-', hold: true });
  await row.click();
  await matchBox(page).waitFor();
  await page.getByRole('heading', { name: 'Effectiveness & Quality' }).waitFor();
  const early = await places(page);
  await server.letGo();
  await button(page, 'Ingredient Quality Breakdown').waitFor();
  const late = await places(page);
  const moved = early.filter((place) => !late.includes(place));
  assert.deepEqual(moved, []);

  await button(page, 'Go back').click();
  assert.deepEqual(await row.boundingBox(), before);
});

journey('a missing product and one that is no skincare say so', async ({ page, server }) => {
  await signIn(page);
  await page.goto(addressOf(99_999_999));
  await page.getByText("We couldn't find much information about this product").waitFor();
  await button(page, 'Go back').last().click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await page.goto(addressOf('1;drop'));
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  const { id } = await findProduct(server, 'shampoo');
  await page.goto(addressOf(id));
  await page.getByText('We only evaluate skincare products').waitFor();
  assert.equal(await matchBox(page).count(), 0);
});

journey('a product that the server fails to send can be asked for again', async ({ page, server }) => {
  const { id, name } = await findProduct(server, 'gel cleanser');
  await signIn(page);
  await page.clock.install();
  await server.refuse({ path: '/api/product-filters', status: 500 });
  const refused = page.waitForResponse((answer) => answer.status() === 500);
  await page.goto(addressOf(id));
  // Fast-forwards the page's clock only now: if the sign-in took more than 20 of its seconds, the app would open home.
  await refused;
  const again = button(page, 'Try again');
  while (!(await again.isVisible())) await page.clock.runFor(1000);
  await page.clock.resume();
  await server.allowAll();
  await again.click();
  await matchBox(page).waitFor();
  await page.getByRole('heading', { name }).first().waitFor();
});

journey('the reasons for a score open, and a banned ingredient counts at once', async ({ page, server }) => {
  const { id } = await findProduct(server, 'gel cleanser');
  await signIn(page, { address: addressOf(id) });
  const avoided = button(page, /avoided ingredients?/i);
  await button(page, 'Ingredient Quality Breakdown').waitFor();
  const before = parseInt(await avoided.innerText(), 10);

  await button(page, /^pores \(/).click();
  await page.getByRole('tab', { name: /pores/, selected: true }).waitFor();
  await page.getByRole('heading', { name: /^Pros \([1-9]/ }).waitFor();
  await checkAccessibility(page);
  await page.keyboard.press('Escape');

  await button(page, 'Ingredient Quality Breakdown').click();
  await button(page, 'Show questionable').click();
  const row = button(page, /^2\. Sodium Laureth Sulfate/);
  await row.waitFor();
  assert.equal(await button(page, /^1\. /).count(), 0);
  await checkAccessibility(page);

  await row.click();
  await page.getByRole('heading', { name: 'Description' }).waitFor();
  await checkAccessibility(page);
  await server.refuse({ path: '/api/user-datas', method: 'PUT', status: 500, times: 1 });
  await button(page, 'Ban it').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'Ban it').click();
  await button(page, 'Banned by you').waitFor();
  await button(page, 'Close').last().click();
  await row.getByRole('img', { name: 'Avoided ingredients' }).waitFor();
  await button(page, 'Close').last().click();

  const counted = button(page, new RegExp(`^${before + 1}\\s*avoided ingredients?`, 'i'));
  await counted.waitFor();
  await server.restart();
  await page.reload();
  await counted.click();
  await page.getByRole('dialog').getByText('Sodium Laureth Sulfate').waitFor();
});
