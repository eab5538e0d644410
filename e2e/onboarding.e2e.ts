import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn, signInWithForm } from './support/signIn';

const email = 'new@velora.example';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });

/** Finds controls on the visible page or card only: its neighbours are rendered as well, but inert. */
const shown = (page: Page, role: 'button' | 'radio', text: string | RegExp) =>
  page.locator(`[role=${role}]:not([inert] *)`, { hasText: text });

/** Answers the quiz's questions about one dimension of the skin; options count from 1. */
async function answer(page: Page, dimension: string, options: number[], first = 1) {
  await heading(page, dimension).waitFor();
  for (const [place, option] of options.entries()) {
    await page.locator(`div:not([inert] *):text-is("Question ${place + first}")`).waitFor();
    await shown(page, 'radio', /./)
      .nth(option - 1)
      .click();
  }
}

journey(
  'a new user is greeted, answers the quiz in two sittings and is known on a second phone',
  async ({ page, server, openPhone }) => {
    await signIn(page, { email });
    await heading(page, 'Welcome! How should we call you?').waitFor();
    await checkAccessibility(page);
    await page.getByRole('textbox').fill('  Ada ');
    await page.reload();
    await shown(page, 'button', 'Next').click();
    await heading(page, "When's your birthday, Ada?").waitFor();
    // The button replaces the swipe back, which a mouse can't do.
    await page.getByRole('button', { name: 'Go back' }).click();
    await shown(page, 'button', 'Next').click();
    await heading(page, "When's your birthday, Ada?").waitFor();
    for (let pages = 0; pages < 5; pages += 1) await shown(page, 'button', 'Skip').click();
    await shown(page, 'button', 'Skin Quiz').click();

    // The first three answers don't decide the dimension, so two more questions follow.
    await answer(page, 'Oiliness', [1, 3, 3, 1, 2]);
    await heading(page, /^Oily skin/).waitFor();
    await checkAccessibility(page);
    await server.refuse({ path: '/api/user-datas', drop: true });
    await shown(page, 'button', 'Next').click();
    await page.getByRole('button', { name: 'Try again', exact: true }).waitFor();
    await server.allowAll();

    await answer(page, 'Sensitivity', [4, 3, 2]);
    await shown(page, 'button', 'Next').click();
    await answer(page, 'Elasticity', [3, 3, 2]);
    await shown(page, 'button', 'Next').click();
    await answer(page, 'Acne proneness', [1, 1, 2]);
    await shown(page, 'button', 'Next').click();
    await heading(page, 'Tone').waitFor();
    await shown(page, 'button', 'Save').click();
    await shown(page, 'button', 'Skip quiz').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Skip quiz' }).click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    await server.restart();
    await page.goto('/ProfileStack/RetakeTest');
    await heading(page, 'Tone').waitFor();
    await page.getByRole('tab', { name: 'acne proneness: Done' }).waitFor();
    await shown(page, 'button', 'Save').click();
    await answer(page, 'Tone', [2, 1, 1, 1, 2, 2], 2);
    await shown(page, 'button', 'Next').click();
    await answer(page, 'Texture', [4, 1]);
    await shown(page, 'button', 'See Results').click();
    await page.getByRole('button', { name: 'See Results' }).click();
    await heading(page, 'Oily skin').waitFor();
    await checkAccessibility(page);
    await page.getByRole('button', { name: /^Blackheads/ }).click();
    await page.getByRole('button', { name: 'salicylic acid serum 🔎' }).click();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
    const offered = parseInt(await page.getByText(/^\d+ results$/).innerText(), 10);
    assert.ok(offered >= 3, `${offered} products for blackheads`);
    await page.goBack();
    await heading(page, 'Oily skin').waitFor();
    // "Back" must not lead into the finished quiz, which would begin anew.
    await page.goBack();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    const otherPhone = await openPhone();
    await signIn(otherPhone, { email });
    await otherPhone.goto('/ProfileStack/SettingsScreen?eKey=skinType');
    await otherPhone.getByRole('radio', { name: 'Oily skin', checked: true }).waitFor();
    await otherPhone.goto('/ProfileStack/SkinConcernsScreen');
    await otherPhone.getByRole('button', { name: 'Skin Concerns' }).click();
    for (const concern of ['Dullness', 'Dark circles', 'Blackheads'])
      await otherPhone.getByRole('checkbox', { name: concern, checked: true }).waitFor();
  },
);

journey(
  'a new user who answers none of the questions comes to the ways to a skin profile, and back to home',
  async ({ page }) => {
    // An earlier entry in the browser's history, to which "back" must not lead.
    await page.goto('/favicon.svg');
    await signInWithForm(page, email);
    await heading(page, 'Welcome! How should we call you?').waitFor();
    for (let pages = 0; pages < 3; pages += 1) await shown(page, 'button', 'Skip').click();
    await heading(page, 'How many products do you use daily?').waitFor();
    await shown(page, 'button', 'Next').click();
    for (let pages = 0; pages < 2; pages += 1) await shown(page, 'button', 'Skip').click();
    await heading(page, 'Identify Your Skin Profile').waitFor();
    await shown(page, 'button', 'Analyze Your Skin').click();
    await page.getByRole('button', { name: 'Understood' }).click();
    await page.getByRole('button', { name: 'Go back' }).click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    // Without an answer to the number of products, the shelf still counts as incomplete.
    await page.getByRole('button', { name: 'Recreate Your Virtual Shelf', exact: true }).click();
    await page.waitForURL('**/BulkProductAnalyzer');
  },
);
