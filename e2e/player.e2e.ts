import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const options = { timezoneId: 'UTC' };
const today = new Date().toISOString().slice(0, 10);
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const playEvening = (page: Page) => page.getByRole('button', { name: /^Evening Routine/ }).click();
/** A message that comes with time. */
const closeNews = (page: Page) =>
  page.addLocatorHandler(page.getByRole('button', { name: 'OK', exact: true }), (ok) => ok.click());
const timer = (page: Page, time: string) =>
  page.getByRole('timer').getByText(time, { exact: true }).waitFor();
const checklist = '/HomeStack/HomeScreen/Routines';
/** What the checklist shows of each product. */
const ticks = async (page: Page) => {
  await page.getByRole('checkbox').first().waitFor();
  return page
    .getByRole('checkbox')
    .evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-checked') === 'true'));
};

journey(
  'the evening is played by the clock, and what was skipped stays open',
  async ({ page, openPhone }) => {
    await page.clock.install({ time: `${today}T21:00:00Z` });
    await signIn(page);
    await playEvening(page);
    await timer(page, '1:00');
    await checkAccessibility(page);

    await press(page, 'Play');
    for (const count of ['4', '3', '2', '1']) {
      await timer(page, count);
      await page.clock.fastForward(1000);
    }
    await timer(page, '59s');
    await press(page, 'Pause');
    const left = await page.getByRole('timer').textContent();
    await page.clock.fastForward(30_000);
    await timer(page, left!);
    await press(page, 'Play');
    // The phone sleeps, and no frame is drawn until it wakes.
    await page.clock.fastForward(90_000);
    await page.getByRole('button', { name: 'Play', exact: true }).waitFor();
    // Nobody skips a step before having seen it.
    await page.clock.fastForward(1000);

    await press(page, 'Skip');
    await press(page, 'Finish');
    await page.getByRole('heading', { name: 'Routine Summary' }).waitFor();
    await checkAccessibility(page);
    await press(page, 'Done');
    // News had come meanwhile, and waited.
    await press(page, 'OK');
    await page.getByRole('button', { name: /^Evening Routine.*2\/3/ }).waitFor();

    const other = await openPhone();
    await other.clock.install({ time: `${today}T21:10:00Z` });
    await signIn(other, { address: checklist });
    assert.deepEqual(await ticks(other), [true, false, true]);
  },
  options,
);

journey(
  'what was done counts for the evening on which it began, however the player is left',
  async ({ page, server }) => {
    await page.clock.install({ time: `${today}T23:58:00Z` });
    await closeNews(page);
    await signIn(page);
    await playEvening(page);
    // Nobody skips a step before having seen it.
    await timer(page, '1:00');
    // The second tap would tick off a product that nobody has seen. On a busy machine it comes late: time waits.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
    await page.clock.resume();
    await timer(page, '30s');
    // Closed in the middle.
    await page.goto(checklist);
    assert.deepEqual(await ticks(page), [true, false, false]);

    await page.goto('/');
    await playEvening(page);
    await timer(page, '30s');
    await page.clock.fastForward(180_000);
    // Loaded anew in the same night, it is still that evening.
    await page.reload();
    await timer(page, '30s');
    await page.clock.fastForward(1000);
    await press(page, 'Next');
    await page.goBack();
    const late = page.getByRole('button', { name: "It's late, but not too late!" });
    await late.click();
    await press(page, 'Finish');
    await press(page, 'Done');
    await late.waitFor({ state: 'detached' });

    await eventually(async () => {
      const logs = (await server.requests('/api/log-tracker-routines'))
        .filter(({ body }) => /true/.test(body))
        .map(({ body }) => JSON.parse(body).data);
      assert.deepEqual([...new Set(logs.map(({ log_date }) => log_date))], [today]);
      assert.deepEqual(Object.values(logs.at(-1).routine_log.pmList), [true, true, true]);
    });
  },
  options,
);
