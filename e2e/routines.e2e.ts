import type { Page } from 'playwright-core';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const openSettings = (page: Page) => page.goto('/RoutinesStack/RoutineSettings');
const name = (page: Page) => page.getByRole('textbox', { name: 'Routine Name' });

journey('a new name that was refused is sent again with one press, and stays', async ({ page, server }) => {
  await signIn(page);
  await openSettings(page);
  await name(page).waitFor();
  await checkAccessibility(page);
  await name(page).fill('My winter routine');
  await server.refuse({ path: '/api/user-routines', method: 'PUT', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Save' }).click();
  const again = page.getByRole('button', { name: 'Try again' });
  await again.waitFor();
  const stored = page.waitForResponse((answer) => answer.request().method() === 'PUT' && answer.ok());
  await again.click();
  await stored;

  await server.restart();
  await openSettings(page);
  await page.waitForFunction(() => document.querySelector('input')?.value === 'My winter routine');
});

journey('a daily reminder is set, kept and taken away', async ({ page }) => {
  await page.context().grantPermissions(['notifications']);
  await signIn(page);
  await openSettings(page);
  const evening = (time: string) => page.getByRole('button', { name: `Evening Routine: ${time}` });
  await evening('Select').click();
  await page.getByLabel('Daily Reminder').fill('21:15');
  await checkAccessibility(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Select' }).click();
  await evening('9:15 PM').waitFor();
  await page.reload();
  await evening('9:15 PM').waitFor();
  await page.getByRole('button', { name: 'Delete: Evening Routine' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await evening('Select').waitFor();
});
