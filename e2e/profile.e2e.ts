import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signInAsNewcomer } from './support/signIn';

journey(
  'an ingredient to avoid is on the list for good, or the screen says that it is not',
  async ({ page, server }) => {
    await signInAsNewcomer(page, '/ProfileStack/IngredientSelection');
    const button = (name: string) => page.getByRole('button', { name });
    await page.getByRole('textbox', { name: 'Search for ingredients' }).fill('benzyl al');
    await button('Add: Benzyl Alcohol').click();
    await checkAccessibility(page);

    await server.refuse({ path: '/api/user-datas', status: 500 });
    await button('Save').click();
    await page.getByRole('alert').waitFor();
    await button('Delete: Benzyl Alcohol').waitFor();
    await server.allowAll();
    await button('Save').click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    await server.restart();
    await page.goto('/ProfileStack/IngredientSelection?eKey=blacklisted');
    await button('Delete: Benzyl Alcohol').waitFor();
  },
);
