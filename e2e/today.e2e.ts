import assert from 'node:assert/strict';

import dayjs from 'dayjs';
import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { patience } from './support/patience';
import { signIn } from './support/signIn';

const address = '/HomeStack/HomeScreen/Routines';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const product = (page: Page) => page.getByRole('checkbox').first();
const logged = (page: Page, times: number) =>
  page.getByRole('button', { name: `You've logged ${times} time` });

journey(
  'what was used, seen, felt and noted is there after a restart',
  async ({ page, server, openPhone }) => {
    await signIn(page, { address });
    await product(page).press('Space');
    // The page is closed before the tick was sent.
    await page.reload();
    assert.ok(await product(page).isChecked());

    await button(page, /^Great/).click();
    await button(page, 'balanced oil').click();
    await button(page, 'Show more options').click();
    await button(page, 'firm').click();
    await checkAccessibility(page);
    await button(page, 'Save').click();
    await button(page, /^Radiant/).click();
    await button(page, "Add what's on your mind").click();
    await page.getByRole('textbox').fill('Slept well');
    await page.goBack();
    await button(page, "Add what's on your mind").click();
    assert.equal(await page.getByRole('textbox').inputValue(), 'Slept well');
    await checkAccessibility(page);
    // The second click of a double click must not press the feeling that lies below the closed dialog.
    await button(page, 'Save').dblclick();
    await button(page, 'Slept well').waitFor();
    await logged(page, 1).nth(1).waitFor();
    await checkAccessibility(page);

    await server.restart();
    const other = await openPhone();
    await signIn(other, { address });
    assert.ok(await product(other).isChecked());
    await button(other, 'Slept well').waitFor();
    await logged(other, 1).first().click();
    await other.getByText('balanced oil, firm').waitFor();
    await button(other, 'Delete: Great, ').click();
    await other.getByRole('button', { name: 'Delete', exact: true }).click();
    await logged(other, 1).nth(1).waitFor({ state: 'detached' });
  },
);

journey(
  'a day that is ticked off raises the streak by one, and a tick taken back lowers it',
  async ({ page }) => {
    await signIn(page);
    const tab = (name: string | RegExp) => page.getByRole('tab', { name }).click();
    const routines = /Morning|Evening/;
    const streak = (days: number | string) =>
      page.getByRole('button', { name: new RegExp(`Streak ${days} day`, 'i') });
    const before = (await streak('\\d+').innerText()).replace(/\s+/g, ' ');
    const days = Number(/Streak (\d+)/.exec(before)![1]);

    await tab(routines);
    for (const half of ['Morning', 'Evening']) {
      await page.getByRole('radio', { name: half }).click();
      for (const due of await page.getByRole('checkbox').all()) await due.click();
    }
    await tab('Home');
    await streak(days + 1).waitFor();

    // A product that is removed from the routine stays in the record of the day on which it was used.
    await page.goto('/RoutinesStack/RoutineBuilderStack');
    await button(page, /Gentle Gel Wash/).click();
    await button(page, 'Delete product').click();
    const isDeleted = page.waitForResponse((answer) => answer.request().method() === 'DELETE');
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
    await isDeleted;
    await page.goto('/RoutinesStack/CalendarTrackerScreen');
    await button(page, /\b(\d+)\/\1\b/).click();
    await page.getByText('Gentle Gel Wash').filter({ visible: true }).first().waitFor();
    await page.goto('/');
    await streak(days + 1).waitFor();
    await tab(routines);
    await page.getByRole('checkbox').last().click();
    await tab('Home');
    await streak(days).waitFor();
  },
);

journey('what a lost network keeps back stays in sight until it is sent', async ({ page, server }) => {
  await signIn(page, { address });
  await product(page).waitFor();
  await server.refuse({ path: '/api/log-mood-ratings', method: 'POST', drop: true });
  const unsaved = page.getByText('Not saved yet').first();
  await button(page, /^Stressed/).click();
  await unsaved.waitFor();
  // The message about the unsaved mood stays on the screen, and must not cover other buttons.
  await button(page, 'Calendar').click({ trial: true });
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: /Morning|Evening/ }).click();
  await page.reload();
  await unsaved.waitFor();
  await server.allowAll();
  await button(page, 'Try again').click();
  await logged(page, 1).waitFor();
  // Takes long, because the unanswered request could still arrive: the outbox sends it again only after a timeout.
  await unsaved.waitFor({ state: 'detached', timeout: 6 * patience });
});

journey('a connection that dies holds nothing up for long', async ({ page, server }) => {
  await page.clock.install();
  await signIn(page, { address });
  await server.refuse({ path: '/api/log-mood-ratings', method: 'POST', hold: true, times: 1 });
  const isAsked = page.waitForRequest(/log-mood-ratings/);
  await button(page, /^Stressed/).click();
  await isAsked;
  await page.clock.fastForward(31_000);
  await page.getByText('Not saved yet').first().waitFor();

  await server.refuse({ path: '/api/routine-templates', hold: true, times: 1 });
  await page.goto('/HomeStack/RoutineTemplatesList');
  await page.getByRole('heading', { name: 'Routine Starters' }).waitFor();
  for (let waits = 0; waits < 2; waits += 1) await page.clock.fastForward(31_000);
  await page.getByRole('button', { name: /Clear & Balance/ }).waitFor();
});

