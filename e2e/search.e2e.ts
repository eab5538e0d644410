import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { openSearch } from './support/openSearch';
import { signIn } from './support/signIn';
import { typeQuickly } from './support/typeQuickly';

const searches = '/search/indexes/product-filter';

const field = (page: Page) => page.getByPlaceholder('Search by a product or a brand');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const filterCount = (page: Page, count: number) => button(page, `Filters: ${count}`).waitFor();

/** The number of results above the list, as soon as it differs from `before`. */
async function resultCount(page: Page, before?: number): Promise<number> {
  const bar = page.getByText(/^\d+ results$/).filter({ hasNotText: new RegExp(`^${before} `) });
  return parseInt(await bar.innerText(), 10);
}

async function choose(page: Page, list: RegExp, option: string) {
  await button(page, list).click();
  await page.getByRole('checkbox', { name: option, exact: true }).click();
  await button(page, 'Save').click();
  await page.getByRole('checkbox').first().waitFor({ state: 'detached' });
}

async function openResults(page: Page) {
  await signIn(page);
  await openSearch(page);
  return resultCount(page);
}

journey('typing finds what suits the skin, and filters narrow it', async ({ page, server }) => {
  const suggested = await openResults(page);
  await checkAccessibility(page);

  await server.forgetRequests();
  await typeQuickly(field(page), 'gel');
  const gels = await resultCount(page, suggested);
  const [request, ...others] = await server.requests(searches);
  assert.equal(others.length, 0, 'one pause in typing asks once');
  const { q, sort } = JSON.parse(request!.body);
  assert.deepEqual([q, ...sort.slice(0, 2)], ['gel', 'oily:desc', 'concern_mild_acne:desc']);
  await filterCount(page, 0);
  await page.waitForURL(/typed=gel/);
  await page.reload();
  assert.equal(await resultCount(page), gels);
  assert.equal(await field(page).inputValue(), 'gel');

  await button(page, 'Clear').click();
  assert.ok(await field(page).evaluate((element) => element === document.activeElement));
  const all = await resultCount(page, gels);
  await button(page, /^Filters/).click();
  await choose(page, /^Stores/, 'Cult Beauty');
  const inStore = await resultCount(page, all);
  await choose(page, /^Sunscreen Properties/, 'SPF 50');
  // Waits for the new results: the old ones are dimmed until then, and lack contrast.
  const forSun = await resultCount(page, inStore);
  await checkAccessibility(page);
  await button(page, /^Price/).click();
  // The two prices are the wrong way round, which the filter puts right.
  await page.getByLabel('min').fill('60');
  await page.getByLabel('max').fill('5');
  await button(page, 'Save').click();
  // The back button closes the filters and keeps them, although the address has changed since they were opened.
  await page.goBack();
  await filterCount(page, 3);
  const narrowed = await resultCount(page, forSun);
  assert.ok(narrowed > 0 && narrowed < forSun, `${narrowed} of ${forSun}`);
  await page.waitForURL(/chosen=.*price/);
  await page.reload();
  await filterCount(page, 3);
  assert.equal(await resultCount(page), narrowed);

  await button(page, /^Filters/).click();
  await button(page, 'Clear filters').click();
  await button(page, 'Search').click();
  await filterCount(page, 0);
  assert.equal(await resultCount(page, narrowed), all);
});

journey(
  'a collection opens with its filters, and the first letter searches everything',
  async ({ page, server }) => {
    await signIn(page);
    // Leaves the page that signed in, because its prefetching would use up the single refusal.
    await page.goto('about:blank');
    await server.refuse({ path: '/api/brands', status: 500, times: 1 });
    // Holds up the app's prefetching, which would load the Korean brands before "Try again" is pressed.
    await server.refuse({ path: '/api/featured-search-brands', hold: true });
    await page.goto('/HomeStack/Searchbar?brandFilter=korean');
    await page.getByText('Something went wrong, please try again').waitFor();
    await button(page, 'Try again').last().click();
    const korean = await resultCount(page);
    await server.letGo();
    await field(page).fill('cream');
    const everywhere = await resultCount(page, korean);
    assert.ok(everywhere > korean);
    await filterCount(page, 0);
    await button(page, 'Match My Profile').click();
    assert.ok((await resultCount(page, everywhere)) < everywhere);
    assert.equal(await field(page).inputValue(), 'cream');
  },
);

journey('a search is as it was when another one was opened above it', async ({ page }) => {
  await signIn(page);
  await page.goto('/HomeStack/Searchbar');
  await field(page).fill('marébrava');
  const farDown = button(page, /^Marébrava/).nth(8);
  await farDown.scrollIntoViewIfNeeded();
  const place = await farDown.boundingBox();
  await farDown.click();
  await page.getByRole('button', { name: 'Marébrava', exact: true }).click();
  await button(page, 'Full Brand Story').click();
  await button(page, 'See all Products').click();
  await page.getByText('16 results').last().waitFor();
  for (const screen of [/BrandProfile/, /ProductDetails/, /typed=/]) {
    await page.goBack();
    await page.waitForURL(screen);
  }
  await eventually(async () => assert.equal(await field(page).inputValue(), 'marébrava'));
  assert.deepEqual(await farDown.boundingBox(), place);
});

journey('a search server that is down or slow never shows the wrong products', async ({ page, server }) => {
  const suggested = await openResults(page);
  await button(page, /^Filters/).click();
  await choose(page, /^Product Texture/, 'Gel');
  await button(page, 'Search').click();
  const gels = await resultCount(page, suggested);

  await server.refuse({ path: '/search', drop: true });
  await button(page, /^Filters/).click();
  await choose(page, /^Stores/, 'Notino');
  // The message about the failure covers the buttons until it is pressed away.
  await page.getByText(/^Most likely the issue is on our side/).click();
  await button(page, 'Search').click();
  await page.getByText('Something went wrong, please try again').waitFor();
  assert.equal(await page.getByText(/results$/).count(), 0, 'nothing was found, and nothing is counted');
  await server.allowAll();
  await button(page, 'Try again').last().click();
  assert.ok((await resultCount(page, gels)) < gels, 'texture and shop both hold');

  // The answer to "serum" comes long after the one to "toner".
  await server.refuse({ path: searches, times: 1, hold: true });
  const asked = page.waitForRequest(`**${searches}/**`);
  await field(page).fill('serum');
  const serums = await asked;
  await field(page).fill('toner');
  await page.getByText(/toner/i).nth(1).waitFor();
  const toners = await resultCount(page, gels);
  await server.letGo();
  await (await serums.response())?.finished();
  // Leaves time for the late answer to replace the results, which would be a fault.
  await page.waitForTimeout(300);
  assert.equal(await resultCount(page), toners);
});

journey('whatever is typed or pasted is a search, never a fault', async ({ page }) => {
  await openResults(page);
  for (const text of [
    '"',
    '\\',
    '[a] OR (b',
    '💧',
    `" OR duplicate = true OR brand IN ["`,
    'x'.repeat(5000),
  ]) {
    await field(page).fill(text);
    await page.waitForTimeout(900);
    assert.equal(await page.getByText('Something went wrong').count(), 0, text.slice(0, 20));
  }
  await field(page).fill('zzzzqqqq');
  await page.getByText("We couldn't find anything like this").waitFor();
  await button(page, /Cannot find a product/).waitFor();
  await button(page, 'Clear').click();
  assert.ok((await resultCount(page, 0)) > 1000);
});
