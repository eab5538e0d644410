import type { Page } from '@playwright/test';

import { fling } from './fling';
import { shortestOf, threeFrames } from './measure';
import { onDemoPhone } from './onDemoPhone';
import { pressUntil } from './pressUntil';

const button = (page: Page, name: RegExp) => page.getByRole('button', { name }).first();

async function openStory(page: Page): Promise<number> {
  await page.goto('/ContentStack');
  const post = button(page, /^When everything burns/);
  await post.waitFor();
  await page.waitForLoadState('networkidle');
  return pressUntil(post, `document.body.innerText.includes('How do you feel about this post?')`);
}

async function answerQuestion(page: Page): Promise<number> {
  await page.goto('/ContentStack/ContentQuiz?quizId=4');
  const answer = page.getByRole('radio').first();
  await answer.waitFor();
  await page.waitForLoadState('networkidle');
  return pressUntil(answer, `document.querySelector('[aria-checked=true]')`);
}

/** Milliseconds from the press on the next lesson until its video can be played. */
async function openVideo(page: Page): Promise<number> {
  await page.goto('/ProgramsStack/SimpleProgramPage?index=0');
  await button(page, /^Lesson 1\b/).click();
  await page.locator('iframe').waitFor();
  await page.waitForLoadState('networkidle');
  const video = `document.querySelector('iframe[title="Find out your skin type"]')?.contentDocument?.querySelector('video')`;
  return pressUntil(button(page, /^Lesson 2\b/), `${video}?.readyState >= 3`);
}

const pages = 8;

/** Makes a list of 200 posts by repeating the few that the server has. */
async function multiplyPosts(page: Page) {
  await page.route('**/api/app-contents?*', async (route) => {
    const address = new URL(route.request().url());
    const number = Number(address.searchParams.get('pagination[page]'));
    address.searchParams.set('pagination[page]', '1');
    const answer = await route.fetch({ url: address.href });
    const body = (await answer.json()) as { data: { id: number; title: string }[] };
    const data = Array.from({ length: number <= pages ? 25 : 0 }, (_, at) => {
      const id = number * 1000 + at;
      const post = body.data[at % body.data.length]!;
      return { ...post, id, title: `${post.title} ${id}` };
    });
    await route.fulfill({ response: answer, json: { ...body, data } });
  });
}

/** The longest wait for a frame while the list is flung from its first row to its last. */
async function flingPosts(page: Page): Promise<number> {
  await multiplyPosts(page);
  await page.goto('/ContentStack');
  await button(page, /1000/).waitFor();
  const devTools = await page.context().newCDPSession(page);
  while ((await page.getByText('Nothing more to show').count()) === 0) await fling(page, 400);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const longest = await shortestOf(5, () => fling(page), threeFrames);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return longest;
}

export const bench = () =>
  onDemoPhone('/', async (page) => {
    const shortest = (sample: (page: Page) => Promise<number>) => shortestOf(3, () => sample(page));
    return [
      { what: 'a story after a press on its row', milliseconds: await shortest(openStory), atMost: 300 },
      { what: 'an answer of a quiz is marked', milliseconds: await shortest(answerQuestion), atMost: 100 },
      { what: 'the next video of a course is ready', milliseconds: await shortest(openVideo), atMost: 1000 },
      {
        what: 'longest frame while 200 posts fly past, with the processor slowed four times',
        milliseconds: await flingPosts(page),
        atMost: threeFrames,
      },
    ];
  });