journey(
  'what is still being sent arrives once, although another window opens or its own one is loaded anew',
  async ({ page, server }) => {
    await signIn(page, { address });
    await server.refuse({ path: '/api/log-mood-ratings', method: 'POST', delayMilliseconds: 2000 });
    await button(page, /^Stressed/).click();
    const other = await page.context().newPage();
    await other.goto(address);
    await logged(other, 1).waitFor();
    // The page is reloaded as soon as the request is sent, before its answer arrives.
    const isSent = page.waitForRequest(/log-mood/);
    await button(page, /^Radiant/).click();
    await isSent;
    await page.reload();
    await page.waitForFunction(() => !Object.keys(localStorage).some((key) => key.includes('outbox/')));
    await other.reload();
    for (const window of [page, other]) await logged(window, 2).waitFor();
  },
);

journey('what is ticked in one window is soon ticked in the others', async ({ page }) => {
  await signIn(page, { address });
  await product(page).waitFor();
  const other = await page.context().newPage();
  await other.goto(address);
  await product(other).click();
  await page.getByRole('checkbox', { checked: true }).waitFor();
});

journey(
  'a tick before midnight belongs to the day that ends, whose evening can still be finished',
  async ({ page, server }) => {
    const night = dayjs().startOf('day').hour(23).minute(45);
    await page.clock.install({ time: night.toDate() });
    await signIn(page, { address });
    await page.getByRole('heading', { name: 'Evening Schedule' }).waitFor();
    await product(page).click();
    await button(page, /^Great/).click();
    await button(page, 'balanced oil').click();
    await page.clock.fastForward(15 * 60_000);
    await button(page, 'Save').click();
    await logged(page, 1).waitFor();
    await page.getByRole('heading', { name: 'Morning Schedule' }).waitFor();
    await button(page, /^It's late, but not too late!/).waitFor();
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 0);

    await eventually(async () => {
      const saved = (await server.requests('/api/log-tracker-routines')).filter(({ body }) =>
        /true/.test(body),
      );
      assert.deepEqual(
        saved.map(({ body }) => JSON.parse(body).data.log_date),
        [night.format('YYYY-MM-DD')],
      );
    });

    // The app doesn't ask for a finished evening again, even if the server doesn't know of it yet.
    await server.refuse({ path: '/api/log-tracker-routines', method: 'PUT', status: 503 });
    await button(page, /^It's late, but not too late!/).click();
    for (const step of ['Next', 'Finish']) {
      await button(page, step).waitFor();
      // The player ignores a press that comes right after a step has appeared.
      await page.clock.fastForward(1000);
      await button(page, step).click();
    }
    await button(page, 'Done').click();
    await button(page, 'Try again').waitFor();
    await button(page, /^It's late, but not too late!/).waitFor({ state: 'detached' });
  },
);

journey(
  'what is ticked and felt after a night with the app left open belongs to the new day',
  async ({ page, server }) => {
    const evening = dayjs().startOf('day').hour(20);
    const morning = evening.add(12, 'hour');
    await page.clock.install({ time: evening.toDate() });
    await signIn(page, { address });
    await page.getByRole('heading', { name: 'Evening Schedule' }).waitFor();
    // The phone slept overnight: its clock has moved on, but no timer has fired.
    await page.clock.setSystemTime(morning.toDate());
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await page.getByRole('heading', { name: 'Morning Schedule' }).waitFor();
    await product(page).click();
    await button(page, /^Stressed/).click();
    await page.clock.runFor(3000);
    await logged(page, 1).waitFor();

    await eventually(async () => {
      const written = (await server.requests()).filter(
        ({ path, body }) => /log-(mood|tracker)/.test(path) && /log_date/.test(body),
      );
      assert.deepEqual(
        [...new Set(written.map(({ body }) => JSON.parse(body).data.log_date))],
        [morning.format('YYYY-MM-DD')],
      );
    });
  },
);

journey('texts twice as large lose neither the name of a product nor the end of a word', async ({ page }) => {
  await page.addInitScript(() => {
    const enlarge = () => document.documentElement?.style.setProperty('font-size', '200%');
    new MutationObserver(enlarge).observe(document, { childList: true });
  });
  await signIn(page, { address });
  await product(page).waitFor();
  const cut = () =>
    page.getByRole('checkbox').evaluateAll((rows) =>
      rows
        .flatMap((row) => [...row.querySelectorAll<HTMLElement>('[dir=auto]')])
        .filter((text) => text.scrollHeight > text.clientHeight + 1 || text.scrollWidth > text.clientWidth)
        .map((text) => text.textContent),
    );
  const broken = () =>
    page.getByRole('button', { name: /^(Great|Stressed)/ }).evaluateAll((tiles) =>
      tiles.flatMap((tile) => {
        const texts = document.createTreeWalker(tile, NodeFilter.SHOW_TEXT);
        const words: string[] = [];
        for (let text = texts.nextNode(); text; text = texts.nextNode())
          for (const { 0: word, index } of text.textContent!.matchAll(/\p{L}+/gu)) {
            const range = document.createRange();
            range.setStart(text, index);
            range.setEnd(text, index + word.length);
            if (range.getClientRects().length > 1) words.push(word);
          }
        return words;
      }),
    );
  await eventually(async () => assert.deepEqual([await cut(), await broken()], [[], []]));
});
