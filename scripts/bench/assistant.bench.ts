import type { Page } from '@playwright/test';

import { answerByHand, type AnswerByHand } from '../../e2e/support/assistantByHand';
import { shortestOf, threeFrames } from './measure';
import { onDemoPhone } from './onDemoPhone';

const paragraph = '\n- **Wash** your face in the evening, then wait a while until your skin is dry again.';
const pieces = `${paragraph.repeat(200)}\nThat is all.`.match(/\s*\S+/g)!;

async function write({ piece, end }: AnswerByHand) {
  for (const [place, text] of pieces.entries()) {
    piece(text);
    if (place % 10 === 0) await new Promise((resolve) => setTimeout(resolve, 20));
  }
  end();
}

/** The longest wait for a frame from the question to the end of its answer. */
async function readAlong(page: Page): Promise<number> {
  await page.goto('/ChatInterface');
  await page.getByRole('textbox').fill('What shall I do?');
  // Waits until the app has rendered the tabs behind this screen, which it does when idle.
  await page.waitForTimeout(4000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.getByRole('button', { name: 'Send' }).click();
  const longest = await page.evaluate(async () => {
    let wait = 0;
    let last = await new Promise<number>(requestAnimationFrame);
    for (let frame = 0; frame % 60 > 0 || !document.body.textContent.includes('That is all.'); frame++) {
      const now = await new Promise<number>(requestAnimationFrame);
      wait = Math.max(wait, now - last);
      last = now;
    }
    return wait;
  });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return longest;
}

export const bench = () =>
  onDemoPhone('/', async (page) => {
    await answerByHand(page, (answer) => void write(answer));
    const milliseconds = await shortestOf(5, () => readAlong(page), threeFrames);
    return [
      {
        what: 'longest frame while an answer of 3,000 words comes in, with the processor slowed four times',
        milliseconds,
        atMost: threeFrames,
      },
    ];
  });
