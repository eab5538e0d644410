import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { loseAnswer } from './support/loseAnswer';
import { standInForNotifications } from './support/notifications';
import { signIn, signInAsNewcomer } from './support/signIn';

const openActions = (page: Page) => page.getByRole('button', { name: 'Actions' }).click();
async function openProduct(page: Page, id: number) {
  await page.goto(`/ExploreStack/ProductDetails?item=${id}`);
  await openActions(page);
}
async function reopenProduct(page: Page) {
  await page.reload();
  await openActions(page);
}
const heart = (page: Page, name: 'Save' | 'Saved') => page.getByRole('button', { name, exact: true });
const choice = (page: Page) => page.getByRole('dialog', { name: 'Edit product lists' });
const list = (page: Page, name: RegExp) => choice(page).getByRole('checkbox', { name });

async function putOn(page: Page, name: RegExp) {
  await list(page, name).click();
  await choice(page).getByRole('button', { name: 'Save' }).click();
  await choice(page).waitFor({ state: 'detached' });
}

journey('a product saved on a new list is there after a restart', async ({ page, server }) => {
  await signIn(page);
  await openProduct(page, 36);
  await heart(page, 'Save').click();
  await choice(page).getByRole('button', { name: 'New list' }).click();
  const form = page.getByRole('dialog', { name: 'Add a new list' });
  // Without a name nothing happens: an alert would cover the form.
  await form.getByRole('button', { name: 'Save' }).click();
  await form.getByPlaceholder('New list name').fill(' Rainy days');
  await checkAccessibility(page);
  await form.getByRole('button', { name: 'Save' }).click();
  await form.waitFor({ state: 'detached' });
  await checkAccessibility(page);
  await putOn(page, /^rainy days \(0\)$/);
  await heart(page, 'Saved').waitFor();

  await server.restart();
  await reopenProduct(page);
  await heart(page, 'Saved').click();
  assert.ok(await list(page, /^rainy days \(1\)$/).isChecked());
  assert.ok(await list(page, /^Reviews/).isDisabled());

  // A product can't be taken off its only list here: that would delete it with its notes.
  await list(page, /^rainy days/).click();
  await choice(page).getByText('at least one list').waitFor();
  assert.ok(await list(page, /^rainy days/).isChecked());
});

journey('what is saved in one window is soon saved in the others', async ({ page }) => {
  await signIn(page);
  await openProduct(page, 36);
  const other = await page.context().newPage();
  await openProduct(other, 36);
  await heart(other, 'Save').waitFor();
  await heart(page, 'Save').click();
  await putOn(page, /^Shelf/);
  await heart(other, 'Saved').waitFor();
});

journey('somebody new puts a first product on the shelf', async ({ page }) => {
  await signInAsNewcomer(page);
  await openProduct(page, 30);
  await heart(page, 'Save').click();
  await putOn(page, /^Shelf \(0\)$/);
  await heart(page, 'Saved').waitFor();
  await reopenProduct(page);
  await heart(page, 'Saved').click();
  assert.ok(await list(page, /^Shelf \(1\)$/).isChecked());
});

journey('lists chosen on one phone stay when another chooses more', async ({ page, openPhone }) => {
  const other = await openPhone();
  for (const phone of [page, other]) {
    await signIn(phone);
    await openProduct(phone, 32);
  }
  await heart(page, 'Save').click();
  await putOn(page, /^summer trip/);
  await heart(page, 'Saved').waitFor();
  await reopenProduct(other);
  await heart(other, 'Saved').click();
  await putOn(other, /^Bookmarks/);

  // This phone hasn't loaded the bookmark that the other one has set.
  await heart(page, 'Saved').click();
  await putOn(page, /^Shelf/);
  await reopenProduct(page);
  await heart(page, 'Saved').click();
  for (const name of [/^summer trip/, /^Bookmarks/, /^Shelf/]) assert.ok(await list(page, name).isChecked());
});

