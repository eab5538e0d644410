import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';

journey('the app opens on its first screen', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('heading', { name: 'Understand Your Skin' }).waitFor();
  await checkAccessibility(page);
});
