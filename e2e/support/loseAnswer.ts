import type { Page } from '@playwright/test';

/** Lets the next request to this address reach the server, but breaks the connection before its answer arrives. */
export const loseAnswer = (page: Page, address: string | RegExp) =>
  page.route(address, (route) => route.fetch().then(() => route.abort()), { times: 1 });