journey('a refused save takes the heart back, a lost answer does not', async ({ page, server }) => {
  await signIn(page);
  await openProduct(page, 31);
  await heart(page, 'Save').click();
  await server.refuse({
    path: '/api/user-saved-products',
    method: 'POST',
    status: 500,
    hold: true,
    times: 1,
  });
  await putOn(page, /^summer trip/);
  await heart(page, 'Saved').waitFor();
  await server.letGo();
  await page.getByText('Something went wrong').click();
  await heart(page, 'Save').click();
  await loseAnswer(page, '**/api/user-saved-products');
  await putOn(page, /^summer trip/);
  await page.getByText('Something went wrong').waitFor();
  await heart(page, 'Saved').waitFor();
  await reopenProduct(page);
  await heart(page, 'Saved').waitFor();
});

const shelf = '/ProductListsStack/List?listName=shelf';
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(name) });
const reminders = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => /reminder/i.test(key)).length);

journey(
  'a product on the shelf has its dates and its reminder on every phone, until it is deleted',
  async ({ page, server, openPhone }) => {
    const name = 'Olivar Norte Sea Water Moisture';
    await page.setViewportSize({ width: 390, height: 1600 });
    await page.context().grantPermissions(['notifications']);
    await signIn(page, { address: shelf });
    await page.getByRole('button', { name: 'Add product' }).click();
    await page.getByRole('button', { name: 'Find products' }).click();
    const search = page.getByRole('dialog', { name: 'Add product' });
    await search.getByPlaceholder('Search').fill('sea water moisture');
    await row(page, name).click();
    await search.waitFor({ state: 'detached' });
    await checkAccessibility(page);

    await row(page, name).click();
    const editor = page.getByRole('dialog', { name: /^Sea Water Moisture/ });
    await editor.getByRole('switch', { name: 'Keep track of expiration' }).click();
    const openingDate = page.getByRole('dialog', { name: 'Opening date' });
    await editor.getByRole('button', { name: 'Opening date' }).click();
    await openingDate.getByLabel('Opening date').fill('2100-01-01');
    await openingDate.getByRole('button', { name: 'Save' }).click();
    await page.getByText('cannot set opening day in the future').waitFor();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await editor.getByRole('button', { name: 'Opening date: select date' }).click();
    await openingDate.getByRole('button', { name: 'Save' }).click();
    await editor.getByLabel('PAO (in months)').fill('2');
    await checkAccessibility(page);
    await editor.getByRole('button', { name: '14 days before' }).click();
    await editor.getByText('remind you of it 14 days before').waitFor();
    await editor.getByRole('button', { name: 'Save', exact: true }).click();
    await row(page, `${name}.*(5|6)\\dd$`).waitFor();

    await server.restart();
    const other = await openPhone();
    await signIn(other, { address: shelf });
    await row(other, name).click();
    await other.getByText('remind you of it 14 days before').waitFor();

    await page.reload();
    await row(page, name).click();
    assert.equal(await reminders(page), 2);
    await editor.getByRole('button', { name: 'Delete Product' }).click();
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
    await row(page, name).waitFor({ state: 'detached' });
    await page.waitForFunction(() => !Object.keys(localStorage).some((key) => /reminder/i.test(key)));
  },
);

journey('a list that failed to load is there when the network is back', async ({ page, server }) => {
  await signIn(page);
  // The app doesn't repeat a request by itself that was answered with 404.
  await server.refuse({ path: '/api/users/me', status: 404 });
  await page.goto(shelf);
  await page.getByText('This list is empty').waitFor();
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Reconnect' }).waitFor();
  await server.allowAll();
  await page.context().setOffline(false);
  await row(page, 'Garden Path').waitFor();
});

