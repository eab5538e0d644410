import type { CDPSession, Page } from '@playwright/test';

import { addThreeYears } from './addThreeYears';
import { middleOf } from './measure';
import { onDemoPhone } from './onDemoPhone';

const monthsBack = 30;

/** The processor time in milliseconds, without that of other programs, until the month before is painted. */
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
  onDemoPhone('/', async (page) => {
    await addThreeYears(page);
    await page.goto('/RoutinesStack/CalendarTrackerScreen');
    await page.locator('[aria-live=polite]').last().waitFor();
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const middle = await middleOf(monthsBack, async () => {
      // Two presses in quick succession would count as one.
      await page.waitForTimeout(600);
      return timeToTurnBack(page, devTools);
    });
    const dots = await page.getByRole('button', { name: /Emotions, Products, Notes$/ }).count();
    if (dots < 28) throw new Error(`Only ${dots} days of a month ${monthsBack} months ago have their dots`);
    return [{ what: 'another month of a calendar of three years', milliseconds: middle, atMost: 20 }];
  });
