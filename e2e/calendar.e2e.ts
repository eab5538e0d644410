import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { longDate } from './support/browser';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { patience } from './support/patience';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Opens the next or the previous month of the calendar; `month` counts from the current one. Gives its first day. */
async function turnTo(page: Page, month: number): Promise<Date> {
  const now = new Date();
  const first = new Date(now.getFullYear(), now.getMonth() + month);
  const name = first.toLocaleDateString('en-US', { month: 'long', year: 'numeric' });
  await page.getByRole('button', { name, exact: true }).click();
  return first;
}

journey(
  'the calendar tells of any day what was used and felt, and of a day to come what is due',
  async ({ page }) => {
    const marks = page.getByRole('img', { name: /^(Used|Not used)$/ });
    const used = page.getByRole('img', { name: 'Used', exact: true });
    await signIn(page, { address: '/HomeStack/HomeScreen/Routines' });
    await button(page, /^Radiant/).click();
    await button(page, 'Calendar').click();
    await button(page, `${longDate()}, Emotions`).waitFor();
    await turnTo(page, -1);
    await turnTo(page, -2);
    await button(page, /Emotions.*Products/).click();
    const date = await page.getByRole('heading', { level: 1 }).last().textContent();
    const [morning, evening] = await page.getByRole('button', { name: /\d\/\d/ }).allTextContents();
    const [usedOfDay, dueOfDay] = [0, 1].map((place) =>
      [morning, evening].reduce((sum, text) => sum + Number(/(\d+)\/(\d+)/.exec(text!)![place + 1]), 0),
    );
    await checkAccessibility(page);

    await button(page, /^You logged \d+ feeling/).click();
    const feeling = page.getByText(new RegExp(`^\\w+, ${date}`));
    await feeling.first().waitFor();
    await checkAccessibility(page);
    await button(page, 'Close').click();

    await button(page, /\d\/\d/).click();
    await marks.first().waitFor();
    assert.deepEqual([await used.count(), await marks.count()], [usedOfDay, dueOfDay]);
    await checkAccessibility(page);
    // The address holds only the date, so after a reload the day's log has to be fetched.
    await page.reload();
    await marks.first().waitFor();
    assert.equal(await used.count(), usedOfDay);

    await page.goto('/RoutinesStack/CalendarTrackerScreen');
    await button(page, longDate(await turnTo(page, 1))).click();
    await page.getByRole('heading', { name: 'Morning Routine' }).waitFor();
    assert.equal(await marks.count(), 0);
  },
);

journey('a calendar that the server fails to send can be asked for again', async ({ page, server }) => {
  await signIn(page);
  await server.refuse({ path: '/v1/projects', status: 500 });
  await page.goto('/RoutinesStack/CalendarTrackerScreen');
  // The message comes late, because the app repeats the request three times first.
  await page.getByText('Error loading calendar').waitFor({ timeout: 4 * patience });
  await server.allowAll();
  await button(page, 'Try again').click();
  await button(page, 'Show Today').waitFor();
});
