import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const cleanser = '/ExploreStack/ProductDetails?item=102';
const reviewed = '/ProductListsStack/List?listName=reviewed';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const question = (page: Page, name: string) => page.getByRole('radiogroup', { name });
const answer = (page: Page, to: string, name: string) =>
  question(page, to).getByRole('radio', { name }).click();

/** The number of votes in "Based on 16 votes". */
const votes = async (page: Page) =>
  Number(
    /\d+/.exec(
      await page
        .getByText(/^Based on \d+ vote/)
        .first()
        .innerText(),
    )![0],
  );

async function closeThanks(page: Page) {
  await page.getByText('Thank you for your contribution').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
}

const agreements = [
  'I find this product to be great value for money',
  'I would buy this product again',
  'I believe this product improved my skin concerns',
];

journey(
  'a cleanser is reviewed in eleven steps, counts on its page and is changed from the list',
  async ({ page, server, openPhone }) => {
    await signIn(page, { address: '/ExploreStack/ReviewsScreen?product_id=102' });
    const before = await votes(page);
    await page.goto(cleanser);
    await button(page, 'Actions').click();
    await button(page, 'Review product').click();
    await page.getByText('Question 11/11').waitFor();

    await answer(page, 'When did you purchase the product?', 'currently using');
    for (const statement of agreements) await answer(page, statement, '5');
    await answer(page, 'Did you finish the entire product package', 'after more than a week');
    await checkAccessibility(page);
    await page.getByRole('radio', { name: "I didn't like the scent" }).click();
    // The page is reloaded half-way through the review, and keeps its answers.
    await page.reload();
    assert.ok(await question(page, agreements[0]!).getByRole('radio', { name: '5' }).isChecked());
    await answer(page, "What's the product texture?", 'Gel');
    await answer(page, 'How does the product feel on your skin?', 'feels soothing');
    await answer(page, 'How does your skin feel after application?', 'Clean and hydrated');
    await answer(page, 'Does this cleanser remove your eye makeup?', 'Not sure');
    await answer(page, 'Does this cleanser remove water-proof mascara?', '👎 No');
    await question(page, 'Overall rating').getByRole('radio', { name: '4.5/5' }).click();
    await checkAccessibility(page);

    await server.refuse({ path: '/api/product-reviews', status: 503 });
    await button(page, 'Submit review').click();
    await button(page, /^Try again$/).waitFor();
    assert.equal(await page.getByText('Thank you for your contribution').count(), 0);
    await server.allowAll();
    await button(page, /^Try again$/).click();
    await closeThanks(page);

    await server.restart();
    const other = await openPhone();
    await signIn(other, { address: reviewed });
    const row = button(other, /Aqua Facial Wash/);
    await row.getByText('4.5').waitFor();
    await row.click();
    await question(other, 'Overall rating').getByRole('radio', { name: '3/5' }).click();
    await button(other, 'Update review').click();
    await closeThanks(other);
    await row.getByText('3', { exact: true }).waitFor();

    // The review's answers are still there after the product was deleted from all lists.
    await other.goto('/ProductListsStack/SearchProductList');
    await other.getByRole('textbox').fill('aqua facial');
    await row.click();
    await button(other, 'Delete Product').click();
    const isDeleted = other.waitForResponse(/user-saved-products/);
    await other.getByRole('button', { name: 'Delete', exact: true }).click();
    await isDeleted;
    await other.goto('/ProductListsStack/ReviewProduct?item=102');
    const stars = question(other, 'Overall rating').getByRole('radio', { name: '3/5' });
    await stars.waitFor();
    assert.ok(await stars.isChecked());
    await button(other, 'Update review').waitFor();

    await other.goto('/ExploreStack/ReviewsScreen?product_id=102');
    assert.equal(await votes(other), before + 1);
    await button(other, 'oily skin').click();
    await checkAccessibility(other);
  },
);
