import type { Page } from '@playwright/test';

/** Resolves when the server has taken a request that holds this text: others of the same address may come first. */
export const whenSent = (page: Page, text: string) =>
  page.waitForResponse((answer) => answer.ok() && (answer.request().postData() ?? '').includes(text));