journey('a list is made, renamed and deleted when it is empty', async ({ page, server }) => {
  await signIn(page, { address: '/ProductListsStack/AllLists' });
  await row(page, 'summer trip').click();
  await page.getByRole('button', { name: 'Delete list' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByText('make sure to empty it').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.goBack();

  await page.getByRole('button', { name: 'Create a new list' }).click();
  await page.getByRole('button', { name: 'wishlist' }).click();
  // The second click of a double click must not open the list that lies below the closed dialog.
  await page.getByRole('button', { name: 'Save', exact: true }).dblclick();
  await row(page, 'wishlist.*0 products saved').click();
  await page.getByText('This list is empty').waitFor();
  await page.getByRole('button', { name: 'Edit list' }).click();
  await page.getByPlaceholder('New list name').fill('gifts');
  await server.refuse({ path: '/api/user-saved-lists', method: 'PUT', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  await page.reload();
  await checkAccessibility(page);

  await row(page, 'gifts').click();
  await page.getByRole('button', { name: 'Delete list' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await row(page, 'gifts').waitFor({ state: 'detached' });
  await row(page, 'summer trip').waitFor();
});

journey(
  'a note that the server refuses can be sent again, and outlives a reload',
  async ({ page, server }) => {
    await signIn(page, { address: '/ProductListsStack/SearchProductList' });
    await page.getByPlaceholder('Filter your saved products').fill('GARDEN path');
    // Waits until the filter has removed the other rows: a row that moves up would slip from under the press.
    await row(page, '%').nth(1).waitFor({ state: 'detached' });
    await row(page, 'Garden Path').click();
    await page.getByRole('textbox', { name: 'Personal Note' }).fill('Smells of lavender.');
    await server.refuse({ path: '/api/user-saved-products', method: 'PUT', status: 500, times: 1 });
    await page.getByRole('button', { name: 'Save', exact: true }).click();
    await page.getByRole('button', { name: 'Try again', exact: true }).click();
    await page.waitForLoadState('networkidle');
    await page.reload();
    await row(page, 'Garden Path').click();
    const note = page.getByRole('textbox', { name: 'Personal Note' });
    assert.equal(await note.inputValue(), 'Smells of lavender.');

    await note.fill('Smells of lavender and lime.');
    await page.reload();
    await row(page, 'Garden Path').click();
    await page.getByText('Smells of lavender and lime.').waitFor();
    await server.refuse({ path: '/api/user-saved-products', status: 500 });
    await note.fill('Smells of lime.');
    await page.getByRole('button', { name: 'Save', exact: true }).click();
    await page.getByRole('button', { name: 'Try again', exact: true }).waitFor();
    await server.allowAll();
    await page.reload();
    await row(page, 'Garden Path').click();
    await page.getByText('Smells of lime.').waitFor();
  },
);

journey('a reminder is set and cancelled at once, with the dates from which it counts', async ({ page }) => {
  await page.context().grantPermissions(['notifications']);
  await signIn(page, { address: shelf });
  await row(page, 'Garden Path').click();
  await page.getByLabel('PAO (in months)').fill('14');
  await page.getByRole('button', { name: '30 days before' }).click();
  await page.getByText('remind you of it 30 days before').waitFor();
  await page.waitForLoadState('networkidle');
  await page.reload();
  await row(page, 'Garden Path').click();
  await page.getByText('remind you of it 30 days before').waitFor();
  await page.getByRole('button', { name: 'Cancel reminder' }).click();
  await page.waitForLoadState('networkidle');
  await page.reload();
  await row(page, 'Garden Path').click();
  await page.getByRole('button', { name: '30 days before' }).waitFor();
  assert.equal(await page.getByLabel('PAO (in months)').inputValue(), '14');
});

journey('a pressed reminder opens the shelf and makes room for another one', async ({ page }) => {
  const notifications = await standInForNotifications(page);
  await page.clock.install();
  await signIn(page, { address: shelf });
  await row(page, 'Garden Path').click();
  await page.getByRole('button', { name: '7 days before' }).click();
  await page.getByText('remind you of it 7 days before').waitFor();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.waitForLoadState('networkidle');
  await page.goto('/ProductListsStack/AllLists');
  await row(page, 'summer trip').waitFor();

  // The exact number of days varies, because months have different lengths.
  await page.clock.fastForward(11 * 24 * 3_600_000);
  await page.getByText(/Your product will expire in \d days/).waitFor();
  await notifications.press();
  await page.getByRole('button', { name: 'Close' }).click();
  await row(page, 'Garden Path').click();
  await page.getByRole('button', { name: '1 day before' }).waitFor();
});
