import assert from 'node:assert/strict';

import english from '../src/ui-texts/en.json';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { openForm, signIn } from './support/signIn';

journey('the app opens on its first screen', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('heading', { name: 'Understand Your Skin' }).waitFor();
  await checkAccessibility(page);
});

journey('stored settings decide the language and the colours of the first screen', async ({ page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('velora\\app.language', 'es');
    localStorage.setItem('velora\\app.theme', 'dark');
  });
  await page.goto('/');
  const heading = page.getByRole('heading', { name: 'Entiende tu piel' });
  await heading.waitFor();
  assert.equal(await page.locator('html').getAttribute('lang'), 'es');
  const color = await heading.evaluate((element) => getComputedStyle(element).color);
  const [red = 0] = (color.match(/\d+/g) ?? []).map(Number);
  assert.ok(red > 128, `${color} is no text colour of the dark mode`);
});

journey(
  'German arrives over the air and stays when the translations are out of reach',
  async ({ openPhone, server }) => {
    const page = await openPhone({ locale: 'de-DE' });
    await page.goto('/');
    const heading = page.getByRole('heading', { name: 'Versteh deine Haut' });
    await heading.waitFor();
    await server.refuse({ path: '/translations', drop: true });
    await page.reload();
    await heading.waitFor();
  },
);

journey('in front of the sign-in every text is there without the whole tables', async ({ page }) => {
  await page.route(/\/(en|es)-[0-9a-f]+\.js/, (route) => route.abort());
  const areas = Object.entries(english).filter(([, member]) => typeof member === 'object');
  const key = new RegExp(`\\b(controls|${areas.map(([name]) => name).join('|')})\\.\\w`);

  for (const form of ['Register', 'Login'] as const) {
    await openForm(page, form);
    const texts = await page
      .locator('[aria-label], #root')
      .evaluateAll((elements) =>
        elements.map((element) => element.getAttribute('aria-label') ?? (element as HTMLElement).innerText),
      );
    assert.doesNotMatch(texts.join('\n'), key);
  }
});

journey('the app opens also when the code that its screens share comes last', async ({ page }) => {
  await signIn(page);
  await page.route(/\/__common-/, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    await route.continue();
  });
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

journey('a page that was open during an update of the app still finds its screens', async ({ page }) => {
  await signIn(page, { address: '/HomeStack/HomeScreen/ProfileTab' });
  let isOutdated = true;
  await page.route(/\/AppSettings-/, (route) =>
    isOutdated ? route.fulfill({ status: 404 }) : route.continue(),
  );
  page.on('request', (request) => {
    if (request.isNavigationRequest()) isOutdated = false;
  });
  await page.getByRole('button', { name: 'App settings' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Notification Settings' }).waitFor();
});
