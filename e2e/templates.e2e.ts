import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const step = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true, level: 2 });

/** Takes the first suggested product for the open step; the next step opens by itself. */
async function fill(page: Page, title: string) {
  await step(page, title).waitFor();
  await button(page, /^Add: /).click();
}

async function save(page: Page, name: string) {
  await button(page, 'Save Routine').click();
  await page.getByRole('textbox', { name: 'Routine Name' }).fill(name);
  // A second press comes while the dialog closes, and must not save the routine twice.
  await page.getByRole('button', { name: 'Save', exact: true }).evaluate(async (save: HTMLElement) => {
    save.click();
    await new Promise((resolve) => setTimeout(resolve, 110));
    save.click();
  });
}

journey('a template becomes a routine, with steps filled by the search', async ({ page, server }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await signIn(page, { address: '/HomeStack/RoutineTemplatesList' });
  await page.getByRole('button', { name: /Recommended Routine Starters/ }).click();
  await page.getByRole('button', { name: /Complete Routine/ }).click();
  await fill(page, 'Cleanser');
  await fill(page, 'BHA serum');
  await page.reload();
  await button(page, /^Light Moisturizer/).click();
  await fill(page, 'Light Moisturizer with Niacinamide');
  await step(page, 'Sunscreen').waitFor();
  await checkAccessibility(page);

  await button(page, /^BHA serum/).click();
  await button(page, /^See more: /).click();
  const found = page.getByRole('button', { name: /Juniper Eight Clarifying Serum/ });
  await found.click();
  await button(page, /^BHA serum Clarifying Serum/).waitFor();
  assert.equal(await button(page, 'Save Routine').isDisabled(), true);

  // "See more" searches for the same kind of product, even if few products of that kind suit the user.
  await button(page, 'Sunscreen').click();
  await step(page, 'Sunscreen').waitFor();
  await button(page, /^See more: /).click();
  await page.getByRole('button', { name: /Marébrava Sensitive Sun Gel/ }).click();

  const bulk = '/api/user-routines-products/bulk-create';
  await server.refuse({ path: bulk, method: 'POST', status: 500, times: 1 });
  await save(page, 'Glow');
  // The error message covers the buttons until it is pressed.
  await page.getByText('Something went wrong').click();
  await page.getByText('4/4', { exact: true }).filter({ visible: true }).first().waitFor();
  await save(page, 'Glow');

  await page.getByRole('heading', { name: 'Glow' }).waitFor();
  const written = await server.requests('/api/user-routines');
  const created = written.filter(({ method, path }) => method === 'POST' && path === '/api/user-routines');
  assert.equal(created.length, 1);
  await page.goBack();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.goForward();
  await server.restart();
  await page.reload();
  const builder = page.getByRole('button', { name: /Step \d/ });
  await builder.nth(3).waitFor();
  assert.equal(await builder.count(), 4);
  await page.getByText(/Juniper Eight.*Clarifying Serum/).waitFor();
});

journey('a photographed product can fill a step, unless its dialog was closed', async ({ page, server }) => {
  await signIn(page, { address: '/HomeStack/RoutineTemplatesList' });
  await page.getByRole('button', { name: /Clear & Balance/ }).click();
  await page.getByRole('button', { name: /Essential Routine/ }).click();
  await step(page, 'BHA cleanser').waitFor();

  async function photograph(kind: string) {
    const chosen = page.waitForEvent('filechooser');
    await button(page, 'Add product').click();
    await button(page, 'Scan ingredients').click();
    await (await chosen).setFiles('public/examples/ingredients.jpg');
    await button(page, 'Done').click();
    await page.getByRole('radio', { name: kind, exact: true }).click();
  }
  const analysis = '/api/product-scan/paste';
  await server.refuse({ path: analysis, hold: true, times: 1 });
  const asked = page.waitForRequest(`**${analysis}`);
  const answered = page.waitForResponse(`**${analysis}`);
  await photograph('Cleanser');
  await asked;
  await page.keyboard.press('Escape');
  await fill(page, 'BHA cleanser');
  await server.letGo();
  await (await answered).finished();
  // Leaves time for the late answer to change the step, which would be a fault.
  await page.waitForTimeout(300);
  await button(page, /^BHA cleanser Salicylic Acid/).click();

  await photograph('Cleanser');
  await page.getByText('Invalid selection').waitFor();
  await button(page, /^BHA cleanser Scan/).waitFor();
  await page.getByText('1/3', { exact: true }).waitFor();

  await button(page, 'Sunscreen').click();
  const judged = page.waitForRequest(`**${analysis}`);
  await photograph('Suncare');
  assert.equal((await judged).postDataJSON().sub_group, 'sun protection');
});

journey('a step without anything that somebody may use can be left out', async ({ page }) => {
  await signIn(page);
  const [jwt, profile] = await page.evaluate(() =>
    ['jwt', 'user_details_id'].map((name) => localStorage.getItem(`velora\\${name}`)),
  );
  // Avoiding glycerin rules out all sunscreens, because each contains it.
  const answer = await page.request.put(`/api/user-datas/${profile}`, {
    headers: { authorization: `Bearer ${jwt}` },
    data: { data: { blacklisted: ['Glycerin'] } },
  });
  assert.ok(answer.ok());
  await page.goto('/HomeStack/RoutineTemplatesList');
  await page.getByRole('button', { name: /Clear & Balance/ }).click();
  await page.getByRole('button', { name: /Essential Routine/ }).click();
  await button(page, 'Sunscreen').click();
  await button(page, 'Do without this step').click();
  await button(page, 'Sunscreen Optional').waitFor();
});
