import assert from 'node:assert/strict';

import type { BrowserContextOptions, Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';

// High enough for the longest page, because only the visible part is checked for accessibility.
const height = 6000;

const looks: Record<string, BrowserContextOptions> = {
  'by day on a phone': { colorScheme: 'light', viewport: { width: 360, height } },
  'in the dark on a tablet': { colorScheme: 'dark', viewport: { width: 768, height }, locale: 'es-ES' },
};

async function findingsOn(page: Page): Promise<string[]> {
  await page.goto('/gallery');
  const subjects = page.getByRole('navigation').getByRole('button', { name: /^(?!Change )/ });
  await subjects.first().waitFor();
  const findings: string[] = [];
  for (const subject of await subjects.all()) {
    const name = await subject.innerText();
    await subject.click();
    await page.getByRole('heading', { name, level: 1 }).waitFor();
    await checkAccessibility(page).catch((error: Error) => findings.push(`${name}: ${error.message}`));
  }
  return findings;
}

for (const [name, look] of Object.entries(looks)) {
  journey(`everybody can use every component, ${name}`, async ({ openPhone }) => {
    const findings = await findingsOn(await openPhone(look));
    assert.equal(findings.join('\n'), '');
  });
}
