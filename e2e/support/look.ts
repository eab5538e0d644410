import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Page } from '@playwright/test';

export interface Look {
  language?: string;
  colors?: 'light' | 'dark';
}

/** Changes the open app's language or colours, as after a choice in another window: the screen stays as it is. */
export async function changeLook(page: Page, { language, colors }: Look) {
  const entries = Object.entries({ 'app.language': language, 'app.theme': colors });
  await page.evaluate((changes) => {
    for (const [name, value] of changes) {
      if (!value) continue;
      const key = `velora\\${name}`;
      localStorage.setItem(key, value);
      dispatchEvent(new StorageEvent('storage', { key, newValue: value }));
    }
  }, entries);
}

const looks = {
  light: { width: 390, language: 'en', colors: 'light' },
  dark: { width: 390, language: 'en', colors: 'dark' },
  spanish: { width: 360, language: 'es', colors: 'light' },
  wide: { width: 1280, language: 'en', colors: 'light' },
} as const;

/**
 * Takes the pictures by which a screen is judged, for human eyes: in both colour modes, narrow with long texts, and
 * wide. Gives their paths in dist/looks.
 */
export async function takePictures(page: Page, name: string, height = 844): Promise<string[]> {
  const folder = 'dist/looks';
  mkdirSync(folder, { recursive: true });
  const paths: string[] = [];
  for (const [look, { width, ...settings }] of Object.entries(looks)) {
    await page.setViewportSize({ width, height });
    await changeLook(page, settings);
    // Waits for pictures and fonts, and for the end of animations.
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(500);
    const path = join(folder, `${name}-${look}.png`);
    await page.screenshot({ path });
    paths.push(path);
  }
  return paths;
}
