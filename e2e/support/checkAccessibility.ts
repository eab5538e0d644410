import assert from 'node:assert/strict';

import { source, type AxeResults, type RunOptions } from 'axe-core';
import type { Page } from '@playwright/test';

/** Embedded frames aren't checked, because `page.frames()` covers them. */
const options: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21aa', 'wcag22aa'],
  resultTypes: ['violations'],
  iframes: false,
};

/** Fails with a line for each control or text on the page that some people can't use or read. */
export async function checkAccessibility(page: Page): Promise<void> {
  const results = await Promise.all(
    page
      .frames()
      .map((frame) => frame.evaluate<AxeResults>(`${source}; axe.run(${JSON.stringify(options)})`)),
  );
  const violations = results.flatMap((result) => result.violations);
  const lines = violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  assert.equal(lines.length, 0, lines.join('\n'));
}
