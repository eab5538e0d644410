import type { Page } from '@playwright/test';

/** Resolves when the server has accepted a request whose body contains this text. */
export const whenSent = (page: Page, text: string) =>
  page.waitForResponse((answer) => answer.ok() && (answer.request().postData() ?? '').includes(text));
