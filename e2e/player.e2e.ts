import assert from 'node:assert/strict';

import dayjs from 'dayjs';
import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const today = dayjs().startOf('day');
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const playEvening = (page: Page) => page.getByRole('button', { name: /^Evening Routine/ }).click();
/** Pauses the page's clock: only `runFor` and `fastForward` move it, until `resume`. */
const stopTime = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
const timer = (page: Page, time: string) => page.getByRole('timer').getByText(time, { exact: true });
const checklist = '/HomeStack/HomeScreen/Routines';
/** Whether each of the three products is ticked. Before the routine arrives, the checklist shows ticked ones alone. */
const ticks = async (page: Page) => {
  await page.getByRole('checkbox').nth(2).waitFor();
  return page
    .getByRole('checkbox')
    .evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-checked') === 'true'));
};

journey(
  'the evening is played by the clock, and what was skipped stays open',
  async ({ page, server, openPhone }) => {
    await server.allowAll();
    await page.clock.install({ time: today.hour(21).toDate() });
    await signIn(page);
    await playEvening(page);
    await timer(page, '1:00').waitFor();
    await checkAccessibility(page);

    await stopTime(page);
    await press(page, 'Play');
    // Moves the clock in small steps, or a busy machine would miss some of the seconds.
    for (const time of ['4', '3', '2', '1', '59s']) {
      while (!(await timer(page, time).isVisible())) await page.clock.runFor(100);
    }
    await press(page, 'Pause');
    const left = await page.getByRole('timer').textContent();
    await page.clock.fastForward(30_000);
    await timer(page, left!).waitFor();
    await page.clock.resume();
    await press(page, 'Play');
    // The phone sleeps, and no frame is drawn until it wakes.
    await page.clock.fastForward(90_000);
    await page.getByRole('button', { name: 'Play', exact: true }).waitFor();
    // The player ignores presses right after a step has appeared.
    await page.clock.fastForward(1000);

    await press(page, 'Skip');
    await press(page, 'Finish');
    await page.getByRole('heading', { name: 'Routine Summary' }).waitFor();
    await checkAccessibility(page);
    await press(page, 'Done');
    // A message to all users has arrived during the routine, and is only shown after it.
    await press(page, 'OK');
    await page.getByRole('button', { name: /^Evening Routine.*2\/3/ }).waitFor();

    const other = await openPhone();
    await other.clock.install({ time: today.hour(21).minute(10).toDate() });
    await signIn(other, { address: checklist });
    assert.deepEqual(await ticks(other), [true, false, true]);
  },
);

journey(
  'what was done counts for the evening on which it began, however the player is left',
  async ({ page, server }) => {
    await page.clock.install({ time: today.hour(23).minute(45).toDate() });
    await signIn(page);
    await playEvening(page);
    // The player ignores presses right after a step has appeared.
    await timer(page, '1:00').waitFor();
    // The second tap of a double tap must not tick off the next product.
    await stopTime(page);
    await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
    await page.clock.resume();
    await timer(page, '30s').waitFor();
    // The player is closed in the middle of the routine.
    await page.goto(checklist);
    assert.deepEqual(await ticks(page), [true, false, false]);

    await page.goto('/');
    await playEvening(page);
    await timer(page, '30s').waitFor();
    await page.clock.fastForward(15 * 60_000);
    // After midnight, a reload still continues the evening's routine.
    await page.reload();
    await timer(page, '30s').waitFor();
    await page.clock.fastForward(1000);
    await press(page, 'Next');
    await page.goBack();
    const late = page.getByRole('button', { name: "It's late, but not too late!" });
    await late.click();
    await page.getByRole('button', { name: 'Finish', exact: true }).waitFor();
    await page.clock.fastForward(1000);
    await press(page, 'Finish');
    await press(page, 'Done');
    await late.waitFor({ state: 'detached' });

    await eventually(async () => {
      const logs = (await server.requests('/api/log-tracker-routines'))
        .filter(({ body }) => /true/.test(body))
        .map(({ body }) => JSON.parse(body).data);
      assert.deepEqual([...new Set(logs.map(({ log_date }) => log_date))], [today.format('YYYY-MM-DD')]);
      assert.deepEqual(Object.values(logs.at(-1).routine_log.pmList), [true, true, true]);
    });
  },
);
