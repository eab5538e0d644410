import type { Page } from '@playwright/test';

import { bringCamera, holdBeforeCamera } from '../../e2e/support/camera';
import { barcodeOf, listOf } from '../../e2e/support/packs';
import { middleOf } from './measure';
import { onDemoPhone } from './onDemoPhone';

const address = '/ExploreStack/UniversalScanner';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Whether the page shows the product's match with the user. */
const isJudged = () => /\d+% match/.test(document.body.innerText);

/** Milliseconds from the moment at which the camera sees a code until the product's match is there. */
async function codeToMatch(page: Page, product: number): Promise<number> {
  await holdBeforeCamera(page, barcodeOf(product));
  const start = performance.now();
  await page.waitForFunction(isJudged);
  const milliseconds = performance.now() - start;
  await holdBeforeCamera(page);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The scanner ignores another code for 0.7 seconds after the last one; nobody changes packs faster.
  await page.waitForTimeout(1000);
  return milliseconds;
}

/** Milliseconds from a photo that is cut to its ingredient list until the analysis is there. */
async function photoToAnalysis(page: Page): Promise<number> {
  await page.goto(address);
  await page.getByRole('radio', { name: 'Ingredients' }).click();
  await holdBeforeCamera(page, listOf(30));
  // The camera's picture shows the pack with a short delay.
  await page.waitForTimeout(500);
  await press(page, 'Take a photo of the ingredient list');
  await page.getByRole('button', { name: 'Done' }).waitFor();
  const start = performance.now();
  await press(page, 'Done');
  await press(page, 'Analyze');
  await page.waitForFunction(isJudged);
  return performance.now() - start;
}

export const bench = () =>
  onDemoPhone(address, async (page) => {
    await bringCamera(page);
    await page.goto(address);
    await page.getByText('Position product barcode').waitFor();
    let product = 30;
    const code = await middleOf(7, () => codeToMatch(page, product++));
    // Not measured: text recognition only starts with the first photo.
    await photoToAnalysis(page);
    const photo = await middleOf(5, () => photoToAnalysis(page));
    return [
      { what: 'from a barcode in view to the match', milliseconds: code, atMost: 500 },
      { what: 'from the photo of a list to its analysis', milliseconds: photo, atMost: 3000 },
    ];
  });
