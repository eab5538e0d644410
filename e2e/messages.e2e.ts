import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { loseAnswer } from './support/loseAnswer';
import { standInForNotifications } from './support/notifications';
import type { ServerProcess } from './support/serverProcess';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const news = (page: Page) => page.getByTestId('news');

async function send(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Your message' }).fill(text);
  // A double click sends the message only once, because the field is empty by the second click.
  await button(page, 'Send').dblclick();
}

const threads = '/ProfileStack/Chat';
const seeded = /Which sunscreen under make-up/;

/** Opens a conversation of the demo data. Gives a function that answers in it as the support team. */
async function openConversation(page: Page, server: ServerProcess) {
  await signIn(page, { address: threads });
  await button(page, seeded).click();
  await page.getByText('Give it five minutes').waitFor();
  const messageId = new URL(page.url()).searchParams.get('id');
  return async function answer(message: object) {
    const { status } = await fetch(`${server.address}/api/staff/messages`, {
      method: 'POST',
      headers: { authorization: 'Staff talk' },
      body: JSON.stringify({ messageId, ...message }),
    });
    assert.equal(status, 200);
  };
}

journey.describe(() => {
  journey.use({ serverSettings: { STAFF_KEY: 'talk' } });

  journey(
    'support answers, the bell says so, and the reply to it is there on another phone',
    async ({ page, server, openPhone }) => {
      const answer = await openConversation(page, server);
      // Opening the conversation again marks the new answer as read.
      await button(page, 'Go back').click();
      await answer({ text: 'Or ten.' });
      await button(page, seeded).click();
      await page.getByText('Or ten.').waitFor();
      await page.goto('/');
      await button(page, 'Notification Center').waitFor();
      await news(page).waitFor({ state: 'detached' });

      await answer({
        text: 'This one: ![A tube](/pictures/products/30/list.svg) ![](http://velora.example/a.png) https://velora.example',
        button: ['ExploreStack', 'ProductDetails', { item: 30 }],
      });
      await page.reload();
      await news(page).waitFor();
      await button(page, 'Notification Center').click();
      await checkAccessibility(page);
      await page.getByRole('dialog').getByRole('button', { name: seeded }).click();
      await button(page, seeded).click();
      await page.getByText('This one:').waitFor();
      await page.getByText('https://velora.example').waitFor();
      await page.getByText('http://velora.example/a.png').waitFor();
      await send(page, 'Thank you!\nIt works.');
      await checkAccessibility(page);
      await button(page, 'See now').click();
      await page.waitForURL(/ProductDetails/);

      const other = await openPhone();
      await signIn(other, { address: threads });
      await button(other, seeded).click();
      await other.getByText('It works.').waitFor();
      assert.equal(await other.getByText('It works.').count(), 1);
    },
  );

  journey('an open conversation follows another window, and support', async ({ page, server }) => {
    await page.clock.install();
    const answer = await openConversation(page, server);
    const other = await page.context().newPage();
    await other.goto(page.url());
    await send(other, 'Is it waterproof?');
    await other.waitForFunction(() => !Object.keys(localStorage).some((key) => key.includes('outbox/')));
    await page.getByText('Is it waterproof?').waitFor();

    await server.refuse({ path: '/api/message-users/add', status: 503, times: 1 });
    await send(page, 'And in the sea?');
    await page.getByText('Not saved yet').waitFor();
    await button(other, 'Try again').click();
    await page.getByText('Not saved yet').waitFor({ state: 'detached' });

    await answer({ text: 'For an hour.' });
    const isRead = page.waitForRequest(
      (request) => request.method() === 'PUT' && request.url().includes('message-users'),
    );
    await page.clock.fastForward(15_000);
    await page.getByText('For an hour.').waitFor();
    await isRead;
    assert.equal(await page.getByText('Is it waterproof?').count(), 1);
  });
});

journey('a conversation that is gone says so, and takes no messages', async ({ page }) => {
  await signIn(page, { address: '/ProfileStack/Thread?id=999999' });
  await page.getByText('This conversation is gone').waitFor();
  assert.equal(await page.getByRole('textbox').count(), 0);
});

