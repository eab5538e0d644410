import type { CDPSession, Page } from 'playwright-core';

import { middleOf } from './measure';
import { onDemoPhone } from './onDemoPhone';

const threeYears = 3 * 365;
const monthsBack = 30;

/** The statistics of every day before the demo account's own, as the app writes them. */
async function addThreeYears(page: Page) {
  await page.evaluate(async (days) => {
    const account = JSON.parse(localStorage.getItem('firebase:authUser:local-cloud-key:[DEFAULT]')!);
    const documents = 'projects/velora-local/databases/(default)/documents';
    const count = { integerValue: '2' };
    const half = { mapValue: { fields: { used: count, missed: { integerValue: '0' }, total: count } } };
    const fields = { moods: count, notes: count, products: { booleanValue: true }, am: half, pm: half };
    const writes = Array.from({ length: days }, (_, daysAgo) => {
      const day = new Date(Date.now() - (daysAgo + 100) * 86_400_000).toISOString().slice(0, 10);
      return { update: { name: `${documents}/routine_journal/${account.uid}/daily_stats/${day}`, fields } };
    });
    for (let start = 0; start < days; start += 400) {
      const answer = await fetch(`/v1/${documents}:commit`, {
        method: 'POST',
        headers: { Authorization: `Bearer ${account.stsTokenManager.accessToken}` },
        body: JSON.stringify({ writes: writes.slice(start, start + 400) }),
      });
      if (!answer.ok) throw new Error(`The days were answered with ${answer.status}`);
    }
  }, threeYears);
}

/** Milliseconds that the page works until the month before is painted; what else the machine does is left out. */
async function timeToTurnBack(page: Page, devTools: CDPSession): Promise<number> {
  const worked = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  const month = page.locator('[aria-live=polite]').last();
  const arrow = await month.locator('xpath=preceding-sibling::*').elementHandle();
  const name = await month.textContent();
  const before = await worked();
  await arrow!.evaluate(async (button) => {
    (button as HTMLElement).click();
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
  });
  const taken = (await worked()) - before;
  if ((await month.textContent()) === name) throw new Error('The month did not change with the next frame');
  return taken;
}

export const bench = () =>
  onDemoPhone('calendar', '/', async (page) => {
    await addThreeYears(page);
    await page.goto('/RoutinesStack/CalendarTrackerScreen');
    await page.locator('[aria-live=polite]').last().waitFor();
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const middle = await middleOf(monthsBack, async () => {
      // Two presses at once would count as one.
      await page.waitForTimeout(600);
      return timeToTurnBack(page, devTools);
    });
    const dots = await page.getByRole('button', { name: /Emotions, Products, Notes$/ }).count();
    if (dots < 28) throw new Error(`Only ${dots} days of a month ${monthsBack} months ago have their dots`);
    return [{ what: 'another month of a calendar of three years', milliseconds: middle, atMost: 17 }];
  });
