import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { answerByHand, type AnswerByHand } from './support/assistantByHand';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const address = '/ChatInterface';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** The first progress bar: there can be two, for the answer and for its products. */
const busy = (page: Page) => page.getByRole('progressbar', { name: 'Loading' }).first();
const earlier = (page: Page) => button(page, /^\w+ \d+, \d{4} /);

async function ask(page: Page, question: string) {
  await page.getByRole('textbox', { name: 'Your message here' }).fill(question);
  await button(page, 'Send').click();
}

journey(
  'an answer brings products and further questions, and the conversation goes on after the app was closed',
  async ({ page, server }) => {
    await signIn(page, { address });
    await page.getByText('Hi there').waitFor();
    await ask(page, 'Which cream helps against redness?');
    await page.getByRole('heading', { name: 'Products' }).waitFor();
    await busy(page).waitFor({ state: 'detached' });
    assert.equal(await button(page, /%$/).count(), 3);
    await checkAccessibility(page);
    await button(page, 'How do I test a new product?').click();
    await busy(page).waitFor();
    await busy(page).waitFor({ state: 'detached' });

    await button(page, 'See all').click();
    await button(page, 'Yes').click();
    await page.waitForURL(/Searchbar/);

    await page.goto(address);
    await earlier(page).click();
    await ask(page, 'How much sunscreen do I need?');
    await page.getByText('Two full fingers').waitFor();
    assert.equal(await earlier(page).count(), 1);
    const threads = (await server.requests('/assistant')).map(({ body }) => JSON.parse(body).thread_id);
    assert.equal(threads[0], '');
    assert.ok(threads[1]);
    assert.deepEqual(threads.slice(1), [threads[1], threads[1]]);

    // A question without an answer is back in the text field after a reload.
    await server.refuse({ path: '/assistant', hold: true });
    await ask(page, 'And in winter?');
    await page.reload();
    await page.waitForFunction(() => document.querySelector('textarea')?.value === 'And in winter?');
  },
);

journey('each question keeps its own answer, however the answers come', async ({ page }) => {
  const answers: AnswerByHand[] = [];
  await signIn(page);
  await answerByHand(page, (answer) => answers.push(answer));
  await page.goto(address);
  const nextAnswer = async () => {
    while (answers.length === 0) await page.waitForTimeout(50);
    return answers.shift()!;
  };

  await ask(page, 'First?');
  await ask(page, 'Second?');
  const first = await nextAnswer();
  // The second question waits for the id of the conversation, which comes with the first answer.
  await page.waitForTimeout(300);
  assert.equal(answers.length, 0);
  first.raw('data: {"type":"thread_id","content":"t1"}\n\ndata: {"type":"respo');
  first.raw('nse","content":"One"}\n');
  await page.getByText('One', { exact: true }).waitFor();
  const second = await nextAnswer();
  second.piece('```json');
  second.piece('{"response":"Two, caf\\u00e9","follow-up suggestions":["Why?"],"filters":{"brand":["x\\" OR');
  await page.getByText('Two, café').waitFor();
  first.piece(' and a half');
  await page.getByText('One and a half').waitFor();

  // The answer goes on while the assistant's screen is closed.
  await button(page, 'Close').click();
  first.piece(', then more');
  second.end();
  await page.evaluate(() => {
    history.pushState(null, '', '/ChatInterface');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await earlier(page).click();
  await page.getByText('One and a half, then more').waitFor();
  await button(page, 'Why?').waitFor();
  await busy(page).waitFor();
  first.breakOff();
  await page.getByText('Sorry, there was an error').waitFor();
  await page.getByText('One and a half, then more').waitFor();
  await busy(page).waitFor({ state: 'detached' });
});

journey(
  'names and answers call no other server, and no address tells the profile',
  async ({ page, server }) => {
    const asked: string[] = [];
    page.on('request', (request) => asked.push(decodeURIComponent(request.url())));
    const picture = '/pictures/scenes/acne.svg?skin=[skin_type]';
    const stranger = '![x](https://a.example/x.svg?skin=[skin_type])';
    await answerByHand(page, (answer) => {
      answer.piece(`Yours is [skin_type]:\n${stranger}\n![y](${server.address}${picture})`);
      answer.end();
    });
    const subject = JSON.stringify({ product: { name: stranger } });
    await signIn(page, { address: `${address}?extraData=${encodeURIComponent(subject)}` });
    await page.getByText(`Ask me anything about ${stranger}`).waitFor();
    const ownPicture = page.waitForRequest((request) => decodeURIComponent(request.url()).endsWith(picture));
    await ask(page, 'Why?');
    await page.getByText('Yours is oily skin:').waitFor();
    await ownPicture;
    assert.deepEqual(
      asked.filter((url) => /a\.example|skin=(?!\[)/.test(url) && !url.includes('extraData')),
      [],
    );
  },
);

journey('a question whose connection dies is told so', async ({ page, server }) => {
  await page.clock.install();
  await signIn(page, { address });
  await server.refuse({ path: '/assistant', hold: true });
  const isAsked = page.waitForRequest(/assistant/);
  await ask(page, 'My baby drank toner');
  await isAsked;
  await page.clock.fastForward(61_000);
  await page.getByText('Sorry, there was an error').waitFor();
  await busy(page).waitFor({ state: 'detached' });
});