journey('what could not be sent waits, and what arrived is not sent again', async ({ page, server }) => {
  await signIn(page, { address: threads });
  await server.refuse({ path: '/api/message-users/create', status: 503 });
  await button(page, 'Send a new message').click();
  await button(page, 'Send').click();
  await page.getByText('Subject cannot be empty').waitFor();
  await page.getByRole('textbox', { name: 'Subject' }).fill('Night mode');
  await send(page, 'Can it switch by itself?');
  await button(page, /Night mode Not sent yet/).waitFor();
  await page.reload();
  await button(page, /Night mode Not sent yet/).click();
  assert.equal(
    await page.getByRole('textbox', { name: 'Your message' }).inputValue(),
    'Can it switch by itself?',
  );
  await server.allowAll();
  await send(page, 'Can it switch by itself at eight?');
  await button(page, /Night mode \w+ \d/).click();
  await page.getByText('at eight?').waitFor();

  await loseAnswer(page, '**/message-users/add');
  await send(page, 'Or at sunset?');
  await page.getByText('Not sent yet').waitFor();
  await button(page, 'Try again').last().click();
  await page.getByText('Not sent yet').waitFor({ state: 'detached' });
  await page.reload();
  await page.getByText('Or at sunset?').waitFor();
  assert.equal(await page.getByText('Or at sunset?').count(), 1);

  // The server would refuse a message that is too long, so it stays in the field, where it can be shortened.
  const field = (one: Page) => one.getByRole('textbox', { name: 'Your message' });
  await field(page).fill('a'.repeat(20_001));
  await button(page, 'Send').click();
  await page.getByText('A message can have 20,000 characters').waitFor();
  await button(page, 'Close').click();
  assert.equal((await field(page).inputValue()).length, 20_001);

  // Each window keeps its own draft, even a duplicated one, which starts with a copy of the session storage.
  const duplicate = page.waitForEvent('popup');
  await page.evaluate(() => void open(location.href));
  const windows = [page, await page.context().newPage(), await duplicate];
  await windows[1]!.goto(page.url());
  for (const [place, one] of windows.entries()) await field(one).fill(`Draft ${place}`);
  for (const one of windows) await one.reload();
  const drafts = await Promise.all(windows.map((one) => field(one).inputValue()));
  assert.deepEqual(drafts, ['Draft 0', 'Draft 1', 'Draft 2']);
});

journey('seven tips come at the chosen hour, and a pressed one leaves the bell', async ({ page }) => {
  await standInForNotifications(page);
  await page.clock.install({ time: new Date('2027-03-05T19:00') });
  await signIn(page);
  await button(page, 'Page 2 of 2').click();
  await button(page, /Skincare Tips/).click();
  await checkAccessibility(page);
  await button(page, "I'm in!").click();
  await button(page, /^Evening 8:30/).click();
  await button(page, /Skincare Tips/).waitFor({ state: 'detached' });
  await page.goto('/ProfileStack/NotificationSettings');
  await page.getByText('March 12, 2027 8:30 PM').waitFor();
  assert.equal(await page.getByText('Scheduled for').count(), 7);

  await page.goto('/');
  await news(page).waitFor();
  await button(page, 'Notification Center').click();
  await button(page, 'Close').click();
  await news(page).waitFor({ state: 'detached' });
  await page.clock.fastForward(26 * 3_600_000);
  await button(page, 'Close').click();
  await news(page).waitFor();
  await button(page, 'Notification Center').click();
  await button(page, /^Day 1/).click();
  await button(page, 'Notification Center').click();
  await page.getByRole('dialog').getByText('Message').waitFor();
  assert.equal(await button(page, /^Day 1/).count(), 0);
});

journey('feedback into a dead network arrives later, and is thanked for then', async ({ page, server }) => {
  await signIn(page, { address: '/ProfileStack/FeedbackCard' });
  await page.getByRole('radio', { name: 'somewhat satisfied' }).click();
  await page.getByRole('textbox').fill('More colours, please');
  // Unsent feedback is still in the form after a reload.
  await page.reload();
  await server.refuse({ path: '/api/user-satisfactions', drop: true });
  await button(page, 'Send your feedback').click();
  await button(page, 'Try again').waitFor();
  await checkAccessibility(page);
  await page.reload();
  assert.equal(await page.getByRole('textbox').inputValue(), 'More colours, please');
  // Leaves the page first: it would send the feedback at once, and its thanks would be gone with the next page.
  await page.goto('about:blank');
  await server.allowAll();
  // Begins to wait before the page opens: feedback that arrives early is only thanked for in a short message.
  const thanks = page.getByText(/^Thank you!/).first();
  await Promise.all([thanks.waitFor(), page.goto('/ProfileStack/FeedbackCard')]);

  await page.goto('/ProfileStack/FeedbackCard');
  await server.forgetRequests();
  await loseAnswer(page, '**/user-satisfactions/');
  await page.getByRole('radio', { name: 'very satisfied' }).click();
  await button(page, 'Send your feedback').click();
  await button(page, 'Try again').waitFor();
  assert.equal(await page.getByText('Would you consider rating').count(), 0);
  await button(page, 'Try again').click();
  await page.getByRole('heading', { name: 'Thank you! 💜' }).waitFor();
  const sent = (await server.requests('/api/user-satisfactions')).filter(({ method }) => method === 'POST');
  assert.equal(sent.length, 1);
});
