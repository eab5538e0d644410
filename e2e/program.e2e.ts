import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn, signInAsNewcomer, takeAccountTo } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const session = (page: Page, number: number, share: string) => button(page, `Session ${number}, ${share}`);
const answers = (page: Page) => page.getByRole('radiogroup');

/** Takes a quiz with any answers: right or wrong, it counts as done. */
async function takeQuiz(page: Page) {
  await answers(page).first().waitFor();
  for (let place = 0, total = await answers(page).count(); place < total; place++) {
    await answers(page).nth(place).getByRole('radio').first().click();
    await page.getByRole('button', { name: 'Next' }).nth(place).click();
  }
}

journey('a lesson of the program and its quiz are done everywhere', async ({ page, server, openPhone }) => {
  await signInAsNewcomer(page, '/ProgramsStack');
  await checkAccessibility(page);
  await button(page, 'Continue your lessons').click();
  await heading(page, 'Welcome to Kelvra!').waitFor();
  await checkAccessibility(page);
  await button(page, "Let's begin").click();

  await session(page, 1, '0%').waitFor();
  const other = await openPhone();
  await takeAccountTo(other, page);
  await other.goto('/ProgramsStack/ProgramInProgress');
  await session(other, 1, '0%').waitFor();
  await checkAccessibility(page);
  await button(page, /What a pimple is/).click();
  await checkAccessibility(page);
  // After a video fails to load, the play button is back.
  await server.refuse({ path: '/video', status: 503 });
  await button(page, /^Play/).click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, /^Play/).waitFor();
  await server.allowAll();
  await button(page, 'Mark as completed').click();
  await button(page, 'Mark as completed').waitFor({ state: 'detached' });
  await button(page, 'Next').click();
  await heading(page, 'How does a pimple begin?').waitFor();
  await page.getByRole('button', { name: 'Go', exact: true }).click();
  await takeQuiz(page);
  // Found by its text, because the icons in the headers have the same label, but no text.
  await page.getByText('Go back', { exact: true }).click();

  await session(page, 1, '67%').waitFor();
  await button(other, 'Refresh').press('Enter');
  await session(other, 1, '67%').waitFor();
  // "Back" leads to the program, not through the finished lesson.
  await button(page, 'Go back').click();
  await heading(page, 'Apply & Log Phase').waitFor();
  await checkAccessibility(page);
  await server.restart();
  await page.reload();
  await session(page, 1, '67%').click();
  await button(page, /What a pimple is.*Completed/).waitFor();
  await button(page, /How does a pimple begin.*Completed/).waitFor();
});

journey('what was logged in the course of the program is still there', async ({ page }) => {
  await signIn(page, { address: '/ProgramsStack/TrackerDashboard' });
  const look = async (history: string, entry: string) => {
    await button(page, history).click();
    await page.getByText(entry).first().waitFor();
    await checkAccessibility(page);
    await button(page, 'Close').click();
    await heading(page, history).waitFor({ state: 'hidden' });
  };
  await look('Routine History', 'Negevra Gel cleanser');
  await look('Events History', 'Gym day');
  await look('Daily Log History', 'Oil Production');
  await button(page, 'Your Photos').click();
  await button(page, /^Forehead, /)
    .first()
    .click();
  await page.getByRole('dialog').waitFor();
  await checkAccessibility(page);
  await button(page, 'Close').click();
  await button(page, 'Go back').click();
  await button(page, 'Calibration History').click();
  await button(page, /^\w+ \d+, 20\d\d/).click();
  await heading(page, 'Skin Changes').waitFor();
  await checkAccessibility(page);
  await page.reload();
  await page.getByText('You missed 1 day of logging.').waitFor();
});
