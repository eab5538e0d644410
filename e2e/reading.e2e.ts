import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn, signInAsNewcomer } from './support/signIn';
import { whenSent } from './support/whenSent';
import { typeQuickly } from './support/typeQuickly';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const reaction = (page: Page, name: string) => button(page, new RegExp(`${name}$`));

const openContent = (page: Page) => signInAsNewcomer(page, '/HomeStack/HomeScreen/ExploreTab?initialIndex=1');

journey(
  'a post is read and felt about, and that is seen everywhere, also later',
  async ({ page, server }) => {
    await openContent(page);
    await button(page, /Skincare from the start/).waitFor();
    await checkAccessibility(page);

    await button(page, /^What really helps against pimples/).dblclick();
    await heading(page, 'How do you feel about this post?').waitFor();
    assert.equal(await page.evaluate(() => String(getSelection())), '');
    await checkAccessibility(page);
    assert.equal(await heading(page, 'How others reacted').count(), 0);
    await reaction(page, 'insightful').click();
    await heading(page, 'How others reacted').waitFor();
    const shares = (await page.getByText(/^\d+%$/).allTextContents()).map(parseFloat);
    assert.equal(shares.length, 5);
    assert.deepEqual(
      shares,
      shares.toSorted((one, other) => other - one),
    );

    // Of several quick reactions the last one counts, even if the server is slow.
    await server.refuse({ path: '/api/user-saved-contents', delayMilliseconds: 1000 });
    for (const name of ['love it', 'love it', 'emotional', 'too hard']) await reaction(page, name).click();
    const lastAnswer = whenSent(page, '"idea"');
    await reaction(page, 'insightful').click();
    await lastAnswer;
    await server.allowAll();
    await server.restart();
    await page.goto('/ContentStack');
    await button(page, /^What really helps against pimples.*💡$/).waitFor();
    await checkAccessibility(page);

    // A refused reaction is taken back, and the user is told.
    await button(page, /^What really helps/).click();
    await server.refuse({ path: '/api/user-saved-contents', status: 500 });
    await reaction(page, 'love it').click();
    await page.getByText('Something went wrong').waitFor();
    assert.equal(await reaction(page, 'insightful').getAttribute('aria-pressed'), 'true');
  },
);

journey('posts are found by word and by category; those of the blog open there', async ({ page, server }) => {
  await openContent(page);
  await button(page, /Concerns$/).click();
  await heading(page, 'Concerns').waitFor();
  await button(page, 'Acne').click();
  await button(page, /^New product/).waitFor({ state: 'detached' });
  await button(page, /^What really helps against pimples/).waitFor();
  await page.reload();
  await button(page, /^New product/).waitFor();
  await checkAccessibility(page);

  await page.goto('/ContentStack');
  await button(page, /^New product/).waitFor();
  await server.forgetRequests();
  await typeQuickly(page.getByPlaceholder('Filter posts by keywords'), 'score');
  await button(page, /^New product/).waitFor({ state: 'detached' });
  const found = button(page, /^How we score a product/);
  await found.waitFor();
  assert.equal((await server.requests('/api/app-contents')).length, 1);
  await found.click();
  const blog = page.frameLocator('iframe');
  await blog.getByRole('heading', { name: 'Why nothing reaches 100' }).waitFor();
  await reaction(page, 'love it').click();
  await heading(page, 'How others reacted').waitFor();
  await checkAccessibility(page);

  // Links open posts of the app, but no pages of other websites.
  await page.goto('/ContentStack/ContentStory?postid=postid-900');
  await blog.getByRole('heading', { name: 'Why nothing reaches 100' }).waitFor();
  await page.goto('/ContentStack/ContentScreen?url=https://example.org/');
  await blog.getByText('Know your skin better').waitFor();
  // A link to a Spanish post opens it in the reader's language.
  await page.goto('/ContentStack/ContentStory?postId=7');
  await heading(page, 'Give it eight weeks').waitFor();
  for (const which of ['', '?postId=99999']) {
    await page.goto(`/ContentStack/ContentStory${which}`);
    await heading(page, 'This post is no longer there').waitFor();
  }
  await button(page, 'All posts').click();
  await button(page, /^New product/).waitFor();
});

journey(
  'the sun-care explorer leads to sunscreens with the filters that are left',
  async ({ page, server }) => {
    await openContent(page);
    await button(page, /^Sunscreen Explorer/).click();
    const countOf = async (name: RegExp) => Number.parseInt((await heading(page, name).textContent())!, 10);
    const all = await countOf(/^\d+ suitable/);
    await button(page, 'Chemical filter').click();
    await button(page, 'Physical filter').click();
    assert.equal(await button(page, 'Chemical filter').getAttribute('aria-pressed'), 'false');
    await checkAccessibility(page);
    const left = await countOf(/^\d+ suitable/);
    assert.ok(left > 0 && left < all / 2);
    assert.equal(left + (await countOf(/^\d+ not suitable/)), all);
    await button(page, 'Zinc Oxide').click();
    await page.getByRole('dialog').getByText('Mineral filter').waitFor();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

    await server.forgetRequests();
    await button(page, 'Search').last().click();
    await button(page, /\d%/).first().waitFor();
    const [request] = await server.requests('/search/indexes/product-filter');
    const { filter } = JSON.parse(request!.body) as { filter: string[] };
    const listed = (sign: string) =>
      filter.find((rule) => rule.startsWith(`ingredients_normalized ${sign} `));
    assert.match(listed('IN')!, /Zinc Oxide/);
    assert.doesNotMatch(listed('IN')!, /Octocrylene/);
    assert.match(listed('NOT IN')!, /Octocrylene/);
  },
);

journey(
  'without a network what was read stays, and what is missing can be asked for again',
  async ({ page, server }) => {
    await signIn(page, { address: '/HomeStack/HomeScreen/ExploreTab?initialIndex=1' });
    await button(page, /^Most people use half/)
      .first()
      .waitFor();
    await server.refuse({ path: '/api', drop: true });
    await button(page, /^Most people use half/)
      .first()
      .click();
    await heading(page, 'How do you feel about this post?').waitFor();
    await button(page, 'Go back').click();
    await button(page, /All posts$/).click();
    await button(page, 'Try again').waitFor();
    await server.allowAll();
    await button(page, 'Try again').click();
    await button(page, /^New product/).waitFor();
  },
);
