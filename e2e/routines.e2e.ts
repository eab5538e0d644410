import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { standInForNotifications } from './support/notifications';
import { signIn } from './support/signIn';
import { whenSent } from './support/whenSent';

const openSettings = (page: Page) => page.goto('/RoutinesStack/RoutineSettings');
const name = (page: Page) => page.getByRole('textbox', { name: 'Routine Name' });

/** Drags a product to the top of the list with a long press. `arrow` is the name of its "up" button. */
async function dragUp(page: Page, arrow: RegExp) {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
  const isOnTop = () => page.getByRole('button', { name: arrow, disabled: true }).isVisible();
  // Repeated, because products can't be dragged until the list has measured them.
  while (!(await isOnTop())) {
    const { x, y } = (await button(page, arrow).boundingBox())!;
    await touch('touchStart', { x: x / 2, y: y + 14 });
    await page.waitForTimeout(500);
    for (let up = 0; up <= 120; up += 10) await touch('touchMove', { x: x / 2, y: y + 14 - up });
    await page.waitForTimeout(300);
    await touch('touchEnd');
    await page.waitForTimeout(300);
  }
}

journey('a new name that was refused comes back after a restart, and stays', async ({ page, server }) => {
  await signIn(page);
  await openSettings(page);
  await name(page).waitFor();
  await checkAccessibility(page);
  await name(page).fill('My winter routine');
  await server.refuse({ path: '/api/user-routines', method: 'PUT', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  const stored = whenSent(page, 'My winter routine');
  await page.reload();
  await stored;

  await server.restart();
  await openSettings(page);
  await page.waitForFunction(() => document.querySelector('input')?.value === 'My winter routine');
});

journey('a daily reminder is kept, leads to the routine of the day, and is taken away', async ({ page }) => {
  const notifications = await standInForNotifications(page);
  await page.clock.install({ time: new Date('2027-03-05T19:00') });
  await signIn(page);
  await openSettings(page);
  const evening = (time: string) => page.getByRole('button', { name: `Evening Routine: ${time}` });
  await evening('Select').click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Select' });
  await page.getByLabel('Daily Reminder').fill('');
  assert.ok(await confirm.isDisabled());
  await page.getByLabel('Daily Reminder').fill('20:30');
  await checkAccessibility(page);
  await confirm.click();
  await evening('8:30 PM').waitFor();
  await page.reload();
  await evening('8:30 PM').waitFor();

  await page.clock.fastForward(2 * 3_600_000);
  await page.getByText('Time for your evening routine!').waitFor();
  await notifications.press();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Evening', selected: true }).waitFor();

  await openSettings(page);
  await page.getByRole('button', { name: 'Delete: Evening Routine' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await evening('Select').waitFor();
});

journey(
  'who refuses notifications finds the chosen time again, and is told of silent reminders',
  async ({ page }) => {
    await signIn(page);
    await openSettings(page);
    await page.getByRole('button', { name: 'Evening Routine: Select' }).click();
    await page.getByLabel('Daily Reminder').fill('21:15');
    const choose = () => page.getByRole('dialog').getByRole('button', { name: 'Select' }).click();
    await choose();
    const refusal = page.getByText('Please enable notifications to use this feature');
    await refusal.waitFor();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await refusal.waitFor({ state: 'detached' });

    await page.context().grantPermissions(['notifications']);
    await choose();
    await page.getByRole('button', { name: 'Evening Routine: 9:15 PM' }).waitFor();
    await page.context().clearPermissions();
    await page.reload();
    await refusal.waitFor();
  },
);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true }).click();

async function choose(page: Page, setting: string, choice: string | RegExp) {
  await button(page, `${setting}: `).click();
  await page.getByRole('radio', { name: choice }).click();
}

/** Adds a product from the shelf to the open routine; then its schedule opens. */
async function addFromShelf(page: Page, product: RegExp) {
  await button(page, 'Add Product').click();
  await button(page, /^Shelf/).click();
  await button(page, product).click();
  await button(page, 'Smart Schedule').waitFor();
}

journey('a routine is made, scheduled and sorted, and the same after a restart', async ({ page, server }) => {
  await signIn(page, { address: '/RoutinesStack/NewRoutine' });
  await name(page).fill('Travel light');
  await server.refuse({ path: '/api/user-routines', method: 'POST', status: 500, times: 1 });
  await save(page);
  await page.getByText('Something went wrong').click();
  // The server creates the routine, but the page is reloaded before the answer arrives.
  const isMade = new Promise((made) => {
    void page.route(/user-routines\/?$/, (route) => route.fetch().then(made), { times: 1 });
  });
  await server.forgetRequests();
  await save(page);
  await isMade;
  await page.reload();
  await save(page);
  await page.getByText('No products', { exact: true }).waitFor();
  const sent = await server.requests('/api/user-routines');
  assert.equal(sent.filter(({ method }) => method === 'POST').length, 1);
  await checkAccessibility(page);

  // A product that the server refused is not in the routine: it can be added again.
  await server.refuse({ path: '/api/user-routines-products', method: 'POST', status: 500, times: 1 });
  await button(page, 'Add Product').click();
  await checkAccessibility(page);
  await button(page, /^Shelf/).click();
  await button(page, /Willow Bark/).click();
  await page.getByText('Something went wrong').click();
  await button(page, /^Shelf/).click();
  await button(page, /Willow Bark/).click();
  await button(page, 'Smart Schedule').click();
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();
  await button(page, 'Step Type: Serum').waitFor();
  await checkAccessibility(page);
  await save(page);

  await addFromShelf(page, /Gel Wash/);
  await choose(page, 'Routine Step', 'Cleansing');
  await choose(page, 'Frequency', 'Daily');
  await server.refuse({ path: '/api/user-routines-products', method: 'PUT', status: 500, times: 1 });
  await save(page);
  await button(page, 'Try again').waitFor();
  await page.reload();

  await addFromShelf(page, /Peel Pads/);
  await choose(page, 'Frequency', 'On rotation');
  const saveButton = page.getByRole('button', { name: 'Save', exact: true });
  assert.ok(await saveButton.isDisabled());
  await choose(page, 'Switch with', /Willow Bark/);
  await choose(page, 'Repeat every', '2');
  await save(page);

  await button(page, 'Reorder').click();
  await dragUp(page, /^Move up: .*Gel Wash/);
  await dragUp(page, /^Move up: .*Willow Bark/);
  const up = button(page, /^Move up: .*Gel Wash/);
  await up.press('Enter');
  await page.getByRole('button', { name: /^Move up: .*Gel Wash/, disabled: true }).waitFor();
  assert.ok(await up.evaluate((arrow) => arrow === document.activeElement));
  await checkAccessibility(page);
  await button(page, 'Save Order').click();

  const steps = () => page.getByRole('heading', { level: 2 }).allInnerTexts();
  await button(page, /^Step 2.*Peel Pads/).waitFor();
  // The order in the DOM must match the screen, because the Tab key follows it.
  assert.deepEqual(await steps(), ['Cleansing Step', 'Treatment Step']);
  await button(page, 'Preview').click();
  await page.getByText('Switch every 2 applications').waitFor();
  await checkAccessibility(page);
  await button(page, 'Close').click();
  await server.restart();
  await page.reload();
  await button(page, /^Step 2.*Peel Pads/).waitFor();
  assert.deepEqual(await steps(), ['Cleansing Step', 'Treatment Step']);
});

journey('a product that is left without a half of the day is shown as unfinished', async ({ page }) => {
  await signIn(page, { address: '/RoutinesStack/RoutineBuilderStack' });
  const missing = page.getByText('missing', { exact: true });
  await button(page, /Willow Bark/).click();
  await page.getByRole('button', { name: 'AM', exact: true }).click();
  assert.equal(await missing.count(), 0);
  await save(page);
  await missing.waitFor();
});

journey('an interval counts from the day on which it is chosen', async ({ page }) => {
  // The demo account's product was added three months ago, and the interval must not count from then.
  await signIn(page, { address: '/RoutinesStack/RoutineBuilderStack' });
  await button(page, /Willow Bark/).click();
  await choose(page, 'Frequency', 'Custom interval');
  await choose(page, 'Repeat every', '2');
  await choose(page, 'Unit', 'Weeks');
  await choose(page, 'Start after', '3');
  await save(page);
  await button(page, /^Step \d.*Willow Bark|Willow Bark.*Step \d/).waitFor();
  const isDueIn = async (days: number) => {
    const date = dayjs().add(days, 'day').format('YYYY-MM-DD');
    await page.goto(`/RoutinesStack/RoutineSchedulePreview?date=${date}`);
    await page.getByText('Gentle Gel Wash').first().waitFor();
    return page.getByText('Willow Bark').isVisible();
  };
  assert.deepEqual([await isDueIn(3), await isDueIn(10)], [true, false]);
});

journey('a product whose adding is not answered is in the routine once', async ({ page }) => {
  await signIn(page, { address: '/ExploreStack/ProductDetails?item=70' });
  const add = async () => {
    await button(page, 'Actions').click();
    await button(page, 'Add to your current routine').click();
  };
  // The server adds the product, but its answer is lost, and so is the next request for the routine.
  await page.route(
    /user-routines-products/,
    async (route) => {
      await route.fetch();
      await page.route(/user-routines\/\d/, (reading) => reading.abort(), { times: 1 });
      await route.abort();
    },
    { times: 1 },
  );
  await add();
  await page.getByText('Something went wrong').click();
  await add();
  await button(page, 'Smart Schedule').waitFor();
  await page.goto('/RoutinesStack/RoutineBuilderStack');
  await page.getByText('Polishing Lotion Toner').first().waitFor();
  assert.equal(await page.getByText('Polishing Lotion Toner').count(), 1);
});
