import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { journey } from './support/journey';
import { signIn } from './support/signIn';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const address = (page: Page) => new URL(page.url()).pathname;

journey('tabs, sheets, back and reload lead where a person expects', async ({ page }) => {
  await page.clock.install({ time: new Date('2027-03-05T17:45') });
  await signIn(page);
  for (const name of ['Morning', 'Search', 'You', 'Home']) {
    await tab(page, name).click();
    assert.equal(await tab(page, name).getAttribute('aria-selected'), 'true');
  }

  await tab(page, 'Morning').waitFor();
  await page.clock.fastForward(15 * 60_000);
  await tab(page, 'Evening').waitFor();

  await page.goto('/HomeStack/NoteScreen?noteId=3');
  await heading(page, 'Note').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await tab(page, 'Home').waitFor();

  await tab(page, 'You').click();
  await page.getByRole('button', { name: 'App settings' }).click();
  await heading(page, 'Settings').first().waitFor();
  await page.reload();
  await heading(page, 'Settings').first().waitFor();
  assert.equal(address(page), '/ProfileStack/Settings');

  await page.getByRole('button', { name: 'Notification Settings' }).press('Enter');
  await heading(page, 'Notification Settings').waitFor();
  await page.getByRole('button', { name: 'Go back' }).press('Enter');
  await page.locator(':focus', { hasText: 'Notification Settings' }).waitFor();

  await page.getByRole('button', { name: 'Go back' }).click();
  await tab(page, 'Home').waitFor();
  await page.goForward();
});

journey('another language is spoken at once, and the screen stays where it was', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/RoutinesStack/SingleTrackerScreen?mode=notes');
  await heading(page, 'Notes').waitFor();
  await page
    .getByText(/, 20\d\d \d/)
    .first()
    .waitFor();
  await server.forgetRequests();
  await page.evaluate(() => {
    localStorage.setItem('velora\\app.language', 'es');
    // `storage` events fire only in other tabs, so this one is simulated.
    dispatchEvent(new StorageEvent('storage', { key: 'velora\\app.language' }));
  });
  await heading(page, 'Notas').waitFor();
  await page
    .getByText(/ de 20\d\d \d/)
    .first()
    .waitFor();
  assert.equal(address(page), '/RoutinesStack/SingleTrackerScreen');
  assert.deepEqual(await server.requests('/api/firebase/auth'), []);
});

journey('a link opens its screen, and a hostile one opens nothing', async ({ page }) => {
  await page.goto('/ProfileStack/Settings');
  await page.getByRole('heading', { name: 'Understand Your Skin' }).waitFor();

  await signIn(page);
  await page.goto('/ProfileStack/SettingsScreen?eKey=gender');
  await heading(page, 'Biological sex').waitFor();

  for (const link of [
    '/Nowhere/AtAll',
    '/ProfileStack/%E0%A4%A',
    '/ExploreStack/ReviewsScreen?product_id=__proto__',
    '/WebViewScreen?url=https://velora.example.org',
  ]) {
    await page.goto(link);
    await tab(page, 'Home').waitFor();
    assert.equal(await page.locator('iframe').count(), 0);
  }
});

journey('the time spent in the app is reported with the screens visited', async ({ page, server }) => {
  await page.clock.install();
  await signIn(page);
  await page.waitForLoadState('networkidle');
  await tab(page, 'You').click();
  // Sessions from a minute on are reported. This one stays well below, since clicks take time on a busy machine.
  await page.clock.runFor(15_000);
  await tab(page, 'Home').click();
  await page.clock.runFor(5_000);
  await server.forgetRequests();
  await page.clock.fastForward(600_000);
  const reported = page.waitForResponse(/log-app-open-users/);
  await tab(page, 'Search').click();
  await reported;
  const reports = await server.requests('/api/log-app-open-users/');
  assert.equal(reports.length, 1, 'shorter stretches are not worth a report');
  const { session } = JSON.parse(reports[0]!.body).data;
  const { session_length: minutes } = session;
  assert.ok(minutes >= 10 && minutes < 11, `${minutes} minutes`);
  assert.deepEqual(session.screens.slice(-2), ['ProfileTab', 'HomeTab']);
});

journey(
  'Escape closes a dialog, then the sheet below it, and a sheet whose text is written',
  async ({ page }) => {
    await signIn(page, { address: '/ProfileStack/FaceScannerHistory' });
    await page.getByRole('button', { name: 'Info' }).click();
    const dialog = page.getByRole('dialog');
    await dialog.waitFor();
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
    await heading(page, 'Past Scans').waitFor();
    await page.keyboard.press('Escape');
    await tab(page, 'Home').waitFor();

    await page.goto('/HomeStack/NoteScreen');
    await page.getByRole('textbox').fill('Slept well');
    await page.keyboard.press('Escape');
    await tab(page, 'Home').waitFor();
  },
);

journey.describe(() => {
  journey.use({ serverSettings: { NEWEST_APP_VERSION: '99.0.0' } });

  journey('somebody with an old version is invited to update, once home has settled', async ({ page }) => {
    await page.clock.install();
    await signIn(page);
    await page.clock.runFor(5_000);
    await heading(page, 'New version available').waitFor();
    await page.keyboard.press('Escape');
    await heading(page, 'New version available').waitFor({ state: 'detached' });
  });
});

journey(
  'a mouse drags a row that is wider than its place, and presses only what it clicks',
  async ({ openPhone }) => {
    const page = await openPhone({ hasTouch: false });
    await signIn(page);
    const shortcut = page.getByRole('button', { name: 'Scan barcode' });
    const { x, y } = (await shortcut.boundingBox())!;
    await page.mouse.move(x + 40, y + 20);
    await page.mouse.down();
    await page.mouse.move(x - 60, y + 20, { steps: 5 });
    await page.mouse.up();
    const moved = (await shortcut.boundingBox())!;
    assert.ok(moved.x < x - 50, `the row moved from ${x} to ${moved.x}`);
    await page.waitForTimeout(300);
    assert.match(page.url(), /HomeTab|\/$/);

    await shortcut.click();
    await page.waitForURL(/Scanner/);
  },
);

journey('the keyboard passes a whole screen, and the tab bar covers none of its stops', async ({ page }) => {
  await signIn(page);
  // Waits until the whole screen has loaded: blocks that appear later would move the focused element.
  const last = page.getByRole('button', { name: 'Youtube' });
  const placeOfLast = async () => (await last.boundingBox())!.y;
  for (let place = NaN; place !== (await placeOfLast()); await page.waitForTimeout(1000))
    place = await placeOfLast();
  await page.getByRole('button', { name: 'Find products' }).focus();
  const barTop = (await tab(page, 'Home').boundingBox())!.y;
  const focused = page.locator(':focus');
  let stops = 0;
  for (; (await focused.getAttribute('role')) !== 'tab'; stops += 1) {
    assert.ok(stops < 60, 'the tab bar is never reached');
    const { y, height } = (await focused.boundingBox())!;
    if (height < barTop / 2) assert.ok(y + height <= barTop, `covered: ${await focused.textContent()}`);
    await page.keyboard.press('Tab');
  }
  assert.ok(stops > 5);
});
