import assert from 'node:assert/strict';

import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from 'playwright-core';

/** Fails with a line for each control or text on the page that some people can't use or read. */
export async function checkAccessibility(page: Page): Promise<void> {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21aa', 'wcag22aa'])
    .analyze();
  const lines = violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  assert.equal(lines.length, 0, lines.join('\n'));
}
