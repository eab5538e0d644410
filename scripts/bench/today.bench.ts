import type { Page } from '@playwright/test';

import { middleOf } from './measure';
import { onDemoPhone } from './onDemoPhone';

const address = '/HomeStack/HomeScreen/Routines';
const threeYears = 3 * 365;

/** Milliseconds from the request of the page until the first product can be ticked off. */
async function timeToChecklist(page: Page): Promise<number> {
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => document.querySelector('[role=checkbox]'));
  return page.evaluate(() => performance.now());
}

/** A rating, a mood, a note and a routine for every day before the demo account's own. */
async function addThreeYearsOfLogs(page: Page) {
  await page.evaluate(async (days) => {
    const headers = {
      'Content-Type': 'application/json',
      Authorization: `Bearer ${localStorage.getItem('velora\\jwt')}`,
    };
    const routine_log = { amList: { 1: true, 2: false }, pmList: { 1: true } };
    const logs = {
      'log-skin-ratings': { rating: 4, skin_tags: ['smooth', 'firm'] },
      'log-mood-ratings': { rating: 'content' },
      'log-routine-notes': { note: 'Calm skin, slept well.' },
      'log-tracker-routines': { routine_log, product_log: [] },
    };
    for (let day = 0; day < days; day++) {
      const log_date = new Date(Date.UTC(2020, 0, 1 + day)).toISOString().slice(0, 10);
      const requests = Object.entries(logs).map(([collection, fields]) =>
        fetch(`/api/${collection}`, {
          method: 'POST',
          headers,
          body: JSON.stringify({ data: { log_date, ...fields } }),
        }),
      );
      const refused = (await Promise.all(requests)).find(({ ok }) => !ok);
      if (refused) throw new Error(`A log was answered with ${refused.status}`);
    }
  }, threeYears);
}

export const bench = () =>
  onDemoPhone(address, async (page) => {
    const before = await middleOf(7, () => timeToChecklist(page));
    await addThreeYearsOfLogs(page);
    const after = await middleOf(7, () => timeToChecklist(page));
    return [
      { what: 'today with three more years of logs', milliseconds: after, atMost: Math.ceil(before * 1.1) },
    ];
  });
