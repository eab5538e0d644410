import assert from 'node:assert/strict';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';

journey(
  'the browser goes back from a dialog to its screen, and past a dialog that led elsewhere',
  async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Skip the introduction' }).click();
    const email = page.getByRole('button', { name: 'Continue with Email' });
    await email.click();
    const dialog = page.getByRole('dialog');
    await dialog.waitFor();
    await checkAccessibility(page);
    const address = page.url();

    await page.goBack();
    await dialog.waitFor({ state: 'detached' });
    assert.equal(page.url(), address);

    await email.click();
    await page.getByRole('button', { name: 'Login', exact: true }).click();
    await page.getByPlaceholder('Enter password').waitFor();
    await page.goBack();
    await email.waitFor();
    assert.equal(page.url(), address);
  },
);
