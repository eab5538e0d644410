import type { Page } from 'playwright-core';

/** From the first screen to one of the forms for an address and a password. */
export async function openForm(page: Page, name: 'Login' | 'Register'): Promise<void> {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip the introduction' }).click();
  await page.getByRole('button', { name: 'Continue with Email' }).click();
  await page.getByRole('button', { name }).click();
  await page.getByRole('heading', { name }).waitFor();
}

/** Signs in as the seeded account, from the first screen to the home screen. */
export async function signIn(
  page: Page,
  email = 'demo@velora.example',
  password = 'velora-demo',
): Promise<void> {
  await openForm(page, 'Login');
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Enter password' }).fill(password);
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}
